import { useRTLCommonStyles } from '@norvane/sdk/src/common/useRTLCommonStyles';
import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import { GlobalTextInput } from '@norvane/ui/src/input/GlobalTextInput';
import { typedText } from '@norvane/ui/src/input/typedText';
import { localizationStrings } from '../../../shell/strings/localizationStrings';
import { useColors } from '../../../shell/theme/ThemeStore';

/** The cloud refuses longer texts. */
const mostLetters = 500;

export function IssueField({ text, onChange }: { text: string; onChange: (text: string) => void }) {
  const { pleaseDescribeYourIssue } = useTexts(localizationStrings);
  const { pageMainTextColor, pageMainTextColor3 } = useColors();
  const { field } = useRTLCommonStyles(layout(false), layout(true));
  return (
    <GlobalTextInput
      multiline
      value={text}
      // Some keyboards go beyond the limit of the field while they compose a word.
      onChangeText={typed => typed.length <= mostLetters && onChange(typed)}
      maxLength={mostLetters}
      placeholder={pleaseDescribeYourIssue}
      placeholderTextColor={pageMainTextColor3}
      accessibilityLabel={pleaseDescribeYourIssue}
      style={[field, { color: pageMainTextColor }]}
    />
  );
}

const layout = (isRTL: boolean) =>
  ({ field: { ...typedText(isRTL), height: 100, marginHorizontal: 20, textAlignVertical: 'top' } }) as const;
