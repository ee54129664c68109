import type { AddressType } from '@/core/profile/types';
import type { ContactEditError, VerifyOTPCodeParams } from '@/domain/profile/contactTypes';
import type { CreditCardStatementsRoutes } from '@/modules/creditCard/statements/routes';
import type { SupportChatRoutes } from '@/modules/supportChat/routes';

type ContactEditParams = {
  errorType?: ContactEditError;
  /** The address or number that the passcode was given for, and that takes another code now. */
  confirmedFor?: string;
};

/** What opens over the tabs. Any screen opens one with `navigate('Profile', { screen, params })`. */
export type ProfileRoutes = CreditCardStatementsRoutes &
  SupportChatRoutes & {
    Account: undefined;
    ProfileDetails: undefined;

    EditFirstLastName: undefined;
    EditEmail: ContactEditParams | undefined;
    EditPhoneNumber: ContactEditParams | undefined;
    VerifyOTPCode: VerifyOTPCodeParams;
    ProfileChangeDenied: undefined;
    EditAddress: { type?: AddressType } | undefined;
    EditEmployerAddressSelection: undefined;
    EditEmployerAddress: undefined;
    ChangeUsername: { username?: string };
    ChangePasscode: undefined;

    FindAnATMInterstitial: { isModal: boolean };
    FindAnATM: { isModal?: boolean } | undefined;

    Statements: undefined;
    StatementsBanking: undefined;
    StatementsInvest: undefined;
    TaxDocumentProductSelect: undefined;
    TaxDocuments: undefined;
    InvestTaxDocuments: undefined;
    Notifications: undefined;
    TermsAndDisclosures: undefined;
    CryptoDocuments: undefined;
    InvestDocuments: undefined;
    /** About one loan, or about whichever the customer means. */
    PayLaterChatSelectionPage: { origin: string; loanId?: string };
    Referral: { isModal?: boolean; product?: string } | undefined;
  };

export type ProfileTabRoutes = { ProfileLanding: undefined };
