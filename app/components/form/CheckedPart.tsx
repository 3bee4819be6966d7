import { FieldError } from 'framework/ui-kit/FieldError';
import { type Problem, useChoiceField } from 'framework/ui-kit/Form';
import { createStyles } from 'framework/ui-kit/styles';
import type { ReactNode } from 'react';
import { View } from 'react-native';

interface CheckedPartProps {
  /** What is wrong with this part of the form now, if anything. */
  problem: Problem;
  /** It is a card, or a box like one, with its distance to the next: the words stand closer. */
  isCard?: boolean;
  children: ReactNode;
}

/** A part of a form that is no row (photos, goods): a save that fails takes the user to it. */
export function CheckedPart({ problem, isCard, children }: CheckedPartProps) {
  const { row, error } = useChoiceField(problem);
  return (
    <View ref={row}>
      {children}
      {!!error && (
        <View style={isCard && styles.belowCard}>
          <FieldError>{error}</FieldError>
        </View>
      )}
    </View>
  );
}

const styles = createStyles({ belowCard: { marginTop: -8, marginBottom: 4 } });
