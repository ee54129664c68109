/*
 * Shows a text under its header in a cell that copies it when pressed. The press hands the text
 * and its toast to the function from useCopy, which is set up with the same product that colours
 * the copy label on the right.
 */
import type { AnalyticsPair } from 'vantu-ui/analytics/AnalyticsContext';
import { Text } from 'vantu-ui/atoms/Text';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { getProductColor } from 'vantu-ui/theme/getProductColor';
import type { ProductName } from 'vantu-ui/theme/productNames';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useCopy } from '../useCopy';
import './strings';

interface CopyCellProps {
  /** What the text is, such as "Account number". */
  header: string;
  /**
   * Shown and handed over for copying unchanged, so spaces in it count.
   */
  textToCopy: string;
  /** Said once the text is on the clipboard. */
  toastText: string;
  /**
   * 'Brand' when left out.
   */
  product?: ProductName;
  borderBottom?: boolean;
  analytics?: AnalyticsPair;
  testID?: string;
}

/** Shows a text that a press copies. */
export function CopyCell(props: CopyCellProps) {
  const {
    header,
    textToCopy,
    toastText,
    product = 'Brand',
    testID,
    borderBottom,
    analytics,
  } = props;
  const copy = useCopy(product);
  // The accessibility label joins both texts with the hint: 'Account number' and '12345' give
  // 'Account number, 12345, tap to copy'.
  return (
    <SmallCell
      chevron={false}
      borderBottom={borderBottom}
      LeftColumnPrimary={
        <Text variant="body-s-regular" color="contentSecondary">
          {header}
        </Text>
      }
      LeftColumnSecondary={
        <Text variant="title-s-medium" color="contentPrimary" testID={`${testID}-text`}>
          {textToCopy}
        </Text>
      }
      RightColumnPrimary={
        <Text
          variant="title-xs-medium"
          color={getProductColor({ product, variant: 'Primary' }).themeColorKey}
        >
          {templateTs1('copy')}
        </Text>
      }
      accessibilityLabel={`${header}, ${templateTs1('clickToCopy', { text: textToCopy })}`}
      onPress={() => copy(textToCopy, toastText)}
      analytics={analytics}
      testID={testID}
    />
  );
}
