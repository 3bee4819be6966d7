import { isChanged } from 'app/components/record/isChanged';
import type { OrderDraft } from '../orderTypes';

/** What only makes sense together: half of an address and half of another are no address. */
const groups: readonly (readonly (keyof OrderDraft)[])[] = [
  [
    'purchaserName',
    'purchaserContract',
    'backupContract',
    'province',
    'city',
    'region',
    'provinceId',
    'cityId',
    'regionId',
    'address',
    'doorplate',
    'adCode',
    'longitude',
    'latitude',
    'intentCustomerId',
    'receiverInfoType',
    'submittedReceiverInfoDto',
  ],
  ['paymentType', 'paymentFee'],
  ['deliveryStrAt', 'deliveryEndAt'],
  ['crmBookTime', 'crmBookTimeScope'],
];

/** Lays what was changed here, from `opened` to `edited`, over the order as somebody else may have left it. */
export function mergeChange<Order extends OrderDraft>(opened: Order, edited: Order, now: Order): Order {
  const fields = Object.keys({ ...now, ...edited }) as (keyof OrderDraft)[];
  const isOurs = (field: keyof OrderDraft) =>
    (groups.find((group) => group.includes(field)) ?? [field]).some((one) => isChanged(opened, edited, one));
  return Object.fromEntries(
    fields.map((field) => [field, (isOurs(field) ? edited : now)[field]]),
  ) as unknown as Order;
}
