import { hasId, toggledId } from 'framework/core/ids';
import { Checkbox } from 'framework/ui-kit/Checkbox';
import type { Problem } from 'framework/ui-kit/Form';
import { createStyles } from 'framework/ui-kit/styles';
import { View } from 'react-native';
import { FloatingLabelInput } from './FloatingLabelInput';
import { RowText } from './RowText';

interface ChecksRowProps {
  label: string;
  /** See `FloatingLabelInput`. */
  missing?: Problem;
  options: readonly { id: number; name: string }[];
  /** Stands in place of the options where there are none: why. */
  none?: string | false;
  checked: readonly number[];
  onChange: (checked: number[]) => void;
}

/** A form row with a few options, of which any number can be ticked. */
export const ChecksRow = ({ label, missing, options, none, checked, onChange }: ChecksRowProps) => (
  <FloatingLabelInput
    holderText={label}
    missing={missing}
    customContent={
      none ? (
        <RowText isHint>{none}</RowText>
      ) : (
        <View style={styles.options}>
          {options.map(({ id, name }) => (
            <Checkbox key={id} checked={hasId(checked, id)} onChange={() => onChange(toggledId(checked, id))}>
              {name}
            </Checkbox>
          ))}
        </View>
      )
    }
  />
);

const styles = createStyles({
  options: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 20, marginVertical: -12 },
});
