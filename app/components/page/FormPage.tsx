import type { FormInstance } from 'framework/ui-kit/Form';
import type { ReactNode } from 'react';
import { FormBody } from '../form/FormBody';
import { EditorFrame } from './EditorFrame';
import { FootButton } from './FootButton';
import { LoadingMark } from './LoadingMark';

interface FormContentProps<Values extends object> {
  form: FormInstance<Values>;
  onSave: () => void;
  isSaving?: boolean;
  /** See `FormBody`. */
  held?: unknown;
  /** The sections. */
  children: ReactNode;
}

interface FormPageProps<Values extends object> extends FormContentProps<Values> {
  title: string;
  /** Why this user can't have the form. */
  refusal?: string | false;
}

/** A form with its save button at the foot, for a page that loads first what the form begins with (`EditorPage`). */
export const FormContent = <Values extends object>({
  form,
  onSave,
  isSaving = false,
  held,
  children,
}: FormContentProps<Values>) => (
  <>
    <FormBody form={form} isSaving={isSaving} held={held}>
      {children}
    </FormBody>
    <FootButton disabled={isSaving} onPress={onSave}>
      保存
    </FootButton>
    <LoadingMark visible={isSaving} text="保存中..." />
  </>
);

/** A form with its save button at the foot. */
export const FormPage = <Values extends object>({ title, refusal, ...content }: FormPageProps<Values>) => (
  <EditorFrame title={title} refusal={refusal}>
    <FormContent {...content} />
  </EditorFrame>
);
