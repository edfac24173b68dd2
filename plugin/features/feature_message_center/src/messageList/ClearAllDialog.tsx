import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import { Dialog } from '@norvane/ui/src/overlay/Dialog';
import { useFocusEffect, useRoute } from '@react-navigation/native';
import { ClickID } from '../shell/ClickID';
import { localizationStrings } from '../shell/strings/localizationStrings';
import { useDialogStore } from './useDialogStore';

/**
 * Asks for confirmation before a list is cleared. The dialog closes with an answer, or when another page opens above
 * its own.
 */
export function ClearAllDialog({ onConfirm }: { onConfirm: () => void }) {
  const { confirm_clear_all, clear, cancel } = useTexts(localizationStrings);
  const { key } = useRoute();
  const isVisible = useDialogStore(store => store.showing && store.page === key);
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

const hide = () => useDialogStore.getState().setDialogVisible(false);
const hideWhenCovered = () => hide;
