import type { OrderDraft, RetailOrderReceiver } from './orderTypes';

/** The customer in the form of a receiver; the codes of the region belong to the form that fills it in. */
export const customerOf = (order: OrderDraft): RetailOrderReceiver => ({
  receiverName: order.purchaserName,
  receiverContract: order.purchaserContract,
  receiverBackupContract: order.backupContract,
  receiverProvince: order.province,
  receiverCity: order.city,
  receiverRegion: order.region,
  receiverAddress: order.address,
  receiverDoorplate: order.doorplate,
  receiverLongitude: order.longitude,
  receiverLatitude: order.latitude,
});

/** Who receives the goods: the customer, unless somebody else was named. */
export const receiverOf = (order: OrderDraft): RetailOrderReceiver =>
  (order.receiverInfoType === 1 && order.submittedReceiverInfoDto) || customerOf(order);
