import { Box } from 'vantu-ui/atoms/Box';
import { InlineLink } from 'vantu-ui/atoms/InlineLink';
import { Text } from 'vantu-ui/atoms/Text';
import { openUrlInBrowser } from 'vantu-ui/browser/openUrlInBrowser';
import { Button } from 'vantu-ui/molecules/button/Button';
import { getProductButtonColor } from 'vantu-ui/theme/getProductColor';
import type { ProductName } from 'vantu-ui/theme/productNames';
import { templateTs1 } from '@/core/strings/templateTs1';
import '@/domain/activationChecklist/strings';

interface FooterProps {
  expirationDate: string;
  onOptOutPress?: () => void;
  termsUrl: string;
  product: ProductName;
}

export const Footer = ({ expirationDate, onOptOutPress, termsUrl, product }: FooterProps) => (
  <Box gap="s" marginBottom="m">
    {onOptOutPress ? (
      <Button
        variant="tertiary"
        color={getProductButtonColor(product)}
        onPress={onOptOutPress}
        analytics={['OptOutButton']}
        testID="account-activation-checklist-opt-out-link"
      >
        {templateTs1('activationChecklistOptOutAction')}
      </Button>
    ) : null}
    <Text variant="title-xs-regular" color="contentTertiary" textAlign="center">
      {templateTs1('activationChecklistTermsFooter1_V4', { expirationDate })}
      {templateTs1('space')}
      <InlineLink
        accessibilityRole="link"
        color="contentTertiary"
        onPress={() => openUrlInBrowser(termsUrl)}
        testID="see-terms"
      >
        {templateTs1('activationChecklistTermsFooter2_V4')}
      </InlineLink>
      {templateTs1('dot')}
    </Text>
  </Box>
);
