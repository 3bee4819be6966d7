/*
 * Shows the signed-in user's account details, read-only, in two cards. The record is loaded
 * through useRecord and handed to DetailPage as a whole, which calls the function below with the
 * loaded data. Genders and relations come from hooks of their own, because the record needs them
 * to be shown as text. Only an owner gets the icon that leads to the editor.
 */
import { DetailPage } from 'app/components/page/DetailPage';
import { HeaderIcon } from 'app/components/page/HeaderIcon';
import { useReturn } from 'app/components/page/useReturn';
import { Fact } from 'app/components/record/Fact';
import { InfoList } from 'app/components/record/InfoList';
import { useRecord } from 'app/components/record/useRecord';
import { useGenders } from 'app/features/config/useGenders';
import { currentStore } from 'app/features/home/currentStore';
import { HomeAndContact, IdCopies } from 'app/features/person/PersonFacts';
import { regionText } from 'app/features/person/person';
import { useRelations } from 'app/features/person/relations';
import { user } from 'app/features/user/user';
import { router } from 'app/router/router';
import { dispatch, useModel } from 'app/state/model';
import { labelOf } from 'framework/ui-kit/option';
import { createStyles } from 'framework/ui-kit/styles';
import { View } from 'react-native';

export default function AccountInfo() {
  const account = useRecord(() => dispatch(user.getDetailInfo()));
  // The editor is pushed on top of this screen and may change the account, so the record loaded
  // before would be out of date on the way back.
  useReturn(account.reload);
  // For other roles headerRight yields false, which React draws as nothing.
  const isOwner = useModel(currentStore, ({ role }) => role === 'shopower');
  const genders = useGenders();
  const relations = useRelations();

  return (
    <DetailPage
      title="账户信息"
      record={account}
      headerRight={() =>
        isOwner && (
          <HeaderIcon icon="antkeluoic_bianji" label="编辑" onPress={() => router.push('AccountEdit')} />
        )
      }
    >
      {(info) => (
        <View style={styles.cards}>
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
        </View>
      )}
    </DetailPage>
  );
}

const styles = createStyles({ cards: { gap: 12, paddingBottom: 12 } });
