import { getProfileRepository } from '@norvane/sdk/src/composition/getProfileRepository';
import {
  BindEmailPageClickEventID,
  BindEmailVerificationPageClickEventID,
  BindMobilePageClickEventID,
  BindMobileVerificationPageClickEventID,
} from '../../shell/clickEvents';
import type { Recipient } from '../../shell/forms/Recipient';

/** What differs between linking a phone number and linking an e-mail address. */
export const contactKinds = {
  mobile: {
    title: 'u_bind_mobile',
    alreadyLinked: 'u_phone_already_bound',
    page: 'QXBindMobileView',
    codePage: 'QXBindMobileVerificationCodeView',
    codeTag: '绑定手机号获取验证码失败:',
    linkTag: '绑定手机号失败 err=',
    sendKey: BindMobilePageClickEventID.bind_mobile_send_code,
    resendKey: BindMobileVerificationPageClickEventID.bind_mobile_verification_send_code,
    pasteKey: BindMobileVerificationPageClickEventID.bind_mobile_verification_paste,
    link: ({ name, countrycode }: Recipient, code: string) =>
      getProfileRepository().bindMobile(name, countrycode, code),
  },
  email: {
    title: 'u_bind_email',
    alreadyLinked: 'u_email_already_bound',
    page: 'QXBindEmailView',
    codePage: 'QXBindEmailVerificationCodeView',
    codeTag: '绑定邮箱获取验证码失败:',
    linkTag: '绑定邮箱失败 err=',
    sendKey: BindEmailPageClickEventID.bind_email_send_code,
    resendKey: BindEmailVerificationPageClickEventID.bind_email_verification_send_code,
    pasteKey: BindEmailVerificationPageClickEventID.bind_email_verification_paste,
    link: ({ name }: Recipient, code: string) => getProfileRepository().bindEmail(name, code),
  },
} as const;
