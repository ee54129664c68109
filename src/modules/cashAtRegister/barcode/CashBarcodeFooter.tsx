import { Box } from 'vantu-ui/atoms/Box';
import { InlineLink } from 'vantu-ui/atoms/InlineLink';
import { Link } from 'vantu-ui/atoms/Link';
import { Text } from 'vantu-ui/atoms/Text';
import { openUrlInBrowser } from 'vantu-ui/browser/openUrlInBrowser';
import { config } from '@/core/settings/config';
import { templateTs1 } from '@/core/strings/templateTs1';
import '../strings';

/** Help, and what the customer agrees to. */
export const CashBarcodeFooter = () => (
  <Box alignItems="center" gap="m" paddingVertical="m">
    <Link
      label={templateTs1('cashBarcodeNeedHelpText')}
      variant="title-s-medium"
      product="Cash"
      accessibilityRole="link"
      onPress={() => openUrlInBrowser(config.FEES_BARCODE_URL)}
      analytics={['CashBarcodeHelp']}
      testID="cash-barcode-help"
    />
    <Text variant="body-s-regular" color="contentSecondary" textAlign="center">
      {templateTs1('cashBarcodeTermsAndConditionsTopString')}
      {'\n'}
      <InlineLink
        product="Cash"
        accessibilityRole="link"
        onPress={() => openUrlInBrowser(config.VANTU_DEPOSIT_ACCOUNT_AGREEMENT)}
        analytics={['CashBarcodeTerms']}
        testID="cash-barcode-terms"
      >
        {templateTs1('cashBarcodeTermsAndConditionsBottomString')}
      </InlineLink>
    </Text>
  </Box>
);
