import { HeaderIcon } from 'app/components/page/HeaderIcon';
import { PageNavBar } from 'app/components/page/PageNavBar';
import { Fact } from 'app/components/record/Fact';
import { InfoList } from 'app/components/record/InfoList';
import { useGenders } from 'app/features/config/useGenders';
import { currentStore } from 'app/features/home/currentStore';
import { HomeAndContact, IdCopies } from 'app/features/person/PersonFacts';
import { regionText } from 'app/features/person/person';
import { useRelations } from 'app/features/person/relations';
import { user } from 'app/features/user/user';
import { router } from 'app/router/router';
import { useModel } from 'app/state/model';
import { labelOf } from 'framework/ui-kit/option';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { ScrollView } from 'react-native';

export default function AccountInfo() {
  const info = useModel(user, ({ detailInfo }) => detailInfo);
  const isOwner = useModel(currentStore, ({ role }) => role === 'shopower');
  const genders = useGenders();
  const relations = useRelations();

  return (
    <>
      <PageNavBar
        rightContent={
          isOwner && (
            <HeaderIcon icon="antkeluoic_bianji" label="编辑" onPress={() => router.push('AccountEdit')} />
          )
        }
      >
        账户信息
      </PageNavBar>
      <ScrollView contentContainerStyle={styles.body}>
        <InfoList>
          <Fact label="姓名">{info.name}</Fact>
          <Fact label="性别">{labelOf(genders, info.gender)}</Fact>
          <Fact label="身份证号">{info.idNumber}</Fact>
          <IdCopies person={info} />
        </InfoList>
        <HomeAndContact
          person={info}
          region={regionText(info.province, info.city, info.region)}
          relations={relations}
        />
      </ScrollView>
    </>
  );
}

const styles = createStyles({
  body: { gap: 12, paddingTop: 4, paddingHorizontal: theme.padding, paddingBottom: 60 },
});
