/*
 * Drives the device list and the test page in a browser against a simulated host. The tests check
 * what the developer sees and also which host calls were made with which arguments.
 */
import type { Host } from '@norvane/devhost/host';
import { expect, test } from 'vitest';
import { userEvent } from 'vitest/browser';
import { openPersonalCenter } from '../../../testing/openPersonalCenter';

/**
 * Starts at the device list and returns once the device's page shows. `prepare` can change the
 * host's answers beforehand, which matters for calls made on opening.
 */
async function openDevice(prepare?: (host: Host) => void) {
  const user = await openPersonalCenter({ name: 'QXDPTest' }, prepare);
  await user.tap('Garden');
  await user.sees('基本信息');
  // A locator is looked up at each use, so it can be made before an alert exists.
  const alert = user.screen.getByRole('alertdialog');
  return {
    ...user,
    async send(command: string) {
      await user.screen.getByRole('textbox').fill(command);
      await user.tap('发送');
    },
    async isTold(text: string) {
      await expect.element(alert.getByText(text)).toBeVisible();
      await alert.getByRole('button').click();
    },
  };
}

test('a developer watches, reads and commands a device', async () => {
  const user = await openDevice();
  await user.sees('初始化加载设备DP数据');
  // The device must be selected before its data is loaded, so the order counts here.
  const [[, duid, localKey] = [], ...others] = user.calls(/^(subscription|loadDps)$/);
  expect(others).toEqual([['loadDps']]);
  expect(duid).toBe('mower-1000');
  expect(localKey).toBeTruthy();
  expect(user.window.document.body.textContent).toContain('"localKey": "******"');
  expect(user.window.document.body.textContent).not.toContain(localKey);

  user.host.emit('QXDeviceDpsUpdateEvent', { 202: 'changed' });
  await user.sees('接收到设备DP数据更新');
  await user.tap('发送自定义DP');
  await user.send('7');
  await user.sees('自定义DP命令发送成功，服务器响应');
  await user.sees('发送自定义DP命令: 7');
  await user.sees('DP实时日志 (5条)');
  // The text was parsed: the number 7 goes out, not a string.
  expect(user.calls(/^publishDps$/)).toEqual([['publishDps', 7]]);

  await user.tap('清空日志记录');
  await user.misses('清空日志记录');
  user.host.answer('QXPluginDevice', 'loadDps', '');
  await user.tap('刷新DP');
  await user.sees('DP实时日志 (1条)');
});

test('what fails is told, and the command stays to be mended', async () => {
  const refuse = () => {
    throw { code: 7, message: 'busy' };
  };
  const user = await openDevice(host => host.answer('QXPluginDevice', 'loadDps', refuse));
  await user.tap('发送自定义DP');
  await user.send('{201}');
  // Escape must close neither the alert nor the dialog: the next steps read the one and cancel the
  // other.
  await userEvent.keyboard('{Escape}');
  await user.isTold('请输入有效的JSON格式，例如: {"201":1}');
  expect(user.calls(/^publishDps$/)).toEqual([]);
  await user.tap('取消');
  // No clear button means an empty log: neither the failed first load nor the unparsable command
  // has left an entry.
  await user.misses('清空日志记录');
  await user.tap('刷新DP');
  await user.sees('手动刷新DP数据失败');
});

test('without the device module a command fails at once', async () => {
  const user = await openPersonalCenter({ name: 'QXDPTest', without: 'QXPluginDevice' });
  await user.tap('Garden');
  await user.tap('发送自定义DP');
  // The prefilled example is valid JSON, so it passes the parsing and fails only at the call.
  await user.tap('发送');
  await expect
    .element(user.screen.getByRole('alertdialog').getByText('DP命令发送失败: Native method not found.'))
    .toBeVisible();
});
