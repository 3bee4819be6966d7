import type { ComponentProps } from 'react';
import { SectionCard } from '../record/SectionCard';
import { isRequired, starred } from './starred';
import { TextArea } from './TextArea';

/** A text of several lines under a title of its own. */
export const TextCard = ({ label, ...text }: { label: string } & ComponentProps<typeof TextArea>) => (
  <SectionCard label={starred(label, isRequired(text.fieldProps))}>
    <TextArea {...text} />
  </SectionCard>
);
