import type { EmployeeDetail } from './organisationTypes';

export interface EmployeeValues {
  name: string;
  mobile: string;
  email: string;
  address: string;
  /** Only of those who can sign in. */
  password?: string;
}

interface EmployeeField {
  name: 'name' | 'mobile' | 'email' | 'address';
  label: string;
  placeholder: string;
  /** What the user reads when it is missing. */
  missing?: string;
  type?: 'phone';
}

export const employeeFields: readonly EmployeeField[] = [
  { name: 'name', label: '姓名', placeholder: '请输入员工姓名', missing: '请输入员工姓名' },
  {
    name: 'mobile',
    label: '手机',
    placeholder: '请输入员工手机',
    missing: '请输入正确的手机号',
    type: 'phone',
  },
  { name: 'email', label: '邮箱', placeholder: '请输入员工邮箱' },
  { name: 'address', label: '家庭地址', placeholder: '请输入员工地址', missing: '请输入员工家庭地址' },
];

/** Shown of those who can sign in. */
export const managementView = ({ userId, shieldSensitive }: EmployeeDetail) => {
  if (!userId) return undefined;
  return Number(shieldSensitive) === 1 ? '开启' : '关闭';
};
