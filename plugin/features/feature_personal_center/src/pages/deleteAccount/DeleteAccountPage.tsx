/*
 * Shows what deleting an account means and carries the deletion out. Control goes from the button
 * to the authentication pages, comes back here with a proof, and opens a last question after a
 * short wait. The proof sits in the page's state just while that question is open, and confirming
 * hands it to the deletion. The deletion runs as a page task around endSession, which ends the
 * session once the cloud has agreed.
 */
import { Text } from '@norvane/sdk/src/common/Text';
import { accountLocalSource } from '@norvane/sdk/src/composition/getAccountRepository';
import { getFeatureStorage } from '@norvane/sdk/src/composition/getFeatureStorage';
import { getProfileRepository } from '@norvane/sdk/src/composition/getProfileRepository';
import { attempt } from '@norvane/sdk/src/log/attempt';
import type { OwnerProof } from '@norvane/sdk/src/profile/ProfileRemoteSource';
import { isRTLLanguage } from '@norvane/sdk/src/strings/isRTLLanguage';
import { useLanguageStore } from '@norvane/sdk/src/strings/useLanguageStore';
import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import { LargePrimaryButton } from '@norvane/ui/src/buttons/PrimaryButton';
import { usePageTask } from '@norvane/ui/src/feedback/usePageTask';
import { CollapsibleHeaderContainer } from '@norvane/ui/src/page/CollapsibleHeaderContainer';
import { textStyle } from '@norvane/ui/src/theme/textStyle';
import { useUIThemeStore } from '@norvane/ui/src/theme/useUIThemeStore';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { endSession } from '../../shell/authentication/endSession';
import { proofTexts } from '../../shell/authentication/proofTexts';
import { QXAuthenticationSource } from '../../shell/authentication/Question';
import { useAuth } from '../../shell/authentication/useAuth';
import { DeleteAccoutPageClickEventID } from '../../shell/clickEvents';
import { reportFailure } from '../../shell/errors/reportFailure';
import { useDialogs } from '../../shell/overlays/useDialogs';
import { localizationStrings } from '../../shell/strings/localizationStrings';
import { useProfileNavigation } from '../../shell/useProfileNavigation';
import { useRoomBelow } from '../../shell/widgets/useRoomBelow';
import { HtmlText } from './HtmlText';
import { LastQuestion } from './LastQuestion';

/** How long the pages on which the user gave the proof take to close. */
const lastQuestionMs = 500;

/** Explains what is lost with the account, and deletes it after a proof and a last question. */
export function DeleteAccountPage() {
  const texts = useTexts(localizationStrings);
  const { Labels } = useUIThemeStore(store => store.theme.colors);
  // Set here for the heading; HtmlText works out the alignment of its own text in the same way.
  const textAlign = useLanguageStore(isRTLLanguage) ? 'right' : 'left';
  const navigation = useProfileNavigation();
  const { startAuth } = useAuth();
  const run = usePageTask();
  const marginBottom = useRoomBelow();
  /** Set while the last question is open. */
  const [proof, setProof] = useState<OwnerProof>();
  // The proof itself decides whether the dialog is open: without one there is no name, and so no
  // dialog.
  const { propsOf, close } = useDialogs({
    name: proof && 'lastQuestion',
    // Forgets the proof with the dialog. After a cancel, the next try needs a new proof.
    onClose: () => setProof(undefined),
  });

  const askForProof = () =>
    startAuth({
      source: QXAuthenticationSource.DeleteAccount,
      // Runs after the cloud has accepted the proof. Navigating comes first, because the question
      // belongs to this page and the focus check below would fail while a proof page is still in
      // front.
      finish(given) {
        navigation.navigate('QXDeteleAccountView');
        // By now the user may have opened another page.
        setTimeout(() => navigation.isFocused() && setProof(given), lastQuestionMs);
      },
    });

  // The steps depend on their order. Forgetting the last sign-in comes before the request and
  // emptying the store after it. Both go through attempt and are not awaited, so a storage error
  // does not turn a finished deletion into a failed one.
  const deleteAccount = (given: OwnerProof) =>
    run(() =>
      endSession(
        async () => {
          // First, since the answer can get lost: sign-in would offer the account, and a code makes a new one.
          attempt('deleteAccount', accountLocalSource().removeLastLoginInfo());
          // The awaited step that decides the outcome. If it rejects, the store is not cleared,
          // nobody is signed out, and the error is reported to the user.
          await getProfileRepository().deleteAccount(...proofTexts(given));
          // Nothing on the phone may tell any more who had the account.
          attempt('deleteAccount', getFeatureStorage().clearStoreAsync());
        },
        error => reportFailure('删除账号失败 err=', error),
      ),
    );

  // Confirming passes the deletion to close as a callback, so that the dialog is gone before the
  // request goes out. The callback holds on to the proof it was created with, although closing
  // clears the state.
  return (
    <>
      <CollapsibleHeaderContainer
        title={texts.u_destroy_account}
        footer={
          <LargePrimaryButton
            title={texts.u_destroy}
            onPress={askForProof}
            clickEvent={{ key: DeleteAccoutPageClickEventID.delete_account_to_auth }}
            containerStyle={[styles.button, { marginBottom }]}
          />
        }
      >
        <View style={styles.notice}>
          <Text style={[textStyle.subheadline2Bold, { color: Labels.Primary, textAlign }]}>
            {texts.u_notice}
          </Text>
          <HtmlText
            htmlString={texts.u_notice_detail}
            normalStyle={[textStyle.body2Regular, { color: Labels.Tertiary }]}
            boldStyle={{ color: Labels.Primary }}
          />
        </View>
      </CollapsibleHeaderContainer>
      <LastQuestion
        {...propsOf('lastQuestion')}
        onConfirm={() => proof && close(() => deleteAccount(proof))}
        onCancel={() => close()}
      />
    </>
  );
}

const styles = StyleSheet.create({
  notice: { marginHorizontal: 24, gap: 12 },
  button: { marginTop: 16, marginHorizontal: 24 },
});
