/*
 * Shows one clerk's profile, starting from the record handed over and reading the clerk again
 * through staff.getStaffById. The opened store gives the storeId for that read and for the foot's
 * requests, and its staff_edit right decides whether the edit icon and the foot appear. Editing
 * passes the record held now to StaffEdit, while freezing and deleting go from ClerkFoot through
 * the act that DetailPage supplies.
 */
import { DetailPage, FootBar } from 'app/components/page/DetailPage';
import { HeaderIcon } from 'app/components/page/HeaderIcon';
import type { Act } from 'app/components/page/useAct';
import { useReturn } from 'app/components/page/useReturn';
import { addressLine } from 'app/components/record/address';
import { Fact } from 'app/components/record/Fact';
import { InfoList } from 'app/components/record/InfoList';
import { useHandedRecord } from 'app/components/record/useRecord';
import { useGenders } from 'app/features/config/useGenders';
import { useOpenedStore } from 'app/features/home/useOpenedStore';
import { HomeAndContact, IdCopies } from 'app/features/person/PersonFacts';
import { useRelations } from 'app/features/person/relations';
import { router } from 'app/router/router';
import { dispatch } from 'app/state/model';
import { dayOf } from 'framework/core/day';
import { Button } from 'framework/ui-kit/Button';
import { labelOf } from 'framework/ui-kit/option';
import { createStyles } from 'framework/ui-kit/styles';
import { View } from 'react-native';
import { ClerkStatus } from '../parts/ClerkStatus';
import type { StaffRoutes } from '../routes';
import { staff } from '../staff';
import type { StoreClerk } from '../staffService';

/** A clerk's profile. The store's owner changes it here, freezes the clerk or lets them go. */
export default function StaffDetail({ params: { userInfo } }: { params: StaffRoutes['StaffDetail'] }) {
  const { storeId, may } = useOpenedStore();
  // An id is looked up among one store's staff, so the read needs storeId too. A clerk who is no
  // longer there makes getStaffById throw a Refusal.
  const clerk = useHandedRecord(() => dispatch(staff.getStaffById({ id: userInfo.id, storeId })), userInfo);
  // StaffEdit is pushed over this screen, which still holds what it read before; reload is handed
  // over for the way back.
  useReturn(clerk.reload);
  const genders = useGenders();
  const relations = useRelations();
  const mayEdit = may('staff_edit');

  // The edit icon needs an active clerk, but the foot needs the right alone: a frozen clerk has to
  // stay within reach of unfreezing. The region line blanks address, so that it holds the area
  // without the street.
  return (
    <DetailPage
      title="查看店员"
      record={clerk}
      headerRight={(held) =>
        mayEdit &&
        held.status && (
          <HeaderIcon
            icon="antkeluoic_bianji"
            label="编辑"
            onPress={() => router.push('StaffEdit', { staffInfo: held })}
          />
        )
      }
      foot={(held, act) => mayEdit && <ClerkFoot clerk={held} storeId={storeId} act={act} />}
    >
      {(held) => (
        <View style={styles.cards}>
          <InfoList>
            <Fact label="姓名" extra={<ClerkStatus isActive={held.status} />}>
              {held.name}
            </Fact>
            <Fact label="手机号">{held.mobile}</Fact>
            <Fact label="性别">{labelOf(genders, held.gender)}</Fact>
            <Fact label="身份证号">{held.idNumber}</Fact>
            <Fact label="出生日期">{dayOf(held.birthday)}</Fact>
            <Fact label="入职日期">{dayOf(held.joinDate)}</Fact>
            <IdCopies person={held} />
          </InfoList>
          <HomeAndContact
            person={held}
            region={addressLine({ ...held, address: undefined })}
            relations={relations}
          />
        </View>
      )}
    </DetailPage>
  );
}

interface ClerkFootProps {
  clerk: StoreClerk;
  storeId: number | undefined;
  act: Act;
}

function ClerkFoot({ clerk: { id, name, status }, storeId, act }: ClerkFootProps) {
  // Label and request follow the same status. With true the button reads 冻结 and freezeStaff sends
  // freeze=true; with false or undefined it reads 解冻 and sends freeze=false.
  const freeze = status ? '冻结' : '解冻';
  const buttons = [
    {
      text: `${freeze}店员`,
      action: {
        ask: `确认${freeze}该店员吗`,
        about: name,
        // Takes the status as it is now, not the one wanted: negating it here would send the
        // opposite of the label.
        send: () => dispatch(staff.freezeStaff({ id, storeId, status })),
        done: '操作成功',
      },
    },
    {
      text: '删除店员',
      action: {
        ask: '确认删除该店员吗',
        about: name,
        yes: '删除店员',
        isFinal: true,
        send: () => dispatch(staff.delStaff({ id, storeId })),
        done: '删除成功',
      },
    },
  ];
  return (
    <FootBar>
      {buttons.map(({ text, action }) => (
        <Button
          key={text}
          type="ghost"
          style={styles.button}
          onPress={() => act({ ...action, removes: true })}
        >
          {text}
        </Button>
      ))}
    </FootBar>
  );
}

const styles = createStyles({
  cards: { gap: 12, paddingBottom: 12 },
  button: { flex: 1 },
});
