/*
 * Lists the dealer's accounts as cards that open DealerDetail. ListPage draws from dealerList, and
 * onEnter of that same list is exported beside the screen.
 */
import { ListCard } from 'app/components/lists/ListCard';
import { ListPage } from 'app/components/lists/ListPage';
import { FactGrid } from 'app/components/record/FactGrid';
import { Tag } from 'app/components/record/Tag';
import { router } from 'app/router/router';
import { dayOf } from 'framework/core/day';
import type { DealerAccount } from '../dealerService';
import { dealerList, isInactive } from '../dealers';

export const { onEnter } = dealerList;

/**
 * An account without a pcompanyId, be it null, 0 or empty, gets the 主 tag. Dimming is passed to
 * both the card and its facts, so the two must use the same test.
 */
const renderAccount = (account: DealerAccount) => (
  <ListCard
    title={account.companyName}
    before={!account.pcompanyId && <Tag color="yellow">主</Tag>}
    dim={isInactive(account)}
    onPress={() => router.push('DealerDetail', { subDealerId: account.id })}
  >
    <FactGrid
      dim={isInactive(account)}
      facts={[
        { label: '经销商编码：', value: account.outId },
        { label: '经营品类：', value: account.categoryNames },
        { label: '法人：', value: account.legalRepresentative },
        { label: '法人电话：', value: account.legalRepresentativeContact },
        { label: '创建时间：', value: dayOf(account.expectDate) },
      ]}
    />
  </ListCard>
);

export default function DealerList() {
  return (
    <ListPage title="户头列表" list={dealerList} renderItem={renderAccount} emptyText="还没有户头信息" />
  );
}
