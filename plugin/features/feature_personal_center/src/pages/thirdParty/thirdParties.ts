import type { AccountRepository } from '@norvane/sdk/src/account/AccountRepository';
import { VerifyCodePlatform } from '@norvane/sdk/src/account/VerifyCodePlatform';
import { Platform } from '@norvane/sdk/src/host/Platform';
import type { ThirdPartyAuthInfo } from '@norvane/sdk/src/host/QXAuthTurboModule';
import { isHarmony, isIOS } from '@norvane/sdk/src/platform/platform';
import type { TextKey } from '../../shell/strings/localizationStrings';
import type { AppTheme } from '../../shell/theme/AppTheme';

/** How an account is linked. Platforms without this can only be unlinked here. */
interface Linking {
  authorise: (account: AccountRepository) => Promise<ThirdPartyAuthInfo>;
  /** The field of the platform's answer that the cloud checks. */
  proof: 'code' | 'jwt';
  failure: TextKey;
  /** What the log says when one of the steps fails. */
  logs: { authorise: string; link: string };
}

/** A platform whose accounts can be linked to the user's, to sign in with them. */
export interface ThirdParty {
  platform: Platform;
  serverName: VerifyCodePlatform;
  /** The key of a text, or a name that is the same in every language. */
  title: TextKey | 'Apple ID' | 'Google' | 'Facebook';
  logo: keyof AppTheme['Images'];
  unlinkQuestion: TextKey;
  isShown: (state: { isInChina: boolean; isLinked: boolean }) => boolean;
  linking?: Linking;
}

/** In the order of the list. */
export const thirdParties: ThirdParty[] = [
  {
    platform: Platform.Wechat,
    serverName: VerifyCodePlatform.WECHAT,
    title: 'u_wechat',
    logo: 'wechatLogo',
    unlinkQuestion: 'u_unbind_wechat',
    isShown: ({ isInChina }) => isInChina,
    linking: {
      authorise: account => account.getWechatAuthInfo(),
      proof: 'code',
      failure: 'u_get_wechat_auth_info_failed',
      logs: { authorise: '检查微信安装状态失败:', link: '绑定微信失败:' },
    },
  },
  {
    platform: Platform.Apple,
    serverName: VerifyCodePlatform.APPLE,
    title: 'Apple ID',
    logo: 'appleLogo',
    unlinkQuestion: 'u_unbind_appleid',
    isShown: isIOS,
    linking: {
      authorise: account => account.getAppleAuthInfo(),
      proof: 'jwt',
      failure: 'u_get_apple_auth_info_failed',
      logs: { authorise: 'Apple授权失败:', link: '绑定Apple失败:' },
    },
  },
  {
    platform: Platform.Huawei,
    serverName: VerifyCodePlatform.HUAWEI,
    title: 'u_huawei',
    logo: 'huaweiLogo',
    unlinkQuestion: 'u_unbind_huawei',
    isShown: isHarmony,
    linking: {
      authorise: account => account.getHuaweiAuthInfo(),
      proof: 'code',
      failure: 'u_get_huawei_auth_info_failed',
      logs: { authorise: '华为授权失败:', link: '绑定华为失败:' },
    },
  },
  {
    platform: Platform.CTID,
    serverName: VerifyCodePlatform.CTID,
    title: 'u_ctid',
    logo: 'ctidLogo',
    unlinkQuestion: 'u_unbind_CTID',
    isShown: ({ isInChina, isLinked }) => isInChina && isLinked,
  },
  {
    platform: Platform.Google,
    serverName: VerifyCodePlatform.GOOGLE,
    title: 'Google',
    logo: 'googleLogo',
    unlinkQuestion: 'u_unbind_google',
    isShown: ({ isInChina, isLinked }) => !isInChina && isLinked,
  },
  {
    platform: Platform.Facebook,
    serverName: VerifyCodePlatform.FACEBOOK,
    title: 'Facebook',
    logo: 'facebookLogo',
    unlinkQuestion: 'u_unbind_facebook',
    isShown: ({ isInChina, isLinked }) => !isInChina && isLinked,
  },
];
