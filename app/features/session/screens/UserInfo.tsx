/*
 * Draws the personal tab: the user's header, a list of rows that lead to other pages, and the
 * sign-out button. Which rows appear depends on three shared models, so the list changes when the
 * role, the company or the set of functions does. Rows are data that router.open can take as they
 * are; the switch row stands apart because it navigates with the dealer's id.
 */
import { HomeHeader } from 'app/components/page/HomeHeader';
import { Fact } from 'app/components/record/Fact';
import { InfoList } from 'app/components/record/InfoList';
import { currentStore } from 'app/features/home/currentStore';
import { funcList } from 'app/features/home/funcList';
import { SignOutButton } from 'app/features/user/SignOutButton';
import { user } from 'app/features/user/user';
import { router } from 'app/router/router';
import type { Target } from 'app/router/routes';
import { useModel } from 'app/state/model';
import { ScrollView } from 'framework/ui-kit/scrolling';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { View } from 'react-native';
import { UserHeader } from '../account/UserHeader';

/** The "我" tab of every home. */
export default function UserInfo() {
  const role = useModel(currentStore, (state) => state.role);
  // Undefined while the user has no current company, and passed on as such.
  const dealerId = useModel(user, ({ baseInfo }) => baseInfo.currentCompany?.id);
  // With one function or none there is nothing to switch to, so the row is left out.
  const canSwitch = useModel(funcList, ({ list }) => list.length > 1);
  const isOwner = role === 'shopower';

  // A row without "hidden" is shown to everyone. The text also serves as the key, so no two rows
  // may have the same one. For a role other than shopower, four of the six rows remain; with no
  // role, three.
  const rows: (Target & { text: string; hidden?: boolean })[] = [
    { text: '账户信息', to: 'AccountInfo', hidden: !role },
    { text: '修改密码', to: 'ChangePassword', params: { needLogout: true, needOrigonPassword: true } },
    { text: '门店地址', to: 'AddressSetting', hidden: !isOwner },
    { text: '商机共享设置', to: 'OpportunityShareAll', hidden: !isOwner },
    { text: '版本信息', to: 'CommonSetting' },
    { text: '用户隐私政策', to: 'PrivacyAgreement' },
  ];
  return (
    <View style={styles.page}>
      <HomeHeader title="我的">
        <UserHeader />
      </HomeHeader>
      <ScrollView contentContainerStyle={styles.body} showsVerticalScrollIndicator={false}>
        <InfoList>
          {rows
            .filter(({ hidden }) => !hidden)
            .map((row) => (
              <Fact key={row.text} label={row.text} onPress={() => router.open(row)} />
            ))}
          {canSwitch && (
            <Fact label="切换功能模块" onPress={() => router.navigate('FuncList', { dealerId })} />
          )}
        </InfoList>
        <SignOutButton />
      </ScrollView>
    </View>
  );
}

const styles = createStyles({
  page: { flex: 1 },
  body: { padding: theme.padding, paddingBottom: 24 },
});
