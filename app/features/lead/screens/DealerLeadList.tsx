/*
 * Shows the dealer's list as cards, each of which opens the reading page with the whole lead as
 * its parameter.
 */
import { ListPage } from 'app/components/lists/ListPage';
import { router } from 'app/router/router';
import { dealerLeadList } from '../leads';
import type { Lead } from '../leadTypes';
import { LeadCard } from '../parts/LeadCard';

export const { onEnter } = dealerLeadList;

/**
 * Made once, outside the component, so that the cards' `memo` holds.
 */
const open = (opportunity: Lead) => router.push('StoreOpportunityDetail', { opportunity, reloadBack: true });
const renderLead = (lead: Lead) => <LeadCard lead={lead} onPress={open} />;

/** The leads of the dealer's stores, to read. */
export default function DealerLeadList() {
  return <ListPage title="商机列表" list={dealerLeadList} renderItem={renderLead} emptyText="还没有商机" />;
}
