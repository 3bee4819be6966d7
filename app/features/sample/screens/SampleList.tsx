/*
 * Lists the product reports as cards that lead to their details by id. The samples model is handed
 * to ListPage whole, and each record it yields is drawn by renderSample. The link for a new report
 * depends on a store key and pushes the editor without params, which is how the editor tells
 * creating from editing.
 */
import { ListCard } from 'app/components/lists/ListCard';
import { ListPage } from 'app/components/lists/ListPage';
import { HeaderText } from 'app/components/page/HeaderText';
import { CodeText } from 'app/components/record/codes';
import { FactGrid } from 'app/components/record/FactGrid';
import { hasStoreKey } from 'app/features/home/currentStore';
import { router } from 'app/router/router';
import { dayOf } from 'framework/core/day';
import { auditStatus } from '../auditStatus';
import type { SampleRecord } from '../sampleService';
import { samples } from '../samples';

/**
 * Comes from the same model that the list below reads, so both work on one state.
 */
export const { onEnter } = samples;

const renderSample = (sample: SampleRecord) => (
  <ListCard
    title={sample.itemName}
    extra={<CodeText of={auditStatus(sample.auditStatus)} />}
    onPress={() => router.push('NewProductDetail', { id: sample.id })}
  >
    <FactGrid
      facts={[
        { label: '创建人：', value: sample.createdBy },
        { label: '创建时间：', value: dayOf(sample.createdAt) },
      ]}
    />
  </ListCard>
);

export default function SampleList() {
  return (
    <ListPage
      title="新品上样"
      list={samples}
      headerRight={
        hasStoreKey('newProduct_list') && (
          <HeaderText onPress={() => router.push('NewProductCreate')}>新增</HeaderText>
        )
      }
      renderItem={renderSample}
      emptyText="没有新品上样信息"
    />
  );
}
