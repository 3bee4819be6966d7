import { Divider } from 'app/components/Divider';
import { ChoiceRow } from 'app/components/form/ChoiceRow';
import { FloatingLabelInput } from 'app/components/form/FloatingLabelInput';
import { PickRow } from 'app/components/form/PickRow';
import { PhotoGrid } from 'app/components/photos/PhotoGrid';
import { RegionRow } from 'app/features/config/parts/RegionRow';
import { useGenders } from 'app/features/config/useGenders';
import type { UploadedPhoto } from 'framework/core/upload';
import type { Problem } from 'framework/ui-kit/Form';
import { createStyles } from 'framework/ui-kit/styles';
import { Fragment } from 'react';
import { View } from 'react-native';
import { levels } from '../codes';
import type { Row } from '../formSchema';
import type { Choices, Texts } from '../resourceDraft';
import { DayRow } from './DayRow';
import { Help } from './Help';

const yesNo = [
  { value: 1, label: '是' },
  { value: 0, label: '否' },
];

/** The photos of a resource, which stand in a row or on a card of their own. */
export const photosIn = (max: number, { photos }: Choices, onChange: (change: Partial<Choices>) => void) => ({
  images: photos,
  max,
  ossPath: 'channel-resources_',
  tips: true,
  viewable: true,
  onChangeFile: (images: UploadedPhoto[]) => onChange({ photos: images }),
});

interface FormRowsProps {
  rows: readonly Row[];
  edits: boolean;
  /** What the text rows begin with. */
  texts: Texts;
  choices: Choices;
  onChange: (change: Partial<Choices>) => void;
  /** The text row that says whether the resource is known already, asked when the user leaves it. */
  lookUp: { name: string; ask: (text: string) => void };
}

/** The rows of a section of a resource's form. */
export const FormRows = ({ rows, ...form }: FormRowsProps) =>
  rows
    .filter(({ when }) => !when || form.choices.values[when] === 1)
    .map((row, place) => (
      <Fragment key={'name' in row ? row.name : row.row}>
        {place > 0 && <Divider />}
        <FormRow row={row} {...form} />
      </Fragment>
    ));

function FormRow({
  row,
  edits,
  texts,
  choices,
  onChange,
  lookUp,
}: Omit<FormRowsProps, 'rows'> & { row: Row }) {
  const { values, region } = choices;
  const set = (name: string) => (value: number | string) =>
    onChange({ values: { ...values, [name]: value } });
  const unless = (isGiven: boolean) => row.missing && !isGiven && row.missing;

  switch (row.row) {
    case 'text': {
      const { name, label, maxLength, type, hint, rules, editRules } = row;
      return (
        <FloatingLabelInput
          holderText={label}
          maxLength={maxLength}
          type={type}
          extra={hint && <Help text={hint} />}
          fieldProps={{ name, initialValue: texts[name], rules: (edits && editRules) || rules }}
          onInputBlur={name === lookUp.name ? lookUp.ask : undefined}
        />
      );
    }
    case 'yesNo':
      return (
        <ChoiceRow
          label={row.label}
          missing={false}
          options={yesNo}
          value={values[row.name] as number | undefined}
          onChange={set(row.name)}
        />
      );
    case 'level':
      return (
        <ChoiceRow
          label={row.label}
          options={levels}
          value={values[row.name] as number | undefined}
          missing={unless(values[row.name] !== undefined)}
          onChange={set(row.name)}
          extra={<Help text={row.hint} />}
        />
      );
    case 'gender':
      return (
        <GenderRow
          label={row.label}
          value={values[row.name] ?? undefined}
          missing={unless(['0', '1'].includes(String(values[row.name])))}
          onChange={set(row.name)}
        />
      );
    case 'pick':
      return (
        <PickRow
          label={row.label}
          title={row.hint}
          hint={row.hint}
          options={row.options}
          value={values[row.name] as number | undefined}
          missing={unless(values[row.name] !== undefined)}
          onChange={({ value }) => set(row.name)(value)}
        />
      );
    case 'day':
      return (
        <DayRow label={row.label} date={values[row.name]} mayLieAhead={!row.past} onChange={set(row.name)} />
      );
    case 'region':
      return (
        <RegionRow label={row.label} value={region} onChange={(chosen) => onChange({ region: chosen })} />
      );
    case 'photos':
      return (
        <FloatingLabelInput
          holderText={row.label}
          customContent={
            <View style={styles.photos}>
              <PhotoGrid {...photosIn(row.max, choices, onChange)} />
            </View>
          }
        />
      );
  }
}

interface GenderRowProps {
  label: string;
  value: number | string | undefined;
  missing: Problem;
  onChange: (value: string) => void;
}

const GenderRow = ({ value, ...row }: GenderRowProps) => (
  <ChoiceRow {...row} options={useGenders()} value={value === undefined ? undefined : String(value)} />
);

const styles = createStyles({
  // The row and the grid both leave room below.
  photos: { marginBottom: -11 },
});
