import { createStyles } from 'framework/ui-kit/styles';
import { FloatingLabelInput } from './FloatingLabelInput';
import { RadioGroup, type RadioGroupProps } from './RadioGroup';

type ChoiceRowProps<Value> = Omit<RadioGroupProps<Value>, 'style' | 'optionStyle'>;

/** A form row with a few options side by side, of which one is chosen. */
export const ChoiceRow = <Value extends string | number>(props: ChoiceRowProps<Value>) => (
  <FloatingLabelInput
    holderText={props.label}
    customContent={<RadioGroup {...props} style={styles.options} optionStyle={styles.option} />}
  />
);

const styles = createStyles({
  // The finger's areas reach into the row's own margins.
  options: { flexWrap: 'wrap', marginVertical: -12 },
  option: { minWidth: '33%' },
});
