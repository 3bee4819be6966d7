import { isChanged } from 'app/components/record/isChanged';
import type { RetailOrderLine } from 'app/features/goods/goodsTypes';
import { isKnownByPlace, isSameLine } from 'app/features/goods/sameLine';
import { isDeepEqual } from 'framework/core/isDeepEqual';
import type { OrderDraft } from '../orderTypes';

type Goods = readonly RetailOrderLine[];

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

const find = (lines: Goods = [], line: RetailOrderLine) => lines.find((other) => isSameLine(other, line));

/**
 * Lays what was changed on an `opened` order over the order as somebody else may have left it. What was sent
 * before counts as changed here, too: it may have been taken though no reply came.
 */
export function mergeChanges<Order extends OrderDraft>(opened: Order) {
  const known = [opened];

  return (edited: Order, now: Order): Order => {
    const isOurs = (field: keyof OrderDraft) =>
      (groups.find((group) => group.includes(field)) ?? [field]).some((one) =>
        known.some((before) => isChanged(before, edited, one)),
      );
    /** Each line is changed for itself: what somebody else did to the others, or added, stays. */
    const linesOf = (field: 'items' | 'gift') => {
      const [ours = [], theirs = []] = [edited[field], now[field]];
      // By now others may stand in their places.
      if (ours.some(isKnownByPlace)) return ours;
      const isOurLine = (line: RetailOrderLine) =>
        known.some((before) => !isDeepEqual(find(before[field], line), find(ours, line)));
      return [
        ...ours.flatMap((line) => (isOurLine(line) ? line : (find(theirs, line) ?? []))),
        ...theirs.filter((line) => !isOurLine(line) && !find(ours, line)),
      ];
    };

    const fields = Object.keys({ ...now, ...edited }) as (keyof OrderDraft)[];
    const merged = Object.fromEntries(
      fields.map((field) => {
        if (!isOurs(field)) return [field, now[field]];
        return [field, field === 'items' || field === 'gift' ? linesOf(field) : edited[field]];
      }),
    );
    known.push(edited);
    return merged as unknown as Order;
  };
}
