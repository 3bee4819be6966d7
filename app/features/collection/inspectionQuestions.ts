/*
 * Holds the inspection as data: the states of a store, the questions in their sections, and the
 * categories and aids to choose from. The form, `pack` and the record page all go through
 * `sections`, so adding or moving a question here changes them together. A question's key is also
 * the name under which its answer is stored, and photo questions may share a key if their parts
 * differ. A section's `title` heads it in the form and its `shown` heads it on the record page;
 * without `shown` its rows join the block before.
 */
import { amount, because, NO, photos, type Section, staff, YES, yesNo } from './questionKinds';

/**
 * This text is itself the stored value, and `isAsked` depends on an exact match. If it were
 * reworded, records stored with the old text would count as not trading, and their pages would
 * show nothing but the store's state.
 */
export const TRADING = '正常经营';
/**
 * With either of the other two states `isAsked` is false for every question, so the form asks none
 * of them and the record page stops after the state.
 */
export const storeStates = [TRADING, '关店', '转销售网点'];

/**
 * What an inspection asks of a store that trades, in the order in which it is asked and checked. Some texts
 * differ from place to place: other systems know them as they are.
 */
export const sections: readonly [Section, ...Section[]] = [
  {
    title: '门店管理',
    questions: [
      yesNo(
        'hasOtherBrand',
        ['门店是否销售(展示)其他品牌', '是否销售其他品牌', '门店是否销售其他品牌：'],
        '请选择 门店是否销售（展示）其它品牌',
        because('otherBrandName', YES, ['其他品牌名称', '其他品牌名称'], '请输入 其他品牌名称'),
      ),
      yesNo(
        'hasExpireItem',
        ['店内是否有过期物料', '是否有过期物料', '店内是否有过期物料：'],
        '请选择 店内是否有过期物料',
        because('expireItem', YES, ['过期物料', '过期物料'], '请输入 过期物料内容'),
      ),
      yesNo(
        'displayNewItem',
        ['店内是否陈列新物料', '是否陈列新物料', '店内是否陈列新物料：'],
        '请选择 店内是否陈列新物料',
        because('hasNotDisplayNewItemReason', NO, ['未陈列原因', '未陈列原因'], '请输入 未陈列新物料内容'),
      ),
      yesNo(
        'clerkDressUniform',
        ['导购员是否统一着装', '导购员着装是否统一', '导购是否统一着装：'],
        '请选择 导购员是否统一着装',
      ),
      { kind: 'neighbours', key: 'storeAdjoinBrand', label: '门店相邻品牌', shown: '相邻品牌', problem: '' },
    ],
  },
  {
    title: '门店运营',
    shown: '门店运营',
    questions: [
      staff('businessCount', '业务人员'),
      staff('clerkCount', '导购人员'),
      yesNo(
        'useDMS',
        ['是否使用DMS零售录单', '是否使用DMS系统', '是否使用DMS系统：'],
        '请选择 是否使用DMS零售录单',
        because(
          'unUseDMSReason',
          NO,
          ['未使用DMS零售录单的原因', '未使用DMS原因'],
          '请输入 未使用DMS零售录单原因',
        ),
      ),
      yesNo(
        'useSmartStore',
        ['是否使用智慧门店系统', '是否使用智慧门店系统', '是否使用智慧门店系统：'],
        '请选择 是否使用智慧门店系统',
        because(
          'unUseSmartStoreReason',
          NO,
          ['未使用智慧门店系统的原因', '未使用智慧门店原因'],
          '请输入 未使用智慧门店系统原因',
        ),
      ),
      amount('lastYearRetailAmount', '去年零售规模（万元）', '去年零售规模'),
      amount('firstHalfRetailAmount', '今年上半年零售规模（万元）', '今年上半年零售规模'),
      amount(
        'fullYearRetailAmount',
        '预计今年零售规模（万元）',
        '今年全年预计零售规模',
        '今年零售规模（万元）',
      ),
    ],
  },
  {
    title: '品类出样情况',
    shown: '产品出样情况',
    questions: [
      {
        kind: 'categories',
        key: 'displayItemCategoryAndNum',
        label: '选择出样品类',
        shown: '产品出样品类及数量',
        card: '产品出样数量：',
        problem: '请选择店内出样产品',
      },
    ],
  },
  {
    title: '产品出样情况',
    questions: [
      yesNo(
        'displayR7734',
        ['R7734是否出样', 'R7734是否出样'],
        '请选择 R7734是否出样',
        because('unDisplayR7734Reason', NO, ['未出样原因', 'R7734未出样原因'], '请输入 未出样R7734原因'),
      ),
      yesNo(
        'changeCounterR7734',
        ['R7734是否改柜', 'R7734是否改柜'],
        '请选择 "R7734是否改柜',
        because(
          'unChangeCounterR7734Reason',
          NO,
          ['R7734未改柜原因', 'R7734未改柜原因'],
          '请输入 R7734未改柜原因',
        ),
      ),
      yesNo(
        'displayQ9',
        ['Q9是否出样', 'Q9洗碗机是否出样'],
        '请选择 "Q9是否出样',
        because('unDisplayQ9Reason', NO, ['未出样Q9原因', 'Q9洗碗机未出样原因'], '请输入 未出样Q9原因'),
      ),
      yesNo(
        'changeCounterQ9',
        ['Q9是否改柜', 'Q9洗碗机是否改柜'],
        '请选择 "Q9是否改柜',
        because('unChangeCounterQ9Reason', NO, ['Q9未改柜原因', 'Q9洗碗机未改柜原因'], '请输入 Q9未改柜原因'),
      ),
    ],
  },
  {
    title: '店内道具使用情况',
    shown: '道具使用情况',
    questions: [
      {
        kind: 'props',
        key: 'props',
        label: '店内道具使用情况',
        shown: '店内使用道具',
        card: '店内使用道具：',
        problem: '请选择 店内道具使用',
      },
    ],
  },
  {
    title: '店内广告位画面',
    shown: '店内广告位画面',
    questions: [
      {
        kind: 'typed',
        key: 'advCount',
        label: '店内广告位数量',
        shown: '广告位数量',
        problem: '店内广告位数量：请输入正确的数量',
        pattern: /^\d+$/,
        unit: ' 个',
        type: 'count',
        maxLength: 11,
      },
    ],
  },
  {
    title: '照片拍摄-门头及外立面全景',
    shown: '门头及外立面全景',
    questions: [
      photos('images1', 'doorWay', ['门头全景', '门头照'], '请上传门头全景照'),
      photos('images1', 'facade', ['外立面全景', '外里面照'], '请上传外立面全景照'),
    ],
  },
  {
    title: '照片拍摄-店内产品出样',
    shown: '店内产品出样',
    questions: [photos('images2', undefined, ['店内产品出样', ''], '请上传店内产品出样照片', 20)],
  },
  {
    title: '照片拍摄-检查人员现场',
    shown: '检查人员现场照',
    questions: [
      photos('images3', 'doorWay', ['位于门头', '人在门头照片'], '请上传检查人员在门头的照片'),
      photos('images3', 'inStore', ['位于店内', '人在店内照片'], '请上传检查人员在店内的照片'),
    ],
  },
  {
    title: '照片拍摄-经营其他品牌产品照',
    shown: '经营其他品牌产品照',
    questions: [
      photos('images4', undefined, ['其他品牌产品照', ''], '请上传经营其他品牌的照片', 10, 'hasOtherBrand'),
    ],
  },
];

