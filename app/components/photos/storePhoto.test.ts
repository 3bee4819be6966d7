/*
 * Runs `storePhoto` together with the real `uploadPhoto` down to `agent.post`, where a fake
 * request takes over. What `send` resolves or rejects with decides the outcome, and the mocked
 * Toast records what the user is told.
 */
import { AgentError, agent } from 'framework/core/agent';
import { Toast } from 'framework/ui-kit/Toast';
import { beforeEach, expect, test, vi } from 'vitest';
import { storePhoto } from './storePhoto';

// Vitest hoists these mocks above the imports, so `storePhoto` already loads with them.
vi.mock('framework/core/storage', () => ({}));
vi.mock('framework/ui-kit/Modal', () => ({ Modal: {} }));
vi.mock('framework/ui-kit/Toast', () => ({
  Toast: { success: vi.fn(), info: vi.fn() },
}));
vi.mock('host/photoPicker', () => ({}));

const photo = { data: 'aGk=', width: 8 };
const send = vi.fn();
/**
 * Each chained step returns the same object, so their order doesn't matter. The explicit type is
 * needed because the initializer refers to itself.
 */
const request: object = {
  send,
  waitUpTo: () => request,
  stopWith: () => request,
  onSent: () => request,
};
beforeEach(() => {
  vi.clearAllMocks();
  vi.spyOn(agent, 'post').mockReturnValue(request as never);
});

test('a photo is stored under its feature’s name and handed over', async () => {
  send.mockResolvedValue({ isJson: true, body: { 'order_1.png': 'http://files/1' } });
  const stored = await storePhoto(photo, 'order_');
  expect(send.mock.calls[0]?.[0]).toEqual({
    ...photo,
    ossPath: 'order_',
    fileName: expect.stringMatching(/^order_\d{13}\.png$/),
  });
  // The name comes from the reply's key, not from the file name that was sent.
  expect(stored).toEqual({ name: 'order_1.png', url: 'http://files/1' });
  expect(Toast.success).toHaveBeenCalledWith('图片上传成功', 2);
});

const refused = { success: false, error: '存储空间已满' };
// The first row carries 500 rather than 413, so only its text can lead to the size notice.
test.each([
  [
    'too large',
    new AgentError('x', 500, { statusCode: 500, text: 'request entity too large' }),
    '上传的图片过大',
  ],
  ['said by the server', new AgentError('x', 500, { statusCode: 500, text: '存储服务繁忙' }), '存储服务繁忙'],
  ['refused', { isJson: true, envelope: refused }, '存储空间已满'],
  ['no JSON', { isJson: false, text: '<html>' }, '当前网络异常，请稍后重试'],
])('a failed upload (%s) says why', async (_name, outcome, text) => {
  if (outcome instanceof Error) send.mockRejectedValue(outcome);
  else send.mockResolvedValue(outcome);
  expect(await storePhoto(photo, 'order_')).toBeUndefined();
  // The progress notice goes through `Toast.info` too, hence the check of the last call.
  expect(Toast.info).toHaveBeenLastCalledWith(text);
});
