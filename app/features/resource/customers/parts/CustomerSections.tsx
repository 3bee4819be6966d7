/*
 * Lays out a customer's record as a column of sections: states, basic facts, remark, origin,
 * house, photos and bookkeeping. The data flows one way, from the customer prop through option
 * lists, unpacking helpers and formatters into labelled rows, and nothing here changes it. Origin
 * chooses its rows by the acquisition channel, while House shows a fixed set and puts a dash where
 * a value is empty. A customer without a store name is shown with the name of the current store,
 * read at the moment of rendering.
 */
import { PhotoStrip } from 'app/components/photos/PhotoStrip';
import type { Tag } from 'app/components/pickers/TagSheet';
import { addressLine } from 'app/components/record/address';
import { Fact, Facts } from 'app/components/record/Fact';
import { PhoneFact } from 'app/components/record/PhoneFact';
import { RecordSection } from 'app/components/record/RecordSection';
import { RemarkSection } from 'app/components/record/RemarkSection';
import { useGenders } from 'app/features/config/useGenders';
import { currentStore } from 'app/features/home/currentStore';
import { dayOf, type Moment, momentOf } from 'framework/core/day';
import { photosIn, unpacked } from 'framework/core/unpacked';
import { labelOf } from 'framework/ui-kit/option';
import { approval } from '../../approval';
import { channels, decorationStyles, houseTypes } from '../../codes';
import { addressIn } from '../../packed';
import { typedYuan } from '../../resourceFacts';
import type { PotentialCustomer } from '../../resourceTypes';
import { customerLevels } from '../customerForm';
import { followStatus, GIVEN_UP } from '../customerStatus';

/**
 * Puts a dash in place of a missing date, so the rows that use it need no check of their own.
 */
const day = (moment?: Moment) => dayOf(moment) ?? '-';
/**
 * A level that matches no option, an unset one included, reads as not yet graded instead of
 * leaving the row blank.
 */
const levelName = (level: string) => labelOf(customerLevels, level) ?? '暂无定级';

/** All that is known of a potential customer. */
export function CustomerSections({ customer }: { customer: PotentialCustomer }) {
  const genders = useGenders();
  // Text and colour come together from the lookup; the colour is used again for the reason the
  // following ended, so both rows look alike.
  const status = followStatus(customer.followStatus);
  const audit = approval(customer.auditStatus);
  // An empty result leaves out the whole photo section, label included.
  const photos = photosIn(customer.imagesInfoJson);
  return (
    <>
      <RecordSection
        label="相关状态"
        rows={[
          { label: '审批状态', value: audit.text, color: audit.color },
          { label: '跟进状态', value: status.text, color: status.color },
          customer.followStatus === GIVEN_UP && {
            label: '结束原因',
            value: customer.serial?.stopFollowReason || '--',
            color: status.color,
          },
        ]}
      />
      <RecordSection label="基本信息">
        <Facts>
          <Fact label="客户级别">{levelName(customer.level)}</Fact>
          <Fact label="姓名">{customer.name}</Fact>
          <PhoneFact label="电话" number={customer.mobile} />
          <Fact label="性别">{labelOf(genders, customer.sex) ?? '-'}</Fact>
          <Fact label="生日日期">{day(customer.bornDate)}</Fact>
        </Facts>
      </RecordSection>
      <RemarkSection label="客户情况" remark={customer.remark} />
      <Origin customer={customer} />
      <House customer={customer} />
      {photos.length > 0 && (
        <RecordSection label="有效跟进">
          <PhotoStrip photos={photos} />
        </RecordSection>
      )}
      <RecordSection
        label="其他信息"
        rows={[
          {
            label: '归属门店',
            value: customer.storeName || currentStore.getState().detail.storeBasicDto.name || '-',
          },
          { label: '店员', value: customer.serial?.clerkName || '-' },
          { label: '创建时间', value: momentOf(customer.createdAt) ?? '-' },
          { label: '最后一次修改时间', value: momentOf(customer.updatedAt) ?? '-' },
        ]}
      />
    </>
  );
}

/**
 * The labels of the rows that a channel shows. A label left out hides its row, so this decides
 * both the wording and the presence of a row.
 */
interface OriginLabels {
  /** The firm or the medium. */
  source?: string;
  name?: string;
  phone?: string;
  post?: string;
}

/** What is known of where a customer came from, by the channel. */
const originLabels: Record<number, OriginLabels> = {
  1: { name: '老客户姓名', phone: '老客户电话' },
  2: { source: '公司名称', name: '姓名', phone: '电话', post: '职务' },
  3: { source: '异业名称', name: '姓名', phone: '电话', post: '职务' },
  4: { name: '姓名', phone: '电话', post: '工种' },
  7: { source: '第三方媒体' },
};

/**
 * Follows originLabels row by row. For channel 4 there is no source label, so the channel, name,
 * phone and post appear; for channel 7 the channel is followed by the medium alone, whose name is
 * unpacked from subChannel.
 */
function Origin({ customer: { channel, subChannel, contractInfoDto } }: { customer: PotentialCustomer }) {
  // The empty object covers channels without an entry: all four labels are then undefined and just
  // the channel row remains.
  const { source, name, phone, post } = originLabels[channel] ?? {};
  // A customer without contact details still gets the rows of his channel, with dashes for the
  // name and post, because the fields are read from an empty object.
  const contact = contractInfoDto ?? {};
  return (
    <RecordSection label="客户来源">
      <Facts>
        <Fact label="获客渠道">{labelOf(channels, channel)}</Fact>
        {source && <Fact label={source}>{unpacked<{ name?: string }>(subChannel, {}).name || '-'}</Fact>}
        {name && <Fact label={name}>{contact.name || '-'}</Fact>}
        {phone && <PhoneFact label={phone} number={contact.mobile} />}
        {post && <Fact label={post}>{contact.post || '-'}</Fact>}
      </Facts>
    </RecordSection>
  );
}

function House({ customer }: { customer: PotentialCustomer }) {
  // Takes the street address out and keeps the remaining parts as the region, so addressLine does
  // not repeat the detail that has its own row.
  const { address, ...region } = addressIn(customer.address);
  // With the empty fallback the names join to an empty string, which the row then turns into a
  // dash.
  const needs = unpacked<Tag[]>(customer.demandCategory, []);
  return (
    <RecordSection
      label="房屋情况"
      rows={[
        { label: '交房日期', value: day(customer.handoverDate) },
        { label: '入住日期', value: day(customer.checkInDate) },
        { label: '房屋类型', value: labelOf(houseTypes, customer.houseType) ?? '-' },
        { label: '所在小区', value: customer.communityName || '-' },
        { label: '所在地区', value: addressLine(region) || '-' },
        { label: '详细地址', value: address || '-' },
        { label: '厨房面积', value: customer.kitchenArea || '-' },
        { label: '装修风格', value: labelOf(decorationStyles, customer.decorationStyle) ?? '-' },
        { label: '装修进度', value: customer.decorationProgress || '-' },
        { label: '产品需求', value: needs.map(({ name }) => name).join(' ') || '-' },
        { label: '预算', value: typedYuan(customer.budget) },
      ]}
    />
  );
}
