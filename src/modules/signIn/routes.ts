import type { PasscodeResetLastFourStatus } from '@/domain/authUser/endpoints';
import type { ContactRecoveryRoutes } from '@/tabs/profile/contactRecovery/routes';
import type { SignedOutChatRoutes } from '../supportChat/routes';
import type { PartnerSignInRoutes } from './partner/routes';
import type { AccountRecoveryStackRoutes } from './recovery/routes';

type OwnRoutes = {
  Welcome: undefined;
  /** An empty phone number leaves the field empty. `lastFour` reminds of the one that the customer has. */
  StartPhonePasswordless: { phoneNumber: string; lastFour?: string };
  StartEmailPasswordless: undefined;
  /** When the code was sent, in milliseconds since the epoch. */
  CompletePhonePasswordless: { codeSentAt: number };
  CompleteEmailPasswordless: undefined;
  /** `inAccountRecovery` is for whoever wanted a new account, and has one. */
  LoginWithPasscode: { inAccountRecovery?: boolean } | undefined;
  SetPasscode: { inAccountRecovery?: boolean } | undefined;
  VerifyTaxId: { userId: string };

  ExistingAccount: undefined;
  ExistingAccountVerifySSN: undefined;
  LegacyLoanUser: undefined;

  /** `codeSentAt` is when the first link was sent, in milliseconds since the epoch. */
  StartMagicLinkStepUp: { email: string; codeSentAt: number; intent?: string };
  SignInByApp: undefined;
  MagicLink: { token?: string } | undefined;
  InvalidMagicLink: { title?: string; body?: string } | undefined;

  /** `isProven` once the customer has given here what the token needs; a link's never is. */
  PasscodeReset: { resetToken: string; isProven?: boolean };
  PasscodeResetStart: { status: PasscodeResetLastFourStatus; decisionId: string };
  PasscodeResetStartIdentityVerification: { decisionId: string };
  PasscodeResetDeclined: undefined;
};

export type SignInRoutes = OwnRoutes &
  AccountRecoveryStackRoutes &
  ContactRecoveryRoutes &
  PartnerSignInRoutes &
  SignedOutChatRoutes;

export type PasscodeSignInRoutes = SignedOutChatRoutes & {
  PasscodeSignIn: undefined;

  /** Each leads to the support chat of a customer who has forgotten the passcode. */
  StartPhonePasswordlessSupport: undefined;
  CompletePhonePasswordlessSupport: { phoneNumber: string; codeSentAt: number };
  CompleteEmailPasswordlessSupport: { email: string };
};
