/*
 * Submits the card number and CVC from the VGS form fields along with the LINK_CARD command, and
 * returns the body of the reply. A reply without a body becomes an ActivateRetailCardLinkError,
 * the one type of error that useLinkStoreCard keeps as a refusal.
 */
import { useVgsSubmitData } from '@/core/cardData/VGSProvider';
import { VGSEndpointPaths } from '@/core/cardData/vgsPaths';
import type { VgsFormField } from '@/core/cardData/vgsService';
import type { OnboardingArguments, OnboardingReply } from '@/domain/onboarding/endpoints';
import { ActivateRetailCardLinkError } from '@/domain/onboarding/onboardingErrors';

const FIELDS: VgsFormField[] = ['CARD_NUMBER', 'CARD_CVC'];

type Submission = {
  /** The access token. */
  token: string;
  body: OnboardingArguments<'LINK_CARD'>;
};

/** Gives a function that has the vault send the card that was typed. */
export function useSubmitOnboardingLinkRetailCardVGSData() {
  const { submit } = useVgsSubmitData({ service: 'ZARROW', formFields: FIELDS });
  return async ({ token, body }: Submission): Promise<OnboardingReply<'LINK_CARD'>> => {
    const reply = await submit(VGSEndpointPaths.ONBOARDING, token, {
      command_name: 'LINK_CARD',
      ...body,
    });
    // The reply may lack an error as well; the thrown one then carries an undefined type.
    if (!reply.body)
      throw new ActivateRetailCardLinkError('VGS LINK_CARD Failed', reply.error?.type);
    return reply.body as OnboardingReply<'LINK_CARD'>;
  };
}
