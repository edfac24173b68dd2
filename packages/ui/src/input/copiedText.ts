import { QXLog } from '@norvane/sdk/src/log/QXLog';
import Clipboard from '@react-native-clipboard/clipboard';

/** The text in the clipboard, which is empty if there is none or the phone doesn't hand it out. */
export async function copiedText(): Promise<string> {
  try {
    const text = await Clipboard.getString();
    // Android's answer after a picture was copied.
    return text === 'null' ? '' : text;
  } catch (error) {
    QXLog.warn('copiedText', 'the clipboard is closed', error);
    return '';
  }
}
