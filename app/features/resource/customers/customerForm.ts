/*
 * Translates between a customer's record and the state of the form, and judges that state.
 * `textsOf` and `choicesOf` split a record into what is typed and what is chosen, unpacking the
 * fields that hold JSON. The rules and `problemsOf` tell what still has to be filled in. `draftOf`
 * then joins both halves into what is sent; it checks nothing itself, so the checks have to come
 * first.
 */
import type { Tag } from 'app/components/pickers/TagSheet';
import type { Region } from 'app/features/config/configCenterService';
import { required, upTo } from 'app/features/config/personRules';
import { isoOf, type Moment } from 'framework/core/day';
import { isSameId } from 'framework/core/ids';
import { isEmpty } from 'framework/core/isEmpty';
import { photosIn, unpacked } from 'framework/core/unpacked';
import type { UploadedPhoto } from 'framework/core/upload';
import type { Rule } from 'framework/ui-kit/Form';
import { labelOf } from 'framework/ui-kit/option';
import { aNumber } from '../formSchema';
import { addressIn, packedAddress } from '../packed';
import type { ContractInfo, PotentialCustomer, ResourceKind } from '../resourceTypes';
import type { CustomerDraft } from './customerService';

/**
 * Both codes are positions in `channels`, counted from 0: 7 is 第三方媒体 and 8 is 小区. Reordering the
 * labels there would tie these checks to other channels.
 */
const MEDIA = 7;
const ESTATE = 8;

/** The media by which customers come; another one is typed in. */
export const media = [
  { value: 0, label: '抖音' },
  { value: 1, label: '小红书' },
  { value: 2, label: '其他' },
];
/**
 * Has to stay the value of 其他 in `media`: for it the typed name is packed, for the others the
 * label.
 */
export const OTHER_MEDIUM = 2;

export const customerLevels = [
  { value: 'A', label: '准客户' },
  { value: 'B', label: '潜在客户' },
  { value: 'C', label: '边缘客户' },
];

interface SourceRow {
  label: string;
  hint: string;
  /**
   * Reported by `problemsOf` while the channel needs a resource and none is chosen.
   */
  missing: string;
}

/** How the form asks for the resource that brought the customer. */
export const sourceRows: Record<ResourceKind, SourceRow> = {
  1: { label: '老客户信息', hint: '请选择一个老客户', missing: '老客户信息：请选择一位老客户的信息' },
  2: {
    label: '家装设计师信息',
    hint: '请选择一个家装/设计师',
    missing: '设计师信息： 请选择一位设计师信息',
  },
  3: { label: '异业信息', hint: '请选择一个异业的人员', missing: '异业信息：请选择一位异业人员信息' },
  4: { label: '三工信息', hint: '请选择一个三工', missing: '三工信息：请选择一位三工师傅信息' },
};

/** Whether customers of the channel are brought by a resource, whose kind has the channel's code. */
export const isResourceKind = (channel: number | undefined): channel is ResourceKind =>
  channel !== undefined && Object.hasOwn(sourceRows, channel);
export const isMedia = (channel: number | undefined) => channel === MEDIA;

/** The resource that brought a customer, and whom to talk to there. */
export interface Source {
  /**
   * Goes back as the record held it, without conversion, so an id that came as text stays text.
   */
  id: number;
  name: string;
  contact: ContractInfo;
}

/** What is typed; `otherMedium` only where it is asked for. */
export type CustomerTexts = Record<
  | 'storeName'
  | 'name'
  | 'mobile'
  | 'remark'
  | 'communityName'
  | 'address'
  | 'kitchenArea'
  | 'decorationProgress'
  | 'budget',
  string
> & { otherMedium?: string };

/** What is chosen. Dates are as they came, and "YYYY-MM-DD" once one is picked. */
export interface CustomerChoices {
  /**
   * Kept as text because the check for a missing choice is a truth test: '0' passes it, while the
   * number 0 would be reported as missing.
   */
  sex?: string;
  bornDate?: Moment | null;
  level?: string;
  needs: readonly Tag[];
  /**
   * Undefined until one is chosen. 0 is a channel of its own, so test against undefined and not
   * for truth.
   */
  channel?: number;
  /**
   * An opened record has a source or a medium but not both, since channels 1 to 4 lead to a source
   * and 7 to a medium.
   */
  source?: Source;
  medium?: number;
  region: Region;
  handoverDate?: Moment | null;
  checkInDate?: Moment | null;
  houseType?: number;
  decorationStyle?: number;
  photos: readonly UploadedPhoto[];
}

type Known = Partial<PotentialCustomer>;

/**
 * Text that can't be read gives an empty object, so id and name are simply undefined and the form
 * still opens.
 */
const subChannelOf = ({ subChannel }: Known) => unpacked<{ id?: number; name?: string }>(subChannel, {});

/**
 * The medium's name is taken as typed text only for channel 7 with id 2. For
 * '{"id":0,"name":"抖音"}' it is left out, as the label comes from `media`.
 */
