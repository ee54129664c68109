import { Text } from 'vantu-ui/atoms/Text';
import { useDesignTheme } from 'vantu-ui/theme/useDesignTheme';
import { safeToCurrencyFormat } from '@/core/format/currency';

/** Millions keep to one line on the narrowest phones, and the line keeps its height. */
const LONGEST_LARGE_AMOUNT = '$999,999.99'.length;

/** The amount that customers look for on a card. */
export function CardAmount({ value, testID }: { value: number; testID?: string }) {
  const { textVariants } = useDesignTheme();
  const amount = safeToCurrencyFormat({ value });
  const variant = amount.length > LONGEST_LARGE_AMOUNT ? 'title-xl-bold' : 'title-xxl-bold';
  return (
    <Text
      variant={variant}
      lineHeight={textVariants['title-xxl-bold'].lineHeight}
      numberOfLines={1}
      testID={testID}
    >
      {amount}
    </Text>
  );
}
