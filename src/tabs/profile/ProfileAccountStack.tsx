import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { baseNavigationHeaderOptions } from '@/core/header/navigationHeader';
import { lazyScreen } from '@/core/navigation/lazyScreen';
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

/** Pages that say what they ask in a heading of their own. */
const UNTITLED = titled(' ');

const CreditCardStatements = lazyScreen(() =>
  import('@/modules/creditCard/statements/CreditCardStatementsScreen').then(
    (module) => module.CreditCardStatementsScreen,
  ),
);

const CreditCardStatementDocument = lazyScreen(() =>
  import('@/modules/creditCard/statements/CreditCardStatementDocumentScreen').then(
    (module) => module.CreditCardStatementDocumentScreen,
  ),
);

const Stack = createNativeStackNavigator<ProfileRoutes>();

/** The customer's account and details, over the tabs. */
export const ProfileAccountStack = () => (
  <Stack.Navigator
    initialRouteName="Account"
    screenOptions={{ header: baseNavigationHeaderOptions, ...UNTITLED }}
  >
    <Stack.Screen
      name="Account"
      component={AccountScreen}
      options={titled(templateTs1('accountTitle'))}
    />
    <Stack.Screen
      name="ProfileDetails"
      component={ProfileDetailsScreen}
      options={titled(templateTs1('profileDetailsTitle'))}
    />

    <Stack.Screen name="EditFirstLastName" component={EditFirstLastNameScreen} />
    <Stack.Screen name="EditEmail" component={EditEmailScreen} />
    <Stack.Screen name="EditPhoneNumber" component={EditPhoneNumberScreen} />
    <Stack.Screen name="VerifyOTPCode" component={VerifyOTPCodeScreen} />
    <Stack.Screen
      name="ProfileChangeDenied"
      component={ProfileChangeDeniedScreen}
      options={{ headerShown: false }}
    />
    <Stack.Screen
      name="EditAddress"
      component={EditAddressScreen}
      options={options.addressOptions}
    />
    <Stack.Screen
      name="EditEmployerAddressSelection"
      component={EditEmployerAddressSelectionScreen}
    />
    <Stack.Screen
      name="EditEmployerAddress"
      component={EditEmployerAddressScreen}
      options={titled(templateTs1('profileDetailsEmployerAddressScreenHeader'))}
    />
    <Stack.Screen
      name="ChangeUsername"
      component={ChangeUsernameScreen}
      options={options.changeUsernameOptions}
    />
    <Stack.Screen name="ChangePasscode" component={ChangePasscodeScreen} />

    <Stack.Screen
      name="Notifications"
      component={NotificationsScreen}
      options={options.accountChildOptions(templateTs1('profileNotificationsScreenTitle'))}
    />
    <Stack.Screen
      name="Statements"
      component={StatementsScreen}
      options={titled(templateTs1('statementsTitle'))}
    />
    <Stack.Screen
      name="StatementsBanking"
      component={BankingStatementsScreen}
      options={titled(templateTs1('statementsTitle'))}
    />
    <Stack.Screen
      name="StatementsInvest"
      component={InvestStatementsScreen}
      options={titled(templateTs1('statementsTitle'))}
    />
    <Stack.Screen
      name="StatementsCreditCard"
      component={CreditCardStatements}
      options={titled(templateTs1('statementsTitle'))}
    />
    <Stack.Screen name="StatementsCreditCardDocument" component={CreditCardStatementDocument} />
    <Stack.Screen
      name="TaxDocumentProductSelect"
      component={TaxDocumentProductSelectScreen}
      options={titled(templateTs1('taxDocumentsTitle'))}
    />
    <Stack.Screen
      name="TaxDocuments"
      component={TaxDocumentsScreen}
      options={titled(templateTs1('taxDocumentsTitle'))}
    />
    <Stack.Screen
      name="InvestTaxDocuments"
      component={InvestTaxDocumentsScreen}
      options={titled(templateTs1('taxDocumentsTitle'))}
    />
    <Stack.Screen
      name="TermsAndDisclosures"
      component={TermsAndDisclosuresScreen}
      options={titled(templateTs1('legalDocumentsTitle'))}
    />
    <Stack.Screen
      name="CryptoDocuments"
      component={CryptoDocumentsScreen}
      options={titled(templateTs1('cryptoDocuments'))}
    />
    <Stack.Screen
      name="InvestDocuments"
      component={InvestDocumentsScreen}
      options={titled(templateTs1('investDocuments'))}
    />

    <Stack.Screen name="Referral" component={ReferralScreen} options={options.referralOptions} />
    <Stack.Screen
      name="FindAnATMInterstitial"
      component={FindAnATMInterstitialScreen}
      options={options.findAnATMInterstitialOptions}
    />
    <Stack.Screen
      name="FindAnATM"
      component={FindAnATMScreen}
      options={titled(templateTs1('navigationFindAnATMTitle'))}
    />
  </Stack.Navigator>
);
