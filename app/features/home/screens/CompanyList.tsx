/*
 * Lists the user's accounts from the `companyList` model and opens the one that is tapped. A tab
 * loads the list of another tenant into the same model, from which both the rows and the
 * highlighted tab are drawn. Rows and tabs share a single `run`, and its `busy` shows the loading
 * mark over the page for either of them. Entering the screen clears the workplace by calling
 * `setEntered` without an argument.
 */
import { HomeHeader } from 'app/components/page/HomeHeader';
import { LoadingMark } from 'app/components/page/LoadingMark';
import { workplace } from 'app/components/page/workplace';
import { useOneRun } from 'app/components/useOneRun';
import { user } from 'app/features/user/user';
import { useDoubleBackToExit } from 'app/router/back';
import { router } from 'app/router/router';
import { dispatch, useModel } from 'app/state/model';
import { isSameId } from 'framework/core/ids';
import { Svg } from 'framework/ui-kit/Svg';
import { FlatList } from 'framework/ui-kit/scrolling';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { useState } from 'react';
import { Pressable, Text, View } from 'react-native';
import { companyList, DEALER_TENANT, KITCHEN_TENANT } from '../companyList';
import type { CompanyDetail } from '../companyListService';
import { openCompany } from '../openCompany';

/**
 * `tab` is the text on a tenant's tab, `label` the mark on its accounts' rows. The tabs keep the
 * order of this array, not that of the user's own tenant list.
 */
const tenants = [
  { id: DEALER_TENANT, tab: '线下营销', label: '线下营销' },
  { id: KITCHEN_TENANT, tab: '岚途厨房', label: '岚途中心' },
];

/** Who is back here works in none of them. */
export const onEnter = () => dispatch(workplace.setEntered());

export default function CompanyList() {
  const list = useModel(companyList, (state) => state.list);
  // Each makes another account current: two at a time would mix them up.
  const { run, busy } = useOneRun((change: () => Promise<unknown>) => change());
  useDoubleBackToExit();

  return (
    <View style={styles.page}>
      <HomeHeader
        title="户头列表"
        iconName="antswap"
        iconLabel="切换功能模块"
        onPress={() => router.navigate('FuncList')}
      />
      <View style={styles.panel}>
        <TenantTabs onChoose={(id) => run(() => dispatch(companyList.getCompanyList2(id)))} />
        <FlatList
          data={list}
          keyExtractor={({ dealerId }) => String(dealerId)}
          renderItem={({ item }) => (
            <CompanyRow company={item} onPress={() => run(() => openCompany(item))} />
          )}
        />
      </View>
      <LoadingMark visible={busy} />
    </View>
  );
}

/** For users of both tenants. What there is to choose is settled when the list opens. */
function TenantTabs({ onChoose }: { onChoose: (tenantId: number) => void }) {
  // The initializer reads the user's state at the first render and subscribes to nothing, so a
  // later change of `baseInfo` neither adds nor removes a tab.
  const [{ tenantList }] = useState(() => user.getState().baseInfo);
  // This one is subscribed: the highlight follows the tenant in the model, not the tap itself.
  const chosen = useModel(companyList, ({ tenantId }) => tenantId);
  // The return has to stay below both hooks, since React needs them called in the same order at
  // every render. No list, or a single tenant, gives no tabs at all.
  if (!tenantList || tenantList.length < 2) return null;

  // A tab needs its tenant both in `tenants` and in the user's list: a tenant that only the
  // backend knows is passed over.
  return (
    <View style={styles.tabs} accessibilityRole="tablist">
      {tenants
        .filter((tenant) => tenantList.some(({ id }) => isSameId(id, tenant.id)))
        .map(({ id, tab }) => (
          <Pressable
            key={id}
            accessibilityRole="tab"
            aria-selected={isSameId(id, chosen)}
            style={styles.tab}
            onPress={() => onChoose(id)}
          >
            <Text style={[styles.tabText, isSameId(id, chosen) && styles.chosen]}>{tab}</Text>
          </Pressable>
        ))}
    </View>
  );
}

function CompanyRow({ company, onPress }: { company: CompanyDetail; onPress: () => void }) {
  // An account whose tenant isn't in `tenants` finds nothing here. The `?.` then leaves its label
  // without text, while the row still shows the name and can be opened.
  const tenant = tenants.find(({ id }) => isSameId(id, company.tenantId));
  return (
    <Pressable
      accessibilityRole="button"
      onPress={onPress}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <Text style={styles.label}>{tenant?.label}</Text>
      <Text style={styles.name}>{company.dealerName}</Text>
      <Svg type="antright" size={16} color={theme.gray} />
    </Pressable>
  );
}

const styles = createStyles({
  page: { flex: 1 },
  panel: { flex: 1, backgroundColor: theme.white },
  tabs: {
    flexDirection: 'row',
    borderBottomWidth: theme.border_width_md,
    borderBottomColor: theme.border_color_base,
  },
  tab: { flex: 1, height: 48, alignItems: 'center', justifyContent: 'center' },
  tabText: { fontSize: 14, lineHeight: 20, color: theme.color_text_secondary },
  chosen: { color: theme.brown },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: 60,
    paddingVertical: 12,
    paddingHorizontal: theme.padding,
    borderBottomWidth: theme.border_width_md,
    borderBottomColor: theme.border_color_base,
  },
  pressed: { backgroundColor: theme.fill_field },
  label: {
    paddingHorizontal: 6,
    borderRadius: 2,
    fontSize: 12,
    lineHeight: 18,
    color: theme.brown,
    backgroundColor: theme.fill_gold,
  },
  name: { flex: 1, fontSize: 16, lineHeight: 22, color: theme.color_text_base },
});
