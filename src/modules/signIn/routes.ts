export type SignInRoutes = {
  Welcome: undefined;
  /** An empty phone number leaves the field empty. */
  StartPhonePasswordless: { phoneNumber: string };
  StartEmailPasswordless: undefined;
  /** When the code was sent, in milliseconds since the epoch. */
  CompletePhonePasswordless: { codeSentAt: number };
  CompleteEmailPasswordless: undefined;
  LoginWithPasscode: undefined;
};

export type PasscodeSignInRoutes = { PasscodeSignIn: undefined };

declare global {
  namespace ReactNavigation {
    interface RootParamList extends SignInRoutes, PasscodeSignInRoutes {}
  }
}
