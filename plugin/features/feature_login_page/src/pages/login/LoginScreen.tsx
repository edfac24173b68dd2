import { Text } from '@norvane/sdk/src/common/Text';
import { SafePressable } from '@norvane/sdk/src/common/touchables';
import { useRTLCommonStyles } from '@norvane/sdk/src/common/useRTLCommonStyles';
import { useAppEnvStore } from '@norvane/sdk/src/environment/useAppEnvStore';
import { isHarmony } from '@norvane/sdk/src/platform/platform';
import { isTaiWan } from '@norvane/sdk/src/region/isChina';
import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import { RenderLater } from '@norvane/ui/src/page/RenderLater';
import type { Page } from '@norvane/ui/src/plugin/routes';
import { useLayoutEffect, useRef, useState } from 'react';
import { Image, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useShallow } from 'zustand/shallow';
import { AgreementCheckViewForKroea } from '../../agreement/AgreementCheckViewForKroea';
import { CorvAgreementCheckView } from '../../agreement/CorvAgreementCheckView';
import { useConsent } from '../../agreement/useConsent';
import { useGetAgreementVersionAndJump } from '../../agreement/useGetAgreementVersionAndJump';
import { isPlatform, type LoginMethod } from '../../shell/LoginMethod';
import { LoginType, VerifyType } from '../../shell/LoginType';
import { type LoginRoutes, PageName } from '../../shell/PageName';
import { localizationStrings } from '../../shell/strings/localizationStrings';
import { useThemeStore } from '../../shell/theme/useThemeStore';
import { useUIService } from '../../shell/UIService';
import { useLoginNavigation } from '../../shell/useLoginNavigation';
import { hasConsentSelector, useLoginStore } from '../../shell/useLoginStore';
import { CorvPage } from '../../shell/widgets/CorvPage';
import { CorvSubmitButton } from '../../shell/widgets/CorvSubmitButton';
import { useCorvPageStyles } from '../../shell/widgets/useCorvPageStyles';
import { WelcomeBlock } from '../../shell/widgets/WelcomeBlock';
import { CorvTabGroup } from './CorvTabGroup';
import { LoginFields } from './LoginFields';
import { loginLayout, mayBeCompact } from './loginLayout';
import { submitDisableSelector } from './submitDisableSelector';
import { ThirdPartyLoginBar } from './ThirdPartyLoginBar';
import { useSubmit } from './useSubmit';

const tabTitles = {
  [VerifyType.VERIFY_CODE]: 'login_with_verify_code',
  [VerifyType.PASSWORD]: 'login_with_password',
} as const;

/** The least space between the form and the other sign-in methods. With less, the page uses its compact layout. */
const comfortableRoom = 16;

/** The sign-in page, which is the first one. */
export const LoginScreen: Page<LoginRoutes, 'Login'> = () => {
  const uiService = useUIService();
  const texts = useTexts(localizationStrings);
  const store = useLoginStore(useShallow(({ email, phone, password, isFormTouched, ...others }) => others));
  const { region, verifyType, verifyTypeTabs, agreementChecked, koreanConsents } = store;
  const isKorea = region.abbr === 'KR';
  const isPasswordMode = verifyType === VerifyType.PASSWORD;
  const { isAskedFor, withConsent } = useConsent(uiService, hasConsent);
  const openAgreement = useGetAgreementVersionAndJump(uiService);

  const signIn = useSubmit(uiService);
  const submit = () => void withConsent(signIn);
  const checkAgreement = (method: LoginMethod, goOn: () => void) => {
    if (isPlatform(method)) withConsent(goOn);
    else goOn();
  };

  const { height: windowHeight } = useWindowDimensions();
  /** The window height at which the form got too close to the other methods. It fits again once the phone is turned. */
  const [tightHeight, setTightHeight] = useState(0);
  const isCompact = windowHeight <= tightHeight;
  const layout = loginLayout({ windowHeight, isKorea, isCompact, isPasswordMode });
  const { bottom } = useSafeAreaInsets();
  const isLow = mayBeCompact(windowHeight, isPasswordMode);
  const { tabs } = useRTLCommonStyles(
    { tabs: { marginLeft: 32, alignSelf: 'flex-start' } },
    { tabs: { marginRight: 32, alignSelf: 'flex-end', flexDirection: 'row-reverse' } },
  );
  const consentView = {
    asksForConsent: isAskedFor,
    layoutStyle: { marginTop: layout.consentTop, marginHorizontal: 28 },
    onAgreementLinkClick: openAgreement,
  };
  return (
    <CorvPage isFirst>
      <RenderLater>
        {isHarmony() || isTaiWan(region.abbr) ? null : <RegionLink name={region.name || region.abbr} />}
      </RenderLater>
      <WelcomeBlock style={{ marginTop: layout.welcomeTop }} />
      <CorvTabGroup
        tabs={verifyTypeTabs.map(type => texts[tabTitles[type]])}
        activeIndex={verifyTypeTabs.indexOf(verifyType)}
        layoutStyle={[{ marginTop: layout.tabsTop }, tabs]}
        itemClick={index => {
          const chosen = verifyTypeTabs[index];
          if (chosen !== undefined && chosen !== verifyType) store.updateVerifyType(chosen);
        }}
      />
      <LoginFields uiService={uiService} onSubmit={submit} />
      <RenderLater isUrgent={isLow}>
        {isKorea ? (
          <AgreementCheckViewForKroea
            {...consentView}
            consents={koreanConsents}
            onChange={store.updateKoreanConsents}
          />
        ) : (
          <CorvAgreementCheckView
            {...consentView}
            isAgreementChecked={agreementChecked}
            switchAgreementChecked={() => store.updateAgreementChecked(!agreementChecked)}
          />
        )}
        <CorvSubmitButton
          title={isPasswordMode ? texts.login : texts.get_code}
          btnDisable={useLoginStore(submitDisableSelector)}
          layoutStyle={{ marginTop: isKorea ? 16 : 20, marginHorizontal: 24 }}
          onBtnClick={submit}
        />
        <Room onTight={() => setTightHeight(windowHeight)} />
      </RenderLater>
      <View style={styles.methods}>
        <RenderLater>
          <ThirdPartyLoginBar uiService={uiService} checkAgreement={checkAgreement} />
        </RenderLater>
      </View>
      <View
        style={[
          styles.foot,
          { minHeight: layout.methodsBottom, paddingBottom: Math.max(layout.tipBottom, bottom) },
        ]}
      >
        <RenderLater isUrgent={isLow}>{isPasswordMode ? null : <RegistrationTip />}</RenderLater>
      </View>
      <DeveloperEntry />
    </CorvPage>
  );
};

