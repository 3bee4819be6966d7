/*
 * Builds a form's rows about a person from field descriptions, with a divider between neighbours.
 * A field with a region label gets a region row before its own input. The inputs belong to the
 * form by their names, while the chosen region stays with the owner and travels through `region`
 * and `onRegionChange`.
 */
import { Divider } from 'app/components/Divider';
import { FloatingLabelInput } from 'app/components/form/FloatingLabelInput';
import type { Problem } from 'framework/ui-kit/Form';
import { Fragment } from 'react';
import type { Region } from '../configCenterService';
import type { PersonField } from '../personRules';
import { RegionRow } from './RegionRow';

interface PersonFieldsProps<Name extends string> {
  fields: readonly PersonField<Name>[];
  /** What the fields start with. */
  person: { [Field in Name]?: string };
  region: Region;
  /** Where the choice of a region starts. */
  near: Region;
  /** What the user reads who has chosen none. */
  regionMissing: Problem;
  onRegionChange: (region: Region) => void;
}

/** Who somebody is and where he lives. */
export function PersonFields<Name extends string>({
  fields,
  person,
  region: value,
  near,
  regionMissing,
  onRegionChange,
}: PersonFieldsProps<Name>) {
  // A field's `region` is only a label, so it is renamed to keep it apart from the chosen region.
  // The rest, such as `maxLength` and `type`, goes to the input as it is.
  return fields.map(({ name, label, rules, region: regionLabel, ...input }, index) => (
    <Fragment key={name}>
      {index > 0 && <Divider />}
      {regionLabel && (
        <>
          <RegionRow
            label={regionLabel}
            missing={regionMissing}
            value={value}
            near={near}
            onChange={onRegionChange}
          />
          <Divider />
        </>
      )}
      <FloatingLabelInput
        holderText={label}
        fieldProps={{ name, rules, initialValue: person[name] }}
        {...input}
      />
    </Fragment>
  ));
}
