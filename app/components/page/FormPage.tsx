import type { FormInstance } from 'framework/ui-kit/Form';
import type { ReactNode } from 'react';
import { FormBody } from '../form/FormBody';
import { EditorFrame } from './EditorFrame';
import { FootButton } from './FootButton';
import { LoadingMark } from './LoadingMark';

interface FormPageProps<Values extends object> {
  title: string;
  /** Why this user can't have the form. */
  refusal?: string | false;
  form: FormInstance<Values>;
  onSave: () => void;
  isSaving?: boolean;
  /** See `FormBody`. */
  held?: unknown;
  /** The sections. */
  children: ReactNode;
}

/** A form with its save button at the foot. */
export const FormPage = <Values extends object>({
  title,
  refusal,
  form,
  onSave,
  isSaving = false,
  held,
  children,
}: FormPageProps<Values>) => (
  <EditorFrame title={title} refusal={refusal}>
    <FormBody form={form} isSaving={isSaving} held={held}>
      {children}
    </FormBody>
    <FootButton disabled={isSaving} onPress={onSave}>
      保存
    </FootButton>
    <LoadingMark visible={isSaving} text="保存中..." />
  </EditorFrame>
);
