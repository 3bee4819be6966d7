/*
 * Lays out a lead for reading: customer, wished goods, follow-up and remark, inside a
 * `DetailPage`. The lead is handed in whole, so nothing is loaded at first; `refresh` is the one
 * way to fresh data, and a caller that only reads may leave it out. Callers add their own buttons
 * through `headerRight` and `foot`. Facts that are absent are shown as a dash.
 */
import { Divider } from 'app/components/Divider';
import { yuan } from 'app/components/formatMoney';
import { DetailPage } from 'app/components/page/DetailPage';
import type { Act } from 'app/components/page/useAct';
import { addressLine } from 'app/components/record/address';
import { Fact, Facts } from 'app/components/record/Fact';
import { PhoneFact } from 'app/components/record/PhoneFact';
import { RecordSection } from 'app/components/record/RecordSection';
import { RemarkSection } from 'app/components/record/RemarkSection';
import type { News } from 'app/components/record/useRecord';
import { orderTotals } from 'app/features/goods/orderLines';
import { ComboItem } from 'app/features/goods/parts/ComboItem';
import { currentStore } from 'app/features/home/currentStore';
import { OrderLines } from 'app/features/order/sections/OrderLines';
import { momentOf } from 'framework/core/day';
import { isSameId } from 'framework/core/ids';
import { Rate } from 'framework/ui-kit/Rate';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { DEFAULT_LEVEL } from '../leadForm';
import type { Lead } from '../leadTypes';

interface LeadPageProps {
  lead: Lead;
  headerRight?: ReactNode;
  /**
   * Gets only the page's `act`; the lead that comes with it is dropped on the way, so a caller
   * works with the lead it has itself.
   */
  foot?: (act: Act) => ReactNode;
  /** Looks what has become of the lead. Without it the lead stays as it is. */
  refresh?: () => Promise<News>;
}

/**
 * Stands in where the caller has no source to ask: it reports no change. It is one function for
 * all drawings, not a new one each time.
 */
const stay = async () => 'same' as const;

/** All that is known of a lead. */
export function LeadPage({ lead, headerRight, foot, refresh = stay }: LeadPageProps) {
  // The record is put together by hand as loaded and not failed, with the same function for
  // `reload` and `refresh`. The sections must draw from `shown`, the record that the page hands
  // them, and not from the `lead` that came in.
  return (
    <DetailPage
      title="商机详情"
      record={{ record: lead, busy: false, failed: false, reload: refresh, refresh }}
      headerRight={() => headerRight}
      foot={(_lead, act) => foot?.(act)}
    >
      {(shown) => (
        <>
          <Customer lead={shown} />
          <Wishes lead={shown} />
          <RecordSection label="跟进信息">
            <Facts>
              <Fact
                label="购买意向"
                extra={
                  <View style={styles.stars}>
                    <Rate activedStars={shown.purposeLevel || DEFAULT_LEVEL} starSize={18} margin={5} />
                  </View>
                }
              />
              <Fact label="介绍人姓名">{shown.introducer || '-'}</Fact>
              <Fact label="介绍人手机">{shown.introducerMobile || '-'}</Fact>
              <Fact label="门店">{storeNameOf(shown) || '-'}</Fact>
              <Fact label="店员">{shown.createBy || '-'}</Fact>
              <Fact label="成交日期">{momentOf(shown.createdAt) ?? '-'}</Fact>
            </Facts>
          </RecordSection>
          <RemarkSection remark={shown.remark} />
        </>
      )}
    </DetailPage>
  );
}

/** The lead's own; that of the store that was entered only where the lead is that store's. */
function storeNameOf({ storeName, storeId }: Lead) {
  // Read at the moment of drawing; the page doesn't subscribe to the store.
  const { id, name } = currentStore.getState().detail.storeBasicDto;
  // A lead of store 7 without a `storeName`, seen while store 5 is entered, gives undefined and so
  // a dash, rather than the name of the wrong store.
  return storeName || (isSameId(id, storeId) ? name : undefined);
}

/**
 * Looked up by text, so 1 and '1' both find their word. A missing sex becomes 'undefined' or
 * 'null', finds nothing and ends as a dash.
 */
const sexes: Record<string, string> = { 0: '女', 1: '男' };

const Customer = ({ lead }: { lead: Lead }) => {
  // A missing deposit becomes NaN as a number, and null or '0.00' becomes 0. None of them holds as
  // true, so a dash is shown in place of an amount. The categories stand one to a line.
  const { opportunityCategories, deposit } = lead;
  return (
    <RecordSection label="客户信息">
      <Facts>
        <Fact label="客户姓名">{lead.name}</Fact>
        <Fact label="性别">{sexes[String(lead.sex)] ?? '-'}</Fact>
        <PhoneFact label="手机号" number={lead.mobile} />
        <Fact label="家庭住址">{addressLine(lead) || '-'}</Fact>
        <Fact label="品类">{opportunityCategories.map(({ name }) => name).join('\n') || '-'}</Fact>
        <Fact label="定金">{Number(deposit) ? yuan(deposit) : '-'}</Fact>
      </Facts>
    </RecordSection>
  );
};

/**
 * A divider goes before a combo only if something stands above it: with no items and two combos
 * there is one, before the second; with one item and two combos there are two.
 */
const Wishes = ({ lead: { items, acts } }: { lead: Lead }) => {
  // Decides between the total and the note that there are no goods, so that an empty lead doesn't
  // show a sum of zero.
  const hasAny = items.length + acts.length > 0;
  return (
    <RecordSection label="意向商品">
      <OrderLines lines={items} modelLabel="规格型号：" />
      {acts.map((combo, index) => (
        <View key={index}>
          {(items.length > 0 || index > 0) && <Divider />}
          <ComboItem data={combo} />
        </View>
      ))}
      <View style={hasAny && styles.total}>
        {hasAny ? (
          <Fact label="总金额" color={theme.brown}>
            {yuan(orderTotals(items, acts, []).goods)}
          </Fact>
        ) : (
          <Fact label="商品信息">暂无信息</Fact>
        )}
      </View>
    </RecordSection>
  );
};

/**
 * The 5 is the `margin` given to the `Rate` of this page; the two must change together.
 */
const styles = createStyles({
  // The last star's gap.
  stars: { marginRight: -5 },
  total: { marginTop: -1 },
});