/**
 * An empty space that calls `onTight` when it gets too small. A layout effect does that before the page is painted, so
 * nobody sees the form move.
 */
function Room({ onTight }: { onTight(): void }) {
  const room = useRef<View>(null);
  useLayoutEffect(() => {
    const height = room.current?.getBoundingClientRect().height;
    // A page under another one may have no size.
    if (height && height < comfortableRoom) onTight();
  });
  return <View ref={room} style={styles.room} />;
}

/** Explains that signing in with a code creates an account for new users. */
function RegistrationTip() {
  const isPhone = useLoginStore(store => store.loginType === LoginType.PHONE);
  const { colors, textStyle } = useThemeStore(store => store.theme);
  const { phone_login_auto_register_tips, email_login_auto_register_tips } = useTexts(localizationStrings);
  return (
    <Text style={[textStyle.auxiliarySmall, styles.tip, { color: colors.text.level3 }]}>
      {isPhone ? phone_login_auto_register_tips : email_login_auto_register_tips}
    </Text>
  );
}

const hasConsent = () => hasConsentSelector(useLoginStore.getState());

function RegionLink({ name }: { name: string }) {
  const { a11y_go_to_country_list } = useTexts(localizationStrings);
  const navigation = useLoginNavigation();
  const { regionLabel } = useCorvPageStyles();
  const { place } = useRTLCommonStyles(
    { place: { position: 'absolute', top: 64, right: 16 } },
    { place: { position: 'absolute', top: 64, left: 16 } },
  );
  return (
    <SafePressable
      accessibilityRole="button"
      accessibilityLabel={`${name}, ${a11y_go_to_country_list}`}
      hitSlop={12}
      style={place}
      onPress={() => navigation.navigate(PageName.CountryList)}
    >
      <Text style={regionLabel}>{name}</Text>
    </SafePressable>
  );
}

/** The button that opens the page for testers. Only in test builds of the phone app. */
function DeveloperEntry() {
  const navigation = useLoginNavigation();
  const isShown = useAppEnvStore(store => store.isAppBuildForTest);
  const icon = useThemeStore(store => store.theme.images.IconDebug);
  const { place } = useRTLCommonStyles(
    { place: { position: 'absolute', top: 63, left: 16, backgroundColor: '#FFFFFF' } },
    { place: { position: 'absolute', top: 63, right: 16, backgroundColor: '#FFFFFF' } },
  );
  if (!isShown) return null;
  return (
    <SafePressable
      accessibilityRole="button"
      accessibilityLabel="Developer settings"
      style={place}
      onPress={() => navigation.navigate(PageName.DevSetting)}
    >
      <Image source={icon} style={styles.developerIcon} />
    </SafePressable>
  );
}

const styles = StyleSheet.create({
  room: { flexGrow: 1, minHeight: comfortableRoom - 1 },
  // As high as the icons, so that the page doesn't move when they appear.
  methods: { minHeight: 40 },
  foot: { justifyContent: 'flex-end', paddingTop: 4 },
  tip: { marginHorizontal: 24, textAlign: 'center' },
  developerIcon: { width: 20, height: 20 },
});
