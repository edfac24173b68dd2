/*
 * Lists the sign-in platforms that matter to this user and lets each be linked or unlinked by a
 * tap. useLinks supplies the names of what is linked, Links turns them into rows, and `press`
 * decides what a tap does. Linking starts at once, while unlinking goes through a question first.
 * When the cloud refuses either, useLinking calls back with a wording that the second dialog
 * shows.
 */
import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import { useWords } from '@norvane/sdk/src/strings/useWords';
import type { Wording } from '@norvane/sdk/src/strings/Wording';
import { ListGroup } from '@norvane/ui/src/list/ListGroup';
import { ListPhotoSelectValueItem } from '@norvane/ui/src/list/ListSelectItem';
import { DefaultConfirmCancelDialog, DefaultConfirmDialog } from '@norvane/ui/src/overlay/Dialog';
import { CollapsibleHeaderContainer } from '@norvane/ui/src/page/CollapsibleHeaderContainer';
import type { Page } from '@norvane/ui/src/plugin/routes';
import { spacing } from '@norvane/ui/src/theme/scales';
import { useState } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { ThirdPartyAccountPageClickEventID as Click } from '../../shell/clickEvents';
import { useDialogs } from '../../shell/overlays/useDialogs';
import type { ProfileRoutes } from '../../shell/routes';
import { localizationStrings, type TextKey } from '../../shell/strings/localizationStrings';
import { useImages } from '../../shell/theme/ThemeStore';
import { isChinaMainload, useInfoStore } from '../../shell/user/useInfoStore';
import { LoadingAnimationOverlay } from '../../shell/widgets/LoadingAnimationOverlay';
import { NetworkErrorOverlay } from '../../shell/widgets/NetworkErrorOverlay';
import { NoContentView } from '../../shell/widgets/NoContentView';
import { type ThirdParty, thirdParties } from './thirdParties';
import { useLinking } from './useLinking';
import { useLinks } from './useLinks';

/** The accounts of other companies with which the user can sign in. */
export const ThirdPartyAccountPage: Page<ProfileRoutes, 'QXThirdPartyAccountView'> = () => {
  const texts = useTexts(localizationStrings);
  const inWords = useWords();
  const { linked, hasFailed } = useLinks();
  // Stays set after the question has closed, so the dialog does not lose its text while it goes
  // away.
  const [asked, setAsked] = useState<ThirdParty>();
  const dialogs = useDialogs<'question' | 'refusal'>();
  const [refusal, setRefusal] = useState<Wording>();
  const { link, unlink } = useLinking(message => {
    // The wording is stored before the dialog opens, so that it does not open empty.
    setRefusal(message);
    dialogs.open('refusal');
  });

  // Platforms without `linking` have rows only while they are linked, so a tap on them leads to
  // the question and not to `link`.
  function press(party: ThirdParty, isLinked: boolean): void {
    if (!isLinked) {
      link(party);
      return;
    }
    setAsked(party);
    dialogs.open('question');
  }

  // Used only while `linked` is undefined. A list kept from an earlier visit goes on being shown
  // even if reading it anew fails, and an empty list counts as known.
  const unknown = hasFailed ? <NetworkErrorOverlay /> : <LoadingAnimationOverlay />;
  return (
    <CollapsibleHeaderContainer title={texts.u_thirdparty_account} needScroll={linked !== undefined}>
      {linked ? <Links linked={linked} onPress={press} /> : unknown}
      <DefaultConfirmCancelDialog
        {...dialogs.propsOf('question')}
        content={asked && texts[asked.unlinkQuestion]}
        primaryButtonCallback={{
          // Unlinking is handed to `close` as what comes next. Without a platform in question,
          // `close` gets undefined and nothing is unlinked.
          onPress: () => dialogs.close(asked && (() => unlink(asked))),
          clickEvent: { key: Click.third_party_account_unbind_dialog_confirm },
        }}
        secondaryButtonCallback={{
          onPress: () => dialogs.close(),
          clickEvent: { key: Click.third_party_account_unbind_dialog_cancel },
        }}
      />
      <DefaultConfirmDialog
        {...dialogs.propsOf('refusal')}
        content={inWords(refusal)}
        primaryButtonCallback={{
          onPress: () => dialogs.close(),
          clickEvent: { key: Click.third_party_account_error_dialog_confirm },
        }}
      />
    </CollapsibleHeaderContainer>
  );
};

/**
 * `linked` holds server names in capitals, as loadLinks stores them. They are compared with
 * `serverName`, not with `platform`.
 */
interface LinksProps {
  linked: string[];
  onPress: (party: ThirdParty, isLinked: boolean) => void;
}

function Links({ linked, onPress }: LinksProps) {
  const texts = useTexts(localizationStrings);
  const images = useImages();
  const isInChina = useInfoStore(isChinaMainload);
  const { height } = useWindowDimensions();
  // Whether a platform is linked has to be known before filtering, because some are shown only if
  // they are. Outside China, an Android phone with nothing linked ends up with no rows at all.
  const rows = thirdParties
    .map(party => ({ party, isLinked: linked.includes(party.serverName) }))
    .filter(({ party, isLinked }) => party.isShown({ isInChina, isLinked }));
  if (rows.length === 0) {
    // Placed at 30 percent of the window, less what stands above the content: a height of 800
    // gives 240 - 132 = 108.
    return <NoContentView picture="empty" style={{ marginTop: 0.3 * height - headerHeight }} />;
  }
  // A title that is no key of a text, such as 'Google', finds nothing in `texts` and is shown as
  // it is. Position and count are those of the filtered rows, so hidden platforms leave no gap.
  return (
    <ListGroup style={styles.list}>
      {rows.map(({ party, isLinked }, index) => (
        <ListPhotoSelectValueItem
          key={party.platform}
          title={texts[party.title as TextKey] ?? party.title}
          iconSource={images[party.logo]}
          trailingText={isLinked ? texts.u_already_bind : texts.u_pending_bind}
          listItemIndex={index}
          listNumber={rows.length}
          onPress={() => onPress(party, isLinked)}
          clickEvent={{ key: Click.third_party_account_list + party.platform }}
        />
      ))}
    </ListGroup>
  );
}

/** The height of the bar and the title above the content. */
const headerHeight = 132;

const styles = StyleSheet.create({ list: { marginHorizontal: spacing.spacing_16 } });
