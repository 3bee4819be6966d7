/*
 * Edits the gift text of an order in one text area and returns it to the caller. SideOfForm
 * supplies the order and the onSave callback, the form starts from the order's present text, and
 * saving passes the form's values on before the screen closes.
 */
import { FormBody } from 'app/components/form/FormBody';
import { TextArea } from 'app/components/form/TextArea';
import { PageNavBar } from 'app/components/page/PageNavBar';
import { router } from 'app/router/router';
import { Button } from 'framework/ui-kit/Button';
import { useForm } from 'framework/ui-kit/Form';
import { createStyles } from 'framework/ui-kit/styles';
import { SideOfForm } from '../form/SideOfForm';
import type { CustomerParams } from '../routes';

const TITLE = '商家赠品';

/** The store's own gifts to the order that is being prepared, in words. */
export default function DealerGift({ params }: { params: CustomerParams }) {
  return (
    <SideOfForm title={TITLE} params={params}>
      {(form) => <GiftForm {...form} />}
    </SideOfForm>
  );
}

function GiftForm({ order, onSave }: CustomerParams) {
  const form = useForm<{ dealerGift: string }>();

  // No validation step runs, so an empty text can be saved, which is how a gift note is removed.
  // The length is limited by the text area, to 200 characters.
  const save = () => {
    onSave?.(form.getFieldsValue());
    router.pop();
  };

  return (
    <>
      <PageNavBar>{TITLE}</PageNavBar>
      <FormBody form={form} style={styles.form}>
        <TextArea
          fieldProps={{ name: 'dealerGift', initialValue: order?.dealerGift }}
          placeholder="请输入商家赠品，逗号隔开"
          maxLength={200}
          height={222}
          showCount
        />
        <Button onPress={save}>保存</Button>
      </FormBody>
    </>
  );
}

const styles = createStyles({ form: { gap: 12 } });
