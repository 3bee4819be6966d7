/*
 * Typing where the keyboard could be in the way: five goals that are saved together, and a
 * sub-department that is named in a dialog.
 */
import { signIn, test } from './phone';

test('what ends a form stays in reach of a number pad, which has no key that closes it', async ({
  phone,
}) => {
  await signIn(phone, '13800000002');
  await phone.tap('设置目标');
  const figures = [
    '新增意向客户数量',
    '跟进意向客户数量',
    '转化有效客户数量',
    '新增渠道资源数量',
    '完成业绩',
  ];
  // The test does not put the keyboard away after the last figure, before it taps the button.
  for (const figure of figures) await phone.type(figure, '12');
  await phone.tap('保 存 目 标');
  await phone.told('创建成功');
});

test("a department's name is typed in a dialog", async ({ phone }) => {
  await signIn(phone, '13800000004');
  await phone.tap('杭州晟和厨电有限公司');
  await phone.tap('组织架构');
  await phone.tap('管理');
  await phone.tap('添加子部门');
  await phone.type('请输入子部门的名称', '华东组');
  await phone.tap('确定');
  await phone.see('华东组');
});
