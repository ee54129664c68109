/*
 * Hands what a link says over to the onboarding slice, and the credit card flow to a slice of its
 * own. Link routes call it with the params they have read; a referral is added only when its code,
 * campaign and product are all there.
 */
import type { LinkHandover } from '@/core/onboarding/OnboardingState';
import { updatePartnerHandover } from '@/core/onboarding/onboardingSlice';
import { updateCreditCardApplicationFlow } from '@/domain/creditCard/application/creditCardOnboardingSlice';
import type { CreditCardApplicationFlow } from '@/domain/creditCard/application/endpoints';
import type { LinkDispatch } from './LinkContext';

type Referral = { productIntent?: string; referralCode?: string; campaignId?: string };

type DeepLinkParams = Omit<LinkHandover, 'referralDetails'> &
  Omit<Referral, 'productIntent'> & { creditCardApplicationFlow?: CreditCardApplicationFlow };

/** A referral counts only whole. */
export const shouldUpdateReferralDetails = <Link extends Referral>(
  link: Link,
): link is Link & { [Name in keyof Referral]-?: NonNullable<Link[Name]> } =>
  !!link.referralCode && !!link.campaignId && !!link.productIntent;

/** Notes what a link says for the onboarding that it opens. A value that it leaves empty counts too. */
export const updateStateWithDeepLinkParams =
  (dispatch: LinkDispatch) =>
  ({ referralCode, campaignId, ...params }: DeepLinkParams) => {
    // `productIntent` stays in the handover even when the referral is incomplete; only the code
    // and campaign are dropped then.
    const { creditCardApplicationFlow, ...handover } = params;
    const referral = { referralCode, campaignId, productIntent: params.productIntent };
    dispatch(
      updatePartnerHandover(
        shouldUpdateReferralDetails(referral)
          ? {
              ...handover,
              referralDetails: {
                referralCode: referral.referralCode,
                campaignId: referral.campaignId,
              },
            }
          : handover,
      ),
    );
    // Asks for the key, not the value: a caller that passes undefined overwrites the earlier flow,
    // one that leaves the key out doesn't touch it.
    if ('creditCardApplicationFlow' in params) {
      dispatch(updateCreditCardApplicationFlow(creditCardApplicationFlow));
    }
  };
