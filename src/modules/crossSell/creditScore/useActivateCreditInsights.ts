import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { isErrorOfType } from '@/core/api/apiErrorPredicates';
import { explainFailure } from '@/core/api/explainFailure';
import { selectIsCreditInsightsUser } from '@/core/enrollments/enrollmentSelectors';
import { usePollForEnrollment } from '@/core/enrollments/usePollForEnrollment';
import { useAsyncLoader } from '@/core/loader/useAsyncLoader';
import { baseLogger } from '@/core/logger/baseLogger';
import { useLazyGetMilestoneByNameQuery } from '@/core/milestones/milestonesApi';
import { HOME_LANDING, landOn } from '@/core/navigation/landOn';
import { PollingError } from '@/core/polling/PollingError';
import {
  getCreditScoreRequiredTCsSelect,
  useGetUserTermsAndConditionsQuery,
} from '@/core/products/termsAndConditions';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useChecklistOptimisticCacheUpdate } from '@/domain/activationChecklist/useChecklistOptimisticCacheUpdate';
import { CB_TABS } from '@/domain/creditBuilder/creditBuilderConstants';
import { useEnrollCreditInsightsMutation } from '@/domain/creditInsights/enrollCreditInsights';
import type { CreditScoreOfferRoutes, CrossSellRoutes } from '../routes';
import './strings';

const logger = baseLogger.extend('CreditInsights');

type Navigation = NavigationProp<CrossSellRoutes>;

const SCORE_LANDING = {
  name: 'Landing',
  params: {
    screen: 'HomeTab',
    params: { screen: 'CreditBuilder', params: { focusOnTab: CB_TABS.creditScore } },
  },
};

/** What the page offers: the terms to agree to, and the press that brings the score. */
export function useActivateCreditInsights() {
  const navigation = useNavigation<Navigation>();
  const userId = useAppSelector(selectUserId);
  const documents = useGetUserTermsAndConditionsQuery({ userId });
  const terms = useAppSelector((state) => getCreditScoreRequiredTCsSelect(state, { userId }));
  const [enroll] = useEnrollCreditInsightsMutation();
  const awaitEnrollment = usePollForEnrollment({ enrollment: 'vantu_credit_insights', logger });
  const finishTask = useChecklistOptimisticCacheUpdate();
  const welcome = useWelcome();
  useSkipForOwner();

  const enrollAndWait = useAsyncLoader(
    async (accepted: { name: string; version: number }) => {
      await enroll({ accepted_tcs: [accepted] }).unwrap();
      await awaitEnrollment();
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
      await enrollAndWait({ name: terms.name, version: terms.version });
    } catch (error) {
      logger.error('Unable to enroll in credit insights', { error });
      return navigation.navigate('CreditInsightsErrorScreen', explain(error));
    }
    finishTask('enroll-in-credit-insights');
    await welcome();
  }

  return {
    terms: isDocument(terms) ? terms : undefined,
    isLoadingTerms: documents.isFetching,
    activate,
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

/** Welcomes a customer to their first score, and leads others to it. */
function useWelcome() {
  const navigation = useNavigation<Navigation>();
  const userId = useAppSelector(selectUserId);
  const [readMilestone] = useLazyGetMilestoneByNameQuery();
  return async () => {
    const { data } = await readMilestone({ name: 'CREDIT_SCORE_FTUX', userId });
    const { milestone_id: milestoneId, is_celebrated } = data?.milestone ?? {};
    if (!milestoneId || is_celebrated) return landOn(navigation, SCORE_LANDING);
    landOn(navigation, HOME_LANDING);
    navigation.getParent()?.navigate('CreditBuilderDetail', {
      screen: 'CreditScoreFTUX',
      params: { milestoneId },
    });
  };
}

/** Why there is no score, and what to do. */
function explain(error: unknown): CreditScoreOfferRoutes['CreditInsightsErrorScreen'] {
  if (error instanceof PollingError) {
    return {
      errorTitle: templateTs1('creditInsightsDelayedTitle'),
      errorMessage: templateTs1('creditInsightsDelayedMessage'),
    };
  }
  if (isErrorOfType(error, 403, 'IDENTITY_UNKNOWN')) {
    return { errorMessage: templateTs1('creditInsightsIdentityUnknown') };
  }
  const texts = explainFailure(error);
  return { errorTitle: texts?.headerText, errorMessage: texts?.subheaderText };
}
