import { Text } from '@norvane/sdk/src/common/Text';
import { QXLog } from '@norvane/sdk/src/log/QXLog';
import { useSetSinceMount } from '@norvane/sdk/src/state/useSetSinceMount';
import { useLanguageStore } from '@norvane/sdk/src/strings/useLanguageStore';
import { PureTextButton } from '@qxplugin/qxiot-sdk/src/ui/buttons/buttons';
import { BottomPanel } from '@qxplugin/qxiot-sdk/src/ui/overlay/BottomPanel';
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { personalCenterStringTables } from '../strings/localizationStrings';
import { overlayPlace } from './overlayPlace';
import { testModeMenu, useTestModeMenuStore } from './testModeMenu';

const title = '多语言切换';
/** Taiwan has a code of its own, and no texts of its own. */
const codes = [...Object.keys(personalCenterStringTables), 'zh-TW'];

/** Stands once in the root. Testers read its fixed texts in any language. */
export function TestModeLanguageMenu() {
  const isVisible = useSetSinceMount(useTestModeMenuStore)?.isVisible ?? false;
  const confirm = (code: string) => {
    QXLog.log('onTestModeMenuConfirm', code);
    useLanguageStore.getState().setLanguage(code);
    testModeMenu.hide();
  };
  return (
    <BottomPanel isVisible={isVisible} place={overlayPlace} label={title} onClose={testModeMenu.hide}>
      <LanguageMenu onConfirm={confirm} />
    </BottomPanel>
  );
}

function LanguageMenu({ onConfirm }: { onConfirm: (code: string) => void }) {
  const [chosen, setChosen] = useState(() => useLanguageStore.getState().language);
  const width = (useWindowDimensions().width - 5 * gap) / 4;
  return (
    <View style={styles.sheet}>
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      <View style={styles.codes}>
        {codes.map(code => (
          <PureTextButton
            key={code}
            title={code}
            selected={code === chosen}
            selectedColor="white"
            textColor="#333333"
            onPress={() => setChosen(code)}
            style={[styles.code, { width }, code === chosen && styles.highlighted]}
            textStyle={styles.codeText}
          />
        ))}
      </View>
      <PureTextButton
        title="确定"
        textColor="white"
        onPress={() => onConfirm(chosen)}
        style={[styles.confirm, styles.highlighted]}
      />
    </View>
  );
}

const gap = 12;

const styles = StyleSheet.create({
  sheet: {
    alignItems: 'center',
    gap: 16,
    paddingTop: 16,
    paddingBottom: 34,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: 'white',
  },
  title: { fontSize: 16, fontWeight: '600', color: '#333333' },
  codes: { alignSelf: 'stretch', flexDirection: 'row', flexWrap: 'wrap', gap, paddingHorizontal: gap },
  code: { height: 35, borderWidth: StyleSheet.hairlineWidth, borderRadius: 8, borderColor: 'lightgrey' },
  codeText: { fontSize: 13 },
  confirm: { alignSelf: 'center', width: '90%', height: 44, borderRadius: 22 },
  highlighted: { backgroundColor: '#3384FF' },
});
