import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { GradientBorderCard } from 'vantu-ui/molecules/cards/GradientBorderCard';
import { useDesignTheme } from 'vantu-ui/theme/useDesignTheme';
import { safeToCurrencyFormat } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { CreditCardWelcomeBonus } from '@/domain/creditCard/sharedConstants';
import '../strings';

/** What new card holders get for shopping with the card early on. */
export function WelcomeBonusSection(props: CreditCardWelcomeBonus & { testID: string }) {
  const { cash_back, min_spend, number_of_days: numberOfDays, testID } = props;
  const { productCreditCardPrimary: glow } = useDesignTheme().colors;
  return (
    <Box marginHorizontal="m" marginBottom="l">
      <GradientBorderCard
        borderColors={[`${glow}33`, glow, `${glow}33`]}
        backgroundColor="productCreditCardExtraDark"
        paddingHorizontal="s"
        paddingVertical="s"
        gap="tiny"
        testID={`${testID}-welcome-bonus-card`}
      >
        <Text variant="body-s-bold" color="productCreditCardPrimary" textAlign="center">
          {templateTs1('creditCardInterstitialWelcomeEyebrow')}
        </Text>
        <Text variant="title-l-bold" textAlign="center">
          {templateTs1('creditCardInterstitialWelcomeTitle', { cashBack: dollars(cash_back) })}
        </Text>
        <Text variant="body-micro-regular" textAlign="center">
          {templateTs1('creditCardInterstitialWelcomeSubtitle', {
            minSpend: dollars(min_spend),
            numberOfDays,
          })}
        </Text>
      </GradientBorderCard>
    </Box>
  );
}

const dollars = (value: number) => safeToCurrencyFormat({ value, includeCents: false });
