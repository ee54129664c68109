import { Box } from 'vantu-ui/atoms/Box';
import { LoaderDots } from 'vantu-ui/molecules/LoaderDots';
import { Confirmation } from 'vantu-ui/templates/Confirmation';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useContinueTransfer } from './useContinueTransfer';
import '../strings';

/** Between the desk's money and the transfer that it is for. */
export function QuilletGlobalTransferLoadingScreen() {
  useContinueTransfer();
  return (
    <Confirmation
      icon="CashControlGlobalTransfer"
      product="Cash"
      title={templateTs1('quilletTransferPaidTitle')}
      subtitle={templateTs1('quilletTransferLoadingSubtitle')}
      testID="quillet-global-transfer-loading"
    >
      <Box
        alignItems="center"
        marginVertical="xl"
        accessible
        accessibilityRole="progressbar"
        accessibilityLabel={templateTs1('screenLoading')}
      >
        <LoaderDots size={20} testID="quillet-global-transfer-loading-dots" />
      </Box>
    </Confirmation>
  );
}
