/*
 * Tells the customer that a contact change was denied; useProfileEditOTPOnSubmit puts it in place
 * of the code screen, and closing it pops back to ProfileDetails.
 */
import { ChangeDeniedPage } from '@/components/newEmail/ChangeDeniedPage';
import { useScreenFocusTimer } from '@/core/monitoring/useScreenFocusTimer';
import { useProfileNavigation } from '../useProfileNavigation';

const TEST_ID = 'profile-change-denied';

export function ProfileChangeDeniedScreen() {
  const { popTo } = useProfileNavigation();
  useScreenFocusTimer('ProfileChangeDenied');
  return (
    <ChangeDeniedPage
      product="Brand"
      onClose={() => popTo('ProfileDetails')}
      analytics={['ProfileChangeDeniedCloseButton']}
      testID={TEST_ID}
      buttonTestID={TEST_ID}
    />
  );
}
