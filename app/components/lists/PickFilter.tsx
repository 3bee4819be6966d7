import { type Option, optionOf } from 'framework/ui-kit/option';
import { useState } from 'react';
import { SinglePickerModal } from '../pickers/SinglePickerModal';
import { FilterPick } from './FilterPick';

interface PickFilterProps<Chosen extends Option> {
  label: string;
  /** Of the sheet. */
  title: string;
  options: readonly Chosen[];
  /** Without a known one the first option is meant. */
  value: unknown;
  onChange: (value: Chosen['value']) => void;
}

/** What a page is limited to, chosen on a wheel. */
export function PickFilter<Chosen extends Option>({
  label,
  title,
  options,
  value,
  onChange,
}: PickFilterProps<Chosen>) {
  const [choosing, setChoosing] = useState(false);
  const chosen = optionOf(options, value) ?? options[0];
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
