/*
 * Shows the reports of a dealer's stores as cards, each leading to its detail page by id. Paging,
 * searching and filtering belong to the list definition; what is added here is how a row looks,
 * with dictionary names in place of the store's codes.
 */
import { ListCard } from 'app/components/lists/ListCard';
import { ListPage } from 'app/components/lists/ListPage';
import { FactGrid } from 'app/components/record/FactGrid';
import { router } from 'app/router/router';
import { dayOf } from 'framework/core/day';
import { useCallback } from 'react';
import { useShopKinds } from '../parts/useShopKinds';
import type { DealerSample } from '../sampleService';
import { dealerSamples } from '../samples';

/**
 * Passes on the list's own handler as this screen's.
 */
export const { onEnter } = dealerSamples;

/**
 * The one status that reads as approved on a card: 1 gives 已审批, while 0 and -1 both give 未审批.
 */
const APPROVED = 1;

export default function DealerSampleList() {
  const kindOf = useShopKinds();
  // The renderer changes when kindOf does, which happens when the dictionary codes change, so rows
  // drawn before the names were known can be drawn again with them.
  const renderSample = useCallback(
    (sample: DealerSample) => {
      const { channel, type } = kindOf(sample);
      return (
        <ListCard
          title={sample.itemName}
          onPress={() => router.push('DealerNewProductDetail', { id: sample.id })}
        >
          <FactGrid
            facts={[
              { label: '编码:', value: sample.itemCode },
              { label: '型号:', value: sample.specification },
              { label: '经销商:', value: sample.dealerName, wide: true },
              { label: '门店:', value: sample.storeName, wide: true },
              { label: '渠道类型:', value: channel ?? '--' },
              { label: '门店类型:', value: type ?? '--' },
              {
                label: '审批状态:',
                value: sample.auditStatus === APPROVED ? '已审批' : '未审批',
                wide: true,
              },
              { label: '创建人:', value: sample.createdBy },
              { label: '创建时间:', value: dayOf(sample.createdAt) },
            ]}
          />
        </ListCard>
      );
    },
    [kindOf],
  );
  return (
    <ListPage title="新品上样" list={dealerSamples} renderItem={renderSample} emptyText="没有新品上样信息" />
  );
}
