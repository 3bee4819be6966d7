import type { Problem } from 'framework/ui-kit/Form';
import type { PickerOption } from 'framework/ui-kit/PickerView';
import { useState } from 'react';
import { SinglePickerModal } from '../pickers/SinglePickerModal';
import { FloatingLabelInput } from './FloatingLabelInput';
import { RowText } from './RowText';

interface PickRowProps<Option extends PickerOption> {
  label: string;
  /** See `FloatingLabelInput`. */
  missing?: Problem;
  /** Of the sheet. */
  title: string;
  /** Stands in place of a choice. */
  hint: string;
  options: readonly Option[];
  value: Option['value'] | undefined;
  onChange: (option: Option) => void;
}

/** A form row with one of many options, chosen on a wheel. */
export function PickRow<Option extends PickerOption>({
  label,
  missing,
  title,
  hint,
  options,
  value,
  onChange,
}: PickRowProps<Option>) {
  const [visible, setVisible] = useState(false);
  const chosen = options.find((option) => option.value === value);
  return (
    <>
      <FloatingLabelInput
        holderText={label}
        missing={missing}
        textValue={chosen?.label}
        customContent={<RowText isHint={!chosen}>{chosen?.label ?? hint}</RowText>}
        customTrigger={() => setVisible(true)}
        needArrow
      />
      <SinglePickerModal
        title={title}
        visible={visible}
        data={options}
        defaultValue={value}
        onClose={() => setVisible(false)}
        onOk={(option) => {
          setVisible(false);
          if (option.value !== undefined) onChange(option);
        }}
      />
    </>
  );
}
