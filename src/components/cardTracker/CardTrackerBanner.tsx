/*
 * Asks for the customer's cards and shows a banner about the one that isn't activated, or nothing
 * when the store has no tracking for it.
 */
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useGetBankingCardsQuery } from '@/domain/banking/bankingCardsApi';
import { selectUnactivatedCardTracking } from '@/domain/banking/debitCardSelectors';
import { CardTrackerBannerComponent } from './CardTrackerBannerComponent';
import { describeShipment } from './shipment';

/** Tells where the customer's new debit card is, for as long as it isn't activated. */
export function CardTrackerBanner({ onLinkPress }: { onLinkPress: () => void }) {
  // The result isn't used here, as the tracking is read from the store. Both hooks have to stay
  // above the early return, so that each render calls the same ones.
  useGetBankingCardsQuery({ userId: useAppSelector(selectUserId) });
  const tracking = useAppSelector(selectUnactivatedCardTracking);
  if (!tracking) return null;
  const { icon, banner } = describeShipment(tracking.shipmentData.status);
  return (
    <CardTrackerBannerComponent
      icon={icon}
      text={banner ?? ''}
      linkText={templateTs1('debitCardTrackerBannerLinkText')}
      linkAnalytics={['CardTrackerShowDetails']}
      onLinkPress={onLinkPress}
      testID="card-tracker-banner"
    />
  );
}
