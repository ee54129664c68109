import { isPast, subDays } from 'date-fns';
import { CardTrackerBannerComponent } from '@/components/cardTracker/CardTrackerBannerComponent';
import { useOpenRoute } from '@/core/navigation/useOpenRoute';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useTempCardExpirationDate } from '@/domain/banking/useTempCardExpirationDate';
import { selectIsTempCardReplacementNotRequested } from '@/domain/bankingUser/bankingUserSelectors';
import '../strings';

/** Leaves time for the lasting card to arrive. */
const DAYS_AHEAD = 30;

/** Tells in time that a temporary card stops working, unless the next one is ordered. */
export function TemporaryCardNotice() {
  const isNotReplaced = useAppSelector(selectIsTempCardReplacementNotRequested);
  const { expirationDate } = useTempCardExpirationDate({ skip: !isNotReplaced });
  const expired = expirationDate !== undefined && isPast(expirationDate);
  const openDetails = useOpenRoute('ConfirmPermanentCard', {
    screen: 'TempCardExpirationStatus',
    params: { expired },
  });
  if (!expirationDate || !isPast(subDays(expirationDate, DAYS_AHEAD))) return null;
  return (
    <CardTrackerBannerComponent
      icon="GenericInfo"
      text={
        expired
          ? templateTs1('temporaryCardNoticeExpired')
          : templateTs1('temporaryCardNoticeExpiringSoon')
      }
      linkText={templateTs1('temporaryCardNoticeLink')}
      linkAnalytics={['TemporaryCardNotice']}
      onLinkPress={openDetails}
      testID="temporary-card-notice"
    />
  );
}
