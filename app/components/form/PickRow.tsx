import type { Problem } from 'framework/ui-kit/Form';
import { type Option, optionOf } from 'framework/ui-kit/option';

import { useState } from 'react';
import { SinglePickerModal } from '../pickers/SinglePickerModal';
import { FloatingLabelInput } from './FloatingLabelInput';
import { RowText } from './RowText';

interface PickRowProps<Chosen extends Option> {
  label: string;
  /** See `FloatingLabelInput`. */
  missing?: Problem;
  /** Of the sheet. */
  title: string;
  /** Stands in place of a choice. */
  hint: string;
  options: readonly Chosen[];
  value: Chosen['value'] | undefined;
  onChange: (option: Chosen) => void;
  /** Takes the press in place of the sheet. */
  onPress?: () => void;
}

/** A form row with one of many options, chosen on a wheel. */
export function PickRow<Chosen extends Option>({
  label,
  missing,
  title,
  hint,
  options,
  value,
  onChange,
  onPress,
}: PickRowProps<Chosen>) {
  const [visible, setVisible] = useState(false);
  const chosen = optionOf(options, value);
  return (
    <>
      <FloatingLabelInput
        holderText={label}
        missing={missing}
        textValue={chosen?.label}
        customContent={<RowText isHint={!chosen}>{chosen?.label ?? hint}</RowText>}
        customTrigger={onPress ?? (() => setVisible(true))}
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
