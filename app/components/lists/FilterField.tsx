import { reportFailure } from 'app/state/failure';
import dayjs from 'dayjs';
import { TextField } from 'framework/ui-kit/InputItem';
import { Svg } from 'framework/ui-kit/Svg';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { useEffect, useState } from 'react';
import { ActivityIndicator, Pressable, Text, View } from 'react-native';
import { CascadePickerModal } from '../pickers/CascadePickerModal';
import { ModelPopupDatePicker } from '../pickers/ModelPopupDatePicker';
import { SinglePickerModal } from '../pickers/SinglePickerModal';
import type { DateRange, Filter, FilterValues, Option } from './filters';

type Change = Record<string, FilterValues[string] | undefined>;

interface FieldProps<Of extends Filter = Filter> {
  filter: Of;
  values: FilterValues;
  /** A value that is undefined is no longer set. */
  onChange: (change: Change) => void;
}

type Of<Kind extends Filter['kind']> = Extract<Filter, { kind: Kind }>;

/** A filter under its caption. */
export const FilterField = (props: FieldProps) => (
  <View style={styles.field}>
    <Text style={styles.label}>{props.filter.label}</Text>
    <Control {...props} />
  </View>
);

function Control({ filter, ...rest }: FieldProps) {
  switch (filter.kind) {
    case 'text':
      return (
        <TextField
          accessibilityLabel={filter.label}
          placeholder={filter.placeholder ?? `请输入${filter.label}`}
          value={String(rest.values[filter.key] ?? '')}
          onChangeText={(text) => rest.onChange({ [filter.key]: text || undefined })}
          style={[styles.box, styles.text]}
        />
      );
    case 'range':
      return <Range filter={filter} {...rest} />;
    case 'year':
      return <Year filter={filter} {...rest} />;
    case 'radio':
    case 'checks':
      return <Tags filter={filter} {...rest} />;
    default:
      return <Choice filter={filter} {...rest} />;
  }
}

const WAIT = '正在加载...';
const RETRY = '加载失败，点击重试';

/** The options of a filter; undefined until they are there. */
function useOptions({ options: given }: Of<'choice' | 'checks' | 'radio' | 'cascade'>) {
  const [options, setOptions] = useState(typeof given === 'function' ? undefined : given);
  const [failed, setFailed] = useState(false);
  const load = () => {
    if (typeof given !== 'function') return;
    setFailed(false);
    given().then(setOptions, (failure) => {
      reportFailure(failure);
      setFailed(true);
    });
  };
  useEffect(load, []);
  return { options, failed, load };
}

function Tags({ filter, values, onChange }: FieldProps<Of<'radio' | 'checks'>>) {
  const { options, failed, load } = useOptions(filter);
  const chosen = ([] as (string | number)[]).concat((values[filter.key] as (string | number)[]) ?? []);
  const toggle = (value: string | number) => {
    const staysOn = (other: string | number) =>
      other === value ? !chosen.includes(value) : filter.kind === 'checks' && chosen.includes(other);
    // In the order of the options, whichever was pressed first.
    const next = (options ?? []).map((option) => option.value).filter(staysOn);
    onChange({ [filter.key]: next.length ? next : undefined });
  };
  if (failed)
    return (
      <Pressable accessibilityRole="button" onPress={load} style={styles.retry}>
        <Text style={styles.text}>{RETRY}</Text>
      </Pressable>
    );
  if (!options) return <ActivityIndicator color={theme.brand_primary} />;
  return (
    <View style={styles.tags}>
      {options.map(({ value, label }) => {
        const isChosen = chosen.includes(value);
        return (
          <Pressable
            key={value}
            accessibilityRole={filter.kind === 'checks' ? 'checkbox' : 'radio'}
            aria-checked={isChosen}
            onPress={() => toggle(value)}
            style={styles.tagArea}
          >
            <View style={[styles.tag, isChosen && styles.chosen]}>
              <Text style={[styles.tagText, isChosen && styles.chosenText]} numberOfLines={1}>
                {label}
              </Text>
            </View>
          </Pressable>
        );
      })}
    </View>
  );
}

/** The option with the value, behind those above it. */
const pathTo = (options: readonly Option[] = [], value: unknown): Option[] => {
  for (const option of options) {
    if (String(option.value) === String(value)) return [option];
    const below = pathTo(option.children, value);
    if (below.length) return [option, ...below];
  }
  return [];
};

