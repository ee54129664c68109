import * as v from 'valibot';
import { check, matches, required, text } from '@/core/forms/schemas/checks';
import { configurableDobSchema, LEGAL_ADULT_AGE } from '@/core/forms/schemas/dobSchemas';
import { ITIN, SSN_OR_ITIN } from '@/core/forms/schemas/patterns';
import { isDeniedTaxId } from '@/core/forms/schemas/ssnSchemas';
import { templateTs1 } from '@/core/strings/templateTs1';
import '../strings';

const ssnMessage = templateTs1('ssnErrorText');
const dobSchema = configurableDobSchema({
  minAge: LEGAL_ADULT_AGE,
  tooYoungMessage: templateTs1('creditScoreOnboardingTooYoungErrorText', {
    age: LEGAL_ADULT_AGE,
    action: templateTs1('creditScoreOnboardingActionText'),
  }),
});

/** The bureau finds nobody by an ITIN. */
export const identitySchema = v.object({
  ...dobSchema.entries,
  ssnOrItin: v.pipe(
    text,
    required(ssnMessage),
    matches(SSN_OR_ITIN, ssnMessage),
    check('ssnInDenyList', (ssn) => !isDeniedTaxId(ssn) && !ITIN.test(ssn), ssnMessage),
  ),
});

export const identityQuestion = {
  schema: identitySchema,
  ssnLabel: templateTs1('creditScoreOnboardingIdentitySSNInputLabel'),
  helperText: templateTs1('creditScoreOnboardingSSNHelperText'),
};
