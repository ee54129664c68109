/*
 * Fills the tracker sheet for the customer's unactivated card. The card comes from the store; its
 * shipment status decides the title, text and timeline through describeShipment, and whether the
 * footer is the one for an arrived card. The footer's actions close the sheet before they go on.
 */
import { useIsFocused } from '@react-navigation/native';
import { type RefObject, useState } from 'react';
import type { SheetHandle } from 'vantu-ui/organisms/actionSheet/useSheet';
import { useOpenRoute } from '@/core/navigation/useOpenRoute';
import { useAppSelector } from '@/core/store/hooks';
import { selectUnactivatedCard } from '@/domain/banking/debitCardSelectors';
import { CardTrackingState } from '@/domain/banking/debitCards';
import { useGetAddToWalletStatus } from '@/domain/cardTasks/useGetAddToWalletStatus';
import { isWeb } from '@/platform/os';
import { TamloBlueSquiggleCardFront } from '../cards/art/ownCards';
import {
  CARD_TRACKER_CARD_HEIGHT,
  CARD_TRACKER_CARD_WIDTH,
  CardTrackerActionSheetComponent,
} from './CardTrackerActionSheetComponent';
import { CardTrackerFooter } from './CardTrackerFooter';
import { describeShipment } from './shipment';

interface Props {
  actionSheetRef: RefObject<SheetHandle | null>;
  /** Of the card in view, whose number `onViewCardDetails` shows. */
  lastFour: string;
  onViewCardDetails: () => void;
}

/** Where the customer's new debit card is, and what they can do with it already. */
export function CardTrackerActionSheet({ actionSheetRef, lastFour, onViewCardDetails }: Props) {
  // This can be another card than the one in view. Activation, replacement and the wallet go by
  // its id, while the lastFour from the props belongs to the button that shows the number.
  const card = useAppSelector(selectUnactivatedCard);
  const cardId = card?.card_id ?? '';
  // The wallet button stays away until the hook below reports that the card can be added.
  const [canAddCardToWallet, setCanAddCardToWallet] = useState(false);
  const [, setIsWalletStatusFetching] = useState(false);
  // useIsFocused stands first in its condition so that it runs in every render; behind isWeb, the
  // && could skip a hook.
  useGetAddToWalletStatus({
    cardId,
    lastFour: card?.last_four,
    isFocused: useIsFocused() && !isWeb(),
    setCanAddCardToWallet,
    setIsWalletStatusFetching,
  });
  const activate = useOpenRoute('CardActivation', { screen: 'ActivateCard' });
  const replace = useOpenRoute('Card', { screen: 'ReplaceCard', params: { cardId } });
  const addToWallet = useOpenRoute('Card', { screen: 'AddToWallet', params: { cardId } });
  // Makes a handler rather than running anything now. Closing comes first, so the sheet isn't left
  // open over what the action brings up; without an action it just closes.
  const closeThen = (action?: () => void) => () => {
    actionSheetRef.current?.close();
    action?.();
  };

  // Undefined without a card or a shipment. describeShipment then falls back to its default
  // status, and cardArrived is false.
  const status = card?.shipment?.status;
  const { title, text, steps } = describeShipment(status);
  return (
    <CardTrackerActionSheetComponent
      actionSheetRef={actionSheetRef}
      analytics={['DebitCardTracker']}
      title={title ?? ''}
      subheader={text}
      cardNode={
        <TamloBlueSquiggleCardFront
          width={CARD_TRACKER_CARD_WIDTH}
          height={CARD_TRACKER_CARD_HEIGHT}
        />
      }
      timelineItems={steps}
      timelineColor="productCashPrimary"
      footer={
        <CardTrackerFooter
          cardId={cardId}
          cardArrived={status === CardTrackingState.Arrived}
          canAddCardToWallet={canAddCardToWallet}
          lastFour={lastFour}
          onActivateCard={closeThen(activate)}
          onReplaceCard={closeThen(replace)}
          onAddToWallet={closeThen(addToWallet)}
          onViewCardDetails={closeThen(onViewCardDetails)}
        />
      }
      testID="card-tracker"
    />
  );
}
