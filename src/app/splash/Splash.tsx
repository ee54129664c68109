import { Box } from 'vantu-ui/atoms/Box';
import { WordmarkView } from 'vantu-ui/atoms/logos';
import { tamloMark } from './tamloMark';

/** Looks like the system's own splash, so that one gives way to the other unseen. */
export const Splash = () => (
  <Box flex={1} alignItems="center" justifyContent="center" backgroundColor="backgroundPrimary">
    <WordmarkView mark={tamloMark} color="productBrandPrimary" height={144} />
  </Box>
);
