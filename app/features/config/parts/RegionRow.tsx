/*
 * Shows a region as one line of a form and opens the wheels when it is pressed. The row itself
 * remembers only whether the picker is open; the region belongs to the owner and changes through
 * `onChange`. The current value goes to the picker ahead of `near`, so a region already chosen is
 * where the wheels start again.
 */
import { FloatingLabelInput } from 'app/components/form/FloatingLabelInput';
import { addressLine } from 'app/components/record/address';
import type { Problem } from 'framework/ui-kit/Form';
import { useState } from 'react';
import type { Region } from '../configCenterService';
import { RegionPicker } from './RegionPicker';

interface RegionRowProps {
  label: string;
  /** See `FloatingLabelInput`. */
  missing?: Problem;
  value: Region;
  onChange: (region: Region) => void;
  /** Where the wheels start while there is no value. */
  near?: Region;
}

/** The region of an address. */
export function RegionRow({ label, missing, value, onChange, near = {} }: RegionRowProps) {
  const [choosing, setChoosing] = useState(false);
  const { province, city, region } = value;
  return (
    <>
      <FloatingLabelInput
        holderText={label}
        missing={missing}
        textValue={province && addressLine({ province, city, region })}
        triggerFunction={() => setChoosing(true)}
        needArrow
      />
      <RegionPicker
        visible={choosing}
        from={[value, near]}
        onClose={() => setChoosing(false)}
        onOk={(chosen) => {
          // The picker does not hide itself after a choice, so it is closed here.
          setChoosing(false);
          onChange(chosen);
        }}
      />
    </>
  );
}
