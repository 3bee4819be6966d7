/*
 * Draws one filter under its caption and picks the control by the filter's kind: a text input,
 * date fields, a row of tags, or a box with a picker. Tags and pickers get their options from
 * `useOptions`, which takes them as given or fetches them on mount, with a retry after a failure.
 * Values come in through `values` and leave through `onChange`, where undefined takes a filter
 * back, as when the input is emptied or the last tag is switched off.
 */
import { reportFailure } from 'app/state/failure';
import { TextField } from 'framework/ui-kit/InputItem';
import type { Option } from 'framework/ui-kit/option';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { useEffect, useState } from 'react';
import { ActivityIndicator, Pressable, Text, View } from 'react-native';
import { CascadePickerModal } from '../pickers/CascadePickerModal';
import { SinglePickerModal } from '../pickers/SinglePickerModal';
import { boxStyles, type FieldProps, FilterBox, type Of } from './FilterBox';
import { RangeFilter, YearFilter } from './FilterDates';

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
          style={[boxStyles.box, boxStyles.text]}
        />
      );
    case 'range':
      return <RangeFilter filter={filter} {...rest} />;
    case 'year':
      return <YearFilter filter={filter} {...rest} />;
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
  // A list is there from the first render; a function is called once the field is mounted, and
  // until it answers the options stay undefined.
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
  // Runs on mount alone: a filter that later comes with other options keeps the first ones until
  // the field is mounted anew.
  useEffect(load, []);
  return { options, failed, load };
}

function Tags({ filter, values, onChange }: FieldProps<Of<'radio' | 'checks'>>) {
  const { options, failed, load } = useOptions(filter);
  // `concat` takes a single value as well as an array, and nothing set becomes an empty list.
  const chosen = ([] as (string | number)[]).concat((values[filter.key] as (string | number)[]) ?? []);
  const toggle = (value: string | number) => {
    // The pressed tag flips; the others stay only for `checks`. With options 1, 2, 3 and 3 chosen,
    // a press on 1 gives [1, 3] for `checks` and [1] for `radio`. A second press on 1 then leaves
    // [3], or nothing for `radio`.
    const staysOn = (other: string | number) =>
      other === value ? !chosen.includes(value) : filter.kind === 'checks' && chosen.includes(other);
    // In the order of the options, whichever was pressed first.
    const next = (options ?? []).map((option) => option.value).filter(staysOn);
    // An empty list would still count as a value that is set. A `radio` sends an array too, of one
    // value.
    onChange({ [filter.key]: next.length ? next : undefined });
  };
  if (failed)
    return (
      <Pressable accessibilityRole="button" onPress={load} style={styles.retry}>
        <Text style={boxStyles.text}>{RETRY}</Text>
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
    // Compared as strings, since the pickers give strings back: a picked "7" finds the option 7.
    if (String(option.value) === String(value)) return [option];
    const below = pathTo(option.children, value);
    // Empty means that nothing below matches, and the next option is tried.
    if (below.length) return [option, ...below];
  }
  return [];
};

function Choice({ filter, values, onChange }: FieldProps<Of<'choice' | 'cascade'>>) {
  const { options, failed, load } = useOptions(filter);
  const [choosing, setChoosing] = useState(false);
  const isSet = values[filter.key] !== undefined;
  // While nothing is set, `otherwise` may supply a value to show and to start the picker from. It
  // isn't sent through `onChange`, and it has no cross, which needs `isSet`.
  const value = isSet ? values[filter.key] : filter.otherwise?.();
  const path = value === undefined ? [] : pathTo(options, value);
  const hint = filter.placeholder ?? `选择${filter.label}`;
  // A load that fails hides the sheet but leaves `choosing` on; the box then offers the retry.
  const sheet = {
    title: hint,
    visible: choosing && !failed,
    loading: !options,
    data: options?.map(asPicked),
    onClose: () => setChoosing(false),
  };
  // A cascade hands in the value of the first child of what was picked, or the picked option's own
  // when it has no child. Undefined only closes the sheet.
  const take = (chosen?: string | number) => {
    setChoosing(false);
    if (chosen !== undefined) onChange({ [filter.key]: chosen });
  };
  return (
    <>
      <FilterBox
        label={filter.label}
        text={path.at(-1)?.label}
        hint={failed ? RETRY : value !== undefined && !options ? WAIT : hint}
        onPress={() => {
          // `load` takes the failure back, so one press fetches again and shows the sheet as
          // loading.
          if (failed) load();
          setChoosing(true);
        }}
        onClear={isSet ? () => onChange({ [filter.key]: undefined }) : undefined}
      />
      {filter.kind === 'choice' ? (
        <SinglePickerModal
          {...sheet}
          title={filter.title ?? `请${hint}`}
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

/**
 * Turns the values into strings at every level, so that `defaultValue` of a cascade has to match
 * them there by `pathTo` first.
 */
const asPicked = (option: Option): Option<string> => ({
  value: String(option.value),
  label: option.label,
  children: option.children?.map(asPicked),
});

const styles = createStyles({
  field: { gap: 8 },
  label: { fontSize: 12, lineHeight: 16, color: theme.color_text_secondary },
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
