import { Text } from '@norvane/sdk/src/common/Text';
import { tellHost } from '@norvane/sdk/src/host/tellHost';
import { useEffect, useEffectEvent, useState } from 'react';
import { Linking, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { StyleLib } from '../style/StyleLib';
import { splitText } from './splitText';

interface TypingTextProps {
  text: string;
  /** Milliseconds for each character. 0 shows the whole text at once. */
  typingSpeed?: number;
  onPlayFinish?: () => void;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  urlStyle?: StyleProp<TextStyle>;
  /** Called instead of opening the link. */
  onUrlPress?: (link: string) => void;
  /** Finds the links in the text. */
  urlRegex?: RegExp;
}

const webAddress = /(https?:\/\/\S+)/g;

const openLink = (link: string) => void tellHost(() => Linking.openURL(link));

/** A text that appears letter by letter, with links that can be opened. */
export function TypingText({
  text,
  typingSpeed = 100,
  onPlayFinish,
  onUrlPress = openLink,
  urlRegex = webAddress,
  ...props
}: TypingTextProps) {
  const typed = useTyped(text, typingSpeed, onPlayFinish);
  const { text: textColors, system } = StyleLib.color;
  return (
    <View style={props.style}>
      <Text style={[{ color: textColors.level1 }, props.textStyle]}>
        {splitText(typed, urlRegex).map(({ text: piece, isMatch }, at) =>
          isMatch ? (
            <Text
              // biome-ignore lint/suspicious/noArrayIndexKey: a piece is its place.
              key={at}
              accessibilityRole="link"
              onPress={() => onUrlPress(piece)}
              style={[
                props.textStyle,
                styles.link,
                // Plain blue can't be read on a dark background.
                StyleLib.theme === 'dark' && { color: system.basic.primary },
                props.urlStyle,
              ]}
            >
              {piece}
            </Text>
          ) : (
            piece
          ),
        )}
      </Text>
    </View>
  );
}

/** The part of the text that has been typed. The previous text stays until the first letter of a new one. */
function useTyped(text: string, speed: number, onFinish?: () => void): string {
  const [typed, setTyped] = useState('');
  const finish = useEffectEvent(() => onFinish?.());
  useEffect(() => {
    if (speed <= 0 || !text) return setTyped(text);
    let length = 0;
    const timer = setInterval(() => {
      length += 1;
      setTyped(text.slice(0, length));
      if (length < text.length) return;
      clearInterval(timer);
      finish();
    }, speed);
    return () => clearInterval(timer);
  }, [text, speed]);
  return speed <= 0 ? text : typed;
}

const styles = StyleSheet.create({ link: { color: 'blue', textDecorationLine: 'underline' } });
