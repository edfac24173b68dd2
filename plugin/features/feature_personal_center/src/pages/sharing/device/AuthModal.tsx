/*
 * Confirms a share in a sheet with two views: the question, and a list of times that replaces it
 * for a while. The chosen time lives in a store outside the component, so both views read the same
 * value, and whoever opens the sheet can set it beforehand. A tap on a time writes to the store at
 * once, and confirming the question hands the stored time to the caller.
 */
import { deviceShareStore } from '@norvane/sdk/src/composition/personalCenterShareStore';
import { ShareTimeType } from '@norvane/sdk/src/shares/ShareTimeType';
import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import { fillIn } from '@norvane/sdk/src/text/fillIn';
import { LargePrimaryButton } from '@norvane/ui/src/buttons/PrimaryButton';
import { ListMarkItem } from '@norvane/ui/src/list/ListMarkItem';
import { ButtonContainer } from '@norvane/ui/src/overlay/ButtonContainer';
import { SheetFrame } from '@norvane/ui/src/overlay/SheetFrame';
import { isLowWindow } from '@norvane/ui/src/page/isLowWindow';
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useStore } from 'zustand';
import { localizationStrings } from '../../../shell/strings/localizationStrings';
import { useColors, useImages } from '../../../shell/theme/ThemeStore';
import { Cell } from '../../../shell/widgets/Cell';
import { CardPicture } from './CardPicture';
import { offeredTimes, shareTimes } from './shareTimes';

interface Props {
  visible: boolean;
  userName: string;
  deviceName: string;
  /** The address of a picture; can be empty. */
  deviceImage: string;
  /**
   * Called from the question only. While the times are listed, a request to close leads back to
   * the question.
   */
  onRequestClose: () => void;
  /**
   * Gets the time that is in the store when the button is pressed.
   */
  onConfirm: (time: ShareTimeType) => void;
  onModalDismiss: () => void;
}

/** Asks whether somebody may use a device, and for how long. The choice of the time takes the place of the question. */
export function AuthModal({ visible, onRequestClose, onConfirm, onModalDismiss, ...shown }: Props) {
  const texts = useTexts(localizationStrings);
  // The component never resets this value when it opens. The caller has to do that, or the time
  // picked for the last person would be offered again.
  const { selectedTimeType: time, setSelectedTimeType } = useStore(deviceShareStore);
  const { setGreenSelect, setGreenUnselect } = useImages();
  // Decides between the two views. It is local, as nobody outside needs to know which one is
  // shown.
  const [isChoosing, setIsChoosing] = useState(false);
  /** On turned phones, picture and explanation would push the time out of sight. */
  const isLow = isLowWindow(useWindowDimensions().height);
  const endChoice = () => setIsChoosing(false);
  const backgroundStyle = { backgroundColor: useColors().pagePopUpBack };
  // Both views render the same kind of sheet in the same position with these shared props. React
  // therefore updates one sheet when the view changes, instead of taking one away and mounting
  // another.
  const sheet = { visible, backgroundStyle, onModalDismiss, entrance: 'fade', ...distances } as const;

  // The radio rows have already stored the choice, so confirming here just returns to the
  // question. On low windows the explanation is dropped to leave room for the rows.
  if (isChoosing) {
    return (
      <SheetFrame
        {...sheet}
        title={texts.share_expiry}
        content={isLow ? undefined : texts.share_expiry_dsc}
        onRequestClose={endChoice}
        footer={
          <ButtonContainer
            primaryButtonTitle={texts.u_confirm}
            primaryButtonCallback={{ onPress: endChoice }}
            secondaryButtonTitle={texts.u_cancel}
            secondaryButtonCallback={{
              onPress() {
                // Cancelling sets unlimited time, whichever time was stored before the list was
                // opened. This has to be written explicitly, since the taps on the rows have
                // replaced the earlier value.
                setSelectedTimeType(ShareTimeType.UNLIMITED_TIME);
                endChoice();
              },
            }}
            buttonContainerStyle={styles.buttons}
          />
        }
      >
        {offeredTimes.map(type => (
          <ListMarkItem
            key={type}
            title={texts[shareTimes[type]]}
            mark={{
              kind: 'radio',
              selected: type === time,
              selectedIconSource: setGreenSelect,
              unSelectedIconSource: setGreenUnselect,
              onPress: { onPress: () => setSelectedTimeType(type), clickEvent: null },
            }}
            listItemStyle={styles.choice}
          />
        ))}
      </SheetFrame>
    );
  }
  // The question shows the stored time in a cell, and pressing that cell is the only way to the
  // list of times.
  return (
    <SheetFrame
      {...sheet}
      title={texts.u_auth_allow}
      content={fillIn(texts.u_allow_control, shown.userName, shown.deviceName)}
      onPressClose={{ onPress: onRequestClose }}
      footer={
        <LargePrimaryButton
          title={texts.confirm_sharing}
          onPress={() => onConfirm(time)}
          containerStyle={styles.buttons}
        />
      }
    >
      <View style={styles.question}>
        {isLow ? null : <CardPicture uri={shown.deviceImage} size={160} />}
        <Cell title={texts.share_expiry} text={texts[shareTimes[time]]} onPress={() => setIsChoosing(true)} />
      </View>
    </SheetFrame>
  );
}

/**
 * Spread into the props of the sheet, so that both views keep the same spacing.
 */
const distances = { top: 20, gap: 16 };

const styles = StyleSheet.create({
  question: { alignSelf: 'stretch', gap: 16, marginHorizontal: 12 },
  choice: { backgroundColor: 'transparent', paddingVertical: 12, paddingHorizontal: 28 },
  buttons: { marginTop: 20, marginHorizontal: 24 },
});
