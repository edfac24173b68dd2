import { Text } from '@norvane/sdk/src/common/Text';
import type { StyleProp, TextStyle } from 'react-native';
import { useCorvPageStyles } from '../shell/widgets/useCorvPageStyles';

interface Props {
  text: string;
  /** The texts that become links, each with the function that it calls. Every occurrence counts. */
  links: [text: string, open: () => void][];
  style?: StyleProp<TextStyle>;
}

/** Splits the text at its links. These are plain texts, not patterns. */
function cutAtLinks(text: string, links: string[]): string[] {
  const found = links
    .map(link => ({ link, at: link ? text.indexOf(link) : -1 }))
    .filter(({ at }) => at >= 0)
    .sort((one, other) => one.at - other.at)[0];
  if (!found) return text ? [text] : [];
  const { link, at } = found;
  return [...(at > 0 ? [text.slice(0, at)] : []), link, ...cutAtLinks(text.slice(at + link.length), links)];
}

export function LinkedText({ text, links, style }: Props) {
  const { assistText, agreementText } = useCorvPageStyles();
  const opening = new Map(links);
  return (
    <Text style={[assistText, style]}>
      {cutAtLinks(text, [...opening.keys()]).map((part, at) => {
        const open = opening.get(part);
        if (!open) return part;
        return (
          <Text
            // biome-ignore lint/suspicious/noArrayIndexKey: a link can stand twice in one sentence
            key={at}
            accessibilityRole="link"
            accessibilityLabel={part}
            style={agreementText}
            onPress={open}
          >
            {part}
          </Text>
        );
      })}
    </Text>
  );
}
