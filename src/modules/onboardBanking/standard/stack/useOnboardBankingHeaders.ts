import { useBankingHeaders } from '../../useBankingHeaders';
import { HeaderTitleWithProgressIndicator } from './HeaderTitleWithProgressIndicator';
import { canGoBack, getExitModalLabels, hasHeaderTitle } from './headerRules';
import { useExitOnboardBanking } from './useExitOnboardBanking';

export const useOnboardBankingHeaders = () =>
  useBankingHeaders({
    exit: useExitOnboardBanking(),
    canGoBack,
    hasTitle: hasHeaderTitle,
    ProgressTitle: HeaderTitleWithProgressIndicator,
    getExitModalLabels,
    analytics: {
      close: ['OnboardBankingExitButton'],
      confirm: ['OnboardBankingExitConfirmButton'],
      cancel: ['OnboardBankingExitCancelButton'],
    },
  });
