/*
 * Searches the leads of the opened store and shows each hit as the same card as the list, which
 * opens the lead's detail page.
 */
import { SearchList } from 'app/components/lists/SearchList';
import { useOpenedStore } from 'app/features/home/useOpenedStore';
import { router } from 'app/router/router';
import { dispatch } from 'app/state/model';
import { leadList, leads } from '../leads';
import type { Lead } from '../leadTypes';
import { LeadCard } from '../parts/LeadCard';

const open = (opportunity: Lead) => router.push('OpportunityDetail', { opportunity, reloadBack: true });
const renderLead = (lead: Lead) => <LeadCard lead={lead} onPress={open} />;

/** Finds the store's leads by customer or phone. */
export default function LeadSearch() {
  const { storeId } = useOpenedStore();
  // The store id is spread in last, so it holds whatever the query contains. Rows take their keys
  // from the list model.
  return (
    <SearchList
      search={(query) => dispatch(leads.search({ ...query, storeId }))}
      renderRow={renderLead}
      keyOf={leadList.keyOf}
    />
  );
}
