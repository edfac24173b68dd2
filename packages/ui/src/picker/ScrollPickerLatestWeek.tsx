import { commonLocalizationStrings } from '@norvane/sdk/src/strings/commonLocalizationStrings';
import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import { type DatePickerProps, DateWheels } from './DateWheels';
import { formatDate, parseCustomDate, startOfDay } from './dateText';

interface ScrollPickerLatestWeekProps extends DatePickerProps {
  latestDays?: number;
}

/** A wheel with the last days. Today is the last row. */
export function ScrollPickerLatestWeek({ latestDays, ...props }: ScrollPickerLatestWeekProps) {
  const { a11y_day } = useTexts(commonLocalizationStrings);
  const days = recentDays(latestDays || 7);
  return (
    <DateWheels
      {...props}
      labels={[a11y_day]}
      source={{
        getValueCols: date => ({ cols: [days], values: [formatDate(date)] }),
        read: ([day = '']) => parseCustomDate(day),
      }}
    />
  );
}

function recentDays(count: number): string[] {
  const today = new Date();
  return Array.from({ length: count }, (_, index) =>
    formatDate(startOfDay(today.getFullYear(), today.getMonth(), today.getDate() - count + 1 + index)),
  );
}
