import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, useCallback, useEffect, useState } from 'react';
import { Button } from 'vantu-ui/molecules/button/Button';
import { Confirmation } from 'vantu-ui/templates/Confirmation';
import { hasNoAnswer } from '@/core/api/apiErrorPredicates';
import { useLatestRef } from '@/core/hooks/useLatestRef';
import { type LoadingText, useLoader } from '@/core/loader/useLoader';
import type { ProductType } from '@/core/products/productTypes';
import { useAppDispatch } from '@/core/store/hooks';
import { hideErrorModal } from '@/core/store/slices/appSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import {
  useGetProduct,
  useGetProductColorsByProductIntent,
} from '@/domain/onboarding/onboardingProducts';
import './strings';

interface Props {
  /** Leads on to another screen when it is done. */
  task: () => Promise<unknown>;
  /** Without it the loader says that things are being got ready. */
  loadingText?: LoadingText;
  failedTitle: string;
  /** Says what went wrong, and what to do next, of failures that the task knows more of. */
  explain?: (error: unknown) => string | undefined;
  /** In place of what the customer came for. */
  productType?: ProductType;
  /** Another way on than a new try. */
  otherWay?: ReactNode;
  testID: string;
}

/** A point of the road where the app works and the customer waits; only a failure shows, with another try. */
export function WaitingStep(props: Props) {
  const { task, loadingText, failedTitle, testID, productType, explain, otherWay } = props;
  const { failure, run } = useTaskOnArrival(task);
  const hasFailed = failure !== undefined;
  const { product } = useGetProduct();
  const { buttonColor, primaryProductColor, productColor } = useGetProductColorsByProductIntent(
    productType ?? product,
  );
  useLoader({
    isLoading: useIsFocused() && !hasFailed,
    variant: 'opaque',
    iconColor: primaryProductColor,
    loadingText: loadingText ?? {
      title: templateTs1('onboardingWaitingTitle'),
      subtitle: templateTs1('onboardingWaitingSubtitle'),
    },
  });
  if (!hasFailed) return null;
  return (
    <Confirmation
      icon="GenericWarningCircle"
      product={productColor}
      title={failedTitle}
      subtitle={
        explain?.(failure.error) ??
        templateTs1(
          hasNoAnswer(failure.error)
            ? 'onboardingWaitingNoAnswerSubtitle'
            : 'onboardingWaitingFailedSubtitle',
        )
      }
      footer={
        <>
          <Button
            color={buttonColor}
            analytics={['OnboardingWaitingRetryButton']}
            onPress={() => void run()}
            testID={`${testID}-retry`}
          >
            {templateTs1('onboardingTryAgain')}
          </Button>
          {otherWay}
        </>
      }
      testID={`${testID}-failed`}
    />
  );
}

function useTaskOnArrival(task: () => Promise<unknown>) {
  const latestTask = useLatestRef(task);
  const dispatch = useAppDispatch();
  const [failure, setFailure] = useState<{ error: unknown }>();
  const run = useCallback(async () => {
    setFailure(undefined);
    try {
      await latestTask.current();
    } catch (error) {
      // The page tells of it itself, in place of the request's own message.
      dispatch(hideErrorModal());
      setFailure({ error });
    }
  }, [latestTask, dispatch]);
  useEffect(() => void run(), [run]);
  return { failure, run };
}
