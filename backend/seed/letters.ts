/*
 * Fills the message boxes of the users who work in a store or belong to a dealer company.
 * seedLetters picks the drafts that suit each user, and lettersOf deals them out in turn until the
 * box holds COUNT letters, dating them backwards from one shared moment. The texts are fixed; ids,
 * dates and the read mark come from a letter's place in the box.
 */
import dayjs from 'dayjs';
import { now } from '../clock';
import { companies, people, storeMembers } from './people';

export interface Letter {
  id: number;
  userId: number;
  title: string;
  content: string;
  businessType: string;
  createdAt: string;
  isRead: boolean;
  extraInfo: { extra: { photos?: string } };
}

/**
 * The optional picture is a URL; it ends up in extraInfo as JSON text.
 */
type Draft = [businessType: string, title: string, content: string, picture?: string];

/**
 * The markup has to be encoded: a bare # in a colour or in url(#g) would end the data URL and
 * start a fragment.
 */
const poster = (title: string, line: string, from: string, to: string) =>
  `data:image/svg+xml,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 686 416"><defs><linearGradient id="g" x2="1" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient></defs><rect width="686" height="416" fill="url(#g)"/><circle cx="590" cy="70" r="150" fill="#fff" opacity=".08"/><path d="M420 416v-96h210v96M450 320v-60h150v60M490 260V150h70v110" fill="none" stroke="#fff" stroke-width="6" opacity=".55"/><text x="48" y="190" font-family="sans-serif" font-size="52" font-weight="700" fill="#fff">${title}</text><text x="48" y="250" font-family="sans-serif" font-size="28" fill="#fff" opacity=".85">${line}</text></svg>`,
  )}`;

const shared: Draft[] = [
  [
    '系统',
    '系统维护通知',
    '为提升使用体验，系统将于本周六 23:00 至次日 02:00 进行维护，期间下单与查询可能短暂中断，请提前安排。',
  ],
  ['系统', '新版本已上线', '本次更新优化了消息提醒和图片上传速度，并修复了个别机型无法选择地址的问题。'],
  [
    '活动',
    '厨电焕新季即将开始',
    '活动期间，烟灶套餐每套立减 600 元，并赠送五年延保一份。请各门店于开始前完成海报张贴与样机调试。',
    poster('厨电焕新季', '烟灶套餐 立减600元', '#8c6d31', '#d2b06b'),
  ],
  [
    '培训',
    '新品培训邀请：嵌入式蒸烤一体机',
    '本周四 19:30 线上直播讲解产品卖点、安装尺寸与常见问答，结束后有十道小测验，请准时参加。',
  ],
  [
    '公告',
    '假期发货安排',
    '假期前三天仓库暂停发货，第四天起按下单顺序恢复。急单请在放假前两天的16时以前提交，以免影响用户安装。',
  ],
];

const forStores: Draft[] = [
  [
    '订单',
    '订单已发货',
    '客户王女士的订单（欧式烟机、三环燃气灶）已从杭州仓发出，预计明日送达，请提前与客户确认安装时间。',
  ],
  [
    '订单',
    '订单待确认收货地址',
    '客户李先生的收货地址缺少门牌号，请联系客户补充后重新提交，否则订单将无法安排发货。',
  ],
  [
    '商机',
    '您有一条新商机',
    '客户张先生预约本周日到店了解整体橱柜与集成灶，意向小区为翠苑三区，请在24小时内联系。',
  ],
  ['商机', '商机即将到期', '客户陈女士的商机已经6天没有跟进记录，明天将自动回收到公共池，请尽快跟进。'],
  ['目标', '本月目标完成进度 72%', '截至昨日，本店本月成交 18.6 万元，距离目标还差 7.2 万元，加油！'],
  [
    '活动',
    '新品上样提醒',
    '本季新品油烟机样机已送达，请在三天内完成上样并上传照片。照片需包含展台全景、样机正面与价签。',
    poster('新品上样', '三天内完成 拍照回传', '#2f4858', '#6c91a6'),
  ],
  ['店员', '店员资料待完善', '店员林小燕的紧急联系人尚未填写，请提醒本人在“账户信息”中补充。'],
];

const forDealers: Draft[] = [
  [
    '订单',
    '采购订单审批通过',
    '您提交的采购订单已通过审批，共 36 台，金额 128,640.00 元，预计三个工作日内安排发货。',
  ],
  ['订单', '采购订单被退回', '采购订单的收货仓库与合同约定不一致，请修改后重新提交。'],
  [
    '计划',
    '下月采购计划请尽快提交',
    '下月计划提交即将截止，当前您的厨电产品组计划仍为草稿状态，请及时完成并提交审批。',
  ],
  [
    '发货',
    '发货单已出库',
    '发货单共 24 台已从杭州仓出库，由顺达物流承运，司机电话见发货单详情，请安排人员收货。',
  ],
  [
    '财务',
    '本月对账单已生成',
    '上月对账单已经生成，请在10日前核对余额并确认。如有差异，请在对账单中填写原因并上传凭证。',
  ],
  ['财务', '费用兑现申请已受理', '您提交的终端形象建设费用申请已受理，审核预计需要5个工作日。'],
  [
    '合同',
    '年度经销合同待签署，请确认各产品组的年度任务、返利条款以及门店覆盖范围后完成签署',
    '合同已发送至您的邮箱，签署完成后系统将自动更新年度任务。逾期未签署会影响采购下单。',
  ],
];

const COUNT = 42;
/**
 * The newest seven letters, at indexes 0 to 6, are unread.
 */
const UNREAD = 7;

/** The letters of one user, the newest first; the older ones are read. */
function lettersOf(userId: number, drafts: Draft[], now: dayjs.Dayjs): Letter[] {
  return Array.from({ length: COUNT }, (_, index) => {
    // Steps of five mix the kinds of letter. With 12 drafts the order is 0, 5, 10, 3, 8, 1 and so
    // on, and each draft is used before one repeats. That needs a number of drafts that five does
    // not divide; the lists now give 12 or 19.
    const [businessType, title, content, picture] = drafts[(index * 5) % drafts.length] as Draft;
    // Every letter is older than the one before it: the first is 12 minutes old, the second 22
    // hours and 19 minutes, the third 41 hours and 26 minutes. Ids fall in the same order, so the
    // newest letter has the highest id.
    const sent = now.subtract(index * 19 + (index ? 3 : 0), 'hour').subtract(12 + index * 7, 'minute');
    return {
      id: userId * 1000 + COUNT - index,
      userId,
      title,
      content,
      businessType,
      createdAt: sent.format('YYYY-MM-DD HH:mm:ss'),
      isRead: index >= UNREAD,
      extraInfo: { extra: picture ? { photos: JSON.stringify([{ url: picture }]) } : {} },
    };
  });
}

export function seedLetters(): Letter[] {
  const today = dayjs(now());
  return Object.values(people).flatMap(({ userId }) => {
    const sells = storeMembers.some((member) => member.userId === userId);
    const buys = companies.some(({ members }) => (members as number[]).includes(userId));
    // Somebody with neither a store nor a company gets no letters at all, not even the shared
    // ones.
    if (!sells && !buys) return [];
    // A user who both sells and buys gets all three lists, 19 drafts in one box.
    return lettersOf(userId, [...(sells ? forStores : []), ...(buys ? forDealers : []), ...shared], today);
  });
}
