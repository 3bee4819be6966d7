/*
 * Shows a list's filters in a drawer and edits them on a draft, so the list stays as it is until a
 * button is pressed. Each reopening starts the draft from `values`, the fields merge their changes
 * into it, and "确定" or "重置" hands the result to the caller and closes. A key whose change is
 * undefined is dropped from the draft, so a missing key means not set.
 */
import { Button } from 'framework/ui-kit/Button';
import { Drawer } from 'framework/ui-kit/Drawer';
import { ScrollView } from 'framework/ui-kit/scrolling';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { useState } from 'react';
import { View } from 'react-native';
import { useLeaveGuard } from '../form/useLeaveGuard';
import { FilterField } from './FilterField';
import { type Filter, type FilterValues, valuesAfterReset } from './filters';

interface FilterDrawerProps {
  visible: boolean;
  filters: readonly Filter[];
  /** What the list shows. */
  values: FilterValues;
  onClose: () => void;
  /** Takes what was set. */
  onOk: (values: FilterValues) => void;
  /** Takes what "重置" leaves. */
  onReset: (values: FilterValues) => void;
}

/** A list's filters. What was set and not confirmed is gone when it closes. Place it last in the outermost view. */
export function FilterDrawer({ visible, filters, values, onClose, onOk, onReset }: FilterDrawerProps) {
  const [draft, setDraft] = useState(values);
  // Each opening draws the fields anew.
  const [opening, setOpening] = useState(0);
  // Compared during the render and not in an effect: React then draws again at once with the new
  // draft, and the fields never show what an earlier opening left.
  const [wasVisible, setWasVisible] = useState(visible);
  if (wasVisible !== visible) {
    setWasVisible(visible);
    if (visible) {
      setDraft(values);
      // A new key mounts the fields again, without their old state. While the count is 0 no field
      // is mounted, so no options are fetched yet.
      setOpening(opening + 1);
    }
  }
  // Compares by identity: an opening sets the draft to `values` itself, and every change builds a
  // new object. A value that is changed and put back therefore still counts as filled in.
  useLeaveGuard(() => visible && draft !== values);
  const finish = (take: typeof onOk, chosen: FilterValues) => {
    take(chosen);
    onClose();
  };

  return (
    <Drawer visible={visible} onClose={onClose}>
      <ScrollView key={opening} style={styles.body} contentContainerStyle={styles.fields}>
        {opening > 0 &&
          filters.map((filter) => (
            <FilterField
              key={filter.label}
              filter={filter}
              values={draft}
              onChange={(change) =>
                setDraft(
                  (now) =>
                    Object.fromEntries(
                      Object.entries({ ...now, ...change }).filter(([, value]) => value !== undefined),
                    ) as FilterValues,
                )
              }
            />
          ))}
      </ScrollView>
      <View style={styles.footer}>
        <Button
          type="default"
          style={styles.button}
          onPress={() => finish(onReset, valuesAfterReset(filters, draft))}
        >
          重置
        </Button>
        <Button style={styles.button} onPress={() => finish(onOk, draft)}>
          确定
        </Button>
      </View>
    </Drawer>
  );
}

const styles = createStyles({
  body: { flex: 1 },
  fields: { gap: 16, padding: theme.padding },
  footer: {
    flexDirection: 'row',
    gap: 12,
    padding: theme.padding,
    borderTopWidth: theme.border_width_md,
    borderTopColor: theme.border_color_base,
  },
  button: { flex: 1, minHeight: theme.touch },
});
