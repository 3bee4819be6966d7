import { isDeepEqual } from 'framework/core/isDeepEqual';
import { Form, type FormInstance } from 'framework/ui-kit/Form';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { type ReactNode, useCallback, useRef } from 'react';
import { ScrollView, type StyleProp, View, type ViewStyle } from 'react-native';
import { useLeaveGuard } from './useLeaveGuard';

interface FormBodyProps<Values extends object> {
  form: FormInstance<Values>;
  isSaving?: boolean;
  /** All that the user fills in besides the form's texts: leaving the form asks once something of it has changed. */
  held?: unknown;
  style?: StyleProp<ViewStyle>;
  /** The sections. */
  children: ReactNode;
}

/** Above the row that the user is taken to. */
const MARGIN = 60;

/** A form that scrolls between its page's header and foot. */
export function FormBody<Values extends object>({
  form,
  isSaving,
  held,
  style,
  children,
}: FormBodyProps<Values>) {
  const first = useRef(held);
  useLeaveGuard(() => !isSaving && (form.isFilled() || !isDeepEqual(first.current, held)));

  const body = useRef<ScrollView>(null);
  const content = useRef<View>(null);
  const scrollTo = useCallback((row: View) => {
    if (!content.current) return;
    row.measureLayout(content.current, (_x, y) => body.current?.scrollTo({ y: Math.max(0, y - MARGIN) }));
  }, []);
  return (
    <ScrollView
      ref={body}
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
      style={isSaving && styles.saving}
    >
      <View ref={content}>
        <Form form={form} style={[styles.body, style]} scrollTo={scrollTo}>
          {children}
        </Form>
      </View>
    </ScrollView>
  );
}

const styles = createStyles({
  // What would be typed now is no longer part of what is sent.
  saving: { pointerEvents: 'none' },
  body: { paddingTop: 4, paddingHorizontal: theme.padding },
});
