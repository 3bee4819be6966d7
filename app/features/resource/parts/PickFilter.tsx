import { FilterPick } from 'app/components/lists/FilterPick';
import { SinglePickerModal } from 'app/components/pickers/SinglePickerModal';
import { useState } from 'react';

interface PickFilterProps {
  label: string;
  /** Of the sheet. */
  title: string;
  /** The first one limits nothing. */
  options: readonly { label: string; value: string | number }[];
  value: unknown;
  onChange: (value: string | number) => void;
}

/** A filter above a list, chosen on a wheel. */
export function PickFilter({ label, title, options, value = '', onChange }: PickFilterProps) {
  const [choosing, setChoosing] = useState(false);
  const chosen = options.find((option) => option.value === value) ?? options[0];
  return (
    <>
      <FilterPick label={label} value={chosen?.label ?? ''} onPress={() => setChoosing(true)} />
      <SinglePickerModal
        title={title}
        visible={choosing}
        data={options}
        defaultValue={chosen?.value}
        onClose={() => setChoosing(false)}
        onOk={(option) => {
          setChoosing(false);
          onChange(option.value);
        }}
      />
    </>
  );
}
