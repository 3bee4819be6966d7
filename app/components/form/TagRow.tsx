import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { useState } from 'react';
import { Text } from 'react-native';
import { type Tag, TagSheet, Tags } from '../pickers/TagSheet';
import { FloatingLabelInput } from './FloatingLabelInput';

interface TagRowProps {
  label: string;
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
export function TagRow({ label, hint, title, data, value, onChange }: TagRowProps) {
  const [choosing, setChoosing] = useState(false);
  return (
    <>
      <FloatingLabelInput
        holderText={label}
        customContent={value.length ? <Tags tags={value} /> : <Text style={styles.hint}>{hint}</Text>}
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

const styles = createStyles({
  hint: { fontSize: 16, lineHeight: 20, color: theme.input_color_placeholder },
});
