import { LargeSecondaryButton } from '@norvane/ui/src/buttons/SecondaryButton';
import { useLoadingStore } from '@norvane/ui/src/feedback/useLoadingStore';
import { useToastStore } from '@norvane/ui/src/feedback/useToastStore';
import { BottomSheet } from '@norvane/ui/src/overlay/BottomSheet';
import { CheckboxBottomSheet } from '@norvane/ui/src/overlay/CheckboxBottomSheet';
import { DangerConfirmCancelDialog, DefaultConfirmDialog, Dialog } from '@norvane/ui/src/overlay/Dialog';
import { GeneralBottomSheet } from '@norvane/ui/src/overlay/GeneralBottomSheet';
import { RadioBottomSheet } from '@norvane/ui/src/overlay/RadioBottomSheet';
import { SingleSelectBottomSheet } from '@norvane/ui/src/overlay/SingleSelectBottomSheet';
import { useUIThemeStore } from '@norvane/ui/src/theme/useUIThemeStore';
import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { useTexts } from './texts';

/** A button with its name opens each overlay. */
export function Overlays() {
  const texts = useTexts();
  const icon = useUIThemeStore(state => state.theme.images.IcListInfo);
  const { showLoading, hideLoading } = useLoadingStore();
  const showToastLong = useToastStore(state => state.showToastLong);
  const [open, setOpen] = useState('');
  const [selected, setSelected] = useState(1);

  const close = { onPress: () => setOpen(''), clickEvent: { key: 'gallery' } };
  const ways = { onRequestClose: close.onPress, onPressBackgroundView: close.onPress };
  const buttons = {
    primaryButtonTitle: texts.confirm,
    primaryButtonCallback: close,
    secondaryButtonTitle: texts.cancel,
    secondaryButtonCallback: close,
  };
  const list = {
    title: texts.language,
    actionCallback: setSelected,
    actionItems: [texts.robot, texts.security, texts.update].map((text, index) => ({
      text,
      explain: index === 1 ? texts.securityExplained : undefined,
      iconSource: icon,
      isSelected: index === selected,
    })),
  };

  const overlays: Record<string, (visible: boolean) => ReactNode> = {
    Dialog: visible => (
      <Dialog visible={visible} title={texts.update} content={texts.agree} {...ways} {...buttons} />
    ),
    'Dialog, one button': visible => (
      <DefaultConfirmDialog visible={visible} content={texts.agree} {...ways} primaryButtonCallback={close} />
    ),
    'Dialog, danger': visible => (
      <DangerConfirmCancelDialog
        visible={visible}
        title={texts.remove}
        {...ways}
        primaryButtonCallback={close}
        secondaryButtonCallback={close}
      />
    ),
    'Dialog, long': visible => (
      <Dialog
        visible={visible}
        title={texts.agree}
        content={`${texts.agree}. `.repeat(30)}
        {...ways}
        {...buttons}
      />
    ),
    Actions: visible => (
      <BottomSheet
        {...list}
        visible={visible}
        {...ways}
        cancelButtonTitle={texts.cancel}
        cancelButtonCallback={close}
      />
    ),
    'Check boxes': visible => (
      <CheckboxBottomSheet
        {...list}
        onPressClose={close}
        visible={visible}
        confirmButtonTitle={texts.confirm}
        confirmButtonCallback={close}
      />
    ),
    'Radio marks': visible => (
      <RadioBottomSheet
        {...list}
        onPressClose={close}
        visible={visible}
        isRadioFront={false}
        content={texts.agree}
        confirmButtonTitle={texts.confirm}
        confirmButtonCallback={close}
      />
    ),
    'One of several': visible => <SingleSelectBottomSheet {...list} visible={visible} onPressClose={close} />,
    'General sheet': visible => (
      <GeneralBottomSheet
        visible={visible}
        title={texts.security}
        content={texts.agree}
        onPressClose={close}
        {...buttons}
      />
    ),
  };

  return (
    <View style={{ gap: 12 }}>
      <LargeSecondaryButton title="Toast" onPress={() => showToastLong(texts.agree)} />
      <LargeSecondaryButton
        title="Loading"
        onPress={() => {
          showLoading();
          setTimeout(hideLoading, 3000);
        }}
      />
      {Object.entries(overlays).map(([name, overlay]) => (
        <View key={name}>
          <LargeSecondaryButton title={name} onPress={() => setOpen(name)} />
          {overlay(open === name)}
        </View>
      ))}
    </View>
  );
}
