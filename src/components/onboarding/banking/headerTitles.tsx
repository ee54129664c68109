import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { NavigationPageIndicator } from 'vantu-ui/molecules/NavigationPageIndicator';
import type { ProductName } from 'vantu-ui/theme/productNames';
import { templateTs1 } from '@/core/strings/templateTs1';

/** The checking account's name, over its application. */
export const HeaderTitle = () => (
  <Text
    accessibilityRole="header"
    variant="title-xs-regular-corvel"
    color="contentPrimary"
    numberOfLines={1}
    marginVertical="xs"
    testID="vantu-cash-navigation-header-title"
  >
    {templateTs1('cashCapitalized')}
  </Text>
);

interface Props {
  /** Counted from 0. */
  currentStep: number;
  /** Fewer than three are no way to show. */
  totalSteps: number;
  product?: ProductName;
  testID: string;
}

/** The same with how far the application has come. */
export const ProgressHeaderTitle = (progress: Props) => (
  <Box alignItems="center">
    <HeaderTitle />
    <NavigationPageIndicator {...progress} />
  </Box>
);
