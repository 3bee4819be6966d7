/*
 * Edits a new or existing employee on one form and saves everything in a single request. Typed
 * texts live in the form, while the account switch, roles, functions and data live in a draft
 * seeded from start. The choice pages receive parts of the draft and patch it through callbacks;
 * submitting validates the texts, decides which draft counts and hands both to the sender. A
 * former employee in start makes it a change rather than a creation, which also makes the password
 * optional.
 */
import { Divider } from 'app/components/Divider';
import { FormBody } from 'app/components/form/FormBody';
import { InputRow } from 'app/components/form/InputRow';
import { RadioGroup } from 'app/components/form/RadioGroup';
import { showFormError } from 'app/components/form/showFormError';
import { useSave } from 'app/components/form/useSave';
import { FootButton } from 'app/components/page/FootButton';
import { LoadingMark } from 'app/components/page/LoadingMark';
import { Tags } from 'app/components/pickers/TagSheet';
import { Fact } from 'app/components/record/Fact';
import { SectionCard } from 'app/components/record/SectionCard';
import { router } from 'app/router/router';
import { useForm } from 'framework/ui-kit/Form';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { Fragment, useState } from 'react';
import { type EmployeeDraft, employeeSender, roleIdsOf } from '../employeeDraft';
import { type EmployeeValues, employeeFields, managementView } from '../employeeFields';

const filled = (message: string) => ({
  required: true,
  // Spaces alone don't count as filled: ' ' fails, ' a' passes. The value itself isn't trimmed
  // here.
  validator: (value: string) => /\S/.test(value),
  message,
});

/** What is known of an employee, whether they can sign in, and what they may do then. */
export function EmployeeForm({ start }: { start: EmployeeDraft }) {
  const { former } = start;
  const form = useForm<EmployeeValues>();
  // Only the first start is taken; a later one doesn't replace what the user has chosen.
  const [draft, setDraft] = useState(start);
  // Merges into the latest draft, not the one of the render that made the callback, so choices
  // from different pages don't overwrite one another.
  const hold = (change: Partial<EmployeeDraft>) => setDraft((now) => ({ ...now, ...change }));
  // Outlives its field, which is there only while the employee can sign in.
  const [password, setPassword] = useState('');
  // Built once and kept for the life of the form, so that repeated attempts go through the same
  // sender.
  const [send] = useState(() => employeeSender(former));
  const { save, isSaving } = useSave(() => router.pop());

  const { hasAccount, roles, functions, data } = draft;
  // Comes from the employee as loaded, so switching the account on in the form doesn't make the
  // row appear. It is undefined for a new employee and for one without a user.
  const view = former && managementView(former);
  const choose = (onPress: () => void) => [{ text: '点击选择', onPress }];

  const submit = () =>
    form.validateFields((errors, values) => {
      // Nothing is sent while a field is invalid; the draft stays as it is for the next attempt.
      if (errors) return showFormError(errors);
      // What was chosen for an account that isn't opened in the end doesn't count.
      const granted = hasAccount || start.hasAccount ? draft : start;
      // With the account off both before and now, start is sent, so roles picked in between are
      // dropped. If it was on at the start and is now off, the draft is sent, and its hasAccount
      // of false makes the save clear roles and rights.
      void save(() => send({ draft: granted, values }), former ? '修改成功' : '创建成功');
    });

  return (
    <>
      <FormBody form={form} isSaving={isSaving} held={[draft, password]}>
        <SectionCard label="员工信息">
          {employeeFields.map(({ name, label, placeholder, missing, type }) => (
            <Fragment key={name}>
              <InputRow
                label={label}
                type={type}
                placeholder={former && !former[name] ? '-' : placeholder}
                fieldProps={{ name, initialValue: former?.[name], rules: missing ? [filled(missing)] : [] }}
              />
              <Divider />
            </Fragment>
          ))}
          <InputRow label="部门" editable={false} value={draft.department.name || '-'} />
          {view && (
            <>
              <Divider />
              <InputRow label="管理视图" editable={false} value={view} />
            </>
          )}
          <Fact
            label="是否开通用户账号"
            extra={
              <RadioGroup
                label="是否开通用户账号"
                options={[
                  { value: false, label: '否' },
                  { value: true, label: '是' },
                ]}
                value={hasAccount}
                onChange={(next) => hold({ hasAccount: next })}
                style={styles.options}
              />
            }
          />
          {hasAccount && (
            <>
              <Divider />
              <InputRow
                label="密码"
                type="password"
                // A password manager would fill in the user's own.
                autoComplete="new-password"
                placeholder="请输入修改的密码"
                fieldProps={{
                  name: 'password',
                  initialValue: password,
                  onChange: setPassword,
                  rules: former ? [] : [filled('请输入员工账号密码')],
                }}
              />
            </>
          )}
        </SectionCard>
        {hasAccount && (
          <>
            <SectionCard
              label="赋予的角色"
              contentStyle={styles.roles}
              operations={choose(() =>
                router.push('EmployeeRoles', {
                  canEdit: true,
                  roles,
                  // Replaces the roles but leaves an earlier choice of functions alone, since that
                  // choice carries the role ids it was made for. Made for roles 1 and 2 and saved
                  // with 2 and 3, it gains the functions of 3 and loses those of 1 that neither 2
                  // nor 3 brings.
                  callBack: (chosen) => hold({ roles: chosen }),
                }),
              )}
            >
              {roles.length > 0 && <Tags tags={roles} />}
            </SectionCard>
            <SectionCard
              label="员工功能权限"
              operations={choose(() =>
                router.push('EmployeeFuncAuth', {
                  canEdit: true,
                  roles: roleIdsOf(former?.role, roles),
                  chosen: functions,
                  // The first choice made here for a new employee ends the state in which the
                  // roles alone decide; from then on the ticked keys are saved.
                  callBack: (chosen) => hold({ functions: chosen }),
                }),
              )}
            />
            <SectionCard
              label="员工数据权限"
              operations={choose(() =>
                router.push('EmployeeDataAuth', {
                  canEdit: true,
                  roleId: former?.role?.id,
                  chosen: data,
                  // Until this runs, a new employee has no data in the draft and the save sends
                  // three empty lists; an existing one starts with the ticks that were loaded.
                  callBack: (chosen) => hold({ data: chosen }),
                }),
              )}
            />
          </>
        )}
      </FormBody>
      <FootButton disabled={isSaving} onPress={submit}>
        创建员工
      </FootButton>
      <LoadingMark visible={isSaving} text="正在提交..." />
    </>
  );
}

const styles = createStyles({
  // The finger's areas reach into the row's own margins.
  options: { gap: 20, marginVertical: -12 },
  roles: { padding: theme.padding },
});
