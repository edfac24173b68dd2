import { Text } from '@norvane/sdk/src/common/Text';
import { useRTLCommonStyles } from '@norvane/sdk/src/common/useRTLCommonStyles';
import type { FeedbackReply } from '@norvane/sdk/src/feedback/feedbackRecords';
import { getDate } from '@norvane/sdk/src/text/dates';
import { textStyle } from '@norvane/ui/src/theme/textStyle';
import { useColors } from '../../../shell/theme/ThemeStore';
import { Pictures } from './Pictures';

interface Props extends Pick<FeedbackReply, 'content' | 'images'>, Partial<Pick<FeedbackReply, 'time'>> {
  timeFormat?: string;
  timeAlign: 'left' | 'right';
}

/** What somebody wrote, with the pictures and the time. */
export function Written({ content, images = [], time, timeFormat, timeAlign }: Props) {
  const { pageMainTextColor, pageMainLightTextColor } = useColors();
  const { text } = useRTLCommonStyles(layout('left'), layout('right'));
  return (
    <>
      <Text selectable style={[text, { color: pageMainTextColor }]}>
        {content}
      </Text>
      {images.length > 0 && <Pictures pictures={images} />}
      <Text
        style={[
          textStyle.caption2Regular,
          { marginTop: 12, textAlign: timeAlign, color: pageMainLightTextColor },
        ]}
      >
        {getDate(time, { format: timeFormat })}
      </Text>
    </>
  );
}

const layout = (textAlign: 'left' | 'right') =>
  ({ text: { ...textStyle.body2Regular, lineHeight: 19.6, textAlign, marginTop: 13 } }) as const;
