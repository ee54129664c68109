import { type NavigationProp, useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import type { ProductName } from 'vantu-ui/theme/productNames';
import { CashRewardsCard } from '@/components/cards/art/creditCards';
import { TamloBlueSquiggleCardFront } from '@/components/cards/art/ownCards';
import { useShowCardActivatedToast } from '@/components/creditCard/useShowCardActivatedToast';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useGetCashBackPercentage } from '@/domain/creditCard/useGetCashBackPercentage';
import { leaveCardSwitcher } from './leaveCardSwitcher';
import type { CardSwitcherRoutes } from './routes';
import { SwitchedCard } from './SwitchedCard';
import './strings';

type Config = {
  product: ProductName;
  illustration: ReactNode;
  title: string;
  description: string;
  buttonText: string;
  goOn: () => void;
  remindLater: () => void;
};

/** What the offer says, and where it leads, for each of the two cards. */
export function useConfigByEntryPoint(
  entryPoint: string | undefined,
  isCardActivationFlow: boolean,
): Config {
  const navigation = useNavigation<NavigationProp<CardSwitcherRoutes>>();
  const showActivated = useShowCardActivatedToast();
  const isCreditCard = entryPoint === 'credit_card';
  const cashBack = useGetCashBackPercentage({ skip: !isCreditCard });
  const leave = () => leaveCardSwitcher(navigation, isCardActivationFlow);
  if (!isCreditCard) {
    return {
      product: 'Cash',
      illustration: <SwitchedCard Card={TamloBlueSquiggleCardFront} />,
      title: templateTs1('cardSwitcherInterstitialHeader'),
      description: templateTs1('cardSwitcherInterstitialSubHeader'),
      buttonText: templateTs1('switchtoVantudebitcard'),
      goOn: () => navigation.navigate('Knot', { isCardActivationFlow }),
      remindLater: leave,
    };
  }
  return {
    product: 'CreditCard',
    illustration: <SwitchedCard Card={CashRewardsCard} />,
    title: templateTs1('creditCardSwitchPaymentsToCardHeader', { cashBack }),
    description: templateTs1('creditCardSwitchPaymentsToCardSubHeader'),
    buttonText: templateTs1('creditCardSwitchPaymentsToCardButton'),
    goOn: () => navigation.navigate('CreditCardKnot', { isCardActivationFlow }),
    remindLater() {
      leave();
      if (isCardActivationFlow) showActivated();
    },
  };
}
