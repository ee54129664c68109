import { useCreditBuilderAutoPaySummary } from '@/domain/creditBuilder/useCreditBuilderStatus';
import { useTransferNavigation } from '@/domain/transfers/useTransferNavigation';

/** Opens a transfer to the pocket that autopay draws on. Accounts at other banks are filled elsewhere. */
export function useAddMoneyForAutopay(): (() => void) | undefined {
  const { autoPayAccount, autoPayAccountId } = useCreditBuilderAutoPaySummary();
  const { navToTransfer } = useTransferNavigation({
    transferType: 'external-to-pocket',
    toAccountId: autoPayAccountId,
    accountSelectOptions: { canChangeToAccount: false },
    isModal: false,
  });
  return autoPayAccount?.isPocketAccount ? navToTransfer : undefined;
}
