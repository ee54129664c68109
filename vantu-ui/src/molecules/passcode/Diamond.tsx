import { Box } from '../../atoms/Box';

const SIDE = 14;

export const Diamond = () => (
  <Box
    width={SIDE}
    height={SIDE}
    backgroundColor="backgroundSecondary"
    style={{ transform: [{ rotate: '45deg' }] }}
  />
);
