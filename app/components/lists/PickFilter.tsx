import { useState } from 'react';
import { SinglePickerModal } from '../pickers/SinglePickerModal';
import { FilterPick } from './FilterPick';

interface PickFilterProps<Option extends { label: string; value: string | number }> {
  label: string;
  /** Of the sheet. */
  title: string;
  options: readonly Option[];
  /** Without a known one the first option is meant. */
  value: unknown;
  onChange: (value: Option['value']) => void;
}

/** What a page is limited to, chosen on a wheel. */
export function PickFilter<Option extends { label: string; value: string | number }>({
  label,
  title,
  options,
  value,
  onChange,
}: PickFilterProps<Option>) {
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
