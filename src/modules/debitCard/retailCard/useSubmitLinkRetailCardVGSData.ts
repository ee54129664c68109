import { useVgsSubmitData } from '@/core/cardData/VGSProvider';
import { VGSEndpointPaths } from '@/core/cardData/vgsPaths';
import type { VgsFormField } from '@/core/cardData/vgsService';

const FIELDS: VgsFormField[] = ['CARD_NUMBER', 'CARD_CVC'];

type Submission = {
  /** The access token. */
  token: string;
  body: object;
};

/** Gives a function that has the vault send the card that was typed, with a banking command. */
export function useSubmitLinkRetailCardVGSData() {
  const { submit } = useVgsSubmitData({ service: 'ZARROW', formFields: FIELDS });
  return ({ token, body }: Submission) => submit(VGSEndpointPaths.BANKING, token, body);
}
