import { addStrings } from '@/core/strings/stringTable';

addStrings({
  bankingFeatureNameLinkedAccounts: 'Linked accounts',
  bankingFeatureNameFindATM: 'Find an ATM',

  cashControlSheetHeader: 'Move money',
  cashControlSheetHint: 'Shows all you can do with your money',

  // At the head of the menu
  cashControlV2BannerMultipleUnavailableFeaturesHeader: 'Some features are unavailable',
  cashControlV2BannerSingleUnavailableFeatureHeader: '“${featureName}” is unavailable',
  cashControlV2BannerSubheader: 'We’re working on it. Your money is safe.',
  cashControlV2BannerGetCashSubheader:
    'We’re working on it. Until then, your card gets you cash at any ATM.',
  cashControlV2BannerUnusualActivitySubheader:
    'If your account is overdrawn, add money to use them again. Otherwise, we noticed unusual activity: contact support to continue.',

  // Sections
  cashControlV2SendMoneyTitle: 'Send money',
  cashControlV2MoveMoneyTitle: 'Your money',
  cashControlV2CashAndChecksTitle: 'Cash and checks',
  cashControlV2PayAndBillsTitle: 'Pay and bills',
  cashControlV2ManageTitle: 'Manage',
  cashControlV2GlobalTransferAgeDisclaimer: 'You need to be 18 to send money abroad.',

  // Items
  cashControlV2LinkedAccountsHeader: 'Linked accounts',
  cashControlV2FindAtmHeader: 'Find an ATM',
  cashControlV2AddMoneySubheader: 'From your bank or a debit card',
  cashControlV2MoveMoneySubheader: 'Between your accounts, or to your bank',
  cashControlV2DepositCashSubheader: 'At a register near you',
  cashControlV2GetCashSubheader: 'At a register near you',
  cashControlV2FindAtmSubheader: 'Near you',
  cashControlV2DepositChecksSubheader: 'With a photo',
  cashControlV2MailACheckSubheader: 'We print it and send it',
  cashControlV2DirectDepositSubheader: 'Get paid up to ${earlyDirectDepositDays} days early',
  cashControlV2FennixSubheader: 'Part of your pay, today',
  cashControlV2BillPaySubheader: 'Rent, power, phone and more',
  cashControlV2LinkedAccountsSubheader: 'Your accounts at other banks',
  cashControlV2RecurringTransfersSubheader: 'What moves automatically',

  unavailable: 'Unavailable',
  cashControlV2BonusPointsSubheader: '${bonusPoints} bonus points',
  cashControlV2BonusPointsCapitalizedSubheader: 'Earn ${bonusPoints} bonus points',
  cashControlV2SubheaderWithPointsDivider: '${subheader} · ',

  // What keeps an item from opening
  featureOfflineDialogHeader: '“${productName}” is unavailable',
  featureOfflineDialogPrimaryBody:
    'We’re working on it. No money was moved. Please try again later.',
  featureOfflineBarcodeDialogHeader: 'Cash at a register is unavailable',
  featureOfflineBarcodeWithdrawCashDialogPrimaryBody:
    'We’re working on it. Until then, your card gets you cash at any ATM.',
  featureOfflineDialogButton: 'Got it',
  featureUserAgeRestrictionDialogHeader: 'You need to be 18 to use “${productName}”',
  featureUserPhoneNumberMissingDialogHeader: '“${productName}” needs your phone number',
  featureUserPhoneNumberMissingDialogPrimaryBody:
    'Add a number to your profile first, then open “${productName}” again.',
  featureUserPhoneNumberMissingDialogButton: 'Add a phone number',
});
