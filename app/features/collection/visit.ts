/*
 * Holds the fixed choices, field rules and photo groups of a visit, together with the type of the
 * form's picked values. The form draws its rows from these, and the keys of the photo groups also
 * name the fields in which the photos are stored.
 */
import { mobile, type PersonField, personName, required, upTo } from 'app/features/config/personRules';
import type { UploadedPhoto } from 'framework/core/upload';
import type { VisitAddress } from './collectionService';

/**
 * Stored with the visit, the default of a new one, and what the list compares with to name the
 * service.
 */
export const SAFETY_CHECK = 1;
export const serviceTypes = [
  { value: SAFETY_CHECK, label: '安检' },
  { value: 2, label: '清洗' },
];
/**
 * Numbers and not booleans: form and list test for exactly 1.
 */
export const exchanges = [
  { value: 1, label: '有' },
  { value: 0, label: '没有' },
];

/** Whom the visit was to, from top to bottom. */
export const ownerFields: PersonField<'name' | 'mobile' | 'address' | 'doorplate'>[] = [
  {
    name: 'name',
    label: '业主姓名',
    maxLength: 20,
    rules: [
      required('业主姓名: 请输入姓名'),
      upTo(20, '业主姓名请输入20字以内'),
      personName('业主姓名: 不能包含数字及特殊字符'),
    ],
  },
  {
    name: 'mobile',
    label: '业主手机',
    maxLength: mobile.maxLength,
    type: mobile.type,
    rules: [required('业主手机: 请输入手机号'), mobile.rule('业主手机')],
  },
  {
    name: 'address',
    region: '所在地区',
    label: '详细地址',
    maxLength: 100,
    rules: [required('详细地址不能为空'), upTo(100, '详细地址最大长度支持100个字符')],
  },
  {
    name: 'doorplate',
    label: '楼栋/门牌号',
    maxLength: 50,
    rules: [required('客户楼栋/门牌号: 请输入具体的楼栋/门牌号'), upTo(50, '门牌号最大长度支持50个字符')],
  },
];

/** The photos of a visit, with how many it takes. */
export const photoGroups = [
  {
    key: 'serPicJson',
    label: '服务照片',
    title: '上传照片',
    least: 2,
    tips: '需上传2~3张照片',
    missing: '服务照片: 请上传2～3张服务照片',
  },
  {
    key: 'custPicJson',
    label: '客户合影',
    title: '上传合照',
    least: 1,
    tips: '需上传1~3张照片',
    missing: '客户合影: 请上传1～3张客户合影',
  },
] as const;

/**
 * What is picked and not typed; the typed texts stay in the form until it is saved.
 */
export interface VisitChoices {
  address: VisitAddress;
  /**
   * Empty until a day is chosen, which the form reports as missing.
   */
  serviceDate: string;
  serviceType: number;
  exchange: number;
  /**
   * May still be filled while exchange is 0; saving then leaves them out.
   */
  categories: readonly { id: number | string; name: string }[];
  /**
   * The keys come from photoGroups, so a group added there makes the compiler ask for its photos
   * here.
   */
  photos: Record<(typeof photoGroups)[number]['key'], readonly UploadedPhoto[]>;
}

/**
 * Demands a text but sets no limit to its length.
 */
export const remarkRules = [required('客户反馈/服务意见: 请填写客户反馈/服务意见')];
