import type { RefObject } from 'react';
import { InlineLink } from 'vantu-ui/atoms/InlineLink';
import { Text } from 'vantu-ui/atoms/Text';
import type { SheetHandle } from 'vantu-ui/organisms/actionSheet/useSheet';
import { CreditCardArt } from '@/components/cards/art/CreditCardArt';
import {
  CARD_TRACKER_CARD_HEIGHT,
  CARD_TRACKER_CARD_WIDTH,
  CardTrackerActionSheetComponent,
} from '@/components/cardTracker/CardTrackerActionSheetComponent';
import { EnhancedLogger } from '@/core/logger/EnhancedLogger';
import { useOpenRoute } from '@/core/navigation/useOpenRoute';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useCreditCardUserFeatures } from '@/domain/creditCard/useCreditCardAccount';
import { canAddCreditCardToWallet } from '@/platform/deviceWallet/addCreditCardToWallet';
import { CreditCardTrackerFooter } from './CreditCardTrackerFooter';
import { formatTrackerDate, getStatusLook, getTrackerTimelineItems } from './shipment';
import { useAddCreditCardToWallet } from './useAddCreditCardToWallet';
import { useCreditCardShippingStatus } from './useCreditCardShippingStatus';
import './strings';

const logger = new EnhancedLogger({ namespace: 'CreditCardTrackerActionSheet', teamTag: 'CRCD' });

interface Props {
  actionSheetRef: RefObject<SheetHandle | null>;
  /** Shows the virtual card where the host has it on its own screen. */
  onViewVirtualCard?: () => void;
}

/** Where the customer's new credit card is, and what they can do with it already. */
export function CreditCardTrackerActionSheet({ actionSheetRef, onViewVirtualCard }: Props) {
  const { shippingStatus, cardId } = useCreditCardShippingStatus();
  const { userFeatures, cardType } = useCreditCardUserFeatures();
  const addToWallet = useAddCreditCardToWallet();
  const openActivation = useOpenRoute('CreditCardStack', {
    screen: 'CreditCardActivateCardViaCvc',
  });
  const openVirtualCard = useOpenRoute('CreditCardSettingsStack', {
    screen: 'CreditCardDetails',
    params: { selectedIndex: 1 },
  });

  const closeThen = (action?: () => void) =>
    action &&
    (() => {
      actionSheetRef.current?.close();
      action();
    });
  const activate = cardId ? closeThen(openActivation) : undefined;
  const tryToAddToWallet = () =>
    void addToWallet().catch((err) => logger.error('Error adding credit card to wallet', { err }));

  const status = shippingStatus?.shipment_status;
  return (
    <CardTrackerActionSheetComponent
      actionSheetRef={actionSheetRef}
      analytics={['CreditCardTrackerSheet']}
      headerCloseAction={{
        onCloseActionPress: () => actionSheetRef.current?.close(),
        analytics: ['CardTrackerX'],
      }}
      title={getStatusLook(status)?.title ?? ''}
      subheader={
        status === 'SHIPPED' && activate ? (
          <ActivateEarly onPress={activate} />
        ) : status === 'ARRIVED' ? (
          arrivalText(shippingStatus?.delivery_date)
        ) : undefined
      }
      cardNode={
        <CreditCardArt
          cardType={cardType}
          width={CARD_TRACKER_CARD_WIDTH}
          height={CARD_TRACKER_CARD_HEIGHT}
        />
      }
      timelineItems={getTrackerTimelineItems(shippingStatus)}
      timelineColor="productCreditCardPrimary"
      footer={
        <CreditCardTrackerFooter
          hasArrived={status === 'ARRIVED'}
          onActivate={activate}
          onAddToWallet={
            userFeatures?.can_add_third_party_wallet && canAddCreditCardToWallet()
              ? tryToAddToWallet
              : undefined
          }
          onViewVirtualCard={
            userFeatures?.can_view_virtual_pan
              ? closeThen(onViewVirtualCard ?? openVirtualCard)
              : undefined
          }
        />
      }
      testID="credit-card-tracker"
    />
  );
}

function arrivalText(deliveryDate?: string) {
  const date = formatTrackerDate(deliveryDate, 'st_day_lt_month_sn_day');
  return date ? templateTs1('creditCardTrackerArrivingBy', { date }) : undefined;
}

const ActivateEarly = ({ onPress }: { onPress: () => void }) => (
  <Text variant="title-xs-regular" color="contentSecondary">
    {templateTs1('debitCardTrackerStatusShippedEarly')}{' '}
    <InlineLink
      color="productCreditCardPrimary"
      underline={false}
      onPress={onPress}
      analytics={['CardTrackerEarlyActivate']}
      testID="credit-card-tracker-activate-early"
    >
      {templateTs1('creditCardTrackerActivateCard')}
    </InlineLink>
  </Text>
);
