import { Box } from 'vantu-ui/atoms/Box';
import { ThemedImage } from 'vantu-ui/atoms/ThemedImage';

const CASH_REWARDS = require('../../../../assets/images/creditCardFTUX/creditCardFTUXCashRewardsCard.png');
const SPEND = require('../../../../assets/images/creditCardFTUX/creditCardFTUXPlccCard.png');

export const WelcomeFUXHeader = ({ isCashRewards }: { isCashRewards: boolean }) => (
  <Box alignItems="center">
    <ThemedImage source={isCashRewards ? CASH_REWARDS : SPEND} width={270} height={200} />
  </Box>
);
