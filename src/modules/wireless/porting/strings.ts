import { addStrings } from '@/core/strings/stringTable';
import '@/core/strings/commonStrings';

addStrings({
  wirelessNumberConfirmationTitle: 'Bring your number with you?',
  wirelessNumberConfirmationSubtitle:
    'It keeps working with your old carrier until it’s here. You haven’t been charged yet.',
  wirelessNumberConfirmationTryAgainTitle: 'Check your number',
  wirelessNumberConfirmationTryAgainSubtitle:
    'The transfer didn’t go through. Fix what’s wrong, and we’ll ask your old carrier again. This costs nothing.',
  wirelessNumberConfirmationPhoneLabel: 'Your phone number',
  wirelessNumberConfirmationCarrierPlaceholder: 'Your current carrier',
  wirelessNumberConfirmationKeepButton: 'Keep this number',
  wirelessNumberConfirmationNewButton: 'Get a new number instead',
  wirelessNumberUnknownHeader: 'We’re not sure your number was saved',
  wirelessNumberErrorHeader: 'We couldn’t save your number',
  wirelessNumberErrorBody:
    'You weren’t charged, and your number stays where it is. Please try again in a moment.',

  wirelessCarriersLoadFailed: 'We couldn’t load the carriers.',
  wirelessCurrentCarrierBottomSheetTitle: 'Who is your current carrier?',
  wirelessCurrentCarrierBottomSheetSearchPlaceholder: 'Search for your carrier',
  wirelessCurrentCarrierBottomSheetNothingFound:
    'No carrier by that name. Your bill says what yours is called.',

  wirelessEditCarrierTitle: 'Change your carrier',
  wirelessEditCarrierSubtitle: 'The one that has ${phoneNumber} now.',
  wirelessEditCarrierControlCarrierPlaceholder: 'Your current carrier',
  wirelessEditCarrierSaveButton: 'Save',
  wirelessEditCarrierLoadFailed: 'We couldn’t load your number',
  wirelessEditCarrierBulletPlatterTitle: 'Before you switch',
  wirelessEditCarrierCancelDisclaimerTitle: 'Don’t cancel your old plan yet',
  wirelessEditCarrierCancelDisclaimerSubtitle:
    'Your number can only be transferred while it’s active there.',
  wirelessEditCarrierUnlockedDeviceDisclaimerTitle: 'Your phone must be unlocked',
  wirelessEditCarrierUnlockedDeviceDisclaimerSubtitle:
    'A locked phone works with one carrier only.',
  wirelessEditCarrierLearnHowToCheckDeviceLock: 'See how to check',

  wirelessCarrierLockInfoTitle: 'Is your phone unlocked?',
  wirelessCarrierLockInfoSubtitle: 'An unlocked phone works with any carrier. To find out:',
  wirelessCarrierLockInfoStep1: 'Open your phone’s settings and choose “Network & internet”.',
  wirelessCarrierLockInfoStep2: 'Look for “SIM lock”, or search the settings for “carrier lock”.',
  wirelessCarrierLockInfoStep3:
    'If it says that your phone is locked, ask your carrier to unlock it.',
});
