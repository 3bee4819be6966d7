import { FieldError } from 'framework/ui-kit/FieldError';
import { type Problem, useChoiceField } from 'framework/ui-kit/Form';
import type { ReactNode } from 'react';
import { View } from 'react-native';

interface CheckedPartProps {
  /** What is wrong with this part of the form now, if anything. */
  problem: Problem;
  children: ReactNode;
}

/** A part of a form that is no row (photos, goods): a save that fails takes the user to it. */
export function CheckedPart({ problem, children }: CheckedPartProps) {
  const { row, error } = useChoiceField(problem);
  return (
    <View ref={row}>
      {children}
      <FieldError>{error}</FieldError>
    </View>
  );
}
