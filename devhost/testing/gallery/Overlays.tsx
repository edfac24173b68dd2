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
import { toggled } from '@qxplugin/qxiot-sdk/src/ui/selection/toggled';
import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { Sample } from './Sample';
import { useTexts } from './texts';

/** A button with its name opens each overlay. */
export function Overlays() {
  const texts = useTexts();
  const icon = useUIThemeStore(state => state.theme.images.IcListInfo);
  const { showLoading, hideLoading } = useLoadingStore();
  const showToastLong = useToastStore(state => state.showToastLong);
  const [open, setOpen] = useState('');

  const close = { onPress: () => setOpen(''), clickEvent: { key: 'gallery' } };
  const ways = { onRequestClose: close.onPress, onPressBackgroundView: close.onPress };
  const buttons = {
    primaryButtonTitle: texts.confirm,
    primaryButtonCallback: close,
    secondaryButtonTitle: texts.cancel,
    secondaryButtonCallback: close,
  };
  const list = (...selected: number[]) => ({
    title: texts.language,
    actionItems: [texts.robot, texts.security, texts.update].map((text, index) => ({
      text,
      explain: index === 1 ? texts.securityExplained : undefined,
      iconSource: icon,
      isSelected: selected.includes(index),
    })),
  });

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
        {...list()}
        visible={visible}
        {...ways}
        actionCallback={close.onPress}
        cancelButtonTitle={texts.cancel}
        cancelButtonCallback={close}
      />
    ),
    'Check boxes': visible => (
      <Sample start={[1]}>
        {(selected, select) => (
          <CheckboxBottomSheet
            {...list(...selected)}
            onPressClose={close}
            visible={visible}
            actionCallback={index => select(toggled(selected, index))}
            confirmButtonTitle={texts.confirm}
            confirmButtonCallback={close}
          />
        )}
      </Sample>
    ),
    'Radio marks': visible => (
      <Sample start={1}>
        {(selected, select) => (
          <RadioBottomSheet
            {...list(selected)}
            onPressClose={close}
            visible={visible}
            isRadioFront={false}
            content={texts.agree}
            actionCallback={select}
            confirmButtonTitle={texts.confirm}
            confirmButtonCallback={close}
          />
        )}
      </Sample>
    ),
    'One of several': visible => (
      <Sample start={1}>
        {(selected, select) => (
          <SingleSelectBottomSheet
            {...list(selected)}
            visible={visible}
            onPressClose={close}
            actionCallback={select}
          />
        )}
      </Sample>
    ),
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
