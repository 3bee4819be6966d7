import type { Problem } from 'framework/ui-kit/Form';
import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { SectionCard } from '../record/SectionCard';
import { CheckedPart } from './CheckedPart';
import { starred } from './starred';

interface CheckedCardProps extends ComponentProps<typeof SectionCard> {
  /** See `FloatingLabelInput`. */
  missing?: Problem;
}

/** A form's section that is filled in as a whole: photos for example. What is missing is read inside. */
export const CheckedCard = ({ label, missing, contentStyle, children, ...card }: CheckedCardProps) => (
  <SectionCard label={starred(label, missing !== undefined)} {...card}>
    <CheckedPart problem={missing}>
      <View style={contentStyle}>{children}</View>
    </CheckedPart>
  </SectionCard>
);
