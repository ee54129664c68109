import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useGetBankingCardsQuery } from '@/domain/banking/bankingCardsApi';
import { selectActiveOrBlockedCard } from '@/domain/banking/debitCardSelectors';
import { KnotScreen } from './KnotScreen';
import type { CardSwitcherRoutes } from './routes';
import { useSwitchPayments } from './useSwitchPayments';

type Props = NativeStackScreenProps<CardSwitcherRoutes, 'Knot'>;

export function DebitCardKnot({ route }: Props) {
  const { isFetching, refetch } = useGetBankingCardsQuery({ userId: useAppSelector(selectUserId) });
  const cardId = useAppSelector(selectActiveOrBlockedCard)?.card_id;
  const { hasFailed, retry, leave } = useSwitchPayments({
    card: cardId ? { cardId } : undefined,
    isCardMissing: !cardId && !isFetching,
    entryPoint: 'debit_card',
    isCardActivationFlow: route.params?.isCardActivationFlow ?? false,
    name: 'Debit Card',
    teamTag: 'MONEY',
  });
  return (
    <KnotScreen
      product="Cash"
      dotsColor="productCashPrimary"
      failure={{
        isVisible: hasFailed,
        header: templateTs1('knotErrorModalHeader'),
        subheader: templateTs1('knotErrorModalSubHeader'),
      }}
      onRetry={cardId ? retry : refetch}
      onLeave={leave}
      testID="knot-screen"
    />
  );
}