export function textsOf(customer: Known): Partial<CustomerTexts> {
  const { name, mobile, remark, communityName, kitchenArea, decorationProgress, budget } = customer;
  const { id, name: medium } = subChannelOf(customer);
  return {
    ...{ name, mobile, remark, communityName, kitchenArea, decorationProgress, budget },
    address: addressIn(customer.address).address,
    otherMedium: isMedia(customer.channel) && isSameId(id, OTHER_MEDIUM) ? medium : undefined,
  };
}

/**
 * Channel 2 with '{"name":"大禾家装","id":31002}' opens with that resource as the source and no
 * medium; channel 7 with id 2 opens with medium 2 and no source. Null codes become undefined,
 * while 0 is kept.
 */
export function choicesOf(customer: Known): CustomerChoices {
  const { channel, sex, level, houseType, decorationStyle, contractInfoDto } = customer;
  const { id, name = '' } = subChannelOf(customer);
  // The street is typed and so belongs to `textsOf`; `draftOf` puts both halves together again.
  const { address: _, ...region } = addressIn(customer.address);
  return {
    channel: channel ?? undefined,
    sex: String(sex ?? ''),
    level,
    houseType: houseType ?? undefined,
    decorationStyle: decorationStyle ?? undefined,
    region,
    source:
      isResourceKind(channel) && id !== undefined ? { id, name, contact: contractInfoDto ?? {} } : undefined,
    medium: isMedia(channel) && id !== undefined ? Number(id) : undefined,
    bornDate: customer.bornDate,
    handoverDate: customer.handoverDate,
    checkInDate: customer.checkInDate,
    needs: unpacked<Tag[]>(customer.demandCategory, []),
    photos: photosIn(customer.imagesInfoJson),
  };
}

export const rules: Partial<Record<keyof CustomerTexts, Rule[]>> = {
  storeName: [required('请输入客户归属的门店')],
  name: [required('客户姓名: 请输入客户姓名'), upTo(50, '客户姓名: 请输入50字以内的客户姓名')],
  mobile: [
    required('手机号/微信号: 请输入手机号/微信号'),
    upTo(50, '手机号/微信号: 请输入50字以内的手机号/微信号'),
  ],
  address: [upTo(100, '详细地址最大长度支持100个字符')],
  otherMedium: [required('其他第三方媒体：请输入其他媒体名称')],
  budget: [aNumber('预算')],
  kitchenArea: [aNumber('厨房面积')],
};
/** The community that a new customer was won in. */
const wonIn = [required('小区名称：请输入小区名称')];

/**
 * A known customer of the same channel can be saved without a community.
 */
export const communityRules = (channel: number | undefined, isNew: boolean) =>
  isNew && channel === ESTATE ? wonIn : undefined;

/** What is wrong with each choice, if anything. */
export const problemsOf = ({ sex, level, channel, source, medium }: CustomerChoices) => ({
  sex: !sex && '性别：请选择客户的性别',
  level: !level && '意向客户类别：请选择意向客户类别',
  channel: channel === undefined && '获客渠道：请选择获客渠道',
  source: isResourceKind(channel) && !source && sourceRows[channel].missing,
  medium: isMedia(channel) && !media.some(({ value }) => value === medium) && '第三方媒体：请选择第三方媒体',
});

/** Where within its channel the customer came from, as records hold it. */
function subChannelIn({ source, medium }: CustomerChoices, otherMedium?: string) {
  // The name comes first here and the id first below. The test compares these texts as strings, so
  // the order of the keys matters.
  if (source) return JSON.stringify({ name: source.name, id: source.id });
  // Medium 0 has to get past this line; it gives '{"id":0,"name":"抖音"}'.
  if (medium === undefined) return '';
  const name = medium === OTHER_MEDIUM ? otherMedium : labelOf(media, medium);
  return JSON.stringify({ id: medium, name });
}

/** What is sent of a form that is complete. */
export function draftOf(
  { otherMedium, address, ...texts }: CustomerTexts,
  choices: CustomerChoices,
  { id, storeId, ...known }: Known & Pick<CustomerDraft, 'storeId'>,
): CustomerDraft {
  // After `problemsOf` has found nothing, sex, level and channel are set and these fallbacks don't
  // apply.
  const { sex = '', level = '', channel = 0, source, houseType, decorationStyle } = choices;
  // Nobody sees one of a customer whom no resource has brought: it stays.
  const kept = isResourceKind(known.channel) ? undefined : known.contractInfoDto;
  // A chosen source's contact wins even when it is empty, because `{}` isn't nullish. A contact
  // that belonged to an earlier resource isn't carried over when the channel changes.
  const contact = source?.contact ?? kept;
  // An empty contact is sent as `{}` for a new customer and as null for one who has an id.
  return {
    id,
    storeId,
    ...texts,
    ...{ sex, level, channel, houseType, decorationStyle },
    bornDate: isoOf(choices.bornDate),
    handoverDate: isoOf(choices.handoverDate),
    checkInDate: isoOf(choices.checkInDate),
    subChannel: subChannelIn(choices, otherMedium),
    contractInfoDto: !isEmpty(contact) ? contact : id === undefined ? {} : null,
    address: packedAddress(choices.region, address),
    demandCategory: JSON.stringify(choices.needs.map(({ id, name }) => ({ id, name }))),
    imagesInfoJson: JSON.stringify(choices.photos.map(({ name, url }) => ({ name, url }))),
  };
}
