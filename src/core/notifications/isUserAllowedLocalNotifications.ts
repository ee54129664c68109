import {
  commsSubscriptionsApi,
  selectUserMarketingNotificationPermissions,
} from '@/core/comms/commsSubscriptionsApi';
import { checkAppPermission } from '@/core/device/appPermissions';
import { selectUserCanUseCommsPushSubscription } from '@/core/profile/profileFeatureSelectors';
import { profileQueries } from '@/core/profile/profileQueries';
import { config } from '@/core/settings/config';
import { vantuStore } from '@/core/store/vantuStore';
import { CUSTOM_PERMISSIONS } from '@/platform/permissions/AppPermission';
import { logger } from './logger';

/** Whether the system lets the app notify, and the customer wants to hear of offers. */
export async function isUserAllowedLocalNotifications(userId: string): Promise<boolean> {
  const notificationStatus = await checkAppPermission(CUSTOM_PERMISSIONS.NOTIFICATIONS);
  if (notificationStatus !== 'granted') {
    logger.info('System notification authorization check failed', { notificationStatus });
    return false;
  }
  const isAllowed = await checkUserMarketingPermissions(userId).catch((error) => {
    logger.error('Error checking marketing permissions:', { error });
    return false;
  });
  logger.info(
    isAllowed
      ? 'All permission checks passed - user is allowed local notifications'
      : 'User marketing permissions check failed',
  );
  return isAllowed;
}

/** The customer may have opted out on another device. */
const AFRESH = { subscribe: false, forceRefetch: true };

async function checkUserMarketingPermissions(userId: string): Promise<boolean> {
  logger.info('Performing marketing permission check - userId:', { userId });
  const { dispatch, getState } = vantuStore.store;
  const { getCommsSubscriptionPreferences, getBrazeSubscriptionGroupStatus } =
    commsSubscriptionsApi.endpoints;
  await dispatch(
    profileQueries.endpoints.getProfileFeatureFlags.initiate({ userId }, { subscribe: false }),
  ).unwrap();
  if (selectUserCanUseCommsPushSubscription(getState())) {
    await dispatch(getCommsSubscriptionPreferences.initiate({ userId }, AFRESH)).unwrap();
  } else {
    const subscriptionGroupId = config.BRAZE_MARKETING_SUBSCRIPTION_GROUP_ID;
    await dispatch(
      getBrazeSubscriptionGroupStatus.initiate({ userId, subscriptionGroupId }, AFRESH),
    ).unwrap();
  }
  const isSubscribed = selectUserMarketingNotificationPermissions(userId)(getState());
  logger.info(
    isSubscribed
      ? 'Confirmed user is subscribed to marketing notifications'
      : 'User does not have marketing notification permissions enabled',
  );
  return isSubscribed;
}
