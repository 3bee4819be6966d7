/*
 * Describes the forms of the four kinds as data: sections of rows, the rules of their texts, what
 * a new record starts with and the warning for a duplicate. Rows that several kinds share are made
 * once at the top and used as they are or spread with additions. A row's `name` is also the member
 * that textsIn and choicesIn read and draftOf sends, so renaming one changes what is loaded and
 * saved.
 */
import { required, upTo } from 'app/features/config/personRules';
import { companyTypes, decorationStyles, houseTypes } from './codes';
import { aNumber, formOf, needed, type ResourceForm, text } from './formSchema';
import type { ResourceKind } from './resourceTypes';

/**
 * For kinds 2 and 3. The old customers' row has a hint of its own, which goes by the amount of
 * past orders instead of orders in a year.
 */
const levelHint =
  '员工可自行根据客户的带单量以及客户的热心程度，对客户进行分类。例如：年度带单8单以上，评为S类客户， 年度带单3单以下，评为C类客户';
const rebate = text('rebate', '带单返利', 50, needed('带单返利'), {
  hint: '建议格式： 返点5%，或者一单500元等， 请根据实际情况填写',
});
/**
 * `as const` keeps `row` as the literal 'yesNo'; widened to string, it would no longer tell which
 * sort of row this is.
 */
const protocol = { row: 'yesNo', name: 'signedProtocol', label: '签订有效协议' } as const;
/**
 * Kind 3 takes it as it is, while kind 2 spreads it with a `when`.
 */
const shown = { row: 'yesNo', name: 'haveKorloProduct', label: '上样柯洛产品' } as const;
/**
 * With isCount, textIn turns a stored 0 into '', so the field opens empty instead of showing a
 * number that nobody gave.
 */
const yearOrders = text(
  'yearOrderQuantity',
  '年度平均带单量（单位:单）',
  50,
  [required('年度平均带单量: 请输入年度平均带单量(单位：单)'), aNumber('年度平均带单量')],
  { type: 'money', isCount: true },
);
/**
 * Takes 50 characters, where a contact's number in contactFields takes 11, because a chat account
 * may stand here as well.
 */
const mobile = text('mobile', '手机号/微信号', 50, needed('手机号/微信号', '手机号/微信号', 50), {
  type: 'contact',
});

/**
 * Each form adds the label when it spreads this: 客户分类 for kinds 1 and 2, 异业分类 for kind 3.
 */
const level = { row: 'level', name: 'level', missing: '客户等级：请对该客户分级' } as const;
/**
 * Spread into a section, not a row. Such a section has no `rows`, so rowsOf skips it, and the
 * photos travel in the choices instead of among the texts.
 */
const door = { photos: 3, missing: '门头照片：请至少上传1张照片' };

/**
 * `amount` and `address` lie deeper in the record: flat lifts them to the top for these rows, and
 * draftOf packs them away again, the amount into customerOrderInfoDto and the address together
 * with the region.
 */
const oldCustomer = formOf(1, {
  label: '老客户',
  key: 'mobile',
  taken: '该手机号已存在，请不要重复录入',
  start: { sex: 1 },
  sections: [
    {
      label: '基本信息',
      rows: [
        text('name', '客户姓名', 50, needed('客户姓名', '客户姓名', 50)),
        mobile,
        { row: 'gender', name: 'sex', label: '性别', missing: '性别：请选择客户的性别' },
        {
          ...level,
          label: '客户分类',
          hint: '根据客户的历史购买金额或人心程度进行分类，例如8000元以上订单客户定义为S类等',
        },
        { row: 'day', name: 'bornDate', label: '出生日期', past: true },
      ],
    },
    {
      label: '订单相关',
      rows: [
        text(
          'amount',
          '订单金额（单位：元）',
          10,
          [required('订单金额: 请输入客户以前购买的订单总额'), aNumber('订单金额')],
          { type: 'money', isCount: true },
        ),
        { row: 'day', name: 'buyDate', label: '购买日期', past: true },
        { row: 'day', name: 'installDate', label: '安装日期' },
        { row: 'photos', label: '相关照片', max: 5 },
      ],
    },
    {
      label: '房屋情况',
      rows: [
        { row: 'day', name: 'handoverDate', label: '交房日期' },
        { row: 'day', name: 'checkInDate', label: '入住日期' },
        { row: 'pick', name: 'houseType', label: '房屋类型', hint: '请选择房屋类型', options: houseTypes },
        {
          row: 'pick',
          name: 'decorationStyle',
          label: '装修风格',
          hint: '请选择装修风格',
          options: decorationStyles,
        },
        text('communityName', '所在小区', 200),
        { row: 'region', label: '所在地区' },
        text('address', '详细地址', 100, [upTo(100, '详细地址最大长度支持100个字符')]),
      ],
    },
  ],
});

