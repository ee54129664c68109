import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { useAuthForOnboardingContext } from '@/components/onboarding/auth/AuthForOnboardingProvider';
import type { Names } from '@/components/onboarding/NameFields';
import type { OnboardingApplication } from '@/core/onboarding/OnboardingApplication';
import {
  addPageToVisitedPages,
  updateApplicationId,
  updatePartner,
  updateProductIntent,
} from '@/core/onboarding/onboardingSlice';
import { Partner } from '@/core/products/partner';
import { PRODUCT_TYPES } from '@/core/products/productTypes';
import type { ProfileUser } from '@/core/profile/types';
import { useAppDispatch, useLazySelector } from '@/core/store/hooks';
import { logger, logWithApplication } from '@/domain/onboarding/banking/applicationRules';
import { useStartBankingApplication } from '@/domain/onboarding/banking/useBankingApplication';
import { useUpdateNameIfNeeded } from '@/domain/onboarding/banking/useUpdateNameIfNeeded';
import { useDetermineCoreKYCState } from '@/domain/onboarding/nextScreen/coreKyc';
import { selectDetermineStateData } from '@/domain/onboarding/nextScreen/determineState';
import { openOnboardingRoute } from '@/domain/onboarding/nextScreen/openOnboardingRoute';
import { useOnboardBankingNavigation } from '../stack/useOnboardBankingNavigation';

type Referred = Names & { application: OnboardingApplication; profileUser?: ProfileUser };

/**
 * Gives a function that goes on for whom a partner had sent before. Buyers of a card in a store keep
 * their application and its questions; everybody else begins one of their own.
 */
export function useTemporaryPartnerFlow() {
  const goOnWithStoreCard = useGoOnWithStoreCard();
  const beginAnew = useBeginAnew();
  return ({ application, ...referred }: Referred) =>
    application.referral_context?.partner === Partner.GROVANE_RETAIL
      ? goOnWithStoreCard({ ...referred, application })
      : beginAnew(referred);
}

function useBeginAnew() {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const dispatch = useAppDispatch();
  const { exitAuthForOnboarding } = useAuthForOnboardingContext();
  const start = useStartBankingApplication();
  const updateName = useUpdateNameIfNeeded();
  const openNextScreen = useOnboardBankingNavigation();

  return async ({ firstName, lastName }: Names) => {
    const begun = await start();
    // The pages that follow must not fill in the partner's.
    dispatch(updateApplicationId(begun.application_id));
    logWithApplication(begun);
    const { application } = await updateName({ firstName, lastName, application: begun });
    logger.info('Partner proceeding through temporary flow with new app created successfully');
    await openNextScreen({ application });
    exitAuthForOnboarding(navigation);
  };
}

const CURRENT_PAGE = 'FirstLastNameScreen';

function useGoOnWithStoreCard() {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const dispatch = useAppDispatch();
  const { exitAuthForOnboarding } = useAuthForOnboardingContext();
  const getData = useLazySelector(selectDetermineStateData);
  const { getNextCoreKYCRoute } = useDetermineCoreKYCState({
    currPage: CURRENT_PAGE,
    // Nobody may be signed in yet.
    skipProfileUserQuery: true,
  });

  return async ({ application, profileUser }: Referred) => {
    const partner = Partner.GROVANE_RETAIL;
    dispatch(updatePartner(partner));
    dispatch(updateProductIntent(PRODUCT_TYPES.VANTU_BANKING));
    dispatch(addPageToVisitedPages(CURRENT_PAGE));
    logWithApplication(application);
    logger.info('Grovane retail partner proceeding through temporary flow successfully', {
      partner,
    });
    const next = getNextCoreKYCRoute({
      ...getData(),
      application,
      partner,
      productIntent: PRODUCT_TYPES.VANTU_BANKING,
      profileUserOnboarding: profileUser,
      onboardingFrontDoorState: { visited: true },
    });
    exitAuthForOnboarding(navigation);
    openOnboardingRoute(navigation.getParent() ?? navigation, next);
  };
}
