import { addStrings } from '@/core/strings/stringTable';

addStrings({
  linkedAccountsBanksTitle: 'Bank accounts',
  linkedAccountsCardsTitle: 'Debit cards',
  linkedAccountsNoBanks: 'Link an account at another bank to move money to and from it for free.',
  linkedAccountsNoCards: 'You haven’t saved a debit card.',
  linkedAccountsLoadFailedTitle: 'We couldn’t load your linked accounts',

  linkedAccountsUnlinkButton: 'Remove',
  linkedAccountsVerificationRequired: 'Verify',
  linkedAccountsPendingVerification: 'Pending',
  linkedAccountsPendingVerificationHeader: 'We’re still checking this account',
  linkedAccountsPendingVerificationSubHeader:
    'That takes up to three business days, and you don’t have to do anything. You can move money with it as soon as we’re done.',

  unlinkAccountSheetRemoveText: 'Remove this account?',
  unlinkAccountSheetRemoveHelperText:
    'You won’t be able to move money with ${accountName} ending in ${accountNumberLastFour} until you link it again. Recurring transfers to and from it end too.',
  unlinkUnnumberedAccountHelperText:
    'You won’t be able to move money with ${accountName} until you link it again. Recurring transfers to and from it end too.',
  unlinkAccountSuccessToastMessage: 'Account removed',
  unlinkWalletDeviceSheetRemoveText: 'Remove the card ending in ${walletDeviceNumberLastFour}?',
  unlinkWalletDeviceSheetRemoveHelperText: 'You won’t be able to use it for ${userEnrollments}.',
  unlinkWalletDeviceSheetRemoveVantuCash: 'transfers',
  unlinkWalletDeviceSheetRemoveVantuLoans: 'loan payments',
  unlinkWalletDeviceSheetRemoveAnd: 'or',
  unlinkWalletDeviceSheetRemoveTamlo: 'your Tamlo wallet',
  unlinkWalletDeviceSuccessToastMessage:
    '${walletDeviceName} ending in ${walletDeviceNumberLastFour} removed',

  unlinkAccountCreditLineUnableHeader: 'This account backs your credit line',
  unlinkAccountCreditLineUnableSubHeader:
    'It has to stay linked while the credit line is open. Contact us to put another account in its place.',
  financialDeviceUnlinkUnableHeader: 'We can’t remove this account',
  financialDeviceUnlinkUnableBodyDefault:
    'A payment may still depend on it. Try again once that is done, or contact us.',

  linkedAccountVerificationInfoHeader: 'This account isn’t confirmed yet',
  linkedAccountVerificationInfoSubheader:
    'We make sure that the account is yours, usually with two small deposits. That takes up to three business days.',
  linkedAccountVerificationInfoContinue: 'Confirm the deposits',
  linkedAccountVerificationInfoDone: 'OK',
});
