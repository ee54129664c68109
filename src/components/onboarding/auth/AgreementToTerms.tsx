import { Box } from 'vantu-ui/atoms/Box';
import { InlineLink } from 'vantu-ui/atoms/InlineLink';
import { Text } from 'vantu-ui/atoms/Text';
import { openUrlInBrowser } from 'vantu-ui/browser/openUrlInBrowser';
import type { ProductName } from 'vantu-ui/theme/productNames';
import { config } from '@/core/settings/config';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

/** What whoever signs up agrees to by going on. */
export const AgreementToTerms = ({ product }: { product?: ProductName }) => (
  <Box paddingBottom="m">
    <Text variant="body-s-regular" color="contentTertiary" textAlign="center">
      {templateTs1('signUpAgreementText')}{' '}
      <InlineLink
        accessibilityRole="link"
        product={product}
        onPress={() => openUrlInBrowser(config.VANTU_TERMS_OF_SERVICE)}
        testID="sign-up-terms"
      >
        {templateTs1('signUpTermsLink')}
      </InlineLink>{' '}
      {templateTs1('signUpAgreementMiddle')}{' '}
      <InlineLink
        accessibilityRole="link"
        product={product}
        onPress={() => openUrlInBrowser(config.VANTU_PRIVACY_NOTICE)}
        testID="sign-up-privacy"
      >
        {templateTs1('signUpPrivacyLink')}
      </InlineLink>
      .
    </Text>
  </Box>
);
