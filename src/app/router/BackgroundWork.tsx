import { useContext, useEffect, useEffectEvent, useRef } from 'react';
import { useToast } from 'vantu-ui/organisms/toast/useToast';
import { useAnalyticsTrack } from '@/core/analytics/useAnalyticsTrack';
import { useSendAnalytics } from '@/core/analytics/useSendAnalytics';
import { Extras } from '@/core/boundary/Boundary';
import { useKeepEnrollments } from '@/core/enrollments/useKeepEnrollments';
import { useAwaitProducts } from '@/core/enrollments/useProductsToCome';
import { FeatureFlagContext } from '@/core/flags/FeatureFlagProvider';
import { useJsonFlag } from '@/core/flags/jsonFlags';
import { useLazyGetLDFlag } from '@/core/flags/useLDFlag';
import { baseLogger } from '@/core/logger/baseLogger';
import { SAMPLE_RATE_KEY } from '@/core/monitoring/monitoring';
import { useMonitor } from '@/core/monitoring/useMonitor';
import { lazyScreen } from '@/core/navigation/lazyScreen';
import { useFocusReturn } from '@/core/navigation/useFocusReturn';
import { useInitializeLocalNotifications } from '@/core/notifications/initializeLocalNotifications';
import { useRequestPushPermission } from '@/core/notifications/useRequestPushPermission';
import { selectIncomingProductIntentForAnalytics } from '@/core/onboarding/onboardingSelectors';
import { useCountSessions } from '@/core/session/sessionCount';
import { setItemInAsyncStorage } from '@/core/storage/asyncStorage';
import { useAppSelector } from '@/core/store/hooks';
import { useIsPlusUser } from '@/domain/bankingUser/useIsPlusUser';
import { useBrazeUserConfig } from '@/domain/engagement/useBrazeUserConfig';
import { useSettleDoubts } from '@/domain/transfers/execution/useSettleDoubts';
import { PageCover } from '@/modules/signIn/returning/PageCover';
import { useBankingDeviceContactsSync } from '@/modules/vantuToVantu/contacts/useBankingDeviceContactsSync';
import { useConfigureDeepLinks } from './links/useConfigureDeepLinks';

const logger = baseLogger.extend('Router');

/** What lives as long as the app, whichever root stack shows. */
export const BackgroundWork = () => (
  <>
    {/* Without it, what it hides would show: the app goes with it. */}
    <PageCover />
    <Extras>
      <Reports />
      <Duties />
      <AutoLogin />
    </Extras>
  </>
);

/** What others hear of the customer, and may tell them. */
function Reports() {
  useSendAnalytics();
  useMonitor();
  useSetDatdogSampleRate();
  useSendOnboardingExperimentDataToAnalytics();
  useRequestPushPermission();
  useBrazeUserConfig();
  useInitializeLocalNotifications();
  useCountSessions();
  useBankingDeviceContactsSync({
    onPriorToAutomaticSync: () =>
      logger.info('Automatic contact syncing with server executing...', { team_tag: 'MONEY' }),
  });
  return null;
}

/** What the customer's own steps lean on. */
function Duties() {
  useAwaitProducts();
  useKeepEnrollments();
  const toast = useToast();
  // Nobody may have seen what became of these.
  useSettleDoubts((header, { ending }) => {
    const isFailure = ending !== 'made' && ending !== 'waiting';
    toast.show({ header, isFailure, product: 'Cash', duration: 10 });
  });
  useConfigureDeepLinks();
  useFocusReturn();
  // Screens that open later find the answer at hand.
  useIsPlusUser({});
  // The chat's part of the store joins with its code.
  const hasChat = useAppSelector(({ supportChat: chat }) =>
    Boolean(chat?.participant ?? chat?.news),
  );
  return hasChat ? <ChatToasts /> : null;
}

/** Tells of a chat that goes on while its screen is closed, whether or not somebody is signed in. */
const ChatToasts = lazyScreen(
  () => import('@/modules/supportChat/ChatToasts'),
  'ChatToasts',
  () => null,
);

/** The condition is written out, because the bundler then leaves the button out of what customers get. */
const AutoLogin =
  __DEV__ || process.env.EXPO_PUBLIC_APP_ENV === 'development'
    ? lazyScreen(
        () => import('@/developerTools/E2EAutoLoginButton'),
        'E2EAutoLoginButton',
        () => null,
      )
    : () => null;

/** Keeps the share of sessions to monitor for the next start, which comes before the flags. */
function useSetDatdogSampleRate() {
  const sampleRate = useJsonFlag('datadog-rum-session-sample-rate');
  const text = sampleRate ? JSON.stringify(sampleRate) : undefined;
  useEffect(() => {
    if (text) void setItemInAsyncStorage(SAMPLE_RATE_KEY, text);
  }, [text]);
}

/** Reports once under which experiments a new customer signs up. */
function useSendOnboardingExperimentDataToAnalytics() {
  const { ldFlagsInitialized } = useContext(FeatureFlagContext);
  const getIsV2Enabled = useLazyGetLDFlag('onboarding-front-door-v2', false);
  const getIsFrontDoorEnabled = useLazyGetLDFlag('onboarding-fe-front-door-enabled', false);
  const getIsEcomV2Enabled = useLazyGetLDFlag('wallet-ecomm-onboarding-v2-enabled', false);
  const incomingProductIntent = useAppSelector(selectIncomingProductIntentForAnalytics);
  const track = useAnalyticsTrack();
  const isSent = useRef(false);

  const send = useEffectEvent(() =>
    track('OnboardingExperimentParamsInitialized', {
      incomingProductIntent,
      isV2Enabled: getIsV2Enabled(),
      isFrontDoorEnabled: getIsFrontDoorEnabled(),
      isEcomV2Enabled: getIsEcomV2Enabled(),
    }),
  );

  // A customer who came without a product in mind has the intent null, which is worth reporting.
  const isReady = ldFlagsInitialized && incomingProductIntent !== undefined;
  useEffect(() => {
    if (!isReady || isSent.current) return;
    isSent.current = true;
    void send();
  }, [isReady]);
}
