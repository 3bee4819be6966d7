/*
 * Loads one employee by id and shows the record in cards: the plain fields, the roles, and two
 * cards that lead on to the function and data rights. The rights are not part of this page; a
 * press pushes a screen that loads them from the role ids handed over. The title takes the name
 * from the route first, so it can be there before the record is.
 */
import { DetailPage } from 'app/components/page/DetailPage';
import { Tags } from 'app/components/pickers/TagSheet';
import { RecordSection } from 'app/components/record/RecordSection';
import { SectionCard } from 'app/components/record/SectionCard';
import { useRecord } from 'app/components/record/useRecord';
import { router } from 'app/router/router';
import { dispatch } from 'app/state/model';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { roleIdsOf } from '../employeeDraft';
import { employeeFields, managementView } from '../employeeFields';
import { organisation } from '../organisation';
import type { EmployeeDetail } from '../organisationTypes';
import type { OrganisationRoutes } from '../routes';

/**
 * Puts the employee's own department after its parents in the order they come: parents A and B
 * with own department C give "A > B > C". Without an own department the result is falsy, and the
 * row shows a dash.
 */
const departmentOf = ({ organization, parentOrganizations }: EmployeeDetail) =>
  organization && [...parentOrganizations, organization].map(({ name }) => name).join(' > ');

/** An employee, and what they may do. */
export default function Employee({ params: { emId, name } }: { params: OrganisationRoutes['Employee'] }) {
  const record = useRecord(() => dispatch(organisation.getEmpDetail(emId)));
  return (
    <DetailPage title={name ?? record.record?.name ?? ''} record={record}>
      {(employee) => {
        // When this is empty the row is left out, unlike the other rows, which stay and show a
        // dash.
        const view = managementView(employee);
        const { roles } = employee;
        // Makes the one operation of a card. The screens it opens get no `canEdit` and no
        // `callBack` from here, so their trees can't be toggled.
        const show = (onPress: () => void) => [{ text: '点击查看', onPress }];
        return (
          <>
            <RecordSection
              label="员工信息"
              rows={[
                ...employeeFields.map((field) => ({
                  label: field.label,
                  value: employee[field.name] || '-',
                })),
                { label: '部门', value: departmentOf(employee) || '-' },
                !!view && { label: '管理视图', value: view },
              ]}
            />
            <SectionCard label="赋予的角色" contentStyle={styles.roles}>
              {roles.length > 0 && <Tags tags={roles} />}
            </SectionCard>
            <SectionCard
              label="员工功能权限"
              operations={show(() =>
                router.push('EmployeeFuncAuth', { roles: roleIdsOf(employee.role, roles) }),
              )}
            />
            <SectionCard
              label="员工数据权限"
              operations={show(() => router.push('EmployeeDataAuth', { roleId: employee.role?.id }))}
            />
          </>
        );
      }}
    </DetailPage>
  );
}

const styles = createStyles({ roles: { padding: theme.padding } });
