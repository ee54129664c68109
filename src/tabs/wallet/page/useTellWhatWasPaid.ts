import { useEffect } from 'react';
import { useToast } from 'vantu-ui/organisms/toast/useToast';
import { safeToCurrencyFormat } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { WalletTabRoutes } from '../routes';
import '../strings';

interface WalletNavigation {
  setParams(params: WalletTabRoutes['WalletLanding']): void;
}

/** Says once what a register got, which the customer sees there too. */
export function useTellWhatWasPaid(navigation: WalletNavigation, dollars: number | undefined) {
  const toast = useToast();
  useEffect(() => {
    if (!dollars) return;
    const amount = safeToCurrencyFormat({ value: dollars });
    toast.show({ header: templateTs1('walletPaid', { amount }), product: 'Wallet' });
    navigation.setParams({ transactionAmount: undefined });
  }, [dollars, navigation, toast]);
}
