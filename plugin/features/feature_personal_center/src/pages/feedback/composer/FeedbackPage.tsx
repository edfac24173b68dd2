import { useIsMounted } from '@norvane/sdk/src/common/useIsMounted';
import type { QXDeviceModel } from '@norvane/sdk/src/devices/QXDeviceModel';
import { QXLog } from '@norvane/sdk/src/log/QXLog';
import { asShownUser } from '@norvane/sdk/src/session/asShownUser';
import { markSession } from '@norvane/sdk/src/session/markSession';
import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import { LargePrimaryButton } from '@norvane/ui/src/buttons/PrimaryButton';
import { usePageTask } from '@norvane/ui/src/feedback/usePageTask';
import { SafeSides } from '@norvane/ui/src/page/SafeSides';
import { useFieldInView } from '@norvane/ui/src/page/useFieldInView';
import type { Page } from '@norvane/ui/src/plugin/routes';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { getErrorMessage } from '../../../shell/errors/getErrorMessage';
import { alertView } from '../../../shell/overlays/alertStore';
import { showToast } from '../../../shell/overlays/showToast';
import type { ProfileRoutes } from '../../../shell/routes';
import { localizationStrings, say } from '../../../shell/strings/localizationStrings';
import { useColors } from '../../../shell/theme/ThemeStore';
import { useProfileNavigation } from '../../../shell/useProfileNavigation';
import { LoadingAnimationOverlay } from '../../../shell/widgets/LoadingAnimationOverlay';
import { PageBody } from '../../../shell/widgets/PageBody';
import { AnonymousChoice } from './AnonymousChoice';
import { DeviceChoice } from './DeviceChoice';
import { type Draft, emptyDraft, unsentFeedback } from './draft';
import { FeedbackHeader } from './FeedbackHeader';
import { IssueField } from './IssueField';
import { mostPictures, PictureRow } from './PictureRow';
import { sendFeedback } from './sendFeedback';
import { useChosenDevice } from './useChosenDevice';

/** Where the user writes to the maker about a device or the app. */
export const FeedbackPage: Page<ProfileRoutes, 'QXProductSugg'> = () => {
  const texts = useTexts(localizationStrings);
  const { pageBackgroundColor, pageCellBack, mainBlue, mainWhiteColor } = useColors();
  const navigation = useProfileNavigation();
  const run = usePageTask();
  const isMounted = useIsMounted();
  const [unsent] = useState(() => unsentFeedback.value);
  useEffect(() => {
    if (unsent) unsentFeedback.set(undefined);
  }, [unsent]);
  const { devices, loading, device, choose } = useChosenDevice(unsent?.device);
  const [draft, setDraft] = useState(unsent?.draft ?? emptyDraft);
  const change = (part: Partial<Draft>) => setDraft(before => ({ ...before, ...part }));

  // Sends what the user saw when pressing the button: another device may get chosen while the question is open.
  const submit = () =>
    alertView.customAlert({
      message: say('qx_feedback_submit_private_protocal'),
      onConfirm: () => send(draft, device),
    });

  async function send(written: Draft, about?: QXDeviceModel): Promise<void> {
    const isSameUser = markSession();
    try {
      await run(() =>
        asShownUser(() => sendFeedback(written, about)).catch(error => {
          QXLog.error('addFeedback', error);
          if (!isMounted() && isSameUser()) unsentFeedback.set({ draft: written, device: about });
          throw error;
        }),
      );
    } catch (error) {
      alertView.alert(getErrorMessage(error));
      return;
    }
    showToast(say('qx_feedback_add_succeed'), { duration: 1000 });
    // Replaces this page, so that going back doesn't lead to a form that was sent already.
    navigation.replace('QXFeedbackHistory');
  }

  const fieldInView = useFieldInView();
  return (
    <View style={[styles.page, { backgroundColor: pageBackgroundColor }]}>
      <FeedbackHeader />
      <SafeSides>
        <PageBody {...fieldInView}>
          <View style={styles.above} />
          {device && <DeviceChoice devices={devices} device={device} onChoose={choose} />}
          <View style={[styles.card, { backgroundColor: pageCellBack }]}>
            <IssueField text={draft.content} onChange={content => change({ content })} />
            <PictureRow
              pictures={draft.pictures}
              onAdd={picture =>
                setDraft(before => ({
                  ...before,
                  pictures: [...before.pictures, picture].slice(0, mostPictures),
                }))
              }
              onDelete={deleted =>
                change({ pictures: draft.pictures.filter(picture => picture !== deleted) })
              }
            />
          </View>
          <View style={styles.bottom}>
            <AnonymousChoice isChosen={draft.isAnonymous} onChange={isAnonymous => change({ isAnonymous })} />
            <LargePrimaryButton
              title={texts.u_nps_submit}
              titleStyle={{ color: mainWhiteColor }}
              disabled={!draft.content}
              containerStyle={{ backgroundColor: mainBlue, opacity: draft.content ? 1 : 0.5 }}
              onPress={submit}
            />
          </View>
        </PageBody>
      </SafeSides>
      {loading && <LoadingAnimationOverlay />}
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1 },
  above: { height: 16 },
  card: { borderRadius: 16, marginHorizontal: 16, paddingVertical: 16 },
  bottom: { marginTop: 'auto', paddingTop: 24, paddingHorizontal: 24 },
});
