/*
 * Picks the delivery members out of an order and describes those that are typed as text.
 * `customerOf` builds a new object, so editing it leaves the order alone, and spreading it over an
 * order replaces these members and no others.
 */
import { customerFieldsAs, type PersonField, upTo } from 'app/features/config/personRules';
import type { CustomerDeliveryInfo } from '../purchaseOrderTypes';

/** The customer whom an order is sent to. */
export const customerOf = (order: CustomerDeliveryInfo): CustomerDeliveryInfo => ({
  receiverName: order.receiverName,
  receiverMobile: order.receiverMobile,
  receiverBackupMobile: order.receiverBackupMobile,
  receiverProvince: order.receiverProvince,
  receiverCity: order.receiverCity,
  receiverRegion: order.receiverRegion,
  receiverProvinceId: order.receiverProvinceId,
  receiverCityId: order.receiverCityId,
  receiverRegionId: order.receiverRegionId,
  receiverDetailAddress: order.receiverDetailAddress,
  remark: order.remark,
});

/**
 * Province, city and region are not among these names, though `customerOf` copies them with their
 * ids.
 */
type Field = 'receiverName' | 'receiverMobile' | 'receiverBackupMobile' | 'receiverDetailAddress' | 'remark';

/** From top to bottom. */
export const deliveryFields: PersonField<Field>[] = [
  ...customerFieldsAs<Field>({
    name: 'receiverName',
    mobile: 'receiverMobile',
    phone: 'receiverBackupMobile',
    address: 'receiverDetailAddress',
  }),
  { name: 'remark', label: '备注', maxLength: 100, rules: [upTo(100, '备注最大长度支持100个字符')] },
];
