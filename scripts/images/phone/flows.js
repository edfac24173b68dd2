/** @import { Person } from './personAt.js' */
/** @import { PhoneApp } from './startPhoneApp.js' */

/** @param {PhoneApp} phoneApp HarmonyOS's speaks Chinese alone. */
const languageOf =
  ({ system }) =>
  (/** @type {string} */ english, /** @type {string} */ chinese) =>
    system === 'harmony' ? chinese : english;

/**
 * What people do in the plug-ins. One that isn't here only has to show something.
 *
 * @type {Record<string, ((person: Person, phoneApp: PhoneApp) => Promise<void>) | undefined>}
 */
export const flows = {
  async LoginPage(person, phoneApp) {
    const say = languageOf(phoneApp);
    await person.press(say('Log in with password', '密码登录'));
    await person.type(
      say('Enter your email address', '请输入手机号'),
      say('user@example.com', '13800138000'),
    );
    await person.type(say('Enter password', '请输入密码'), 'Passw0rd1');
    await person.press(say('Checkbox', '勾选框'));
    await person.press(say('Log in', '登录'));
    await person.waitFor('the session', () =>
      phoneApp.host.calls.some(({ method }) => method === 'loginSuccess'),
    );
  },

  async MessageApp(person, phoneApp) {
    const say = languageOf(phoneApp);
    await person.sees(say('Notifications', '消息中心'));
    await person.press(say('System Message', '系统消息'));
    await person.sees('Maintenance');
    await person.press(say('Back', '返回'));
    await person.sees(say('Notifications', '消息中心'));
  },

  async ProfilePage(person, phoneApp) {
    const say = languageOf(phoneApp);
    await person.press(say('Settings', '设置'));
    await person.press(say('Message Settings', '消息设置'));
    await person.turnOff(say('System Message', '系统消息'));
    await person.press(say('Back', '返回'));
    await person.press(say('Back', '返回'));
    await person.press(say('About Us', '关于Velmora'));
    await person.press(say('User Agreement', '用户协议'));
    // Browsers put this in the place of a link that they bar.
    await person.follow('about:blank#blocked');
  },
};
