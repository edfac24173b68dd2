import { draw } from '@norvane/devhost/testing/draw';
import { View } from 'react-native';
import { expect, test } from 'vitest';
import { commonLocalizationStrings } from '../strings/commonLocalizationStrings';
import { CommonSDKInit } from './CommonSDKInit';
import { Text } from './Text';
import { useRTLCommonStyles } from './useRTLCommonStyles';

function Page() {
  CommonSDKInit();
  const styles = useRTLCommonStyles(
    { row: { flexDirection: 'row' } },
    { row: { flexDirection: 'row-reverse' } },
  );
  return (
    <View style={styles.row}>
      <Text>{commonLocalizationStrings.u_close}</Text>
      <Text style={{ textAlign: 'center' }}>·</Text>
    </View>
  );
}

test('a page follows the language of the phone app in its texts and its direction', async () => {
  const { page } = draw(<Page />);
  const row = page.firstElementChild as HTMLElement;
  const shown = () => [
    getComputedStyle(row).flexDirection,
    ...[...row.children].map(text => `${text.textContent} ${getComputedStyle(text).textAlign}`),
  ];
  const change = (reply: unknown) => {
    window.host.answer('LocalizationModule', 'getLanguage', reply);
    window.host.emit('langDidChange');
  };

  await expect.poll(shown).toEqual(['row', 'Close left', '· center']);
  change('ar-AE');
  await expect.poll(shown).toEqual(['row-reverse', 'إغلاق right', '· center']);
  const refuse = () => {
    throw new Error('busy');
  };
  // The stand-in host returns records as objects and as JSON text in turn, so `{}` is there twice.
  for (const nothing of [refuse, null, '', 7, {}, {}]) {
    change(nothing);
    await new Promise(resolve => setTimeout(resolve, 20));
    expect(shown()).toEqual(['row-reverse', 'إغلاق right', '· center']);
  }
  // There are no Persian texts. The English ones are shown, from left to right.
  change('fa-IR');
  await expect.poll(shown).toEqual(['row', 'Close left', '· center']);
});
