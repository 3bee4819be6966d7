import { createStyles } from 'framework/ui-kit/styles';
import type { ComponentProps } from 'react';
import { FloatingLabelInput } from './FloatingLabelInput';
import { RadioGroup, type RadioGroupProps } from './RadioGroup';

type ChoiceRowProps<Value> = Omit<RadioGroupProps<Value>, 'style' | 'optionStyle'> &
  Pick<ComponentProps<typeof FloatingLabelInput>, 'extra' | 'missing' | 'problem'>;

/** A form row with a few options side by side, of which one is chosen. */
export const ChoiceRow = <Value extends string | number>({
  extra,
  missing,
  problem,
  ...group
}: ChoiceRowProps<Value>) => {
  const isMany = group.options.length > 3;
  return (
    <FloatingLabelInput
      holderText={group.label}
      extra={extra}
      missing={missing}
      problem={problem}
      customContent={
        <RadioGroup
          {...group}
          style={[styles.options, isMany && styles.apart]}
          optionStyle={isMany ? styles.narrow : styles.option}
        />
      }
    />
  );
};

const styles = createStyles({
  // The finger's areas reach into the row's own margins.
  options: { flexWrap: 'wrap', marginVertical: -12 },
  option: { minWidth: '33%', paddingRight: 6 },
  // Long ones never run together: the last moves on to a line of its own.
  apart: { columnGap: 12 },
  narrow: { minWidth: '20%' },
});
