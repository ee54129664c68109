import type { PlacePrediction } from './placeReplies';

/** A suggestion under an address that is being typed. */
export type AddressPrediction = {
  id: string;
  header: string;
  subheader?: string;
  /** Shown as a link, for instance to type the address in full. */
  isDefault: boolean;
};

export const parsePrediction = ({
  place_id,
  structured_formatting,
}: PlacePrediction): AddressPrediction => ({
  id: place_id,
  header: structured_formatting?.main_text ?? '',
  subheader: structured_formatting?.secondary_text,
  isDefault: false,
});
