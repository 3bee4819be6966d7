/*
 * Builds the payment card of an order from one side of a from/to pair. readRecord picks that side
 * and tells which fields differ, and the rows follow from the fee, the deposit, the payment type
 * and the part that is paid now. A row that doesn't apply stands in the list as false.
 */
import { yuan } from 'app/components/formatMoney';
import { RecordSection } from 'app/components/record/RecordSection';
import { decimal } from 'framework/core/decimal';
import { theme } from 'framework/ui-kit/theme';
import { getPayMentDescription, paymentTypePart } from '../codes';
import { type RecordProps, readRecord } from './compare';

interface PaymentSectionProps extends RecordProps {
  /** The screen shows the order's amount elsewhere. */
  isEdit?: boolean;
}

export function PaymentSection({ isEdit, ...record }: PaymentSectionProps) {
  const { shown, changed } = readRecord(record);
  const { fee, deposit, paymentType, paymentFee } = shown;
  // A part payment that is missing or zero counts as none, since Number then gives NaN or 0.
  const isPart = paymentType === paymentTypePart && !!Number(paymentFee);
  const part = { color: theme.brown, changed: changed('paymentFee') };
  // Decimals keep cents exact: a fee of 1000 with 300 paid now and a deposit of 100 leaves 600.
  const balance = decimal(fee).minus(decimal(paymentFee)).minus(decimal(deposit));
  return (
    <RecordSection
      label="付款信息"
      changed={changed('paymentType') || (isPart && changed('paymentFee'))}
      rows={[
        !isEdit && {
          label: '订单金额',
          value: yuan(fee),
          color: theme.brown,
          changed: changed('fee'),
        },
        !!Number(deposit) && { label: '商机定金', value: yuan(deposit), ...part },
        { label: '付款方式', value: getPayMentDescription(paymentType), changed: changed('paymentType') },
        isPart && { label: '付款金额', value: yuan(paymentFee), ...part },
        isPart && { label: '尾款金额', value: yuan(balance), ...part },
      ]}
    />
  );
}
