import type { IconName } from 'vantu-ui/icons/icons';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useGetBankingCardsQuery } from '@/domain/banking/bankingCardsApi';
import { selectUnactivatedCardTracking } from '@/domain/banking/debitCardSelectors';
import { CardTrackingState } from '@/domain/banking/debitCards';
import { CardTrackerBannerComponent } from './CardTrackerBannerComponent';
import './strings';

/** Tells where the customer's new debit card is, for as long as it isn't activated. */
export function CardTrackerBanner({ onLinkPress }: { onLinkPress: () => void }) {
  useGetBankingCardsQuery({ userId: useAppSelector(selectUserId) });
  const tracking = useAppSelector(selectUnactivatedCardTracking);
  if (!tracking) return null;
  const { icon, text } = lookOf(tracking.shipmentData.status);
  return (
    <CardTrackerBannerComponent
      icon={icon}
      text={text}
      linkText={templateTs1('debitCardTrackerBannerLinkText')}
      linkAnalytics={['CardTrackerShowDetails']}
      onLinkPress={onLinkPress}
      testID="card-tracker-banner"
    />
  );
}

function lookOf(status: CardTrackingState): { icon: IconName; text: string } {
  switch (status) {
    case CardTrackingState.Arrived:
      return { icon: 'MicroCheck', text: templateTs1('debitCardTrackerBannerArriving') };
    case CardTrackingState.Shipped:
      return { icon: 'MicroTruck', text: templateTs1('debitCardTrackerBannerShipped') };
    default:
      return { icon: 'MicroBox', text: templateTs1('debitCardTrackerBannerCreating') };
  }
}
