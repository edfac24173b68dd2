import type { Pages } from '@norvane/ui/src/plugin/routes';
import { AgreementPage } from '../pages/agreement/AgreementPage';
import { BindCompletePage } from '../pages/bindComplete/BindCompletePage';
import { CountryListPage } from '../pages/countryList/CountryListPage';
import { DevSettingPage } from '../pages/devSetting/DevSettingPage';
import { ForgetPasswordPage } from '../pages/forgetPassword/ForgetPasswordPage';
import { LoginScreen } from '../pages/login/LoginScreen';
import { NewDeviceLoginPage } from '../pages/newDevice/NewDeviceLoginPage';
import { PasswordSetupPage } from '../pages/passwordSetup/PasswordSetupPage';
import { VerifyCodePage } from '../pages/verifyCode/VerifyCodePage';
import { type LoginRoutes, PageName } from '../shell/PageName';

/** The page for each name. Nothing else imports pages: they open each other by name. */
export const routers: Pages<LoginRoutes> = {
  [PageName.CountryList]: CountryListPage,
  [PageName.VerifyCode]: VerifyCodePage,
  [PageName.PasswordSetup]: PasswordSetupPage,
  [PageName.ForgetPassword]: ForgetPasswordPage,
  [PageName.Agreement]: AgreementPage,
  [PageName.Login]: LoginScreen,
  [PageName.BindComplete]: BindCompletePage,
  [PageName.NewDeviceLogin]: NewDeviceLoginPage,
  [PageName.DevSetting]: DevSettingPage,
};
