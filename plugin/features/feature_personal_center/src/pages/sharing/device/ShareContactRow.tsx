/*
 * Shows a recent contact with a button to share with them again, in a row that can be swiped aside
 * to forget them. It fills in missing data and leaves both actions to the caller.
 */
import type { ShareContactRecord } from '@norvane/sdk/src/session/userRecords';
import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import { breakableAccount } from '@norvane/sdk/src/text/breakableAccount';
import { SmallPrimaryButton } from '@norvane/ui/src/buttons/PrimaryButton';
import { rowPlace } from '../../../shell/rowPlace';
import { localizationStrings } from '../../../shell/strings/localizationStrings';
import { SwipeableItem } from '../SwipeableItem';
import { PersonRow } from './PersonRow';

interface Props {
  contact: ShareContactRecord;
  index: number;
  count: number;
  onShare: () => void;
  onForget: () => void;
}

/** Somebody with whom the user has shared a device before. */
export function ShareContactRow({ contact, index, count, onShare, onForget }: Props) {
  const texts = useTexts(localizationStrings);
  const { u_unknown, u_share } = texts;
  // An empty nickname is replaced as well, not only a missing one.
  const name = contact.nickname || u_unknown;
  // Some phone apps pass the phone number as a number.
  const address = String(contact.mobile || contact.email || u_unknown);
  const place = rowPlace(texts, index, count);
  // The row gets no label, so the button is all that is spoken. Its label must therefore carry the
  // name, the address and the place too. It uses the plain address, as the breakable form is meant
  // for display.
  return (
    <SwipeableItem canSwipe name={name} onDelete={onForget}>
      <PersonRow name={name} detail={breakableAccount(address)}>
        <SmallPrimaryButton
          title={u_share}
          buttonAccessibilityProps={{ accessibilityLabel: `${name} ${address} ${u_share} ${place}` }}
          onPress={onShare}
        />
      </PersonRow>
    </SwipeableItem>
  );
}
