/*
 * Lists the store's leads and lets the user pick several to cancel or share. The rows come from
 * the leadList model through PagedList, and useSelection keeps which of them are ticked. While a
 * selection runs, the header offers to leave it and a foot bar appears with the count and both
 * actions; otherwise the header offers search and, with the right key, the start of a selection.
 */
import { PagedList } from 'app/components/lists/PagedList';
import { Selectable, SelectedCount, useSelection } from 'app/components/lists/selection';
import { useListAct } from 'app/components/lists/useListAct';
import { FootBar } from 'app/components/page/DetailPage';
import { HeaderIcon } from 'app/components/page/HeaderIcon';
import { HeaderText } from 'app/components/page/HeaderText';
import { LoadingMark } from 'app/components/page/LoadingMark';
import { PageNavBar } from 'app/components/page/PageNavBar';
import { hasStoreKey } from 'app/features/home/currentStore';
import { router } from 'app/router/router';
import { dispatch, useModel } from 'app/state/model';
import { Button } from 'framework/ui-kit/Button';
import { IconButton } from 'framework/ui-kit/IconButton';
import { createStyles } from 'framework/ui-kit/styles';
import { Toast } from 'framework/ui-kit/Toast';
import { theme } from 'framework/ui-kit/theme';
import { useCallback } from 'react';
import { View } from 'react-native';
import { isOwnLead, isWorkable } from '../leadRights';
import { leadList, leads } from '../leads';
import type { Lead } from '../leadTypes';
import { LeadBar } from '../parts/LeadBar';
import { LeadCard } from '../parts/LeadCard';

export const { onEnter } = leadList;

/**
 * Defined outside the component, so it is the same function on every render and renderLead needn't
 * list it as a dependency.
 */
const open = (opportunity: Lead) => router.push('OpportunityDetail', { opportunity, reloadBack: true });
/**
 * A lead can be ticked under the same two conditions under which its detail page offers cancelling
 * and sharing.
 */
const isSelectable = (lead: Lead) => isOwnLead(lead) && isWorkable(lead);

/** The store's leads, of which several can be shared or cancelled at once. */
export default function LeadList() {
  // Only leads that may be ticked are handed to the selection. The ids are missing while no
  // selection runs and are a list, possibly empty, while one does; header and foot bar go by that
  // difference.
  const { selection, ids } = useSelection(useModel(leadList, ({ list }) => list).filter(isSelectable));
  const { act, busy } = useListAct(leadList);
  // Depends on the selection alone, so the rows get a new renderer when ticks change and not on
  // every render of the screen.
  const renderLead = useCallback(
    (lead: Lead) => (
      <Selectable selection={selection} id={lead.id} name={lead.name} disabled={!isSelectable(lead)}>
        <LeadCard lead={lead} onPress={open} />
      </Selectable>
    ),
    [selection],
  );

  const cancel = () => {
    // The foot bar is there as soon as selecting starts, so the button can be pressed with nothing
    // ticked.
    if (!ids?.length) return Toast.info('请选择商机');
    const send = async () => {
      await dispatch(leads.cancel(ids));
      // Comes after the await: if cancelling fails, the ticks stay and the user can try again.
      selection.stop();
    };
    act({ send, done: '取消成功' });
  };
  const share = () => {
    if (!ids?.length) return Toast.info('请选择商机');
    // The selection goes on while the clerks are chosen. The picker calls this callback only after
    // the sharing has succeeded, so whoever comes back without sharing finds the ticks unchanged.
    router.push('OpportunityShareUser', { oppoIds: ids, onSaveCallBack: selection.stop });
  };

  return (
    <View style={styles.page}>
      <PageNavBar
        rightContent={
          ids ? (
            <HeaderText onPress={selection.stop}>取消</HeaderText>
          ) : (
            <>
              <IconButton
                icon="antkeluoic_sousuo"
                label="搜索"
                onPress={() => router.push('OpportunitySearch')}
              />
              {hasStoreKey('opportunity_edit') && (
                <HeaderIcon icon="antkeluoic_bianji" label="选择" onPress={selection.start} />
              )}
            </>
          )
        }
      >
        商机列表
      </PageNavBar>
      <LeadBar>
        <PagedList model={leadList} renderItem={renderLead} shape="facts" emptyText="还没有商机" />
      </LeadBar>
      {ids && (
        <FootBar>
          <SelectedCount ids={ids} />
          <Button type="default" size="small" onPress={cancel}>
            取消商机
          </Button>
          <Button type="default" size="small" onPress={share}>
            商机共享
          </Button>
        </FootBar>
      )}
      <LoadingMark visible={busy} text="正在提交..." />
    </View>
  );
}

const styles = createStyles({
  page: { flex: 1, backgroundColor: theme.fill_grey },
});
