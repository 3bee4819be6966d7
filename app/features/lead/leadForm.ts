/*
 * Holds the rules of the lead form and the conversions around it: a place from the map into a
 * lead's address, a lead into the start of an order, and a lead into the texts of the inputs. All
 * of them are plain functions that build new objects and keep no state.
 */
import type { Region } from 'app/features/config/configCenterService';
import { mobile, personName, required, upTo } from 'app/features/config/personRules';
import type { ChosenCampaignCombo, RetailOrderLine } from 'app/features/goods/goodsTypes';
import type { OrderParts } from 'app/features/order/form/orderForm';
import type { Rule } from 'framework/ui-kit/Form';
import type { MapPlace } from 'host/map';
import type { Lead, LeadDraft, LeadPlace } from './leadTypes';

export const DEFAULT_LEVEL = 3;

/** How likely a customer buys, going by what he wants and has paid. */
export function levelOf(goods: number, deposit: unknown): number {
  // A deposit outweighs the goods: 0 goods with '200' gives 5, 2 goods with '' give 4, and neither
  // gives 3. Empty text counts as 0 and undefined as NaN, and neither is above 0.
  if (Number(deposit) > 0) return 5;
  return goods > 0 ? 4 : DEFAULT_LEVEL;
}

const nameRules = (who: string) => [
  upTo(20, `${who}请输入20字以内`),
  personName(`${who}不能包含数字及特殊字符`),
];

/**
 * The deposit takes up to six digits and up to two decimals: '999999.99' and '12.' match, '.5' and
 * '1234567' don't.
 */
export const rules = {
  name: [required('请输入客户姓名'), ...nameRules('客户姓名')],
  mobile: [required('请输入客户手机号'), mobile.plainRule],
  doorplate: [upTo(50, '楼栋/门牌号最大长度支持50个字符')],
  deposit: [{ pattern: /^\d{1,6}(\.\d{0,2})?$/, message: '定金格式不正确' }],
  introducer: nameRules('介绍人姓名'),
  introducerMobile: [mobile.plainRule],
} satisfies Record<string, Rule[]>;

export const placeOf = (place: MapPlace): LeadPlace => ({
  province: place.province,
  city: place.city,
  region: place.district,
  address: `${place.address}(${place.name})`,
  longitude: place.longitude,
  latitude: place.latitude,
  adCode: place.adcode,
});

/**
 * Picks the address fields alone, so that spreading the result into an order doesn't bring along
 * the lead's others, such as `items`.
 */
export const placeIn = ({
  province,
  city,
  region,
  address,
  longitude,
  latitude,
  adCode,
}: LeadPlace): LeadPlace => ({
  province,
  city,
  region,
  address,
  longitude,
  latitude,
  adCode,
});

/** What the order of a lead begins with; the lead's address has no ids of its region. */
export const orderStart = (lead: Lead, regionIds: Region): Partial<OrderParts> => ({
  order: {
    purchaserName: lead.name,
    purchaserContract: lead.mobile,
    ...placeIn(lead),
    ...regionIds,
    doorplate: lead.doorplate,
    deposit: lead.deposit,
  },
  items: lead.items,
  combos: lead.acts,
});

/** What a new lead begins with: a campaign's combo. */
export interface LeadStart {
  items?: readonly RetailOrderLine[];
  combos?: readonly ChosenCampaignCombo[];
}

export type LeadTexts = Record<
  'name' | 'mobile' | 'doorplate' | 'deposit' | 'introducer' | 'introducerMobile' | 'remark',
  string
>;

/**
 * Text inputs need strings. A deposit of 200 becomes '200' and a missing one '', while `??` keeps
 * a 0 as '0'.
 */
export const textsOf = (lead: Partial<LeadDraft>): LeadTexts => ({
  name: lead.name ?? '',
  mobile: lead.mobile ?? '',
  doorplate: lead.doorplate ?? '',
  deposit: String(lead.deposit ?? ''),
  introducer: lead.introducer ?? '',
  introducerMobile: lead.introducerMobile ?? '',
  remark: lead.remark ?? '',
});
