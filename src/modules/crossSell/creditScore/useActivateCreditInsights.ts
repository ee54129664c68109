import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { isErrorOfType } from '@/core/api/apiErrorPredicates';
import { explainFailure } from '@/core/api/explainFailure';
import { selectIsCreditInsightsUser } from '@/core/enrollments/enrollmentSelectors';
import { usePollForEnrollment } from '@/core/enrollments/usePollForEnrollment';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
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
  const [readMilestone] = useLazyGetMilestoneByNameQuery();
  const runOnce = useOneAtATime();
  useSkipForOwner();

  const enrollAndWait = useAsyncLoader(
    async (accepted: { name: string; version: number }) => {
      await enroll({ accepted_tcs: [accepted] }).unwrap();
      await awaitEnrollment();
      return (await readMilestone({ name: 'CREDIT_SCORE_FTUX', userId })).data?.milestone;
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
      const milestone = await enrollAndWait({ name: terms.name, version: terms.version });
      finishTask('enroll-in-credit-insights');
      if (!milestone || milestone.is_celebrated) return landOn(navigation, SCORE_LANDING);
      landOn(navigation, HOME_LANDING);
      navigation.getParent()?.navigate('CreditBuilderDetail', {
        screen: 'CreditScoreFTUX',
        params: { milestoneId: milestone.milestone_id },
      });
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
  if (isErrorOfType(error, 403, 'IDENTITY_UNKNOWN')) {
    return { errorMessage: templateTs1('creditInsightsIdentityUnknown') };
  }
  const texts = explainFailure(error);
  return { errorTitle: texts?.headerText, errorMessage: texts?.subheaderText };
}
