/*
 * Holds the styles for a bottom sheet with rounded top corners, a centred header and a row of two
 * buttons below.
 */
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';

/**
 * Spread into both buttons: equal `flex` splits the row's width evenly between them. `as const`
 * keeps 'center' a literal type, where a plain string would be too wide for a style.
 */
const half = { flex: 1, alignItems: 'center', justifyContent: 'center' } as const;

/** The look that all pickers in a bottom sheet share. */
export const popupPickerStyles = createStyles({
  sheet: { backgroundColor: theme.white, borderTopLeftRadius: 8, borderTopRightRadius: 8 },
  header: {
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: theme.padding,
    borderBottomWidth: 0.5,
    borderBottomColor: theme.border_color_base,
  },
  headerText: { fontSize: 16, lineHeight: 22, textAlign: 'center', color: theme.color_text_base },
  buttons: {
    flexDirection: 'row',
    height: 50,
    borderTopWidth: 0.5,
    borderTopColor: theme.border_color_base,
  },
  cancel: { ...half, backgroundColor: theme.white },
  cancelText: { fontSize: 16, color: theme.gray },
  confirm: { ...half, backgroundColor: theme.brand_primary },
  confirmText: { fontSize: 16, color: theme.white },
  pressed: { opacity: 0.75 },
});
