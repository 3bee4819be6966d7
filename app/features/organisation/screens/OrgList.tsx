/*
 * Shows the employees and departments of one level in a single card; pressing a department pushes
 * this same screen for the level below. `isEditing` adds the foot buttons and the edit icons,
 * while deleting by long press works in either mode. Adding and renaming both go through
 * `question`: a button or a row sets it, the dialog in the foot asks for the name and runs its
 * `send` under the page's `act`, and clearing it takes the dialog away.
 */
import { Divider } from 'app/components/Divider';
import { sendChange } from 'app/components/form/sendChange';
import { amongNew, sendOnce } from 'app/components/form/sendOnce';
import { DetailPage, FootBar } from 'app/components/page/DetailPage';
import { EmptyPage } from 'app/components/page/EmptyPage';
import { HeaderText } from 'app/components/page/HeaderText';
import type { Act } from 'app/components/page/useAct';
import { useReturn } from 'app/components/page/useReturn';
import { useRecord } from 'app/components/record/useRecord';
import { user } from 'app/features/user/user';
import { router } from 'app/router/router';
import { dispatch, useModel } from 'app/state/model';
import { isSameId } from 'framework/core/ids';
import { phrase } from 'framework/core/phrase';
import { Button } from 'framework/ui-kit/Button';
import { Modal } from 'framework/ui-kit/Modal';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { Fragment, useState } from 'react';
import { View } from 'react-native';
import { organisation } from '../organisation';
import type { Department, Id, OrgEmployee } from '../organisationTypes';
import { LevelRow } from '../parts/LevelRow';
import { NameDialog, type NameQuestion } from '../parts/NameDialog';
import type { OrganisationRoutes } from '../routes';

/** One level of the dealer's organisation: its employees and the departments below it. */
export default function OrgList({ params }: { params: NonNullable<OrganisationRoutes['OrgList']> }) {
  const company = useModel(user, ({ baseInfo }) => baseInfo.currentCompany);
  const top = { orgId: company?.organizationId, name: company?.companyName };
  // The id and the name are taken from the same source. A route with an `orgId` but no name falls
  // back to the company for both, so a title never stands over another department's list.
  const { orgId: id = '', name = '' } = params.orgId && params.name ? params : top;
  const [isEditing, setEditing] = useState(false);
  // The question carries its own `send`, made when it was asked, so a second try in the same
  // dialog uses the same sender.
  const [question, askName] = useState<NameQuestion>();
  const level = useRecord(() => dispatch(organisation.getList(id || undefined)));
  // Screens pushed from here can change this level, for example by creating an employee in it, so
  // its `refresh` is handed on for the return.
  useReturn(level.refresh);

  return (
    <DetailPage
      title={name}
      record={level}
      headerRight={() => (
        <HeaderText onPress={() => setEditing(!isEditing)}>{isEditing ? '完成' : '管理'}</HeaderText>
      )}
      foot={(_, act) => (
        <>
          {isEditing && (
            <FootBar>
              <Button
                type="ghost"
                style={styles.add}
                onPress={() => router.push('CreateEmployee', { department: [{ id, name }] })}
              >
                添加员工
              </Button>
              <Button
                type="ghost"
                style={styles.add}
                onPress={() =>
                  askName({ title: '添加子部门', placeholder: '请输入子部门的名称', send: found(id) })
                }
              >
                添加子部门
              </Button>
            </FootBar>
          )}
          {question && <NameDialog {...question} act={act} onGone={() => askName(undefined)} />}
        </>
      )}
    >
      {({ empList, orgList }, act) => {
        // Employees come before departments. The word in front of the id keeps the keys apart when
        // an employee and a department both have the id 5.
        const rows = [
          ...empList.map((employee) => ({
            key: `employee ${employee.id}`,
            row: <EmployeeRow employee={employee} orgId={id} act={act} isEditing={isEditing} />,
          })),
          ...orgList.map((department) => ({
            key: `department ${department.id}`,
            row: <DepartmentRow department={department} act={act} isEditing={isEditing} askName={askName} />,
          })),
        ];
        if (!rows.length) return <EmptyPage text="还没有员工和子部门" />;
        // A divider goes before each row but the first, so three rows get two.
        return (
          <View style={styles.card}>
            {rows.map(({ key, row }, place) => (
              <Fragment key={key}>
                {place > 0 && <Divider />}
                {row}
              </Fragment>
            ))}
          </View>
        );
      }}
    </DetailPage>
  );
}

