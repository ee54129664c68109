import { ThemedImage } from 'vantu-ui/atoms/ThemedImage';
import type { AnimatedInterstitialCardData } from 'vantu-ui/templates/interstitials/AnimatedInterstitialCard';
import { useGetConstantsQuery } from '@/core/api/sharedConstants/getConstants';
import { safeToCurrencyFormat } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useCreditCardAccount } from '@/domain/creditCard/useCreditCardAccount';
import './strings';

const WELCOME_CARD_ICON_SIZE = 124;

const PICTURES = {
  Bonus: require('../../../../assets/images/creditCardFTUX/Celebration.png'),
  CashBack: require('../../../../assets/images/creditCardFTUX/Discounts.png'),
  Credit: require('../../../../assets/images/creditCardFTUX/Increase.png'),
  App: require('../../../../assets/images/creditCardFTUX/Money.png'),
};

const card = (benefit: keyof typeof PICTURES, title?: string): AnimatedInterstitialCardData => ({
  type: 'icon',
  title: title ?? templateTs1(`creditCardWelcomeFTUX${benefit}Title`),
  description: templateTs1(`creditCardWelcomeFTUX${benefit}Description`),
  icon: (
    <ThemedImage
      source={PICTURES[benefit]}
      width={WELCOME_CARD_ICON_SIZE}
      height={WELCOME_CARD_ICON_SIZE}
    />
  ),
  testID: `credit-card-welcome-ftux-card-${benefit}`,
});

/** What the card brings. A figure that isn't known is left unsaid. */
export function useWelcomeFTUXCards(): AnimatedInterstitialCardData[] {
  const { isCashRewards } = useCreditCardAccount();
  const constants = useGetConstantsQuery().data?.credit_card;
  const common = [card('Credit'), card('App')];
  if (isCashRewards) {
    const percent = constants?.cash_back_percentage_grovane_plus;
    const title = percent
      ? templateTs1('creditCardWelcomeFTUXCashBackPercentTitle', { percent })
      : undefined;
    return [card('CashBack', title), card('Bonus'), ...common];
  }
  const bonus = constants?.grovane_spend?.welcome_bonus?.cash_back;
  const amount = safeToCurrencyFormat({ value: bonus, includeCents: false });
  const title = bonus
    ? templateTs1('creditCardWelcomeFTUXBonusAmountTitle', { amount })
    : undefined;
  return [card('Bonus', title), ...common];
}
