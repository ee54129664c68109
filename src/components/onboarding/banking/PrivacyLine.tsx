import { InlineLink } from 'vantu-ui/atoms/InlineLink';
import { Text } from 'vantu-ui/atoms/Text';
import { openUrlInBrowser } from 'vantu-ui/browser/openUrlInBrowser';
import type { ProductName } from 'vantu-ui/theme/productNames';
import { config } from '@/core/settings/config';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

/** Stands where an applicant is first asked for something personal. */
export const PrivacyLine = ({ product = 'Cash' }: { product?: ProductName }) => (
  <Text variant="body-s-regular" color="contentTertiary">
    {templateTs1('onboardBankingPrivacyLine')}{' '}
    <InlineLink
      accessibilityRole="link"
      product={product}
      onPress={() => openUrlInBrowser(config.VANTU_PRIVACY_NOTICE)}
      testID="onboard-banking-privacy-link"
    >
      {templateTs1('onboardBankingPrivacyLink')}
    </InlineLink>
    .
  </Text>
);