interface RowProps {
  act: Act;
  isEditing: boolean;
}

/**
 * The part of a department that the user types; its other fields come from the department at hand.
 */
type Named = Pick<Department, 'name'>;

/** Founds a department in the level. */
function found(parentId: Id) {
  // Created once per question and kept by the returned function, so that repeated tries share it.
  // Creating needs only the name and the parent; the list of the same parent, compared by the name
  // sent, serves to recognise a department that is already there.
  const send = sendOnce({
    send: ({ name }: Named) => dispatch(organisation.createDept({ name, parentId })),
    ...amongNew(
      async () => (await dispatch(organisation.getList(parentId))).orgList,
      (department, sent: Named) => department.name === sent.name,
    ),
    // Takes a department that exists and gives it the name wanted now. `name` must follow the
    // spread, or the old one would win.
    change: (department, { name }) => dispatch(organisation.updateDept({ ...department, name })),
  });
  // Trimmed before sending, so the comparison by name above also works on the trimmed text: "
  // Sales " is sent and looked for as "Sales".
  return (name: string) => send({ name: name.trim() });
}

/**
 * Renames a department, with the one from the list as the state the user started from. The update
 * sends all its fields back with just the name replaced.
 */
function renamed(department: Department) {
  const { id, pid } = department;
  const send = sendChange({
    send: ({ name }: Named) => dispatch(organisation.updateDept({ ...department, name })),
    opened: department,
    // The present state is looked up in the list of the parent, by id because the name may have
    // changed. It is undefined once the department no longer stands under that parent.
    load: async () => (await dispatch(organisation.getList(pid))).orgList.find((one) => isSameId(one.id, id)),
  });
  return (name: string) => send({ name: name.trim() });
}

/**
 * Puts a menu with one item between the long press and the deletion; nothing is sent until that
 * item is pressed.
 */
const offerDelete = (act: Act, what: string, send: () => Promise<unknown>) =>
  Modal.operation([{ text: `删除${what}`, style: 'destructive', onPress: () => act({ send }) }]);

function EmployeeRow({ employee, orgId, act, isEditing }: RowProps & { employee: OrgEmployee; orgId: Id }) {
  // For a deletion the employee's own department goes before the level on show; `orgId` steps in
  // only when the record names none.
  const { id, name, mobile, organization } = employee;
  return (
    <LevelRow
      name={name}
      mobile={mobile}
      onPress={() => router.push('Employee', { emId: id, name })}
      onLongPress={() =>
        offerDelete(act, phrase`员工${name}`, () =>
          dispatch(organisation.delEmployee({ id, orgId: organization?.id ?? orgId })),
        )
      }
      onEdit={isEditing ? () => router.push('CreateEmployee', { emId: id }) : undefined}
    />
  );
}

interface DepartmentRowProps extends RowProps {
  department: Department;
  askName: (question: NameQuestion) => void;
}

function DepartmentRow({ department, act, isEditing, askName }: DepartmentRowProps) {
  const { id, name } = department;
  // `renamed` is called on the press, not on drawing, so each question gets a fresh sender that
  // starts from the department as the row has it.
  const rename = () =>
    askName({
      title: '修改部门名称',
      name,
      send: renamed(department),
    });
  // No `mobile` is passed, which is what makes the row a department. While editing, the icon takes
  // the arrow's place, but a press still opens the level below.
  return (
    <LevelRow
      name={name}
      onPress={() => router.push('OrgList', { orgId: id, name })}
      onLongPress={() => offerDelete(act, phrase`部门${name}`, () => dispatch(organisation.delDept(id)))}
      onEdit={isEditing ? rename : undefined}
    />
  );
}

/**
 * `overflow` cuts the background of a pressed first or last row to the card's round corners. With
 * `flex: 1` the two foot buttons share the width equally.
 */
const styles = createStyles({
  card: {
    marginBottom: theme.margin,
    borderRadius: theme.radius,
    overflow: 'hidden',
    backgroundColor: theme.white,
  },
  add: { flex: 1 },
});
