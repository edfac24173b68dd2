import type { AgreementInfo } from '@norvane/sdk/src/agreement/AgreementInfo';
import { getAccountRepository } from '@norvane/sdk/src/composition/getAccountRepository';
import { getAgreementRepository } from '@norvane/sdk/src/composition/getAgreementRepository';
import type { OnePassPageConfig } from '@norvane/sdk/src/host/QXAuthTurboModule';
import { tellHost } from '@norvane/sdk/src/host/tellHost';
import { QXLog } from '@norvane/sdk/src/log/QXLog';
import { isHarmony, isIOS } from '@norvane/sdk/src/platform/platform';
import { isChina } from '@norvane/sdk/src/region/isChina';
import { useLanguageStore } from '@norvane/sdk/src/strings/useLanguageStore';
import { useCallback, useEffect } from 'react';
import { getCompatibleUrl } from '../../agreement/getCompatibleUrl';
import { localizationStrings } from '../../shell/strings/localizationStrings';
import type { UIService } from '../../shell/UIService';
import { useLoginStore } from '../../shell/useLoginStore';
import { useThirdPartyLoginStore } from './useThirdPartyLoginStore';

/**
 * Results after which the carrier's page stays open on iOS, because it shows the result itself or the user continues
 * there.
 */
const staysOpenOnIOS = [
  '600000',
  '600001',
  '600026',
  '700001',
  '700002',
  '700003',
  '700004',
  '700006',
  '700007',
  '700008',
  '700009',
  '700010',
  '700020',
];

function onePassPage({ userAgreement, privacyProtocol }: AgreementInfo, language: string): OnePassPageConfig {
  const texts = localizationStrings;
  return {
    welcomeText: texts.welcome,
    appPrivacyOneName: texts.user_agreement_brackets,
    privacyBefore: texts.i_have_read_and_agree,
    privacyEnd: '',
    appPrivacyOneUrl: getCompatibleUrl(userAgreement.langUrl, language),
    appPrivacyTwoName: texts.privacy_policy_brackets,
    appPrivacyTwoUrl: getCompatibleUrl(privacyProtocol.langUrl, language),
    logBtnText: texts.login_with_phone_number,
    logBtnTextColor: '#FFFFFF',
    logBtnTextSize: 16,
    otherBtnText: texts.other_login_type,
    tipsText: texts.phone_login_auto_register_tips,
    checkTips: texts.need_agreement,
    a11y_welcome: texts.a11y_welcome,
  };
}

/**
 * One-click sign-in with the phone's own number, on a page of the host. It opens by itself, and again when the language
 * changes.
 */
export function useOnePathLogin(uiService: UIService) {
  const language = useLanguageStore(store => store.language);

  const open = useCallback(
    async ({ isAskedFor }: { isAskedFor: boolean }) => {
      const { setSupportOnePass } = useThirdPartyLoginStore.getState();
      try {
        const info = await getAgreementRepository().getAgreementInfoByCountry('CN');
        // If the language has changed meanwhile, the host's page opens again anyway.
        if (!uiService.isPageOpen() || language !== useLanguageStore.getState().language) return;
        await getAccountRepository().onepassLogin(onePassPage(info, language));
        if (isHarmony()) setSupportOnePass(true);
      } catch (error) {
        // Users elsewhere miss nothing when China's data centre can't be reached.
        const isMissed = isAskedFor || isChina(useLoginStore.getState().region.abbr);
        if (isHarmony()) setSupportOnePass(false);
        else if (isMissed) uiService.showError(error);
        else QXLog.info('useOnePathLogin', error);
      }
    },
    [language, uiService],
  );

  useEffect(() => void open({ isAskedFor: false }), [open]);

  useEffect(() => {
    const account = getAccountRepository();
    /** Ends the sign-in under way. */
    let giveUp: (() => void) | undefined;
    const success = account.onOnePassSuccess.addListener(async ({ token }) => {
      // The host's button can be tapped twice.
      if (giveUp) return;
      const givenUp = new Promise<void>(resolve => {
        giveUp = resolve;
      });
      await signIn(token, uiService, givenUp);
      giveUp = undefined;
    });
    const failure = account.onOnePassFail.addListener(({ code }) => {
      if (isIOS() && staysOpenOnIOS.includes(code)) return;
      giveUp?.();
      leaveHostPage({ closes: !isHarmony() });
    });
    return () => {
      success.remove();
      failure.remove();
    };
  }, [uiService]);

  return { onOnePassLogin: () => open({ isAskedFor: true }) };
}

/** `givenUp` resolves when the user leaves the host's page without waiting for the sign-in. */
async function signIn(token: string, uiService: UIService, givenUp: Promise<void>): Promise<void> {
  let isWanted = true;
  const end = givenUp.then(() => {
    isWanted = false;
    throw new Error('The one-click page was left');
  });
  try {
    await uiService.signIn(account => {
      const signedIn = account.whileWanted(() => isWanted).loginByOneKey(token);
      return Promise.race([end, signedIn.finally(() => isWanted && leaveHostPage({ closes: true }))]);
    });
  } catch (error) {
    if (isWanted) uiService.showError(error);
  }
}

/** Some hosts never answer these calls, so nobody waits for them. */
function leaveHostPage({ closes }: { closes: boolean }): void {
  const account = getAccountRepository();
  tellHost(account.hideOnepassLoginLoading);
  if (closes) tellHost(account.quitOnepassLoginPage);
}
