/*
 * Shows the contracts as cards and opens the detail screen of the one that is pressed. Fetching,
 * tabs and filters come from `contractList`; this screen adds the title, the look of a card and
 * the text for an empty list.
 */
import { wan } from 'app/components/formatMoney';
import { ListCard } from 'app/components/lists/ListCard';
import { ListPage } from 'app/components/lists/ListPage';
import { CodeText } from 'app/components/record/codes';
import { FactGrid } from 'app/components/record/FactGrid';
import { router } from 'app/router/router';
import { dayOf } from 'framework/core/day';
import type { ContractRecord } from '../contractService';
import { contractList, contractStatus } from '../contracts';

/**
 * Passed on from the list, so that the screen module exports it beside its component.
 */
export const { onEnter } = contractList;

/**
 * Stands outside the component because it needs nothing from it; `ListPage` thus gets the same
 * function on each render.
 */
const renderContract = (contract: ContractRecord) => (
  <ListCard
    title={contract.name}
    extra={<CodeText of={contractStatus(contract.status)} />}
    onPress={() => router.push('ContractDetail', { id: contract.id })}
  >
    <FactGrid
      facts={[
        { label: '经销商：', value: contract.supplierName, wide: true },
        { label: '编号：', value: contract.contractCode },
        { label: '产品组：', value: contract.productGroupNames },
        { label: '类型：', value: contract.typeName },
        { label: '生效年份：', value: contract.effectYear },
        { label: '合同总额：', value: wan(contract.price) },
        { label: '版本号：', value: contract.versionNo },
        { label: '创建时间：', value: dayOf(contract.createAt) },
      ]}
    />
  </ListCard>
);

export default function ContractList() {
  return <ListPage title="合同列表" list={contractList} renderItem={renderContract} emptyText="还没有合同" />;
}
