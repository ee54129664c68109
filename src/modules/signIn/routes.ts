export type SignInRoutes = {
  Welcome: undefined;
  StartPhonePasswordless: { phoneNumber: string };
  CompletePhonePasswordless: undefined;
  LoginWithPasscode: undefined;
};

export type PasscodeSignInRoutes = { PasscodeSignIn: undefined };

declare global {
  namespace ReactNavigation {
    interface RootParamList extends SignInRoutes, PasscodeSignInRoutes {}
  }
}
