/*
 * Shows one person the device is shared with, and either a note that the answer is pending or a
 * button to end the share. One label is built for both cases, and the status decides whether the
 * row or the button carries it, so that it isn't spoken twice.
 */
import { Text } from '@norvane/sdk/src/common/Text';
import { ShareStatus } from '@norvane/sdk/src/shares/ShareStatus';
import type { SharedUserRecord } from '@norvane/sdk/src/shares/shareRecords';
import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import { getDate } from '@norvane/sdk/src/text/dates';
import { SmallSecondaryButton } from '@norvane/ui/src/buttons/SecondaryButton';
import { textStyle } from '@norvane/ui/src/theme/textStyle';
import { rowPlace } from '../../../shell/rowPlace';
import { localizationStrings } from '../../../shell/strings/localizationStrings';
import { useColors } from '../../../shell/theme/ThemeStore';
import { PersonRow } from './PersonRow';

interface Props {
  user: SharedUserRecord;
  index: number;
  count: number;
  /**
   * Can't be reached while the answer is pending, as the row has no button then.
   */
  onCancel: () => void;
}

/** Somebody who uses the device, or hasn't answered yet. */
export function SharedUserRow({ user, index, count, onCancel }: Props) {
  const texts = useTexts(localizationStrings);
  const { pageSubTextColor } = useColors();
  // Every status other than pending gets the button.
  const isPending = user.status === ShareStatus.PENDING;
  const name = user.nickname || texts.u_unknown;
  // The third part names the state of a pending share, or else what the button does.
  const label = [
    name,
    getDate(user.shareTime, { format: 'YYYY-MM-DD' }),
    isPending ? texts.u_pending : texts.u_cancel_share,
    rowPlace(texts, index, count),
  ].join(' ');
  // Only a pending row gets the label itself, because it has no control that could speak it.
  return (
    <PersonRow name={name} detail={getDate(user.shareTime)} label={isPending ? label : undefined}>
      {isPending ? (
        <Text style={[textStyle.body2Regular, { color: pageSubTextColor }]}>{texts.u_pending}</Text>
      ) : (
        <SmallSecondaryButton
          title={texts.u_cancel_share}
          buttonAccessibilityProps={{ accessibilityLabel: label }}
          onPress={onCancel}
        />
      )}
    </PersonRow>
  );
}
