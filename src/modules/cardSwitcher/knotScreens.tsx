import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { USER_CHECKLIST_CACHE_TAG } from '@/core/api/constants/generalConstants';
import { HALDEN_REWARDS_CAMPAIGNS_TAG } from '@/core/api/constants/haldenConstants';
import { readChanged } from '@/core/api/readChanged';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useGetBankingCardsQuery } from '@/domain/banking/bankingCardsApi';
import { selectCurrentCard } from '@/domain/banking/debitCardSelectors';
import { useCreditCardAccountId } from '@/domain/creditCard/useCreditCardAccount';
import { useCreditCards } from '@/domain/creditCard/useCreditCards';
import { KnotScreen } from './KnotScreen';
import type { CardSwitcherRoutes } from './routes';
import './strings';

type Props<Route extends keyof CardSwitcherRoutes> = NativeStackScreenProps<
  CardSwitcherRoutes,
  Route
>;

export function DebitCardKnot({ route }: Props<'Knot'>) {
  const cards = useGetBankingCardsQuery({ userId: useAppSelector(selectUserId) });
  const cardId = useAppSelector(selectCurrentCard)?.card_id;
  const dispatch = useAppDispatch();
  return (
    <KnotScreen
      card={cardId ? { cardId } : undefined}
      isCardLoading={cards.isFetching}
      reloadCard={cards.refetch}
      entryPoint="debit_card"
      isCardActivationFlow={route.params?.isCardActivationFlow}
      // It may have been a step to take, and have earned points.
      onSwitched={() =>
        void readChanged(dispatch, [HALDEN_REWARDS_CAMPAIGNS_TAG, USER_CHECKLIST_CACHE_TAG])
      }
      loggedAs="Debit Card"
      teamTag="MONEY"
      product="Cash"
      dotsColor="productCashPrimary"
      failureHeader={templateTs1('knotErrorModalHeader')}
      failureText={templateTs1('knotErrorModalSubHeader')}
      testID="knot-screen"
    />
  );
}

export function CreditCardKnot({ route }: Props<'CreditCardKnot'>) {
  const { isCardActivationFlow, merchantId } = route.params ?? {};
  const dispatch = useAppDispatch();
  const creditCardAccountId = useCreditCardAccountId();
  const { virtualCard, isFetching, refetch } = useCreditCards();
  const cardId = virtualCard?.cc_card_id;
  return (
    <KnotScreen
      card={cardId && creditCardAccountId ? { cardId, creditCardAccountId } : undefined}
      isCardLoading={isFetching}
      // Nothing is asked for customers without an account.
      reloadCard={() => creditCardAccountId && refetch()}
      entryPoint="credit_card"
      merchantIds={merchantId ? [merchantId] : undefined}
      isCardActivationFlow={isCardActivationFlow}
      // A switched payment may have earned points.
      onSwitched={() => void readChanged(dispatch, [HALDEN_REWARDS_CAMPAIGNS_TAG])}
      loggedAs="Credit Card"
      teamTag="CRCD"
      product="CreditCard"
      dotsColor="productCreditCardPrimary"
      failureHeader={templateTs1('creditCardKnotErrorModalHeader')}
      failureText={templateTs1('creditCardKnotErrorModalSubHeader')}
      testID="cc-knot-screen"
    />
  );
}
