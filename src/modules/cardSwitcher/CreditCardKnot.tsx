import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { HALDEN_REWARDS_CAMPAIGNS_TAG } from '@/core/api/constants/haldenConstants';
import { invalidateHaldenTags } from '@/core/api/invalidateTags';
import { useAppDispatch } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useCreditCardAccountId } from '@/domain/creditCard/useCreditCardAccount';
import { useCreditCards } from '@/domain/creditCard/useCreditCards';
import { KnotScreen } from './KnotScreen';
import type { CardSwitcherRoutes } from './routes';
import { useSwitchPayments } from './useSwitchPayments';

type Props = NativeStackScreenProps<CardSwitcherRoutes, 'CreditCardKnot'>;

export function CreditCardKnot({ route }: Props) {
  const { isCardActivationFlow = false, merchantId } = route.params ?? {};
  const dispatch = useAppDispatch();
  const creditCardAccountId = useCreditCardAccountId();
  const { virtualCard, isFetching, refetch } = useCreditCards();
  const cardId = virtualCard?.cc_card_id;
  const isKnown = cardId !== undefined && creditCardAccountId !== undefined;
  const { hasFailed, retry, leave } = useSwitchPayments({
    card: isKnown ? { cardId, creditCardAccountId } : undefined,
    isCardMissing: !isKnown && !isFetching,
    entryPoint: 'credit_card',
    merchantIds: merchantId ? [merchantId] : undefined,
    isCardActivationFlow,
    // A switched payment may have earned points.
    onSwitched: () => invalidateHaldenTags(dispatch, [HALDEN_REWARDS_CAMPAIGNS_TAG]),
    name: 'Credit Card',
    teamTag: 'CRCD',
  });
  return (
    <KnotScreen
      product="CreditCard"
      dotsColor="productCreditCardPrimary"
      failure={{
        isVisible: hasFailed,
        header: templateTs1('creditCardKnotErrorModalHeader'),
        subheader: templateTs1('creditCardKnotErrorModalSubHeader'),
      }}
      onRetry={isKnown ? retry : refetch}
      onLeave={leave}
      testID="cc-knot-screen"
    />
  );
}
