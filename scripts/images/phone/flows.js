/** @import { Person } from './personAt.js' */
/** @import { PhoneApp } from './startPhoneApp.js' */

/** The phone app for HarmonyOS is only in Chinese. @param {PhoneApp} phoneApp */
const languageOf =
  ({ system }) =>
  (/** @type {string} */ english, /** @type {string} */ chinese) =>
    system === 'harmony' ? chinese : english;

/**
 * What is tried in each plug-in. Of others, each page is opened.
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
    // A screen reader returns to what it has pressed once the nickname is saved, unless another page covers that.
    await (phoneApp.system === 'ios' ? person.press : person.click)('Robin');
    await person.press('Robin');
    await person.type(say('Nickname', '昵称'), 'Kim');
    await person.press(say('OK', '确定'));
    await person.sees('Kim');
    await person.press(say('Back', '返回'));
    await person.press(say('Settings', '设置'));
    await person.press(say('Message Settings', '消息设置'));
    await person.turnOff(say('System Message', '系统消息'));
    await person.press(say('Back', '返回'));
    await person.press(say('Back', '返回'));
    await person.press(say('About Us', '关于Velmora'));
    await person.press(say('User Agreement', '用户协议'));
    // Browsers replace blocked links with this address.
    await person.follow('about:blank#blocked');
  },

  async 'library-sample'(person) {
    // The switch shows what the device tells.
    await person.turnOff('Clean');
  },
};
