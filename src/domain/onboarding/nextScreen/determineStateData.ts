import type { OnboardingApplication } from '@/core/onboarding/OnboardingApplication';
import type {
  DDACrossSellEntryPoint,
  OnboardingRecord,
  OnboardingState,
} from '@/core/onboarding/OnboardingState';
import type { Partner } from '@/core/products/partner';
import type { ProductType } from '@/core/products/productTypes';
import type { ProfileUser } from '@/core/profile/types';
import type { AppDispatch } from '@/core/store/createStore';
import type { Applicant } from '../banking/checkingPages';
import type { PosLoanSummary, WhoAmI } from '../endpoints';

/** From what the next screen of an onboarding is decided. Callers fill in what they have. */
export type DetermineStateData = {
  whoAmI?: WhoAmI;
  application?: OnboardingApplication;
  profileUserOnboarding?: ProfileUser;
  /** What the customer came for. */
  productIntent?: ProductType;
  partner?: Partner;
  partnerChannel?: string;
  frontDoorEnabled?: boolean;
  /** Whether each product has an application of its own. */
  hasOwnApplications?: boolean;
  checkingApplicant?: Applicant;
  onboardingFrontDoorState?: OnboardingRecord['onboardingFrontDoorState'];
  /** Where joining the wallet began. */
  tamloEntryPoint?: OnboardingRecord['tamloEntryPoint'];
  /** Set for those who join by its second version. */
  tamloV2EntryPoint?: string;
  DDACrossSellEntryPoint?: DDACrossSellEntryPoint;
  isInDDACrossSellReapply?: boolean;
  hasReviewedEmailScreen?: boolean;
  hasReviewedNameScreen?: boolean;
  /** Set while the customer applies for a credit score alone. */
  creditScoreApplicationId?: string;
  /** The loan that a link named. */
  posLoanId?: string;
  posLoanApplication?: OnboardingApplication;
  posLoan?: PosLoanSummary;
  isCrewlineCrossSell?: boolean;
  isSsnOptional?: boolean;
  /** For those who keep the history of visited pages. */
  signupState?: OnboardingState;
  dispatch?: AppDispatch;
};

/** A screen to open, as navigation takes it. */
export type OnboardingRoute = { name: string; params?: object; key?: string };
