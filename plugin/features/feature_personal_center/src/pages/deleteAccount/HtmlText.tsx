import { Text } from '@norvane/sdk/src/common/Text';
import { isRTLLanguage } from '@norvane/sdk/src/strings/isRTLLanguage';
import { useLanguageStore } from '@norvane/sdk/src/strings/useLanguageStore';
import type { StyleProp, TextStyle } from 'react-native';
import { parseHtmlText } from './parseHtmlText';

interface Props {
  htmlString: string;
  normalStyle: StyleProp<TextStyle>;
  boldStyle: StyleProp<TextStyle>;
}

/** A text in which the passages between "<b>" and "</b>" stand out. */
export function HtmlText({ htmlString, normalStyle, boldStyle }: Props) {
  const textAlign = useLanguageStore(isRTLLanguage) ? 'right' : 'left';
  return (
    <Text style={[{ textAlign }, normalStyle]}>
      {parseHtmlText(htmlString).map(({ text, isBold }, at) =>
        isBold ? (
          // biome-ignore lint/suspicious/noArrayIndexKey: a run is nothing but its place
          <Text key={at} style={boldStyle}>
            {text}
          </Text>
        ) : (
          text
        ),
      )}
    </Text>
  );
}
