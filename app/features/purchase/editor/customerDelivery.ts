/*
 * Picks the customer out of an order and describes the fields in which that customer is typed. The
 * copy names its eleven properties one by one, so whatever else the order holds stays out, and a
 * property added to the type has to be added there too or it gets lost. Province, city and region
 * have no typed field of their own; only the address entry carries a label for them.
 */
import { mobile, type PersonField, personName, phone, required, upTo } from 'app/features/config/personRules';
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
 * Holds the names that `deliveryFields` may use; a new field needs its name here first, or it
 * fails the type check.
 */
type Field = 'receiverName' | 'receiverMobile' | 'receiverBackupMobile' | 'receiverDetailAddress' | 'remark';

/** From top to bottom. */
export const deliveryFields: PersonField<Field>[] = [
  {
    name: 'receiverName',
    label: '客户姓名',
    maxLength: 20,
    rules: [
      required('客户姓名: 请输入姓名'),
      upTo(20, '客户姓名请输入20字以内'),
      personName('客户姓名: 不能包含数字及特殊字符'),
    ],
  },
  {
    name: 'receiverMobile',
    label: '客户手机',
    maxLength: mobile.maxLength,
    keyboardType: mobile.keyboardType,
    rules: [required('客户手机: 请输入手机号'), mobile.rule('客户手机')],
  },
  {
    name: 'receiverBackupMobile',
    label: '备用电话',
    maxLength: phone.maxLength,
    keyboardType: phone.keyboardType,
    rules: [phone.rule('备用电话：')],
  },
  {
    name: 'receiverDetailAddress',
    label: '详细地址',
    region: '* 所在地区',
    maxLength: 100,
    rules: [required('详细地址: 客户的详细地址不能为空'), upTo(100, '客户的详细地址最大长度支持100个字符')],
  },
  { name: 'remark', label: '* 备注', maxLength: 100, rules: [upTo(100, '备注最大长度支持100个字符')] },
];
