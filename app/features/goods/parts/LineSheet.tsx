/*
 * Builds a popup for editing one line of goods, out of labelled rows that share one layout. The
 * popup shows either its scrolling rows with a confirm button beneath them, or a pane that takes
 * the place of both. Typed input, plain text and tappable choices all go through the same row, so
 * labels stand at the left and controls at the right. Nothing is stored here: values come in as
 * props and changes leave through callbacks.
 */
import { starred } from 'app/components/form/starred';
import { yuan } from 'app/components/formatMoney';
import { PopupModal } from 'app/components/PopupModal';
import { Button } from 'framework/ui-kit/Button';
import { FieldError } from 'framework/ui-kit/FieldError';
import { TextField, type TextFieldProps } from 'framework/ui-kit/InputItem';
import { Svg } from 'framework/ui-kit/Svg';
import { ScrollView } from 'framework/ui-kit/scrolling';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import type { ReactNode } from 'react';
import { Pressable, Text, View } from 'react-native';

/**
 * While `pane` is set, the rows and the confirm button are unmounted, so what has been typed must
 * be held by the caller to survive the switch.
 */
interface LineSheetProps {
  visible: boolean;
  title: string;
  onClose: () => void;
  /**
   * Pressing the button calls only this; hiding the sheet afterwards is up to the caller, through
   * `visible`.
   */
  onConfirm: () => void;
  /** Yuan, as text; not every sheet knows it. */
  total?: string;
  /** Takes the place of the rows: the wheels of one of them. */
  pane?: ReactNode;
  /** `SheetRow`s. */
  children: ReactNode;
}

/** The sheet that sets what is wanted of some goods. */
export const LineSheet = ({ visible, title, onClose, onConfirm, total, pane, children }: LineSheetProps) => (
  <PopupModal visible={visible} title={title} closeable onClose={onClose}>
    {pane || (
      <>
        <ScrollView style={styles.scroll} contentContainerStyle={styles.rows} bounces={false}>
          {children}
          {total !== undefined && <SheetText label="商品总额">{yuan(total)}</SheetText>}
        </ScrollView>
        <Button style={styles.confirm} onPress={onConfirm}>
          确认
        </Button>
      </>
    )}
  </PopupModal>
);

interface SheetRowProps {
  label: string;
  /** Gives the label its star. */
  required?: boolean;
  children: ReactNode;
}

/** A label with its control. Labels of two characters are spread to the width of four. */
export const SheetRow = ({ label, required = false, children }: SheetRowProps) => (
  <View style={styles.row}>
    <Text style={styles.label}>{starred(label, required)}</Text>
    {children}
  </View>
);

export const SheetText = ({ label, children }: { label: string; children?: string | number }) => (
  <SheetRow label={label}>
    <Text style={styles.value}>{children}</Text>
  </SheetRow>
);

interface SheetInputProps extends TextFieldProps, Omit<SheetRowProps, 'children'> {
  /** What is wrong with what was typed. */
  error?: string;
}

/**
 * Props in `input` are spread after the accessibility label and `selectTextOnFocus`, so a caller
 * can override both, but `style` comes last and replaces one that is passed. The box for the error
 * is drawn below the row even when `error` is undefined.
 */
export const SheetInput = ({ label, required, error, ...input }: SheetInputProps) => (
  <>
    <SheetRow label={label} required={required}>
      <TextField
        accessibilityLabel={label}
        selectTextOnFocus
        {...input}
        style={[styles.field, styles.text]}
      />
    </SheetRow>
    <View style={styles.error}>
      <FieldError>{error}</FieldError>
    </View>
  </>
);

interface SheetChoiceProps {
  label: string;
  value?: string | null;
  /** Stands in place of a value that is missing. */
  hint?: string;
  /** Without it the value is only shown. */
  onPress?: () => void;
}

/**
 * An empty string counts as missing, just like null, so the hint is shown for both. The spoken
 * label drops the spaces inside `label` and leaves out the hint: '仓 库' without a value is read as
 * '仓库', the trailing space being trimmed.
 */
export const SheetChoice = ({ label, value, hint, onPress }: SheetChoiceProps) =>
  onPress ? (
    <SheetRow label={label}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={`${label.replace(/\s/g, '')} ${value ?? ''}`.trim()}
        onPress={onPress}
        style={({ pressed }) => [styles.field, styles.choice, pressed && styles.pressed]}
      >
        <Text style={[styles.text, styles.chosen, !value && styles.hint]} numberOfLines={1}>
          {value || hint}
        </Text>
        <Svg type="antkeluoic_xiala" size={12} color={theme.gray} />
      </Pressable>
    </SheetRow>
  ) : (
    <SheetText label={label}>{value || hint}</SheetText>
  );

/**
 * `scroll` doesn't grow but may shrink: a few rows take only their own height, while a long list
 * scrolls and leaves room for the button. `field` is shared by inputs and choices, which keeps
 * their edges in line.
 */
const styles = createStyles({
  scroll: { flexGrow: 0, flexShrink: 1 },
  rows: { paddingTop: 8, paddingHorizontal: theme.padding },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    minHeight: 48,
  },
  label: { fontSize: 14, lineHeight: 20, color: theme.color_text_secondary },
  field: {
    flexShrink: 1,
    width: 210,
    height: 40,
    paddingHorizontal: 10,
    borderBottomWidth: 1,
    borderBottomColor: theme.color_secondary,
    backgroundColor: theme.fill_field,
  },
  // Below the input, which ends at the right.
  error: { alignItems: 'flex-end', marginRight: -12 },
  text: { fontSize: 16, textAlign: 'right', color: theme.color_text_primary },
  choice: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  chosen: { flex: 1, lineHeight: 20 },
  pressed: { opacity: 0.6 },
  hint: { color: theme.input_color_placeholder },
  value: { flexShrink: 1, fontSize: 16, lineHeight: 22, textAlign: 'right', color: theme.color_text_primary },
  confirm: { margin: theme.margin },
});
