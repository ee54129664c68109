import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useGetDDATermsAndConditions } from '@/domain/crossSell/checkingTerms';
import { selectCrossSellEntryPoint } from '@/domain/crossSell/entryPoint';
import { GetDDAInterstitialDefault } from './GetDDAInterstitialDefault';
import { useDefaultEntryPoint, useOffer } from './useOffer';
import './strings';

/** Offers the checking account to customers of any product. */
export function DDACrossSellInterstitialScreen() {
  useDefaultEntryPoint('DISCOVER_MORE_BANKING');
  const { termsAndConditions, isLoading } = useGetDDATermsAndConditions();
  const { start, isStarting } = useOffer({ isLoading });
  const isForScore =
    useAppSelector(selectCrossSellEntryPoint)?.trigger === 'DISCOVER_TAB_CREDIT_SCORE';
  return (
    <GetDDAInterstitialDefault
      headerTitle={templateTs1(isForScore ? 'ddaCreditScoreTitle' : 'ddaCrossSellTitle')}
      headerSubtitle={templateTs1(isForScore ? 'ddaCreditScoreSubtitle' : 'ddaCrossSellSubtitle')}
      termsAndConditions={termsAndConditions}
      onContinue={start}
      primaryButtonLoading={isStarting}
    />
  );
}
