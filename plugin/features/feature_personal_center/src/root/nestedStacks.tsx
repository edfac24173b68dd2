import type { Page } from '@norvane/ui/src/plugin/routes';
import {
  AuthenticationByEmailPage,
  AuthenticationByMobilePage,
} from '../pages/authentication/AuthenticationByCodePage';
import { AuthenticationByPasswordPage } from '../pages/authentication/AuthenticationByPasswordPage';
import { AuthenticationPage } from '../pages/authentication/AuthenticationPage';
import { BindEmailCodePage, BindMobileCodePage } from '../pages/linking/BindCodePage';
import { BindEmailPage } from '../pages/linking/BindEmailPage';
import { BindMobilePage } from '../pages/linking/BindMobilePage';
import { ModifyPasswordPage } from '../pages/password/ModifyPasswordPage';
import type { ProfileRoutes } from '../shell/routes';
import { NestedStack } from './NestedStack';

export const authenticationPages = {
  QXAuthenticationView: AuthenticationPage,
  QXAuthenticationByPasswordView: AuthenticationByPasswordPage,
  QXAuthenticationByMobileView: AuthenticationByMobilePage,
  QXAuthenticationByEmailView: AuthenticationByEmailPage,
  QXModifyPasswordView: ModifyPasswordPage,
};

export const bindMobilePages = {
  QXBindMobileView: BindMobilePage,
  QXBindMobileVerificationCodeView: BindMobileCodePage,
};

export const bindEmailPages = {
  QXBindEmailView: BindEmailPage,
  QXBindEmailVerificationCodeView: BindEmailCodePage,
};

export const UIAuthNavigationPage: Page<ProfileRoutes, 'UIAuthNavigationPage'> = ({ route }) => (
  <NestedStack pages={authenticationPages} first="QXAuthenticationView" params={route.params} />
);

export const UIBindMobileNavigationPage = () => (
  <NestedStack pages={bindMobilePages} first="QXBindMobileView" />
);

export const UIBindEmailNavigationPage = () => <NestedStack pages={bindEmailPages} first="QXBindEmailView" />;
