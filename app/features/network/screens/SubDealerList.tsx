/*
 * Lists the sub-dealers as cards with their code, channel, categories and parent dealer. ListPage
 * takes its rows from subDealerList, whose onEnter is exported with the screen.
 */
import { ListCard } from 'app/components/lists/ListCard';
import { ListPage } from 'app/components/lists/ListPage';
import { FactGrid } from 'app/components/record/FactGrid';
import { router } from 'app/router/router';
import { dayOf } from 'framework/core/day';
import type { SubDealer } from '../dealerService';
import { isInactive, subDealerList } from '../dealers';

export const { onEnter } = subDealerList;

/**
 * The dealer's id travels as subDealerId, the parameter SubDealerDetail reads. An inactive dealer
 * is dimmed twice, on the card and on its facts.
 */
const renderSubDealer = (dealer: SubDealer) => (
  <ListCard
    title={dealer.companyName}
    dim={isInactive(dealer)}
    onPress={() => router.push('SubDealerDetail', { subDealerId: dealer.id })}
  >
    <FactGrid
      dim={isInactive(dealer)}
      facts={[
        { label: '编码：', value: dealer.outId },
        { label: '经营渠道：', value: dealer.mgtChannelName },
        { label: '经营品类：', value: dealer.categoryNames, wide: true },
        { label: '上级经销商：', value: dealer.parentDealerName, wide: true },
        { label: '创建时间：', value: dayOf(dealer.expectDate), wide: true },
      ]}
    />
  </ListCard>
);

export default function SubDealerList() {
  return (
    <ListPage
      title="下级经销商列表"
      list={subDealerList}
      renderItem={renderSubDealer}
      emptyText="还没有订单"
    />
  );
}
