import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { explainFailure } from '@/core/api/explainFailure';
import { isNotSent, isReplyLost } from '@/core/api/lostReply';
import {
  selectIsBankingActiveUser,
  selectIsCreditInsightsUser,
} from '@/core/enrollments/enrollmentSelectors';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import { useAsyncLoader } from '@/core/loader/useAsyncLoader';
import { baseLogger } from '@/core/logger/baseLogger';
import { landOn } from '@/core/navigation/landOn';
import type { TermsReference } from '@/core/onboarding/OnboardingApplication';
import { PollingError } from '@/core/polling/PollingError';
import {
  getCreditScoreRequiredTCsSelect,
  useGetUserTermsAndConditionsQuery,
} from '@/core/products/termsAndConditions';
import { useAppSelector, useLazySelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { selectAllUtmsWithValue } from '@/core/store/slices/utmsSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useEnrollCreditInsightsMutation } from '@/domain/creditInsights/enrollCreditInsights';
import { useOpenNextCreditScoreScreen } from '@/domain/creditInsights/nextCreditScoreScreen';
import { SCORE_LANDING, useAwaitNewScore } from '@/domain/creditInsights/useAwaitNewScore';
import { useStartCreditScoreApplication } from '@/domain/creditInsights/useStartCreditScoreApplication';
import type { CreditScoreOfferRoutes, CrossSellRoutes } from '../routes';
import './strings';

const logger = baseLogger.extend('CreditInsights');

type Navigation = NavigationProp<CrossSellRoutes>;

/** What the page offers: the terms to agree to, and the press that brings the score. */
export function useActivateCreditInsights() {
  const navigation = useNavigation<Navigation>();
  const userId = useAppSelector(selectUserId);
  const documents = useGetUserTermsAndConditionsQuery({ userId });
  const terms = useAppSelector((state) => getCreditScoreRequiredTCsSelect(state, { userId }));
  const [enroll] = useEnrollCreditInsightsMutation();
  const awaitNewScore = useAwaitNewScore(logger);
  const apply = useApply();
  const hasChecking = useAppSelector(selectIsBankingActiveUser);
  const runOnce = useOneAtATime();
  useSkipForOwner();

  const enrollAndWait = useAsyncLoader(
    async (accepted: TermsReference) => {
      const { error } = await enroll({ accepted_tcs: [accepted] });
      // The bureau may not be able to tell who it is, so that the customer is asked.
      const isRefused = error && !isReplyLost(error) && !isNotSent(error);
      if (isRefused && !hasChecking) return await apply();
      if (error) throw error;
      return await awaitNewScore();
    },
    {
      variant: 'opaque',
      loadingText: { title: templateTs1('activateCreditInsightsLoading') },
      iconColor: 'productCreditScorePrimary',
    },
  );

  async function activate() {
    if (!isDocument(terms)) {
      void documents.refetch();
      return navigation.navigate('CreditInsightsErrorScreen', {
        errorMessage: templateTs1('creditInsightsTermsMissing'),
      });
    }
    try {
      const goOn = await enrollAndWait({ name: terms.name, version: terms.version });
      await goOn();
    } catch (error) {
      // The customer didn't wait for it.
      if (error instanceof PollingError && error.type === 'UNINITIALIZED') return;
      logger.error('Unable to enroll in credit insights', { error });
      navigation.navigate('CreditInsightsErrorScreen', explain(error));
    }
  }

  return {
    terms: isDocument(terms) ? terms : undefined,
    isLoadingTerms: documents.isFetching,
    activate: () => runOnce(activate),
  };
}

/** Gives a function that begins an application, and answers what opens its first question. */
function useApply() {
  const getUtms = useLazySelector(selectAllUtmsWithValue);
  const start = useStartCreditScoreApplication();
  const openNextScreen = useOpenNextCreditScoreScreen();
  return async () => {
    await start({ attribution: getUtms(), is_cross_sell: true });
    return openNextScreen;
  };
}

type Terms = NonNullable<ReturnType<typeof getCreditScoreRequiredTCsSelect>>;

const isDocument = (terms?: Terms): terms is Required<Terms> => terms?.name !== undefined;

/** Links lead here whoever follows them. */
function useSkipForOwner() {
  const navigation = useNavigation<Navigation>();
  const isOwner = useAppSelector(selectIsCreditInsightsUser);
  // Who becomes one here is welcomed.
  const [wasOwner] = useState(isOwner);
  const skip = useEffectEvent(() => landOn(navigation, SCORE_LANDING));
  useEffect(() => {
    if (wasOwner) skip();
  }, [wasOwner]);
}

/** Why there is no score, and what to do. */
function explain(error: unknown): CreditScoreOfferRoutes['CreditInsightsErrorScreen'] {
  if (error instanceof PollingError) {
    return {
      errorTitle: templateTs1('creditInsightsDelayedTitle'),
      errorMessage: templateTs1('creditInsightsDelayedMessage'),
    };
  }
  const texts = explainFailure(error);
  return { errorTitle: texts?.headerText, errorMessage: texts?.subheaderText };
}
