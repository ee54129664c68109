import { lazyScreen } from '@/core/navigation/lazyScreen';
import { makeStack } from '@/core/navigation/makeStack';
import { templateTs1 } from '@/core/strings/templateTs1';
import { AccountScreen } from './account/AccountScreen';
import { EditEmailScreen } from './contact/EditEmailScreen';
import { EditPhoneNumberScreen } from './contact/EditPhoneNumberScreen';
import { ProfileChangeDeniedScreen } from './contact/ProfileChangeDeniedScreen';
import { VerifyOTPCodeScreen } from './contact/VerifyOTPCodeScreen';
import { ProfileDetailsScreen } from './details/ProfileDetailsScreen';
import { StatementsScreen, TaxDocumentProductSelectScreen } from './documents/DocumentMenu';
import { BankingStatementsScreen, InvestStatementsScreen } from './documents/StatementsScreens';
import { InvestTaxDocumentsScreen, TaxDocumentsScreen } from './documents/TaxDocumentsPage';
import { ChangePasscodeScreen } from './edit/ChangePasscodeScreen';
import { ChangeUsernameScreen } from './edit/ChangeUsernameScreen';
import { EditAddressScreen } from './edit/EditAddressScreen';
import { EditFirstLastNameScreen } from './edit/EditFirstLastNameScreen';
import { EditEmployerAddressScreen } from './employer/EditEmployerAddressScreen';
import { EditEmployerAddressSelectionScreen } from './employer/EditEmployerAddressSelectionScreen';
import { FindAnATMInterstitialScreen } from './findAtm/FindAnATMInterstitialScreen';
import { FindAnATMScreen } from './findAtm/FindAnATMScreen';
import {
  CryptoDocumentsScreen,
  InvestDocumentsScreen,
  TermsAndDisclosuresScreen,
} from './legal/LegalDocumentsScreens';
import { NotificationsScreen } from './notifications/NotificationsScreen';
import * as options from './profileScreenOptions';
import { ReferralScreen } from './referral/ReferralScreen';
import type { ProfileRoutes } from './routes';
import './account/strings';

const titled = (title: string) => ({ title });

const CreditCardStatements = lazyScreen(
  () => import('@/modules/creditCard/statements/CreditCardStatementsScreen'),
  'CreditCardStatementsScreen',
);

const CreditCardStatementDocument = lazyScreen(
  () => import('@/modules/creditCard/statements/CreditCardStatementDocumentScreen'),
  'CreditCardStatementDocumentScreen',
);

const PayLaterChatSelectionPage = lazyScreen(
  () => import('@/modules/payLater/help/PayLaterChatSelectionPage'),
  'PayLaterChatSelectionPage',
);

const SupportChat = lazyScreen(
  () => import('@/modules/supportChat/SupportChatProfileScreen'),
  'SupportChatProfileScreen',
);

const SupportChatSelectionPage = lazyScreen(
  () => import('@/modules/supportChat/SupportChatSelectionPage'),
  'SupportChatSelectionPage',
);

/** The customer's account and details, over the tabs. */
export const ProfileAccountStack = makeStack<ProfileRoutes>({
  Account: { screen: AccountScreen, options: titled(templateTs1('accountTitle')) },
  ProfileDetails: {
    screen: ProfileDetailsScreen,
    options: titled(templateTs1('profileDetailsTitle')),
  },
  EditFirstLastName: EditFirstLastNameScreen,
  EditEmail: EditEmailScreen,
  EditPhoneNumber: EditPhoneNumberScreen,
  VerifyOTPCode: VerifyOTPCodeScreen,
  ProfileChangeDenied: { screen: ProfileChangeDeniedScreen, options: { headerShown: false } },
  EditAddress: { screen: EditAddressScreen, options: options.addressOptions },
  EditEmployerAddressSelection: EditEmployerAddressSelectionScreen,
  EditEmployerAddress: {
    screen: EditEmployerAddressScreen,
    options: titled(templateTs1('profileDetailsEmployerAddressScreenHeader')),
  },
  ChangeUsername: { screen: ChangeUsernameScreen, options: options.changeUsernameOptions },
  ChangePasscode: ChangePasscodeScreen,
  Notifications: {
    screen: NotificationsScreen,
    options: options.accountChildOptions(templateTs1('profileNotificationsScreenTitle')),
  },
  Statements: { screen: StatementsScreen, options: titled(templateTs1('statementsTitle')) },
  StatementsBanking: {
    screen: BankingStatementsScreen,
    options: titled(templateTs1('statementsTitle')),
  },
  StatementsInvest: {
    screen: InvestStatementsScreen,
    options: titled(templateTs1('statementsTitle')),
  },
  StatementsCreditCard: {
    screen: CreditCardStatements,
    options: titled(templateTs1('statementsTitle')),
  },
  StatementsCreditCardDocument: CreditCardStatementDocument,
  TaxDocumentProductSelect: {
    screen: TaxDocumentProductSelectScreen,
    options: titled(templateTs1('taxDocumentsTitle')),
  },
  TaxDocuments: { screen: TaxDocumentsScreen, options: titled(templateTs1('taxDocumentsTitle')) },
  InvestTaxDocuments: {
    screen: InvestTaxDocumentsScreen,
    options: titled(templateTs1('taxDocumentsTitle')),
  },
  TermsAndDisclosures: {
    screen: TermsAndDisclosuresScreen,
    options: titled(templateTs1('legalDocumentsTitle')),
  },
  CryptoDocuments: {
    screen: CryptoDocumentsScreen,
    options: titled(templateTs1('cryptoDocuments')),
  },
  InvestDocuments: {
    screen: InvestDocumentsScreen,
    options: titled(templateTs1('investDocuments')),
  },
  PayLaterChatSelectionPage,
  SupportChat: { screen: SupportChat, options: { animation: 'slide_from_bottom' } },
  SupportChatSelectionPage,
  Referral: { screen: ReferralScreen, options: options.referralOptions },
  FindAnATMInterstitial: {
    screen: FindAnATMInterstitialScreen,
    options: options.findAnATMInterstitialOptions,
  },
  FindAnATM: { screen: FindAnATMScreen, options: titled(templateTs1('navigationFindAnATMTitle')) },
});
