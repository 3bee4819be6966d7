/*
 * Turns a list of field descriptions into form inputs with dividers between them, and sets a
 * region row right above a field whose name ends in "address". Name, rules and initial value reach
 * an input through `fieldProps`, while the region isn't one of the fields: the caller holds it and
 * hears of changes through `onRegionChange`.
 */
import { Divider } from 'app/components/Divider';
import { FloatingLabelInput } from 'app/components/form/FloatingLabelInput';
import { type Region, RegionRow } from 'app/features/config/parts/RegionRow';
import { Fragment } from 'react';
import type { PersonField } from './customerForm';

interface PersonFieldsProps<Name extends string> {
  fields: readonly PersonField<Name>[];
  /** What the fields start with. */
  person: { [Field in Name]?: string };
  regionLabel: string;
  region: Region;
  onRegionChange: (region: Region) => void;
}

/** Who somebody is and where he lives. */
export function PersonFields<Name extends string>({
  fields,
  person,
  regionLabel,
  region,
  onRegionChange,
}: PersonFieldsProps<Name>) {
  // Case is ignored, so `address` and `receiverAddress` both get the region row.
  return fields.map(({ name, label, rules, ...input }, index) => (
    <Fragment key={name}>
      {index > 0 && <Divider />}
      {name.toLowerCase().endsWith('address') && (
        <>
          <RegionRow label={regionLabel} value={region} onChange={onRegionChange} />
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
