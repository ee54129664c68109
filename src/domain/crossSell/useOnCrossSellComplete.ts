import { useNavigation } from '@react-navigation/native';
import {
  BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG,
  ENROLLMENTS_CACHE_TAG,
  ONBOARDING_WHO_AM_I_CACHE_TAG,
} from '@/core/api/constants/generalConstants';
import {
  HALDEN_ENROLLMENTS_CACHE_TAG,
  HALDEN_OFFERS_TAG,
  HALDEN_REWARDS_CAMPAIGNS_TAG,
} from '@/core/api/constants/haldenConstants';
import { readChanged } from '@/core/api/readChanged';
import { selectIsWalletUser } from '@/core/enrollments/enrollmentSelectors';
import { useLoaderForMS } from '@/core/loader/useAsyncLoader';
import type { LoaderVariant } from '@/core/loader/useLoader';
import { landOn } from '@/core/navigation/landOn';
import { BOOLEAN_ASYNC_STORAGE_TRUE, setItemInAsyncStorage } from '@/core/storage/asyncStorage';
import { useAppDispatch, useAppStore } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { ONE_SEC_IN_MS } from '@/core/time/timeConstants';
import { updateAfterCrossSellMetadata } from '@/domain/banking/bankingSlice';
import { isWeb } from '@/platform/os';
import { crossSellPlatformLogger as logger } from './crossSellLogger';
import { type CrossSellEntryPoint, selectCrossSellEntryPoint } from './entryPoint';
import { getPostDDACrossSellUXAction } from './landing';
import { useBankingUserCreated } from './useBankingUserCreated';
import './strings';

type Completion = {
  /** Whether the app waits until the account shows in it. */
  waitForEnrollments: boolean;
  /** False for a screen that has something to end first, and lands by what it gets back. */
  shouldNavigate?: boolean;
};

/**
 * Gives a function for an approved application: it waits for the account, tells the customer that it
 * is open, and takes them to what they came for.
 */
export function useOnCrossSellComplete() {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const store = useAppStore();
  const awaitBankingUser = useBankingUserCreated(logger);
  const showApproved = useShowOnboardingApprovedFeedbackLoader('opaque');

  return async ({ waitForEnrollments, shouldNavigate = true }: Completion) => {
    const userId = selectUserId(store.getState());
    const crossSellEntryPoint: CrossSellEntryPoint = selectCrossSellEntryPoint(
      store.getState(),
    ) ?? { trigger: 'TAMLO_DEFAULT' };
    const { showApprovedFeedback, route } = getPostDDACrossSellUXAction(crossSellEntryPoint);
    dispatch(updateAfterCrossSellMetadata({ crossSellEntryPoint }));
    if (selectIsWalletUser(store.getState())) {
      void setItemInAsyncStorage(`${userId}:DID_DDA_CROSS_SELL`, BOOLEAN_ASYNC_STORAGE_TRUE);
    }
    const isOpen =
      !waitForEnrollments ||
      (await awaitBankingUser(userId).then(
        () => true,
        () => false,
      ));
    void readChanged(dispatch, [
      ENROLLMENTS_CACHE_TAG,
      HALDEN_ENROLLMENTS_CACHE_TAG,
      ONBOARDING_WHO_AM_I_CACHE_TAG,
      // The account itself, and its first steps.
      BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG,
      // What the new debit card brings.
      HALDEN_OFFERS_TAG,
      HALDEN_REWARDS_CAMPAIGNS_TAG,
    ]);

    const land = async (): Promise<void> => {
      if (isOpen && showApprovedFeedback) await showApproved();
      landOn(navigation, route);
      // The application is approved, whatever the wait for it says: nobody should apply again.
      if (!isOpen) dispatch(showErrorModal(accountOnItsWay()));
    };
    if (shouldNavigate) await land();
    return land;
  };
}

const accountOnItsWay = () => ({
  headerText: templateTs1('crossSellAccountOnItsWayHeader'),
  subheaderText: templateTs1('crossSellAccountOnItsWaySubheader'),
});

/** A browser's customers have more to read around it. */
const feedbackMs = () => (isWeb() ? 6 : 3) * ONE_SEC_IN_MS;

/** Gives a function that tells for a moment that the account is open. */
export const useShowOnboardingApprovedFeedbackLoader = (variant: LoaderVariant = 'translucent') =>
  useLoaderForMS(feedbackMs(), {
    variant,
    loadingText: { title: templateTs1('onboardingAccountCreated') },
    iconName: 'GenericCheckCircle',
  });
