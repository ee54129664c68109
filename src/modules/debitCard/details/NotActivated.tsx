import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { MobileWallet } from 'vantu-ui/molecules/badges';
import { Button } from 'vantu-ui/molecules/button/Button';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { useOpenRoute } from '@/core/navigation/useOpenRoute';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { type BankingDebitCard, CardTrackingState } from '@/domain/banking/debitCards';
import { showAddToDigitalWalletCTA } from '@/domain/bankingUser/bankingFeatureSelectors';
import '@/domain/cardTasks/strings';
import { useGetAddToWalletStatus } from '@/domain/cardTasks/useGetAddToWalletStatus';
import { isIOS, isWeb } from '@/platform/os';
import '../strings';

/** How to pay with a card that is on its way, and where to activate it once it is there. */
export function NotActivated({ card }: { card: BankingDebitCard }) {
  const { card_id: cardId, last_four: lastFour, shipment } = card;
  const { canAdd, isInWallet } = usePhoneWallet({ cardId, lastFour });
  const activate = useOpenRoute('CardActivation', { screen: 'ActivateCard' });
  const addToWallet = useOpenRoute('Card', { screen: 'AddToWallet', params: { cardId } });
  const hasArrived = shipment?.status === CardTrackingState.Arrived;
  const way = hasArrived ? 'Arrived' : canAdd ? 'CanAdd' : isInWallet ? 'InWallet' : 'Online';
  const mobileOS = templateTs1(isIOS() ? 'apple' : 'google');
  return (
    <Card marginTop="m" testID="card-details-not-activated">
      <Box paddingVertical="m" gap="s">
        <Box gap="xs" marginBottom="xs" aria-live="polite">
          <Text variant="title-s-bold" textAlign="center">
            {templateTs1(`cardDetailsNew${way}Title`, { mobileOS })}
          </Text>
          <Text variant="title-xs-regular" color="contentSecondary" textAlign="center">
            {templateTs1(`cardDetailsNew${way}Text`, { mobileOS })}
          </Text>
        </Box>
        {way === 'CanAdd' ? (
          <MobileWallet
            analytics={['CardDetailsAddToWallet']}
            onPress={addToWallet}
            testID="card-details-add-wallet-button"
          />
        ) : null}
        <Button
          variant={hasArrived ? 'primary' : 'tertiary'}
          color="productCash"
          onPress={activate}
          analytics={['CardDetailsActivate']}
          testID="card-details-activate"
        >
          {templateTs1('cardDetailsActivate')}
        </Button>
      </Box>
    </Card>
  );
}

/** Whether the card is in the phone's wallet, or could be. */
function usePhoneWallet(card: { cardId: string; lastFour: string }) {
  const isOffered = useAppSelector(showAddToDigitalWalletCTA);
  const [canAdd, setCanAddCardToWallet] = useState(false);
  const [isInWallet, setIsCardInWallet] = useState(false);
  const [, setIsWalletStatusFetching] = useState(false);
  useGetAddToWalletStatus({
    ...card,
    isFocused: useIsFocused() && !isWeb(),
    setCanAddCardToWallet,
    setIsCardInWallet,
    setIsWalletStatusFetching,
  });
  return { canAdd: canAdd && isOffered, isInWallet };
}
