import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { VostrelLogo } from '@/components/posLoan/VostrelLogo';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

/** Names the product, and under it who lends. */
export const PosLoanTitle = () => (
  <Box alignItems="center">
    <Text
      variant="title-xs-regular-corvel"
      numberOfLines={1}
      accessibilityRole="header"
      testID="nav-header-title"
    >
      {templateTs1('posLoanOnboardingGenericHeaderTitle')}
    </Text>
    <Box flexDirection="row" alignItems="center">
      <Text
        variant="title-xs-medium"
        numberOfLines={1}
        marginRight="_xxs"
        testID="nav-header-subtitle"
      >
        {templateTs1('posLoanOnboardingGenericHeaderSubtitle')}
      </Text>
      <VostrelLogo />
    </Box>
  </Box>
);