function Choice({ filter, values, onChange }: FieldProps<Of<'choice' | 'cascade'>>) {
  const { options, failed, load } = useOptions(filter);
  const [choosing, setChoosing] = useState(false);
  const value = values[filter.key];
  const isSet = value !== undefined;
  const path = isSet ? pathTo(options, value) : [];
  const hint = filter.placeholder ?? `选择${filter.label}`;
  const sheet = {
    title: hint,
    visible: choosing && !failed,
    loading: !options,
    data: options?.map(asPicked),
    onClose: () => setChoosing(false),
  };
  const take = (chosen?: string | number) => {
    setChoosing(false);
    if (chosen !== undefined) onChange({ [filter.key]: chosen });
  };
  return (
    <>
      <Box
        label={filter.label}
        text={path.at(-1)?.label}
        hint={failed ? RETRY : isSet && !options ? WAIT : hint}
        onPress={() => {
          if (failed) load();
          setChoosing(true);
        }}
        onClear={isSet ? () => onChange({ [filter.key]: undefined }) : undefined}
      />
      {filter.kind === 'choice' ? (
        <SinglePickerModal
          {...sheet}
          title={`请${hint}`}
          defaultValue={value}
          onOk={(option) => take(option.value)}
        />
      ) : (
        <CascadePickerModal
          {...sheet}
          defaultValue={path.map((option) => option.value)}
          onOk={(option) => take(option.children?.[0]?.value ?? option.value)}
        />
      )}
    </>
  );
}

function Year({ filter, values, onChange }: FieldProps<Of<'year'>>) {
  const [choosing, setChoosing] = useState(false);
  const year = values[filter.key] as string | undefined;
  return (
    <>
      <Box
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
        maxDate={String(dayjs().year())}
        onClose={() => setChoosing(false)}
        onOk={(date) => {
          setChoosing(false);
          onChange({ [filter.key]: String(date.getFullYear()) });
        }}
      />
    </>
  );
}

function Range({ filter, values, onChange }: FieldProps<DateRange>) {
  const { keys, label, dateMode = 'date' } = filter;
  const format = dateMode === 'month' ? 'YYYY-MM' : 'YYYY-MM-DD';
  const [end, setEnd] = useState<0 | 1>(0);
  const [choosing, setChoosing] = useState(false);
  const [from, to] = keys.map((key) => values[key] as string | undefined);
  const box = (side: 0 | 1, text: string | undefined, name: string) => (
    <Box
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
          onChange({ [keys[end]]: dayjs(date).format(format) });
        }}
      />
    </View>
  );
}

interface BoxProps {
  label: string;
  text?: string;
  hint: string;
  onPress: () => void;
  onClear?: () => void;
}

/** Shows what was chosen. The cross takes it back. */
const Box = ({ label, text, hint, onPress, onClear }: BoxProps) => (
  <View style={styles.choice}>
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={`${label} ${text ?? ''}`.trim()}
      onPress={onPress}
      style={({ pressed }) => [styles.box, pressed && styles.pressed]}
    >
      <Text style={[styles.text, !text && styles.hint]} numberOfLines={1}>
        {text ?? hint}
      </Text>
    </Pressable>
    {onClear && (
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={`清空${label}`}
        onPress={onClear}
        style={styles.clear}
      >
        <Svg type="antcloseCircle" size={14} color={theme.gray} />
      </Pressable>
    )}
  </View>
);

const asPicked = (
  option: Option,
): { value: string; label: string; children?: { value: string; label: string }[] } => ({
  value: String(option.value),
  label: option.label,
  children: option.children?.map(asPicked),
});

const styles = createStyles({
  field: { gap: 8 },
  label: { fontSize: 12, lineHeight: 16, color: theme.color_text_secondary },
  box: {
    height: theme.touch,
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: theme.border_color_base,
    borderRadius: theme.radius,
    backgroundColor: theme.white,
  },
  text: { fontSize: 14, color: theme.color_text_base },
  hint: { color: theme.input_color_placeholder },
  pressed: { opacity: 0.6 },
  choice: { flex: 1 },
  clear: {
    position: 'absolute',
    right: 0,
    width: theme.touch,
    height: theme.touch,
    alignItems: 'flex-end',
    justifyContent: 'center',
    paddingRight: 8,
  },
  range: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  to: { width: 10, height: 1, backgroundColor: theme.gray },
  retry: { height: theme.touch, justifyContent: 'center' },
  tags: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 8, marginVertical: -5 },
  tagArea: { minWidth: '30%', height: theme.touch, justifyContent: 'center' },
  tag: {
    height: 34,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 8,
    borderWidth: 1,
    borderColor: theme.border_color_base,
    borderRadius: theme.radius,
  },
  chosen: { borderColor: theme.brand_primary, backgroundColor: theme.fill_gold },
  tagText: { fontSize: 14, color: theme.color_text_secondary },
  chosenText: { color: theme.brown },
});