/**
 * `start` counts only without a record. For an existing one choicesIn takes the record's own
 * answers, so a null isVip stays null and doesn't become 0. A row with `when` is still sent while
 * it is hidden: setting coopPeerBrand to 0 leaves peerBrandName in the draft.
 */
const designCompany = formOf(2, {
  label: '家装/设计公司',
  key: 'companyName',
  taken: '该公司名称已存在，请不要重复录入',
  start: { companyType: 1, coopPeerBrand: 0, haveHall: 0, haveKorloProduct: 0, isVip: 0, signedProtocol: 0 },
  hasContacts: true,
  sections: [
    {
      label: '公司信息',
      rows: [
        text('companyName', '公司名称', 50, [
          required('公司名称: 请输入公司名称'),
          upTo(50, '请输入50字以内的公司名称'),
        ]),
        text('companyFullName', '公司全称', 50, needed('公司全称', '公司全称', 50)),
        {
          row: 'pick',
          name: 'companyType',
          label: '公司类型',
          hint: '请选择公司类型',
          missing: '公司类型：请选择对应的公司类型',
          options: companyTypes,
        },
        { ...level, label: '客户分类', hint: levelHint },
        text('busLicenseCode', '营业执照编码', 20),
        text('companyAddress', '公司地址', 200, needed('公司地址', '公司地址', 200)),
      ],
    },
    { label: '公司门头照片', ...door },
    {
      label: '公司其他信息',
      rows: [
        text('companySize', '公司规模(公司年度订单量)', 50, needed('公司规模'), { isCount: true }),
        { row: 'yesNo', name: 'coopPeerBrand', label: '与同行品牌合作' },
        {
          ...text('peerBrandName', '同行品牌名称', 50, [required('同行品牌: 请输入同行品牌名称')]),
          when: 'coopPeerBrand',
        },
        { row: 'yesNo', name: 'haveHall', label: '有主材厅' },
        { ...shown, when: 'haveHall' },
      ],
    },
    {
      label: '合作信息',
      rows: [
        { row: 'yesNo', name: 'isVip', label: 'VIP客户' },
        text('storeCoopMode', '合作模式', 50, needed('合作模式')),
        protocol,
        rebate,
      ],
    },
  ],
});

const isAmount = [required('店面客单值: 请输入店面客单值(单位：元)'), aNumber('店面客单值')];
/**
 * Asks for a digit from 1 to 9 anywhere in the text: '0' and '0.00' fail, '0.5' passes. It stands
 * apart from isAmount because editRules below goes without it.
 */
const notZero = { pattern: /[1-9]/, message: '店面客单值: 请输入数字' };

/**
 * hasContacts gives a form without people one empty person with key 0, and makes draftOf write the
 * typed names, posts and numbers over those in the record.
 */
const diffIndustry = formOf(3, {
  label: '异业',
  key: 'name',
  taken: '该异业名称已存在，请不要重复录入',
  takenOnEdit: '该名称的异业已存在，请不要重复录入',
  start: { signedProtocol: 0, haveKorloProduct: 0 },
  hasContacts: true,
  sections: [
    {
      label: '基本信息',
      rows: [
        text('name', '名称', 50, needed('名称', '异业名称', 50)),
        text('brand', '经营品牌', 50, needed('经营品牌', '经营品牌', 50)),
        { ...level, label: '异业分类', hint: levelHint },
        text('storeAddress', '门店地址', 200, needed('门店地址', '门店地址', 200)),
      ],
    },
    { label: '门店门头照片', ...door },
    {
      label: '其他信息',
      rows: [
        text('avgOrderAmount', '店面客单值（单位:元）', 50, [...isAmount, notZero], {
          type: 'money',
          isCount: true,
          editRules: isAmount,
        }),
        yearOrders,
        text('storeCoopMode', '合作模式', 100, needed('合作模式')),
        protocol,
        shown,
        rebate,
      ],
    },
  ],
});

/**
 * There is no hasContacts here, so draftOf returns a record's people untouched, and a null list
 * becomes []. The photos are read from `serial.images` but sent as `images` at the top of the
 * draft.
 */
const threeWork = formOf(4, {
  label: '三工',
  key: 'mobile',
  taken: '该手机号已存在，请不要重复录入',
  start: { signedProtocol: 0 },
  sections: [
    {
      label: '基本信息',
      rows: [
        text('name', '姓名', 50, needed('姓名', '姓名', 50)),
        mobile,
        text('jobs', '工种', 50, needed('工种'), { hint: '如 水电工、泥瓦工、木工、油漆工、小工等' }),
      ],
    },
    {
      label: '其他信息',
      rows: [yearOrders, text('storeCoopMode', '合作模式', 50, needed('合作模式')), protocol, rebate],
    },
    { label: '附件', photos: 5 },
  ],
});

/** The forms of the four kinds. */
export const resourceForms: Record<ResourceKind, ResourceForm> = {
  1: oldCustomer,
  2: designCompany,
  3: diffIndustry,
  4: threeWork,
};
