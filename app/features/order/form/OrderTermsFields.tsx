/*
 * Draws the payment, delivery and after-sale terms of an order form and keeps no state itself.
 * Choices and dates go straight to `onChange` as partial changes, while the prepaid amount and the
 * voucher are fields of the surrounding form, checked by its rules. The lead's deposit lowers the
 * amount that the prepayment is checked against: a total of 1000 with a deposit of 200 gives the
 * rules 800.
 */
import { Divider } from 'app/components/Divider';
import { ChoiceRow } from 'app/components/form/ChoiceRow';
import { DateRow } from 'app/components/form/DateRow';
import { DeliveryWindow } from 'app/components/form/DeliveryWindow';
import { FloatingLabelInput } from 'app/components/form/FloatingLabelInput';
import { SectionCard } from 'app/components/record/SectionCard';
import { clockAt } from 'framework/core/day';
import { decimal } from 'framework/core/decimal';
import { Toast } from 'framework/ui-kit/Toast';
import { deliverGetBySelf, deliverGetBySubscribe, paymentTypeAll, paymentTypePart } from '../codes';
import { BookTimeFields } from './BookTimeFields';
import { type FormProblems, type OrderForm, paymentRules } from './orderForm';

interface OrderTermsFieldsProps {
  /**
   * Its `paymentFee` and `serverCode` serve only as initial values here, since the form library
   * holds what is typed.
   */
  form: OrderForm;
  /**
   * Covers the delivery window, the trade date and the wished install time; amount and voucher
   * report through their own rules.
   */
  problems: FormProblems;
  /**
   * Gets just the fields that changed, so the parent has to merge them and not replace its terms.
   */
  onChange: (change: Partial<OrderForm>) => void;
  /** What the order comes to. */
  total: number;
  /** What was paid on the lead already. */
  deposit?: number | string | null;
  /** An order that was placed: when its goods are installed is set elsewhere. */
  isPlaced: boolean;
  /** What the customer is served by: the wished install and a voucher, the voucher alone, or neither. */
  afterSale: 'all' | 'voucher' | false;
}

/**
 * Choosing anything but the prepayment also sets `paymentFee` to '', so that an amount entered
 * earlier isn't carried into an order paid in full.
 */
const payments = [
  { value: paymentTypeAll, label: '全款' },
  { value: paymentTypePart, label: '预付款' },
];
/**
 * The choice doesn't affect the delivery window, which is asked for in both cases.
 */
const deliveries = [
  { value: deliverGetBySelf, label: '自提' },
  { value: deliverGetBySubscribe, label: '预约' },
];

/**
 * One to 20 letters or digits, in either case: "Ab12" fits, while "AB-12" or 21 digits don't. The
 * anchors make the rule cover the whole text, not just a part of it.
 */
const voucher = [{ pattern: /^[a-z\d]{1,20}$/i, message: '服务凭证为20位以内数字、字母' }];

/** How the order is paid, delivered and installed. */
export const OrderTermsFields = ({
  form,
  problems,
  onChange,
  total,
  deposit,
  isPlaced,
  afterSale,
}: OrderTermsFieldsProps) => (
  <>
    <SectionCard label="付款信息">
      {Number(deposit) > 0 && (
        <>
          <FloatingLabelInput holderText="商机定金" editable={false} value={String(deposit)} />
          <Divider />
        </>
      )}
      <ChoiceRow
        label="付款方式"
        options={payments}
        value={form.paymentType}
        onChange={(paymentType) =>
          onChange(paymentType === paymentTypePart ? { paymentType } : { paymentType, paymentFee: '' })
        }
      />
      {form.paymentType === paymentTypePart && (
        <>
          <Divider />
          <FloatingLabelInput
            holderText="预付金额"
            type="money"
            maxLength={12}
            fieldProps={{
              name: 'paymentFee',
              initialValue: form.paymentFee,
              rules: paymentRules(decimal(total).minus(decimal(deposit))),
            }}
          />
        </>
      )}
    </SectionCard>
    <SectionCard label="其他信息">
      <ChoiceRow
        label="发货方式"
        options={deliveries}
        value={form.deliveryType}
        onChange={(deliveryType) => onChange({ deliveryType })}
      />
      <Divider />
      <DeliveryWindow
        startFirst
        missing={problems.delivery}
        deliveryStrAt={form.deliveryStrAt}
        deliveryEndAt={form.deliveryEndAt}
        onChange={onChange}
      />
      <Divider />
      <DateRow
        label="成交时间"
        problem={problems.tradeDate}
        day={form.tradeDate}
        dateMode="datetime"
        maxDate={clockAt().format('YYYY-MM-DD HH:mm')}
        onChange={(tradeDate) => onChange({ tradeDate })}
      />
    </SectionCard>
    {afterSale && (
      <SectionCard label="售后保障">
        {afterSale === 'all' && (
          <>
            <BookTimeFields
              bookDay={form.bookDay}
              bookSlot={form.bookSlot}
              problems={problems}
              onChange={onChange}
              onPress={isPlaced ? () => Toast.info('请在订单详情里修改期望安装日期') : undefined}
            />
            <Divider />
          </>
        )}
        <FloatingLabelInput
          holderText="服务凭证"
          fieldProps={{ name: 'serverCode', initialValue: form.serverCode, rules: voucher }}
        />
      </SectionCard>
    )}
  </>
);
