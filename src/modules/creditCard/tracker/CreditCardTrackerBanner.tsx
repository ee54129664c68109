import { CardTrackerBannerComponent } from '@/components/cardTracker/CardTrackerBannerComponent';
import { templateTs1 } from '@/core/strings/templateTs1';
import { getStatusLook } from './shipment';
import { useCreditCardShippingStatus } from './useCreditCardShippingStatus';
import './strings';

/** Tells where the customer's new credit card is, for as long as it isn't activated. */
export function CreditCardTrackerBanner({ onLinkPress }: { onLinkPress: () => void }) {
  const { shippingStatus } = useCreditCardShippingStatus();
  const look = getStatusLook(shippingStatus?.shipment_status);
  if (!look) return null;
  return (
    <CardTrackerBannerComponent
      icon={look.icon}
      text={look.label ?? ''}
      linkText={templateTs1('creditCardTrackerDetails')}
      linkAnalytics={['CreditCardTrackerBannerShowDetails']}
      onLinkPress={onLinkPress}
      product="CreditCard"
      testID="credit-card-tracker-banner"
    />
  );
}
