import { HomeHeader } from 'app/components/page/HomeHeader';
import { Fact } from 'app/components/record/Fact';
import { InfoList } from 'app/components/record/InfoList';
import { funcList } from 'app/features/home/funcList';
import { storeDetail } from 'app/features/home/storeDetail';
import { SignOutButton } from 'app/features/user/SignOutButton';
import { user } from 'app/features/user/user';
import { router } from 'app/router/router';
import { useModel } from 'app/state/model';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { ScrollView, View } from 'react-native';
import { UserHeader } from '../account/UserHeader';

/** The "我" tab of every home. */
export default function UserInfo() {
  const role = useModel(storeDetail, (state) => state.role);
  const dealerId = useModel(user, ({ baseInfo }) => baseInfo.currentCompany?.id);
  const canSwitch = useModel(funcList, ({ list }) => list.length > 1);
  const isOwner = role === 'shopower';

  const rows: [text: string, shown: boolean, route: string, params?: object][] = [
    ['账户信息', !!role, 'AccountInfo'],
    ['修改密码', true, 'ChangePassword', { needLogout: true, needOrigonPassword: true }],
    ['门店地址', isOwner, 'AddressSetting'],
    ['商机共享设置', isOwner, 'OpportunityShareAll'],
    ['版本信息', true, 'CommonSetting'],
    ['用户隐私政策', true, 'PrivacyAgreement'],
  ];
  return (
    <View style={styles.page}>
      <HomeHeader title="我的">
        <UserHeader />
      </HomeHeader>
      <ScrollView contentContainerStyle={styles.body} showsVerticalScrollIndicator={false}>
        <InfoList>
          {rows
            .filter(([, shown]) => shown)
            .map(([text, , route, params]) => (
              <Fact key={text} label={text} onPress={() => router.open(route, params)} />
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