/** What may be on show, as the sheet offers it; the ids name the inputs for the numbers. */
export const categories = [
  { id: 'dianre', name: '电热水器' },
  { id: 'ranqi', name: '燃气热水器' },
  { id: 'yanji', name: '烟机' },
  { id: 'zaoju', name: '灶具' },
  { id: 'zhengkao', name: '蒸烤一体机' },
  { id: 'xiwanji', name: '洗碗机' },
  { id: 'xiaodugui', name: '消毒柜' },
  { id: 'bigualu', name: '壁挂炉' },
  { id: 'jingshuiqi', name: '净水器' },
  { id: 'jichengzao', name: '集成灶' },
  { id: 'chugui', name: '橱柜' },
];

/**
 * Here this is 4, so 电热水器, 燃气热水器, 烟机 and 灶具 keep their places at the front. The id has to stay in
 * the list: without it the index would be -1, the first slice would take all but the last
 * category, and 消毒柜 would come up twice.
 */
const beforeOvens = categories.findIndex(({ id }) => id === 'zhengkao');
/**
 * A filter rather than a find, so that the result can be spread into the list below. It holds the
 * very object from `categories`, which is why `includes` can leave it out of the rest by identity.
 * The order comes out as the four in front, then 消毒柜, 蒸烤一体机, 洗碗机 and the others as they stand.
 */
const sterilizer = categories.filter(({ id }) => id === 'xiaodugui');
/** The form asks for the numbers in another order. */
export const categoriesAsked = [
  ...categories.slice(0, beforeOvens),
  ...sterilizer,
  ...categories.slice(beforeOvens).filter((category) => !sterilizer.includes(category)),
];

/** What helps to show the goods in a store. */
export const displayProps = [
  '无',
  '油烟机吸力演示台',
  '油烟机拢烟演示箱',
  '洗碗机剖面样机',
  '洗碗机喷淋演示箱',
  '洗碗机餐具摆放架',
].map((name) => ({ id: name, name }));
