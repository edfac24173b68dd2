import { Text } from '@norvane/sdk/src/common/Text';
import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import type { Page } from '@norvane/ui/src/plugin/routes';
import { textStyle } from '@norvane/ui/src/theme/textStyle';
import { StyleSheet } from 'react-native';
import type { ProfileRoutes } from '../../shell/routes';
import { localizationStrings } from '../../shell/strings/localizationStrings';
import { useColors } from '../../shell/theme/ThemeStore';
import { useProfileNavigation } from '../../shell/useProfileNavigation';
import { CellGroup } from '../../shell/widgets/CellGroup';
import { LoadingAnimationOverlay } from '../../shell/widgets/LoadingAnimationOverlay';
import { PageBody } from '../../shell/widgets/PageBody';
import { SwitchCell } from '../../shell/widgets/SwitchCell';
import { usePlanConsent } from './usePlanConsent';

/** Whether the user takes part in the user experience program, and what that is. */
export const ImprovementPlanPage: Page<ProfileRoutes, 'QXUEImprovement'> = () => {
  const texts = useTexts(localizationStrings);
  const { pageSubTextColor, mainBlue } = useColors();
  const { navigate } = useProfileNavigation();
  // These languages write the plan's name right after the text that leads to it.
  const gap = /^(he|ja|zh)/.test(localizationStrings.language) ? '' : ' ';
  const { hasAgreed, isLoading, changeConsent } = usePlanConsent();
  return (
    <>
      <PageBody>
        <CellGroup>
          <SwitchCell
            title={texts.qx_user_experience_plan_agree}
            isOn={hasAgreed}
            onToggle={changeConsent}
            rowStyle={styles.row}
          />
        </CellGroup>
        <Text style={[textStyle.body2Regular, styles.explanation, { color: pageSubTextColor }]}>
          {texts.user_experience_improvement_program_guide_text}
          {gap}
          <Text
            accessibilityRole="link"
            style={{ color: mainBlue }}
            onPress={() => navigate('QXWebView', { document: 'improvementPlan' })}
          >
            {texts.qx_user_experience_plan_tips_link_string}
          </Text>
        </Text>
      </PageBody>
      {isLoading && <LoadingAnimationOverlay />}
    </>
  );
};

const styles = StyleSheet.create({
  /** With the space and the border of its card, 64. */
  row: { minHeight: 46, paddingVertical: 0 },
  explanation: { marginHorizontal: 32 },
});
