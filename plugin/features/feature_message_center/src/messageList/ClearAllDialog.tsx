import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import { Dialog } from '@norvane/ui/src/overlay/Dialog';
import { useFocusEffect, useRoute } from '@react-navigation/native';
import { create } from 'zustand';
import { ClickID } from '../shell/ClickID';
import { localizationStrings } from '../shell/strings/localizationStrings';

/** The key of the page whose dialog is open. Other lists may be open below or above it. */
export const useDialogStore = create<string | undefined>()(() => undefined);

/**
 * Asks for confirmation before a list is cleared. The dialog closes with an answer, or when another page opens above
 * its own.
 */
export function ClearAllDialog({ onConfirm }: { onConfirm: () => void }) {
  const { confirm_clear_all, clear, cancel } = useTexts(localizationStrings);
  const { key } = useRoute();
  const isVisible = useDialogStore(page => page === key);
  useFocusEffect(hideWhenCovered);
  return (
    <Dialog
      visible={isVisible}
      content={confirm_clear_all}
      primaryButtonTitle={clear}
      primaryButtonDanger
      primaryButtonCallback={{
        clickEvent: { key: ClickID.confirmDelete },
        onPress() {
          hide();
          onConfirm();
        },
      }}
      secondaryButtonTitle={cancel}
      secondaryButtonCallback={{ clickEvent: { key: ClickID.cancelDelete }, onPress: hide }}
    />
  );
}

const hide = () => useDialogStore.setState(undefined);
const hideWhenCovered = () => hide;
