import { Box } from 'vantu-ui/atoms/Box';
import { Button } from 'vantu-ui/molecules/button/Button';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useCrossSellEntryPoint } from '@/domain/crossSell/useCrossSellEntryPoint';
import '../strings';

/** The way to the debit card, below the offers that come with it. */
export function DebitRewardsCta() {
  const offerChecking = useCrossSellEntryPoint();
  return (
    <Box marginHorizontal="gutter" marginTop="s" marginBottom="m">
      <Button
        color="productCash"
        onPress={() => void offerChecking({ trigger: 'DEBIT_REWARDS' })}
        analytics={['AddDebitRewardsButton']}
        testID="add-debit-rewards-button"
      >
        {templateTs1('debitRewardsSectionCtaXSell')}
      </Button>
    </Box>
  );
}
