import {
  BYPASS_AGE_LIMIT_RETAIL,
  configurableDobSchema,
  LEGAL_ADULT_AGE,
  LEGAL_GROVANE_ASSOCIATE_AGE,
} from '@/core/forms/schemas/dobSchemas';
import {
  selectApplicationPersonHomeState,
  selectApplicationProductType,
  selectApplicationReferralPartner,
  selectIsOnboardingRetail,
} from '@/core/onboarding/onboardingSelectors';
import { Partner } from '@/core/products/partner';
import { PRODUCT_TYPES, type ProductType } from '@/core/products/productTypes';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';

/** Who borrows in Mississippi must be older than elsewhere. */
const LEGAL_BORROWING_AGE_MISSISSIPPI = 21;

type Applicant = {
  product?: ProductType;
  partner?: Partner;
  homeState?: string;
  isRetail: boolean;
};

/** From what age someone may apply, and what for. */
export function ageRuleOf({ product, partner, homeState, isRetail }: Applicant) {
  const borrowingAge = homeState === 'MS' ? LEGAL_BORROWING_AGE_MISSISSIPPI : LEGAL_ADULT_AGE;
  if (product === PRODUCT_TYPES.VANTU_CREDIT_BUILDER) {
    return {
      minAge: borrowingAge,
      action: 'dateOfBirthValidationActionTextCreditBuilder',
    } as const;
  }
  if (product === PRODUCT_TYPES.VANTU_POS_LOAN) {
    return { minAge: borrowingAge, action: 'dateOfBirthValidationActionTextPosLoan' } as const;
  }
  const action = 'dateOfBirthValidationActionTextDDA';
  if (partner === Partner.GROVANE_ASSOCIATE || partner === Partner.ORRIN) {
    return { minAge: LEGAL_GROVANE_ASSOCIATE_AGE, action } as const;
  }
  return { minAge: isRetail ? BYPASS_AGE_LIMIT_RETAIL : LEGAL_ADULT_AGE, action } as const;
}

/** The rule for the date of birth on the application in hand. */
export function useDefineDobValidationSchema() {
  const { minAge, action } = ageRuleOf({
    product: useAppSelector(selectApplicationProductType),
    partner: useAppSelector(selectApplicationReferralPartner),
    homeState: useAppSelector(selectApplicationPersonHomeState),
    isRetail: useAppSelector(selectIsOnboardingRetail),
  });
  return configurableDobSchema({
    minAge,
    tooYoungMessage: templateTs1('dateOfBirthTooYoungErrorText', {
      age: minAge,
      action: templateTs1(action),
    }),
  });
}
