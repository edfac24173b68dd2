/*
 * Draws one device of the sharing list and derives from its status what the card says and offers.
 * A device of the user's own opens on a tap, an offer gets two buttons to refuse or accept, and an
 * accepted share can be swiped aside to leave it. The same flags decide the visible lines and the
 * spoken label, so the two have to be changed together. The card changes no data itself: each
 * action goes to a callback of the page.
 */
import { Picture } from '@norvane/sdk/src/common/Picture';
import { Text } from '@norvane/sdk/src/common/Text';
import { useRTLCommonStyles } from '@norvane/sdk/src/common/useRTLCommonStyles';
import type { QXDeviceShareModel } from '@norvane/sdk/src/shares/QXDeviceShareModel';
import { ShareStatus } from '@norvane/sdk/src/shares/ShareStatus';
import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import { breakableTitle } from '@norvane/sdk/src/text/breakableTitle';
import { getDate } from '@norvane/sdk/src/text/dates';
import { fillIn } from '@norvane/sdk/src/text/fillIn';
import { MediumPrimaryButton } from '@norvane/ui/src/buttons/PrimaryButton';
import { MediumSecondaryButton } from '@norvane/ui/src/buttons/SecondaryButton';
import { textStyle } from '@norvane/ui/src/theme/textStyle';
import { QXTouchableOpacity } from '@norvane/ui/src/touchables/QXTouchableOpacity';
import { View } from 'react-native';
import { usePictureOf } from '../../shell/devices/usePictureOf';
import { rowPlace } from '../../shell/rowPlace';
import { localizationStrings } from '../../shell/strings/localizationStrings';
import { useColors } from '../../shell/theme/ThemeStore';
import { Arrow } from '../../shell/widgets/Cell';
import { ReceivedShare } from './ReceivedShare';
import { SwipeableItem } from './SwipeableItem';

interface Props {
  device: QXDeviceShareModel;
  /** The place in the list, from 0, and how many cards that has: both are spoken. */
  index: number;
  count: number;
  /**
   * Reached only from cards that aren't received, since only those are touchable.
   */
  onOpen: () => void;
  onAccept: () => void;
  onRefuse: () => void;
  /**
   * Called through the delete button behind an accepted share.
   */
  onLeave: () => void;
}

/** A device, and how far it is shared: by the user, or with them. */
export function ShareCard({ device, index, count, ...props }: Props) {
  const texts = useTexts(localizationStrings);
  const pictureOf = usePictureOf();
  const { pageCellBack, pageMainTextColor, pageSubTextColor, mainBlue, mainButtonBack1, mainWhiteColor } =
    useColors();
  const styles = useRTLCommonStyles(layout('row'), layout('row-reverse'));

  const status = device.getStatus();
  // An offer counts as received too, so it shows the sharer and the date just as an accepted share
  // does. Each other status is treated as a device of the user's own.
  const isOffer = status === ShareStatus.PENDING;
  const isReceived = isOffer || status === ShareStatus.ACCEPTED;
  // Received shares are ruled out first, so a card never says both that it is shared out and that
  // it was received.
  const isSharedOut = !isReceived && device.getShareDeviceDuid() !== '';
  const name = device.getDeviceName();
  const sharer = device.getNickname();

  // Parts that don't apply are false or empty here and are dropped when the label is joined. A
  // device that isn't shared thus keeps only its name and its place in the list. The date is
  // spoken in digits, whereas the visible line words it as part of a sentence.
  const spoken = [
    name,
    isSharedOut && texts.u_allready_share,
    isReceived && getDate(device.getShareTime(), { format: 'YYYY-MM-DD' }),
    isReceived && sharer && fillIn(texts.u_from_whoes_share, sharer),
    rowPlace(texts, index, count),
  ];
  const line = [textStyle.body2Regular, { color: pageSubTextColor }];
  const content = (
    <>
      <Picture source={pictureOf(device)} style={picture} resizeMode="contain" />
      <View style={styles.texts}>
        <Text style={[textStyle.body1Bold, { color: pageMainTextColor }]}>{breakableTitle(name)}</Text>
        {isSharedOut && <Text style={line}>{texts.u_allready_share}</Text>}
        {isReceived && <ReceivedShare share={device} style={line} />}
      </View>
    </>
  );
  // Being accessible, the row is a single element for screen readers, and this label is spoken in
  // place of the texts inside. The buttons of an offer must stay outside the row, or they couldn't
  // be reached one by one.
  const row = { style: styles.row, accessible: true, accessibilityLabel: spoken.filter(Boolean).join(' ') };

  // Only accepted shares can be swiped: an offer has its own button to refuse, and the user's own
  // devices can't be left.
  return (
    <SwipeableItem canSwipe={status === ShareStatus.ACCEPTED} name={name} onDelete={props.onLeave}>
      <View style={[styles.card, { backgroundColor: pageCellBack }]}>
        {isReceived ? (
          <View {...row}>{content}</View>
        ) : (
          <QXTouchableOpacity {...row} accessibilityRole="button" onPress={props.onOpen}>
            {content}
            <Arrow style={centred} />
          </QXTouchableOpacity>
        )}
        {isOffer && (
          <View style={styles.buttons}>
            <MediumSecondaryButton
              title={texts.u_refuse}
              containerStyle={[styles.button, { backgroundColor: mainButtonBack1 }]}
              titleStyle={{ color: mainBlue }}
              onPress={props.onRefuse}
            />
            <MediumPrimaryButton
              title={texts.u_accept}
              containerStyle={[styles.button, { backgroundColor: mainBlue }]}
              titleStyle={{ color: mainWhiteColor }}
              onPress={props.onAccept}
            />
          </View>
        )}
      </View>
    </SwipeableItem>
  );
}

const picture = { width: 56, height: 56 };
const centred = { marginTop: 0 };

/**
 * Both the row and the pair of buttons follow the reading direction. The texts take the width that
 * the picture and the arrow leave, and the two buttons share theirs equally.
 */
const layout = (flexDirection: 'row' | 'row-reverse') =>
  ({
    card: { borderRadius: 16, padding: 16, gap: 16 },
    row: { flexDirection, alignItems: 'center', gap: 12 },
    texts: { flex: 1, gap: 2 },
    buttons: { flexDirection, gap: 16 },
    button: { flex: 1, height: 44, borderRadius: 22, paddingHorizontal: 8 },
  }) as const;
