import { Text } from '@norvane/sdk/src/common/Text';
import { SafePressable } from '@norvane/sdk/src/common/touchables';
import { useRTLCommonStyles } from '@norvane/sdk/src/common/useRTLCommonStyles';
import { useAppEnvStore } from '@norvane/sdk/src/environment/useAppEnvStore';
import { isHarmony } from '@norvane/sdk/src/platform/platform';
import { isTaiWan } from '@norvane/sdk/src/region/isChina';
import { useEffect, useRef, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { PageName } from '../../app/PageName';
import { useUIService } from '../../app/UIService';
import { useLoginAppStore } from '../../app/useLoginAppStore';
import { useLoginNavigation } from '../../app/useLoginNavigation';
import { useToolbar } from '../../app/useToolbar';
import { localizationStrings } from '../../strings/localizationStrings';
import { useThemeStore } from '../../theme/useThemeStore';
import { CorvCheckTipsView } from '../../widgets/CorvCheckTipsView';
import { CorvDirectImage } from '../../widgets/CorvDirectImage';
import { CorvPageBackground } from '../../widgets/CorvPageBackground';
import { CorvSubmitButton } from '../../widgets/CorvSubmitButton';
import { KeyboardDismissView } from '../../widgets/KeyboardDismissView';
import { useConsentTips } from '../../widgets/useConsentTips';
import { useCorvPageStyles } from '../../widgets/useCorvPageStyles';
import { WelcomeBlock } from '../../widgets/WelcomeBlock';
import { AgreementCheckViewForKroea } from '../agreement/AgreementCheckViewForKroea';
import { CorvAgreementCheckView } from '../agreement/CorvAgreementCheckView';
import { useGetAgreementVersionAndJump } from '../agreement/useGetAgreementVersionAndJump';
import { useScreenShotStore } from '../verifyCode/useScreenShotStore';
import { CorvTabGroup } from './CorvTabGroup';
import { LoginFields } from './LoginFields';
import { LoginType, VerifyType } from './LoginType';
import { loginLayout } from './loginLayout';
import { submitDisableSelector } from './submitDisableSelector';
import { ThirdPartyLoginBar } from './ThirdPartyLoginBar';
import { useLogin } from './useLogin';
import { useLoginStore, userNameSelector } from './useLoginStore';
import { useOnePathLogin } from './useOnePathLogin';
import { isPlatform, type LoginMethod } from './useThirdPartyLoginStore';

/** The first page. It stays blank until start-up is over, but the host's one-click page may open before. */
export function LoginScreen() {
  useToolbar(false);
  const uiService = useUIService();
  const { onOnePassLogin } = useOnePathLogin(uiService);
  const region = useLoginAppStore(store => store.region);
  useEffect(() => {
    if (region) useLoginStore.getState().updateShowRegion(!isHarmony() && !isTaiWan(region.abbr));
  }, [region]);
  const initialized = useLoginAppStore(store => store.initialized);
  return initialized ? <LoginForm uiService={uiService} onOnePassLogin={onOnePassLogin} /> : null;
}

interface Props {
  uiService: ReturnType<typeof useUIService>;
  onOnePassLogin(): void;
}

function LoginForm({ uiService, onOnePassLogin }: Props) {
  const region = useLoginAppStore(store => store.region);
  const isKorea = region?.abbr === 'KR';
  const { showRegion, verifyType, loginType, verifyTypeTabs, agreementChecked, allChecked } = useLoginStore();
  const isPasswordMode = verifyType === VerifyType.PASSWORD;
  const consent = useConsentTips();
  const hasConsent = isKorea ? allChecked : agreementChecked;
  const submit = useSubmit(uiService, hasConsent, consent.show);
  const openAgreement = useGetAgreementVersionAndJump(uiService);

  const showsTips = useScreenShotStore(store => store.isScreenShotShowCheckTipsView);
  useEffect(() => {
    if (showsTips) consent.show();
  }, [showsTips, consent.show]);

  const checkAgreement = (method: LoginMethod) => {
    if (!isPlatform(method) || hasConsent) return true;
    consent.show();
    return false;
  };

  const { height: windowHeight } = useWindowDimensions();
  const crowding = useCrowding();
  const layout = loginLayout({ windowHeight, isKorea, isCompact: crowding.isCompact, isPasswordMode });
  const styles = useCorvPageStyles();
  const { colors, textStyle } = useThemeStore(store => store.theme);
  const directed = useRTLCommonStyles(
    { tabs: { marginLeft: 32, alignSelf: 'flex-start' } },
    { tabs: { marginRight: 32, alignSelf: 'flex-end', flexDirection: 'row-reverse' } },
  );
  const { login_with_verify_code, login_with_password } = localizationStrings;
  const tabTitles = {
    [VerifyType.VERIFY_CODE]: login_with_verify_code,
    [VerifyType.PASSWORD]: login_with_password,
  };
  const consentView = {
    ref: consent.box,
    layoutStyle: { marginTop: layout.consentTop, marginHorizontal: 28 },
    onAgreementLinkClick: openAgreement,
    onLayout: consent.point,
  };
  return (
    <KeyboardDismissView>
      <CorvPageBackground>
        <WelcomeBlock style={{ marginTop: layout.welcomeTop }} />
        <CorvTabGroup
          tabs={verifyTypeTabs.map(type => tabTitles[type])}
          activeIndex={verifyTypeTabs.indexOf(verifyType)}
          layoutStyle={[{ marginTop: layout.tabsTop }, directed.tabs]}
          itemClick={index => {
            const chosen = verifyTypeTabs[index];
            if (chosen !== undefined && chosen !== verifyType)
              useLoginStore.getState().updateVerifyType(chosen);
          }}
        />
        <LoginFields uiService={uiService} />
        {isKorea ? (
          <AgreementCheckViewForKroea
            {...consentView}
            isChecked={allChecked}
            onCheckedChange={isChecked => useLoginStore.setState({ allChecked: isChecked })}
          />
        ) : (
          <CorvAgreementCheckView
            {...consentView}
            isAgreementChecked={agreementChecked}
            switchAgreementChecked={() => useLoginStore.setState({ agreementChecked: !agreementChecked })}
          />
        )}
        <CorvSubmitButton
          title={isPasswordMode ? localizationStrings.login : localizationStrings.get_code}
          btnDisable={useLoginStore(submitDisableSelector(region?.code ?? ''))}
          layoutStyle={{ marginTop: isKorea ? 16 : 20, marginHorizontal: 24 }}
          onBtnClick={submit}
          onLayout={crowding.onFormLayout}
        />
        <ThirdPartyLoginBar
          uiService={uiService}
          style={{ position: 'absolute', bottom: layout.methodsBottom }}
          checkAgreement={checkAgreement}
          onOnePassLogin={onOnePassLogin}
          onLayout={crowding.onMethodsLayout}
        />
        {isPasswordMode ? null : (
          <Text
            style={[
              textStyle.auxiliarySmall,
              { position: 'absolute', bottom: layout.tipBottom, width: '100%', paddingHorizontal: 24 },
              { textAlign: 'center', color: colors.text.level3 },
            ]}
          >
            {loginType === LoginType.PHONE
              ? localizationStrings.phone_login_auto_register_tips
              : localizationStrings.email_login_auto_register_tips}
          </Text>
        )}
        {showRegion && region?.name ? <RegionLink name={region.name} style={styles.regionLabel} /> : null}
        <DeveloperEntry />
        <CorvCheckTipsView ref={consent.tips} />
      </CorvPageBackground>
    </KeyboardDismissView>
  );
}

function useSubmit(uiService: Props['uiService'], hasConsent: boolean, askForConsent: () => void) {
  const { onLoginByPhoneCode, onLoginByEmailCode, onLoginByPhonePassword, onLoginByEmailPassword } =
    useLogin(uiService);
  return () => {
    if (!hasConsent) {
      askForConsent();
      return;
    }
    const { region } = useLoginAppStore.getState();
    if (!region) return;
    const state = useLoginStore.getState();
    const account = userNameSelector(state);
    const isPhone = state.loginType === LoginType.PHONE;
    if (state.verifyType === VerifyType.VERIFY_CODE) {
      (isPhone ? onLoginByPhoneCode : onLoginByEmailCode)(region, account);
    } else {
      (isPhone ? onLoginByPhonePassword : onLoginByEmailPassword)(region, account, state.password);
    }
  };
}

interface LaidOut {
  nativeEvent: { layout: { y: number; height: number } };
}

/** Whether form and methods come closer than a margin. Once they did, the page stays compact. */
function useCrowding() {
  const edges = useRef({ formBottom: 0, methodsTop: 0 });
  const [isCompact, setIsCompact] = useState(false);
  const measured = (edge: Partial<typeof edges.current>) => {
    const { formBottom, methodsTop } = Object.assign(edges.current, edge);
    if (formBottom > 0 && methodsTop > 0 && formBottom + 16 > methodsTop) setIsCompact(true);
  };
  return {
    isCompact,
    onFormLayout: ({ nativeEvent: { layout } }: LaidOut) =>
      measured({ formBottom: layout.y + layout.height }),
    onMethodsLayout: ({ nativeEvent: { layout } }: LaidOut) => measured({ methodsTop: layout.y }),
  };
}

function RegionLink({ name, style }: { name: string; style: object }) {
  const navigation = useLoginNavigation();
  const { place } = useRTLCommonStyles(
    { place: { position: 'absolute', top: 64, right: 16 } },
    { place: { position: 'absolute', top: 64, left: 16 } },
  );
  return (
    <SafePressable
      accessibilityRole="button"
      accessibilityLabel={name + localizationStrings.a11y_go_to_country_list}
      hitSlop={12}
      style={place}
      onPress={() => navigation.navigate(PageName.CountryList)}
    >
      <Text style={style}>{name}</Text>
    </SafePressable>
  );
}

/** In test builds of the host. */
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
    <CorvDirectImage
      source={icon}
      label="Developer settings"
      layoutStyle={place}
      onPress={() => navigation.navigate(PageName.DevSetting)}
    />
  );
}
