/*
 * Shows the product's name followed by a plus icon set within the text. The icon is hidden from
 * screen readers, so they are left with the words, and its bottom padding is left out on the web.
 */
import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { templateTs1 } from '@/core/strings/templateTs1';
import { isWeb } from '@/platform/os/isWeb';
import '../headerStrings';

export const TamloCashPlusLogo = () => (
  <Text
    accessibilityRole="header"
    variant="title-xs-regular-corvel"
    testID="tamlo-cash-plus-screen-title"
  >
    {templateTs1('cashCapitalized')}
    <Box
      aria-hidden
      paddingLeft="_xxtiny"
      paddingTop="_xxs"
      paddingBottom={isWeb() ? undefined : '_xtiny'}
    >
      <VANTUIcon
        name="UtilityProductPlusBold"
        size="xxs"
        color="contentPrimary"
        testID="bankcard-plus-icon"
      />
    </Box>
  </Text>
);
