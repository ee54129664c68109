import type { NavigatorScreenParams } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import type { ProductType } from '@/core/products/productTypes';

export type AuthForOnboardingRoutes = {
  OnboardingStartPasswordless: {
    productType?: ProductType;
    prefilledPhoneNumber?: string;
    showTOSAndPrivacyPolicies?: boolean;
  };
  /** The number as the customer typed it. */
  OnboardingCompletePasswordless: { phoneNumber: string; productType?: ProductType };
  OnboardingExistingAuthProfileInterstitial: {
    hasPasscode?: boolean;
    /** The last four digits of the tax id prove whose the account is. */
    hasSsnIdentity?: boolean;
  };
  OnboardingExistingAuthProfileWithPasscode: undefined;
  OnboardingExistingAuthProfileNoPasscode: undefined;
};

export type AuthForOnboardingNavigation = NativeStackNavigationProp<AuthForOnboardingRoutes>;

/** What a product's stack gives its route "AuthForOnboarding". */
export type AuthForOnboardingParams = Partial<NavigatorScreenParams<AuthForOnboardingRoutes>> & {
  /** Where the sign-in stands in the product's onboarding; counted from 0. */
  step: number;
  totalSteps: number;
  prefilledPhoneNumber?: string;
};
