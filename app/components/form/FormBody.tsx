import { Form, type FormInstance } from 'framework/ui-kit/Form';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import type { ReactNode } from 'react';
import { ScrollView, type StyleProp, type ViewStyle } from 'react-native';

interface FormBodyProps<Values extends object> {
  form: FormInstance<Values>;
  isSaving?: boolean;
  style?: StyleProp<ViewStyle>;
  /** The sections. */
  children: ReactNode;
}

/** A form that scrolls between its page's header and foot. */
export const FormBody = <Values extends object>({
  form,
  isSaving,
  style,
  children,
}: FormBodyProps<Values>) => (
  <ScrollView
    keyboardShouldPersistTaps="handled"
    showsVerticalScrollIndicator={false}
    style={isSaving && styles.saving}
  >
    <Form form={form} style={[styles.body, style]}>
      {children}
    </Form>
  </ScrollView>
);

const styles = createStyles({
  // What would be typed now is no longer part of what is sent.
  saving: { pointerEvents: 'none' },
  body: { paddingTop: 4, paddingHorizontal: theme.padding },
});
