import { WordmarkView } from 'vantu-ui/atoms/logos';
import { vostrelWordmark } from 'vantu-ui/icons/wordmarks';

/** Who lends the money. The text beside it doesn't say the name. */
export const VostrelLogo = () => (
  <WordmarkView mark={vostrelWordmark} color="contentPrimary" height={13} label="Vostrel" />
);
