import { addStrings } from '@/core/strings/stringTable';

addStrings({
  profileNotificationsScreenTitle: 'Notifications',
  profileNotificationsTitle: 'Marketing',
  profileNotificationsMarketingHeader: 'Offers and updates',
  profileNotificationsMarketingSubheader:
    'Push notifications about deals, rewards and what’s new. You’ll always get alerts about your account.',
  profileNotificationsFailed: 'Your settings couldn’t be loaded',
});
