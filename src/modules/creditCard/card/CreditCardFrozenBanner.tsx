import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { CreditCardCardType } from '@/domain/creditCard/endpoints';
import './strings';

/** Says what a frozen card can't do, and what still can. */
export function CreditCardFrozenBanner({ cardType }: { cardType?: CreditCardCardType }) {
  const isSpendCard = cardType === 'GROVANE_SPEND';
  return (
    <Card variant="flat" backgroundColor="gray800" testID="credit-card-frozen-banner">
      <Box flexDirection="row" alignItems="center" gap="s" paddingVertical="m" aria-live="polite">
        <VANTUIcon name="AccountSupport" size="xl" color="productCreditCardPrimary" />
        <Box flex={1} gap="tiny">
          <Text variant="title-s-bold">
            {isSpendCard
              ? templateTs1('creditCardFrozenGrovaneSpendTitle')
              : templateTs1('creditCardFrozenCashRewardsTitle')}
          </Text>
          <Text variant="title-xs-regular" color="contentSecondary">
            {isSpendCard
              ? templateTs1('creditCardFrozenGrovaneSpendsubtitle')
              : templateTs1('creditCardFrozenCashRewardsSubtitle')}
          </Text>
        </Box>
      </Box>
    </Card>
  );
}
