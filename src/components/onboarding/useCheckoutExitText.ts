import { selectIsWalletUser } from '@/core/enrollments/enrollmentSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

/** What whoever leaves a partner's checkout goes back with. The wallet is open before it has a card. */
export const useCheckoutExitText = () =>
  templateTs1(
    useAppSelector(selectIsWalletUser)
      ? 'onboardingExitWithWalletSubheader'
      : 'onboardingExitEcommSpeedbumpSubheader',
  );
