import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { AnalyticsProperties } from '@/platform/analytics';
import type { ReviewFacility } from '@/platform/storeReview';
import { logger } from './logger';

type TrackEvent = (name: string, properties?: AnalyticsProperties) => Promise<unknown>;

/** Whoever gives no more stars is asked what is wrong. */
const LOW_RATING = 3;

/** One showing of the rating dialog, from the first star to the store's own sheet. */
export function useAppReview(
  trackEvent: TrackEvent,
  reviewFacility: ReviewFacility,
  onFinished: () => void,
) {
  const [rating, updateRating] = useState(0);
  const [feedback, setFeedback] = useState<string>();
  const [isFeedbackRequired, setIsFeedbackRequired] = useState(false);
  const [isLoading, setIsLoading] = useState(false);
  const [isFinished, setIsFinished] = useState(false);

  const postRating = async (description?: string) => {
    try {
      await trackEvent('rating: selected', { rating, description });
      logger.debug('Rating posted to Segment', { stars: rating });
    } catch (error) {
      logger.error('Failed to post to Segment', { error });
    }
  };

  const requestReview = async () => {
    logger.info('In-app review requested to the user', { stars: rating });
    try {
      const hasFlowFinishedSuccessfully = await reviewFacility.RequestInAppReview();
      logger.debug('User finished in-app review', { hasFlowFinishedSuccessfully });
    } catch (error) {
      logger.error('Native in-app review failed', { error });
    }
  };

  const rate = async () => {
    if (rating <= LOW_RATING && !isFeedbackRequired) {
      setFeedback('');
      setIsFeedbackRequired(true);
      return;
    }
    logger.info('User rated the app', { stars: rating });
    setIsLoading(true);
    await postRating(feedback);
    await requestReview();
    setIsLoading(false);
    setIsFinished(true);
  };

  const reportDismissal = () => {
    if (isFeedbackRequired) void postRating();
    else void trackEvent('rating: dismissed').catch(() => {});
  };
  useOnUnmount(reportDismissal, { skip: isFinished });

  // Closes the dialog only once its last render knows that nothing was dismissed.
  const finish = useEffectEvent(onFinished);
  useEffect(() => {
    if (isFinished) finish();
  }, [isFinished]);

  return {
    submitEnabled: isFeedbackRequired ? Boolean(feedback) : rating > 0,
    isFeedbackRequired,
    setFeedback,
    feedback,
    isLoading,
    rating,
    updateRating,
    rate,
  };
}

/** Calls the callback of the last render when the component goes, unless that render skipped it. */
function useOnUnmount(callback: () => void, { skip }: { skip: boolean }) {
  const latest = useRef<() => void>(undefined);
  useEffect(() => {
    latest.current = skip ? undefined : callback;
  }, [callback, skip]);
  useEffect(() => () => latest.current?.(), []);
}
