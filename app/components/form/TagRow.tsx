import type { Problem } from 'framework/ui-kit/Form';
import { useState } from 'react';
import { type Tag, TagSheet, Tags } from '../pickers/TagSheet';
import { FloatingLabelInput } from './FloatingLabelInput';
import { RowText } from './RowText';

interface TagRowProps {
  label: string;
  /** See `FloatingLabelInput`. */
  missing?: Problem;
  /** Stands in place of tags while none is chosen. */
  hint: string;
  /** Of the sheet. */
  title: string;
  data: readonly Tag[];
  value: readonly Tag[];
  /** Receives the ids and names, and nothing else that the entries of `data` carry. */
  onChange: (tags: Tag[]) => void;
}

/** A form row with any number of tags, chosen in a sheet. */
export function TagRow({ label, missing, hint, title, data, value, onChange }: TagRowProps) {
  const [choosing, setChoosing] = useState(false);
  return (
    <>
      <FloatingLabelInput
        holderText={label}
        missing={missing}
        customContent={value.length ? <Tags tags={value} /> : <RowText isHint>{hint}</RowText>}
        customTrigger={() => setChoosing(true)}
        needArrow
      />
      <TagSheet
        title={title}
        visible={choosing}
        data={data}
        defaultValue={value}
        onClose={() => setChoosing(false)}
        onOk={(marked) => {
          setChoosing(false);
          onChange(marked.map(({ id, name }) => ({ id, name })));
        }}
      />
    </>
  );
}
