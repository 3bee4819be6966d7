import { RecordSection } from 'app/components/record/RecordSection';
import { bookTimeText } from '../bookTime';
import { type RecordProps, readRecord } from './compare';

interface AfterMarketSectionProps extends RecordProps {
  /** Orders of a chain carry the chain's own numbers. */
  isKAStore?: boolean;
  /** The wished install is between the store and its customer. */
  isDealer?: boolean;
}

/** When the goods are to be installed, and the numbers under which the customer is served. */
export function AfterMarketSection({ isKAStore, isDealer, ...record }: AfterMarketSectionProps) {
  const { shown, changed } = readRecord(record);
  const { serverCode, outOrderSerial, posOrderSerial } = shown;
  const installAt = isDealer ? '' : bookTimeText(shown);
  if (!installAt && !serverCode && !isKAStore) return null;

  const installAtChanged = changed('crmBookTime', 'crmBookTimeScope');
  return (
    <RecordSection
      label="售后保障"
      changed={installAtChanged || changed('serverCode', 'outOrderSerial', 'posOrderSerial')}
      rows={[
        !!installAt && { label: '期望安装时间', value: installAt, changed: installAtChanged },
        !!serverCode && { label: '服务凭证', value: serverCode, changed: changed('serverCode') },
        !!isKAStore &&
          !!outOrderSerial && {
            label: '销售订单号',
            value: outOrderSerial,
            changed: changed('outOrderSerial'),
          },
        !!isKAStore &&
          !!posOrderSerial && {
            label: 'POS订单号',
            value: posOrderSerial,
            changed: changed('posOrderSerial'),
          },
      ]}
    />
  );
}
