import { Box } from 'vantu-ui/atoms/Box';
import { Link } from 'vantu-ui/atoms/Link';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { ProductDualText } from 'vantu-ui/molecules/ProductDualText';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

/** Names the card, and leads to what it brings. */
export const CardBenefitsHeader = ({ onBenefitsPress }: { onBenefitsPress: () => void }) => (
  <Card
    variant="flat"
    backgroundColor="productCreditCardExtraDark"
    borderWidth={1}
    borderColor="productCreditCardBorder"
    testID="credit-card-benefits-header"
  >
    <Box paddingVertical="m" gap="s" alignItems="flex-start">
      <ProductDualText
        text={templateTs1('creditCardTitleDual1')}
        textSuffix={templateTs1('creditCardTitleDual2')}
        size="m"
        accessibilityRole="header"
        accessibilityLabel={templateTs1('creditCardTitle')}
      />
      <Link
        label={templateTs1('creditCardSettingsViewBenefitsTitle')}
        product="CreditCard"
        onPress={onBenefitsPress}
        analytics={['CreditCardViewBenefits']}
        testID="credit-card-view-benefits"
      />
    </Box>
  </Card>
);
