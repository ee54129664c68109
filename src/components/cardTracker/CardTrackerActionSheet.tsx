import { useIsFocused } from '@react-navigation/native';
import { type RefObject, useState } from 'react';
import type { SheetHandle } from 'vantu-ui/organisms/actionSheet/useSheet';
import { useOpenRoute } from '@/core/navigation/useOpenRoute';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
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
import './strings';

interface Props {
  actionSheetRef: RefObject<SheetHandle | null>;
  /** Shows the number that pays meanwhile. */
  onViewCardDetails: () => void;
}

/** Where the customer's new debit card is, and what they can do with it already. */
export function CardTrackerActionSheet({ actionSheetRef, onViewCardDetails }: Props) {
  const card = useAppSelector(selectUnactivatedCard);
  const cardId = card?.card_id ?? '';
  const [canAddCardToWallet, setCanAddCardToWallet] = useState(false);
  const [, setIsWalletStatusFetching] = useState(false);
  useGetAddToWalletStatus({
    cardId,
    lastFour: card?.last_four,
    isFocused: useIsFocused() && !isWeb(),
    setCanAddCardToWallet,
    setIsWalletStatusFetching,
  });
  const activate = useOpenRoute('CardActivation', { screen: 'ActivateCard' });
  const replace = useOpenRoute('Card', { screen: 'ReplaceCard' });
  const addToWallet = useOpenRoute('Card', { screen: 'AddToWallet', params: { cardId } });
  const closeThen = (action?: () => void) => () => {
    actionSheetRef.current?.close();
    action?.();
  };

  const status = card?.shipment?.status ?? CardTrackingState.Processing;
  const { title, text } = wordsFor(status);
  return (
    <CardTrackerActionSheetComponent
      actionSheetRef={actionSheetRef}
      analytics={['DebitCardTracker']}
      title={title}
      subheader={text}
      cardNode={
        <TamloBlueSquiggleCardFront
          width={CARD_TRACKER_CARD_WIDTH}
          height={CARD_TRACKER_CARD_HEIGHT}
        />
      }
      timelineItems={stepsUntil(status)}
      timelineColor="productCashPrimary"
      footer={
        <CardTrackerFooter
          cardId={cardId}
          cardArrived={status === CardTrackingState.Arrived}
          canAddCardToWallet={canAddCardToWallet}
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

function wordsFor(status: CardTrackingState) {
  switch (status) {
    case CardTrackingState.Arrived:
      return {
        title: templateTs1('debitCardTrackerArrivedTitle'),
        text: templateTs1('debitCardTrackerArrivedText'),
      };
    case CardTrackingState.Shipped:
      return {
        title: templateTs1('debitCardTrackerShippedTitle'),
        text: templateTs1('debitCardTrackerShippedText'),
      };
    default:
      return {
        title: templateTs1('debitCardTrackerCreatingTitle'),
        text: templateTs1('debitCardTrackerCreatingText'),
      };
  }
}

const STEPS = [
  [CardTrackingState.Processing, 'debitCardTrackerStepOrdered'],
  [CardTrackingState.Shipped, 'debitCardTrackerStepShipped'],
  [CardTrackingState.Arrived, 'debitCardTrackerStepArrived'],
] as const;

function stepsUntil(status: CardTrackingState) {
  const reached = STEPS.findIndex(([step]) => step === status);
  return STEPS.map(([step, label], index) => ({
    header: templateTs1(label),
    isPending: index > reached,
    icon: index <= reached ? ('MicroCheck' as const) : undefined,
    testID: `card-tracker-step-${step}`,
  }));
}
