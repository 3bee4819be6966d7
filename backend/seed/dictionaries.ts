/**
 * Supplies the lists that translate stored codes into display texts. The helper numbers the names
 * in order and makes the numbers strings, starting at 1 unless told otherwise, so inserting a name
 * in the middle shifts the codes of those after it. GENDER is numbered from 0 and then reversed,
 * which lists 男 with value 1 before 女 with value 0.
 */
const count = (names: string[], first = 1) =>
  names.map((name, index) => ({ value: String(index + first), name }));

/** The texts behind the codes that records carry, by type code. */
export const dictionaries: Record<string, { value: string; name: string }[]> = {
  warehouseType: count(['总部仓', '经销商仓', '门店仓']),
  ITEM_BASIC_UNIT: count(['台', '件', '套', '个']),
  DEALER_COOP_TYPE: count(['经销', '代理', '工厂直供']),
  GENDER: count(['女', '男'], 0).reverse(),
  STORE_MEMBER_RELATION: count(['亲属', '朋友', '其他'], 0),

  STORE_CHANNEL_TYPE: count(['专卖店', 'KA', '家装', '建材', '乡镇']),
  STORE_CHANNEL_SUB_TYPE: count(['全国连锁', '区域连锁', '单店卖场', '街边店']),
  STORE_TYPE: count(['旗舰店', '标准店', '店中店', '体验店']),
  STORE_MARKET_LEVEL: count(['省会', '地级市', '县城', '乡镇']),
  KA_STORE_MARKET_LEVEL: count(['A类商圈', 'B类商圈', 'C类商圈']),
  STORE_FRONT_IMAGE: count(['第五代形象', '第四代形象', '第三代形象']),
  KA_STORE_FRONT_IMAGE: count(['独立展厅', '开放展区', '边柜']),
  STORE_FRONT_TYPE: count(['临街', '商场内', '建材市场内']),

  DEALER_TEAM_SCALE: count(['5人以下', '5-10人', '11-30人', '30人以上']),
  DEALER_PARTNER_STRUCT: count(['独资', '夫妻', '合伙']),
  DEALER_FIXED_ASSETS: count(['50万以下', '50-200万', '200-500万', '500万以上']),
  DEALER_KORLO_AMOUNT: count(['50万以下', '50-100万', '100-300万', '300万以上']),
  DEALER_POLITICS_STATUS: count(['群众', '共青团员', '中共党员', '民主党派']),
  DEALER_MARITAL_STATUS: count(['未婚', '已婚', '离异']),
  DEALER_HIGHEST_EDU: count(['初中及以下', '高中', '大专', '本科', '硕士及以上']),
  DEALER_HOUSEHOLD_TYPE: count(['城镇', '农村']),
  DEALER_OPERATE_SCALE: count(['单店', '2-5家店', '5家店以上']),
  DEALER_SOCIAL_RELATION: count(['一般', '良好', '广泛']),
  DEALER_OPERATE_PROJECT: count(['零售', '家装', '工程', '批发']),

  BANK_DEBT_ITEM: count(['信用贷款', '抵押贷款', '供应链融资']),
};

/**
 * Order and ids both matter: a dealer has the first one, two or three of these, and its file picks
 * contacts by id minus 1.
 */
export const businessCategories = [
  { id: 1, name: '厨电' },
  { id: 2, name: '热水器' },
  { id: 3, name: '净水' },
];
