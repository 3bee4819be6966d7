import { Button } from 'framework/ui-kit/Button';
import { Drawer } from 'framework/ui-kit/Drawer';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import type { ReactNode } from 'react';
import { ScrollView, Text, View } from 'react-native';

interface FilterDrawerProps {
  visible: boolean;
  onClose: () => void;
  /** Load the rows with what was entered; the drawer closes. */
  onOk: () => void;
  /** Empty the fields and load the rows without them; the drawer closes. */
  onReset: () => void;
  okText?: string;
  resetText?: string;
  /** `FilterField`s. */
  children: ReactNode;
}

/** A list's filters. Place it last in the screen's outermost view. */
export function FilterDrawer({
  visible,
  onClose,
  onOk,
  onReset,
  okText = '确定',
  resetText = '重置',
  children,
}: FilterDrawerProps) {
  const closeAfter = (step: () => void) => () => {
    step();
    onClose();
  };
  return (
    <Drawer visible={visible} onClose={onClose}>
      <ScrollView
        style={styles.body}
        contentContainerStyle={styles.fields}
        keyboardShouldPersistTaps="handled"
      >
        {children}
      </ScrollView>
      <View style={styles.footer}>
        <Button type="default" style={styles.button} onPress={closeAfter(onReset)}>
          {resetText}
        </Button>
        <Button style={styles.button} onPress={closeAfter(onOk)}>
          {okText}
        </Button>
      </View>
    </Drawer>
  );
}

/** A filter under its caption. */
export const FilterField = ({ label, children }: { label: string; children: ReactNode }) => (
  <View style={styles.field}>
    <Text style={styles.label}>{label}</Text>
    {children}
  </View>
);

const styles = createStyles({
  body: { flex: 1 },
  fields: { gap: 16, padding: 16 },
  field: { gap: 8 },
  label: { fontSize: 12, lineHeight: 16, color: theme.color_text_secondary },
  footer: {
    flexDirection: 'row',
    gap: 12,
    padding: 12,
    borderTopWidth: theme.border_width_md,
    borderTopColor: theme.border_color_base,
  },
  button: { flex: 1, minHeight: theme.touch },
});
