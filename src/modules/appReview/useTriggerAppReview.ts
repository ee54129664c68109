import { useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';
import { useAnalyticsTrack } from '@/core/analytics/useAnalyticsTrack';
import { isTimestampWithinDays } from '@/core/dates/dateArithmetic';
import { useBooleanFlag } from '@/core/flags/booleanFlags';
import { useNumericFlag } from '@/core/flags/numericFlags';
import { getItemFromAsyncStorage, setItemInAsyncStorage } from '@/core/storage/asyncStorage';
import { useBrazeContentCardOffer } from '@/domain/engagement/useBrazeContentCardOffer';
import { storeReview } from '@/platform/storeReview';
import { logger } from './logger';

/** Milliseconds since the epoch. It counts for the device, whoever uses it. */
const LAST_REQUEST_KEY = 'IN_APP_REVIEW_LAST_REQUEST_TIME';

/** Gives the function that asks for a review of the app, when a campaign wants one. */
export function useTriggerAppReview(): () => void {
  const track = useAnalyticsTrack();
  const skipsDialog = useBooleanFlag('skip-in-app-review-prompt');
  const openDialog = useOpenReviewDialog();

  const loadPrompt = useBrazeContentCardOffer('app_review_prompt', () => {
    if (!skipsDialog) return void openDialog();
    void track('AppReviewPrompt', { native: true });
    void requestNativeReview();
  });
  const loadNativePrompt = useBrazeContentCardOffer('app_review_native_prompt', () => {
    void track('AppReviewNativePrompt');
    void requestNativeReview();
  });

  return useCallback(() => {
    void loadPrompt();
    void loadNativePrompt();
  }, [loadPrompt, loadNativePrompt]);
}

/** Opens our own dialog, unless the customer was asked not long ago. */
function useOpenReviewDialog() {
  const track = useAnalyticsTrack();
  const { navigate, isFocused } = useNavigation();
  const inAppPromptDelayDays = useNumericFlag('in-app-review-cool-down-days');
  return async () => {
    // The campaign's card may come late, and whoever has gone on by then isn't interrupted.
    if (!isFocused()) return;
    const lastRequestDate = await getItemFromAsyncStorage(LAST_REQUEST_KEY);
    const cooldown = isTimestampWithinDays(lastRequestDate, inAppPromptDelayDays);
    void track('AppReviewPrompt', { native: false, cooldown });
    if (cooldown) {
      logger.info('App review prompt not shown because it was requested too recently', {
        lastRequestDate,
        inAppPromptDelayDays,
      });
      return;
    }
    navigate('AppReviewDialog');
    await setItemInAsyncStorage(LAST_REQUEST_KEY, String(Date.now()));
  };
}

const requestNativeReview = () =>
  storeReview
    .RequestInAppReview()
    .catch((error) => logger.error('Native in-app review failed', { error }));
