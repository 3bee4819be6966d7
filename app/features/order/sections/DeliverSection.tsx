/*
 * Shows how and when the goods are delivered and the day of the deal. Rows carry their own changed
 * marks, and the section is marked if any of the four underlying fields changed.
 */
import { RecordSection } from 'app/components/record/RecordSection';
import { dayOf } from 'framework/core/day';
import { getDeliverDescription } from '../codes';
import { type RecordProps, readRecord } from './compare';

/** How and when the goods reach the customer, and when the deal was made. */
export function DeliverSection(record: RecordProps) {
  const { shown, changed } = readRecord(record);
  const { deliveryType, deliveryStrAt, deliveryEndAt, tradeDate } = shown;
  // The delivery row depends on the start: start and end give a range, a start alone gives one
  // day, and an end alone gives no row. A missing deal date leaves its row in place with an empty
  // value.
  return (
    <RecordSection
      label="其他信息"
      changed={changed('tradeDate', 'deliveryType', 'deliveryStrAt', 'deliveryEndAt')}
      rows={[
        { label: '发货方式', value: getDeliverDescription(deliveryType), changed: changed('deliveryType') },
        !!deliveryStrAt && {
          label: '送货时间',
          value: deliveryEndAt ? `${dayOf(deliveryStrAt)} ~ ${dayOf(deliveryEndAt)}` : dayOf(deliveryStrAt),
          changed: changed('deliveryStrAt', 'deliveryEndAt'),
        },
        {
          label: '成交时间',
          value: dayOf(tradeDate) ?? '',
          changed: changed('tradeDate'),
        },
      ]}
    />
  );
}
