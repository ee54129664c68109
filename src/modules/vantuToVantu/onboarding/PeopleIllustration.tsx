import { Box } from 'vantu-ui/atoms/Box';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { CircleWell } from 'vantu-ui/molecules/CircleWell';
import type { ColorKey } from 'vantu-ui/theme/colors';

const Person = ({ colors }: { colors: ColorKey[] }) => (
  <CircleWell size="huge" color={{ colors }}>
    <VANTUIcon name="AccountProfile" color="white" />
  </CircleWell>
);

/** Money between two people. */
export const PeopleIllustration = ({ height }: { height: number }) => (
  <Box
    height={height}
    flexDirection="row"
    alignItems="center"
    justifyContent="center"
    gap="m"
    aria-hidden
  >
    <Person colors={['accentH', 'accentHDark']} />
    <CircleWell size="interstitial_2" color={{ colors: ['azure', 'productCashDark'] }}>
      <VANTUIcon name="GenericMoney" size="xxl" color="white" />
    </CircleWell>
    <Person colors={['accentD', 'accentDDark']} />
  </Box>
);
