/*
 * Types the pages of the Credit Builder application and the params they take, so that `navigate`
 * calls and screen props are checked against one list. The second type nests those pages under a
 * single route, for opening one from outside by `screen` and `params`.
 */
import type { NavigatorScreenParams } from '@react-navigation/native';
import type { CreditBuilderHost } from '@/domain/creditBuilder/onboarding/creditBuilderApplication';
import type { DebitCardRoutes } from '@/modules/bankLinking/debitCard/routes';

/**
 * The union with undefined lets a page be opened without params, so whoever reads them has to
 * allow for none.
 */
type FromHost = { hostScreen?: CreditBuilderHost } | undefined;

/**
 * A type alias, since an interface lacks the implicit index signature that React Navigation's
 * param lists ask for.
 */
export type CreditBuilderOnboardingRoutes = {
  OnboardingCreditBuilderScreen:
    | {
        hostScreen?: CreditBuilderHost;
        /** The card that led here has told what the product is for. */
        isValueProp?: boolean;
      }
    | undefined;
  CreditBuilderHowItWorksScreenV3: undefined;
  CreditBuilderHowItWorksScreenV5: undefined;
  OnboardingCreditBuilderFactaConsentScreen: undefined;
  OnboardingCreditBuilderFactaTextConfirmScreen: undefined;
  CreditBuilderPaymentReviewV4:
    | {
        hostScreen?: CreditBuilderHost;
        /** Added a moment ago. */
        paymentAccountId?: string;
      }
    | undefined;
  PlaidForCreditBuilderScreen: undefined;
  DebitCard: NavigatorScreenParams<DebitCardRoutes> | undefined;
  CreditBuilderGenericErrorScreen: FromHost;
  CreditBuilderDeniedScreen: { declineReason?: string } | undefined;
  UnexpectedApplicationStateScreen: undefined;
  CreditBuilderExitSpeedbumpModal: FromHost;
};

export type CreditBuilderOnboardingStackRoutes = {
  CreditBuilderOnboarding: NavigatorScreenParams<CreditBuilderOnboardingRoutes> | undefined;
};
