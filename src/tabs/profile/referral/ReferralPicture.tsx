import { Box } from 'vantu-ui/atoms/Box';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { CircleWell } from 'vantu-ui/molecules/CircleWell';

const HEIGHT = 180;
const CONTAINER_HEIGHT = 200;

const Friend = () => (
  <CircleWell size="interstitial_1" color="productWalletExtraDark">
    <VANTUIcon name="AccountProfile" size="jumbo" color="productWalletLight" />
  </CircleWell>
);

/** Two friends with what they both get between them. */
export const ReferralPicture = () => (
  <Box height={CONTAINER_HEIGHT} alignItems="center" justifyContent="center" aria-hidden>
    <Box height={HEIGHT} flexDirection="row" alignItems="center">
      <Friend />
      <Box marginHorizontal="_marketing_bulletin_ml" marginBottom="jumbo" zIndex={1}>
        <CircleWell
          size="interstitial_2"
          color="productWalletPrimary"
          border={{ borderColor: 'backgroundPrimary' }}
        >
          <VANTUIcon name="GoalsGift" size="jumbo" color="productWalletExtraDark" />
        </CircleWell>
      </Box>
      <Friend />
    </Box>
  </Box>
);
