/*
 * Shows up to two lines of text for a share: since when and by whom, then a deadline if the share
 * is limited in time. A line without anything to say is left out, so the component can render
 * nothing at all. The caller's style applies to both lines and to the sharer's name, which only
 * gets another colour.
 */
import { Text } from '@norvane/sdk/src/common/Text';
import type { QXDeviceShareModel } from '@norvane/sdk/src/shares/QXDeviceShareModel';
import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import { dateInSentence } from '@norvane/sdk/src/text/dates';
import { formatString } from '@norvane/sdk/src/text/formatString';
import { Fragment } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { localizationStrings } from '../../shell/strings/localizationStrings';
import { useColors } from '../../shell/theme/ThemeStore';

interface Props {
  share: QXDeviceShareModel;
  style: StyleProp<TextStyle>;
}

/** Since when, by whom and until when a device is shared with the user. */
export function ReceivedShare({ share, style }: Props) {
  const { u_from_whoes_share, u_deadline } = useTexts(localizationStrings);
  const { mainBlue } = useColors();
  const since = dateInSentence(share.getShareTime());
  // Shares that only the phone app has listed come without a sharer.
  const sharer = share.getNickname();
  // The text is cut at its placeholder, and the sharer goes before each part but the first: "from
  // %@" gives "from " and "", so the name follows "from ". A translation can thus put the name
  // anywhere. The parts are also the keys, so they must differ from each other.
  return (
    <>
      {since || sharer ? (
        <Text style={style}>
          {since}{' '}
          {sharer &&
            u_from_whoes_share.split('%@').map((part, at) => (
              <Fragment key={part}>
                {at > 0 && <Text style={[style, { color: mainBlue }]}>{sharer}</Text>}
                {part}
              </Fragment>
            ))}
        </Text>
      ) : null}
      {share.isLimitedTimeShare() && (
        <Text style={style}>{formatString(u_deadline, dateInSentence(share.getShareExpiredTime()))}</Text>
      )}
    </>
  );
}
