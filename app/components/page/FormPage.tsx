import { Button } from 'framework/ui-kit/Button';
import { Form, type FormInstance } from 'framework/ui-kit/Form';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';
import { FootBar } from './DetailPage';
import { EditorFrame } from './EditorFrame';
import { LoadingMark } from './LoadingMark';

interface FormPageProps<Values extends object> {
  title: string;
  /** Why this user can't have the form. */
  refusal?: string | false;
  form: FormInstance<Values>;
  onSave: () => void;
  isSaving: boolean;
  /** The sections. */
  children: ReactNode;
}

/** A form with its save button at the foot. */
export const FormPage = <Values extends object>({
  title,
  refusal,
  form,
  onSave,
  isSaving,
  children,
}: FormPageProps<Values>) => (
  <EditorFrame title={title} refusal={refusal}>
    <ScrollView
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
      style={isSaving && styles.saving}
    >
      <Form form={form} style={styles.body}>
        {children}
      </Form>
    </ScrollView>
    <FootBar>
      <Button style={styles.button} disabled={isSaving} onPress={onSave}>
        保存
      </Button>
    </FootBar>
    <LoadingMark visible={isSaving} text="保存中..." />
  </EditorFrame>
);

const styles = createStyles({
  // What would be typed now is no longer part of what is sent.
  saving: { pointerEvents: 'none' },
  body: { paddingTop: 4, paddingHorizontal: theme.padding },
  button: { flex: 1 },
});
