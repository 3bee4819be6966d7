/*
 * Opens the employee form on a draft: that of a stored employee when there is an `emId`, otherwise
 * a new one in the first department given.
 */
import { EditorPage } from 'app/components/page/EditorPage';
import { user } from 'app/features/user/user';
import { loadDraft, newDraft } from '../employeeDraft';
import { EmployeeForm } from '../parts/EmployeeForm';
import type { OrganisationRoutes } from '../routes';

/** Creates an employee in a department, or changes one. */
export default function CreateEmployee({ params }: { params: OrganisationRoutes['CreateEmployee'] }) {
  const { emId, department = [] } = params;
  const load = async () => (emId ? loadDraft(emId) : newDraft(department[0] ?? { id: '', name: '' }));
  const mayManage = user.getState().rolePerminssion.includes('staff-manage');
  // The missing right is named first. An empty department list stops only a creation, since an
  // existing employee is loaded by `emId`; `false` means no refusal.
  const refusal = !mayManage
    ? '您没有管理员工的权限'
    : !emId && !department.length && '请从组织架构的部门里添加员工';
  return (
    <EditorPage title={emId ? '修改员工信息' : '创建员工信息'} refusal={refusal} load={load}>
      {(start) => <EmployeeForm start={start} />}
    </EditorPage>
  );
}
