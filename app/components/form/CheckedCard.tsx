import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { SectionCard } from '../record/SectionCard';
import { CheckedPart } from './CheckedPart';

type CheckedCardProps = Omit<ComponentProps<typeof SectionCard>, 'children'> &
  ComponentProps<typeof CheckedPart>;

/** A form's section that has to be filled in, as a whole: photos for example. */
export const CheckedCard = ({ label, problem, contentStyle, children, ...card }: CheckedCardProps) => (
  <SectionCard label={`* ${label}`} {...card}>
    <CheckedPart problem={problem}>
      <View style={contentStyle}>{children}</View>
    </CheckedPart>
  </SectionCard>
);
