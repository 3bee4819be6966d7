/*
 * Draws the filters for a year and for a range of dates as boxes that open a date picker. The
 * value stays with the caller: a box shows what `values` holds, and picking or clearing sends just
 * the key concerned through `onChange`. Kept here is only whether the picker is open and, for a
 * range, which end it is for.
 */
import { thisYear } from 'framework/core/thisYear';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { useState } from 'react';
import { View } from 'react-native';
import { ModelPopupDatePicker } from '../pickers/ModelPopupDatePicker';
import { type FieldProps, FilterBox, type Of } from './FilterBox';
import type { DateRange } from './filters';
export function YearFilter({ filter, values, onChange }: FieldProps<Of<'year'>>) {
  const [choosing, setChoosing] = useState(false);
  const year = values[filter.key] as string | undefined;
  return (
    <>
      <FilterBox
        label={filter.label}
        text={year && `${year}年`}
        hint="请选择"
        onPress={() => setChoosing(true)}
        onClear={year ? () => onChange({ [filter.key]: undefined }) : undefined}
      />
      <ModelPopupDatePicker
        visible={choosing}
        title={filter.label}
        dateMode="year"
        defaultValue={year}
        minDate={String(filter.from)}
        maxDate={String(thisYear())}
        onClose={() => setChoosing(false)}
        onOk={(date) => {
          setChoosing(false);
          onChange({ [filter.key]: date });
        }}
      />
    </>
  );
}

/**
 * One picker serves both ends, and they bound each other. With a start of 5 March the picker for
 * the end takes that as its earliest date, and also as its first value while no end is chosen. An
 * end that isn't set sets no bound for the other.
 */
export function RangeFilter({ filter, values, onChange }: FieldProps<DateRange>) {
  const { keys, label, dateMode = 'date' } = filter;
  // The place in `keys` that the picker writes to: 0 is the start, 1 the end.
  const [end, setEnd] = useState<0 | 1>(0);
  const [choosing, setChoosing] = useState(false);
  const [from, to] = keys.map((key) => values[key] as string | undefined);
  const box = (side: 0 | 1, text: string | undefined, name: string) => (
    <FilterBox
      label={`${label} ${name}`}
      text={text}
      // "选择开始日期", "选择结束月份", ...
      hint={`选择${name}${label.match(/日期|月份/)?.[0] ?? '时间'}`}
      onPress={() => {
        setEnd(side);
        setChoosing(true);
      }}
      onClear={text ? () => onChange({ [keys[side]]: undefined }) : undefined}
    />
  );
  return (
    <View style={styles.range}>
      {box(0, from, '开始')}
      <View style={styles.to} />
      {box(1, to, '结束')}
      <ModelPopupDatePicker
        visible={choosing}
        title={`${label} ${end ? '结束' : '开始'}`}
        dateMode={dateMode}
        defaultValue={end ? (to ?? from) : from}
        minDate={end ? from : undefined}
        maxDate={end ? undefined : to}
        onClose={() => setChoosing(false)}
        onOk={(date) => {
          setChoosing(false);
          onChange({ [keys[end]]: date });
        }}
      />
    </View>
  );
}

const styles = createStyles({
  range: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  to: { width: 10, height: 1, backgroundColor: theme.gray },
});
