import { Box } from 'vantu-ui/atoms/Box';
import { FasterImage } from 'vantu-ui/atoms/FasterImage';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { usePictureFailure } from 'vantu-ui/hooks/usePictureFailure';
import { CircleWell } from 'vantu-ui/molecules/CircleWell';
import type { ColorKey } from 'vantu-ui/theme/colors';
import { getStaticResourceUrl } from '@/core/settings/staticAssets';

/** Money between two people. */
export const PeopleIllustration = () => (
  <Box
    height={130}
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

const Person = ({ colors }: { colors: ColorKey[] }) => (
  <CircleWell size="huge" color={{ colors }}>
    <VANTUIcon name="AccountProfile" color="white" />
  </CircleWell>
);

const SIZE = { width: 368, height: 300 };

/** Comes from the web host; a drawing stands in when it doesn't. */
export function FirstUseImage() {
  const { hasFailed, fail } = usePictureFailure();
  if (hasFailed) return <PeopleIllustration />;
  return (
    <Box alignItems="center" overflow="hidden" aria-hidden>
      <FasterImage
        source={{ url: getStaticResourceUrl('vantu-to-vantu-ftux') }}
        style={SIZE}
        onError={fail}
      />
    </Box>
  );
}
