import { Box } from '../../atoms/Box';

const CARDS = ['azure', 'yellow', 'green', 'red'] as const;

/** Cards that look out of a wallet. */
export const WalletMark = () => (
  <Box
    width={46}
    height={34}
    borderRadius={7}
    borderWidth={2}
    borderColor="gray200"
    backgroundColor="gray200"
    overflow="hidden"
    aria-hidden
  >
    {CARDS.map((color) => (
      <Box key={color} height={5} backgroundColor={color} />
    ))}
  </Box>
);
