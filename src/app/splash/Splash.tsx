import { Box } from 'vantu-ui/atoms/Box';
import { TamloLogo } from 'vantu-ui/atoms/TamloLogo';

/** Looks like the system's own splash, so that one gives way to the other unseen. */
export const Splash = () => (
  <Box flex={1} alignItems="center" justifyContent="center" backgroundColor="backgroundPrimary">
    <TamloLogo color="contentPrimary" height={48} />
  </Box>
);
