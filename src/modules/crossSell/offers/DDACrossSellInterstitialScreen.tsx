import { templateTs1 } from '@/core/strings/templateTs1';
import { useGetDDATermsAndConditions } from '@/domain/crossSell/checkingTerms';
import { GetDDAInterstitialDefault } from './GetDDAInterstitialDefault';
import { useDefaultEntryPoint, useOffer } from './useOffer';
import './strings';

/** Offers the checking account to customers of any product. */
export function DDACrossSellInterstitialScreen() {
  useDefaultEntryPoint('DISCOVER_MORE_BANKING');
  const { termsAndConditions, isLoading } = useGetDDATermsAndConditions();
  const { start, isStarting } = useOffer({ isLoading });
  return (
    <GetDDAInterstitialDefault
      headerTitle={templateTs1('ddaCrossSellTitle')}
      headerSubtitle={templateTs1('ddaCrossSellSubtitle')}
      termsAndConditions={termsAndConditions}
      onContinue={start}
      primaryButtonLoading={isStarting}
    />
  );
}
