/*
 * Picks the footer's buttons by whether the card has arrived. An arrived card can be activated or
 * replaced; before that, the customer can add it to a wallet or see a card number. The component
 * only chooses what to show, and the handlers come from the caller.
 */
import { Spacer } from 'vantu-ui/atoms/Spacer';
import { Text } from 'vantu-ui/atoms/Text';
import { MobileWallet } from 'vantu-ui/molecules/badges';
import { Button } from 'vantu-ui/molecules/button/Button';
import { templateTs1 } from '@/core/strings/templateTs1';
import '@/domain/cardTasks/strings';
import { isIOS, isWeb } from '@/platform/os';
import './strings';

interface Props {
  /** The card on its way. */
  cardId?: string;
  cardArrived: boolean;
  /**
   * Matters only before arrival, and not on the web.
   */
  canAddCardToWallet: boolean;
  /** Of the card whose number `onViewCardDetails` shows. */
  lastFour: string;
  onActivateCard: () => void;
  onReplaceCard: () => void;
  onAddToWallet: () => void;
  onViewCardDetails: () => void;
}

/** What the customer can do with a card that has arrived, or before it has. */
export function CardTrackerFooter({ cardId, cardArrived, ...props }: Props) {
  // Arrival is decided first, so the wallet line and its button never show for an arrived card.
  // Without an id there is no card to act on, and nothing is shown in either case.
  if (cardArrived) return cardId ? <AfterArrival {...props} /> : null;
  // The line about paying by phone needs an id and a platform other than the web, but doesn't wait
  // for canAddCardToWallet, so it can stand there without the wallet button. The name in it
  // follows the platform: 'apple' on iOS, 'google' elsewhere.
  return (
    <>
      {isWeb() || !cardId ? null : (
        <Text variant="title-xs-regular" color="contentSecondary" marginBottom="m">
          {templateTs1('debitCardTrackerAddWalletInfo', {
            mobileOS: isIOS() ? templateTs1('apple') : templateTs1('google'),
          })}
        </Text>
      )}
      {cardId ? <BeforeArrival {...props} /> : null}
    </>
  );
}

const AfterArrival = (props: Pick<Props, 'onActivateCard' | 'onReplaceCard'>) => (
  <>
    <Button
      color="productCash"
      analytics={['CardTrackerActivate']}
      onPress={props.onActivateCard}
      testID="card-tracker-activate-button"
    >
      {templateTs1('debitCardTrackerActivateCardButton')}
    </Button>
    <Button
      variant="tertiary"
      color="productCash"
      analytics={['CardTrackerOrderNewCard']}
      onPress={props.onReplaceCard}
      testID="card-tracker-replace-button"
    >
      {templateTs1('debitCardTrackerCardIssueButton')}
    </Button>
    <Spacer vertical="gutter" />
  </>
);

/**
 * The button for the number shows on the web too; only the wallet button depends on the platform.
 */
const BeforeArrival = (
  props: Pick<Props, 'canAddCardToWallet' | 'lastFour' | 'onAddToWallet' | 'onViewCardDetails'>,
) => (
  <>
    {props.canAddCardToWallet && !isWeb() ? (
      <>
        <MobileWallet
          analytics={['CardTrackerAddToAppleWallet']}
          onPress={props.onAddToWallet}
          testID="card-tracker-add-wallet-button"
        />
        <Spacer vertical="tiny" />
      </>
    ) : null}
    <Button
      variant="tertiary"
      color="productCash"
      analytics={['CardTrackerViewCardNumber']}
      onPress={props.onViewCardDetails}
      testID="card-tracker-details-button"
    >
      {templateTs1('debitCardTrackerViewCardButton', { lastFour: props.lastFour })}
    </Button>
    <Spacer vertical="gutter" />
  </>
);
