import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import { localizationStrings } from '../../../shell/strings/localizationStrings';
import { useImages } from '../../../shell/theme/ThemeStore';
import { useGlobalUpdates } from '../../../shell/updates/globalUpdateStore';
import { useProfileNavigation } from '../../../shell/useProfileNavigation';
import { QXNavigationBar } from '../../../shell/widgets/QXNavigationBar';

/** Leads to what the user has written before. A red dot there tells of a reply that hasn't been read. */
export function FeedbackHeader() {
  const { qx_feedback_new_title, qx_feedback_main_history } = useTexts(localizationStrings);
  const { feedbackHistory } = useImages();
  const { hasFeedbackUpdates } = useGlobalUpdates();
  const navigation = useProfileNavigation();
  return (
    <QXNavigationBar
      title={qx_feedback_new_title}
      action={{
        extraButtonIcon: feedbackHistory,
        extraButtonAccessibilityProps: { accessibilityLabel: qx_feedback_main_history },
        hasNews: hasFeedbackUpdates,
        onPressExtraButton: () => navigation.navigate('QXFeedbackHistory'),
        onPressExtraButtonClickEvent: null,
      }}
    />
  );
}
