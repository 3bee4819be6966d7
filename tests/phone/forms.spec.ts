/*
 * What becomes of typed text when a form is interrupted: by going back, by a detour through
 * photos, or by a login that is lost while a follow-up is being saved.
 */
import { expect, signIn, test } from './phone';

const FOLLOW_UP = '请填写本次跟进的内容(最多200个字)';

test('a form that is half filled in asks before it is left', async ({ phone }) => {
  await signIn(phone, '13800000007');
  await phone.tap('增加意向客户');
  await phone.type('客户姓名', '司马清');
  await phone.goBack();
  await phone.tap('继续填写');
  await phone.type('手机号/微信号', '13655550001');
  await phone.goBack();
  await phone.tap('放弃填写');
  await phone.tap('增加意向客户');
  await phone.type('客户姓名', '司马清');
});

test.describe('with the host’s photos', () => {
  test.use({
    host: { KorloPhotoPicker: { pick: async () => ({ data: 'iVBORw0KGgo=', width: 1, height: 1 }) } },
  });

  test('both sides of an identity card are uploaded', async ({ phone, practice }) => {
    await signIn(phone, '13800000007');
    await phone.tap('店员管理');
    await phone.tap('新增店员');
    await phone.type('姓名', '沈一诺');
    // Waiting for the label that deletes this side keeps the second upload from starting before
    // the first has shown its result.
    for (const side of ['身份证正面', '身份证背面']) {
      await phone.tap(side);
      await phone.see(`删除${side}`);
    }
    expect(await practice.requests('POST', '/api/upload/*')).toHaveLength(2);
  });
});

test('a lost login keeps what was typed, and the user goes on with it', async ({ phone, request }) => {
  await signIn(phone, '13800000007');
  await phone.tap('意向客户管理');
  await phone.tap('跟进中');
  await phone.tap(/产品需求/);
  await phone.tap('跟进客户');
  await phone.type(FOLLOW_UP, '周六到店看样');
  // The same user logs in again past the phone, and the phone's next save is expected to end at
  // the login form.
  await request.get('/api/login', { params: { username: '13800000007', password: 'korlo123' } });
  await phone.tap('确定');
  await phone.see(/填写的内容已保留，登录后可继续/);
  // Just the password is typed again here; the mobile number is not.
  await phone.type('密码', 'korlo123');
  await phone.tap('登录');
  await phone.tap('跟进客户');
  await phone.tap('确定');
  await phone.see('跟进内容：周六到店看样');
});
