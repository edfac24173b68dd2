import type { QXDeviceShareModel } from '@norvane/sdk/src/shares/QXDeviceShareModel';
import { ShareStatus } from '@norvane/sdk/src/shares/ShareStatus';
import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import { MediumPrimaryButton } from '@norvane/ui/src/buttons/PrimaryButton';
import { MediumSecondaryButton } from '@norvane/ui/src/buttons/SecondaryButton';
import { spacing } from '@norvane/ui/src/theme/scales';
import { StyleSheet, View } from 'react-native';
import { ClickID } from '../../shell/ClickID';
import { localizationStrings } from '../../shell/strings/localizationStrings';

interface Props {
  share: QXDeviceShareModel;
  onAccept: (share: QXDeviceShareModel) => void;
  onReject: (share: QXDeviceShareModel) => void;
}

/** The buttons for accepting or refusing a shared device, or a note that it was accepted. Nothing for other devices. */
export function ShareButtons({ share, onAccept, onReject }: Props) {
  const { accept, reject, accepted } = useTexts(localizationStrings);
  switch (share.getStatus()) {
    case ShareStatus.PENDING:
      return (
        <View style={styles.row}>
          <MediumPrimaryButton
            title={accept}
            containerStyle={styles.button}
            clickEvent={{ key: ClickID.accept }}
            onPress={() => onAccept(share)}
          />
          <MediumSecondaryButton
            title={reject}
            containerStyle={styles.button}
            clickEvent={{ key: ClickID.reject }}
            onPress={() => onReject(share)}
          />
        </View>
      );
    case ShareStatus.ACCEPTED:
      return (
        <View style={styles.row}>
          <MediumPrimaryButton
            title={accepted}
            containerStyle={styles.button}
            clickEvent={{ key: ClickID.rejected }}
            disabled
          />
        </View>
      );
    default:
      return null;
  }
}

const styles = StyleSheet.create({
  /** Right to left in every language, so that the main button is under the thumb. */
  row: {
    flexDirection: 'row-reverse',
    gap: spacing.spacing_8,
    marginTop: spacing.spacing_4,
    marginBottom: spacing.spacing_16,
    marginHorizontal: spacing.spacing_20,
  },
  // The row decides the width. On small phones, a long word needs the room of the padding.
  button: { flex: 1, paddingHorizontal: spacing.spacing_8 },
});
