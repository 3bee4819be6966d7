/*
 * Lets the user mark tags in a popup and hands the marked entries to `onOk`; `Tags` shows such a
 * choice as small labels. Only ids are kept as state, and the entries are looked up in `data` on
 * confirming. The marks live as long as the component is mounted, so closing the sheet without
 * "确定" doesn't undo them.
 */
import { hasId, type Id, toggledId } from 'framework/core/ids';
import { Button } from 'framework/ui-kit/Button';
import { ScrollView } from 'framework/ui-kit/scrolling';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { useState } from 'react';
import { Pressable, Text, View } from 'react-native';
import { PopupModal } from '../PopupModal';

export interface Tag {
  id: string | number;
  name: string;
}

interface TagSheetProps<Entry extends Tag> {
  title: string;
  visible: boolean;
  onClose: () => void;
  data: readonly Entry[];
  /** What is marked until the user marks something. */
  defaultValue?: readonly Pick<Tag, 'id'>[];
  /** Receives the marked entries of `data`, in its order. */
  onOk: (marked: Entry[]) => void;
}

/** A sheet of tags, of which any number can be marked. Its owner hides it; the marks stay. */
export function TagSheet<Entry extends Tag>({
  title,
  visible,
  onClose,
  data,
  defaultValue = [],
  onOk,
}: TagSheetProps<Entry>) {
  // Undefined until the first press. An empty list counts as touched, so unmarking everything
  // doesn't bring the defaults back.
  const [touched, setTouched] = useState<Id[]>();
  // The first press toggles within the defaults and stores the result; later changes of
  // `defaultValue` then have no effect.
  const marked = touched ?? defaultValue.map(({ id }) => id);
  // Ids that `data` lacks stay in `marked` but never reach `onOk`: with entries 1, 2, 3 and
  // defaults 3 and 9, confirming yields just entry 3.
  const isMarked = ({ id }: Tag) => hasId(marked, id);

  return (
    <PopupModal visible={visible} onClose={onClose} label={title}>
      <Text style={styles.title}>{title}</Text>
      <ScrollView style={styles.scroll} contentContainerStyle={styles.tags}>
        {data.map((tag) => (
          <Pressable
            key={tag.id}
            accessibilityRole="checkbox"
            aria-checked={isMarked(tag)}
            onPress={() => setTouched(toggledId(marked, tag.id))}
            style={styles.touch}
          >
            <View style={[styles.tag, isMarked(tag) && styles.marked]}>
              <Text style={[styles.text, isMarked(tag) && styles.markedText]}>{tag.name}</Text>
            </View>
          </Pressable>
        ))}
      </ScrollView>
      <Button style={styles.ok} onPress={() => onOk(data.filter(isMarked))}>
        确定
      </Button>
    </PopupModal>
  );
}

/** What was chosen in a tag sheet. */
export const Tags = ({ tags }: { tags: readonly Tag[] }) => (
  <View style={styles.chosen}>
    {tags.map(({ id, name }) => (
      <View key={id} style={[styles.tag, styles.small]}>
        <Text style={styles.text}>{name}</Text>
      </View>
    ))}
  </View>
);

/**
 * The fixed `scroll` height keeps the button in place however many tags there are. `touch` gives a
 * press area that may exceed the visible tag, and `small` must follow `tag` in a style list to
 * lower its minimum height from 34 to 26.
 */
const styles = createStyles({
  title: { padding: theme.padding, fontSize: 16, lineHeight: 24, color: theme.color_text_base },
  scroll: { height: 290, flexGrow: 0 },
  tags: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 12, paddingHorizontal: theme.padding },
  touch: { minWidth: theme.touch, minHeight: theme.touch, justifyContent: 'center' },
  tag: {
    minHeight: 34,
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: theme.border_color_base,
    borderRadius: theme.radius,
    backgroundColor: theme.white,
  },
  marked: { borderColor: theme.brand_primary, backgroundColor: theme.brand_primary },
  text: { fontSize: 14, lineHeight: 20, color: theme.color_text_secondary },
  markedText: { color: theme.color_text_on_primary },
  ok: { margin: theme.margin },
  chosen: { flexDirection: 'row', flexWrap: 'wrap', gap: 6 },
  small: { minHeight: 26, paddingHorizontal: 8, backgroundColor: theme.fill_gold },
});
