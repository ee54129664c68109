import { useEffect, useState } from 'react';
import { useLatestRef } from '@/core/hooks/useLatestRef';
import { useModal } from '@/core/hooks/useModal';
import { ApplicationStatus, type TermsReference } from '@/core/onboarding/OnboardingApplication';
import {
  selectApplicationStatus,
  selectIsOrganicOnboardingFlow,
} from '@/core/onboarding/onboardingSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { isApplicationDecisioned } from '@/domain/onboarding/decisions';
import { useOpenOutcome } from '@/domain/onboarding/submission/useOpenOutcome';
import { useStatusWait } from '@/domain/onboarding/submission/useStatusWait';
import { useStepTask } from '@/domain/onboarding/useStepTask';
import { useSubmitOrganic } from './useSubmitOrganic';
import { useSubmitVariousFlows } from './useSubmitVariousFlows';

const SUBMITTED: (ApplicationStatus | undefined)[] = [
  ApplicationStatus.Submitted,
  ApplicationStatus.Pending,
];

/** Submits the application in hand, once, and leads to what is decided. */
export function useReviewSubmission(termsAndConditionDocs: TermsReference[]) {
  const isOrganic = useAppSelector(selectIsOrganicOnboardingFlow);
  const openOutcome = useOpenOutcome();
  const wait = useStatusWait({
    isOver: isApplicationDecisioned,
    onOver: (application) => void openOutcome(application),
  });
  useResumedWait(wait.start);

  const termsDialog = useModal();
  const handleSubmitOrganic = useSubmitOrganic(termsAndConditionDocs);
  const handleSubmitVariousFlows = useSubmitVariousFlows({
    termsAndConditionDocs,
    onTermsFailed: termsDialog.open,
    onSubmitted: wait.start,
  });
  const [submit, isSubmitting] = useStepTask(
    isOrganic ? handleSubmitOrganic : handleSubmitVariousFlows,
  );
  return { submit, isBusy: isSubmitting || wait.isWaiting, termsDialog };
}

/** Whoever comes back before their application is decided has nothing to submit, only to wait. */
function useResumedWait(start: () => void) {
  const status = useAppSelector(selectApplicationStatus);
  const [isResumed] = useState(SUBMITTED.includes(status));
  const latestStart = useLatestRef(start);
  useEffect(() => {
    if (isResumed) latestStart.current();
  }, [isResumed, latestStart]);
}
