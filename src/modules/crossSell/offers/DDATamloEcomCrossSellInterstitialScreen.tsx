import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { selectTamloVantuCashInterstitialBenefits } from '@/domain/crossSell/offerConstants';
import { GetDDAInterstitialDefault } from './GetDDAInterstitialDefault';
import { useOffer } from './useOffer';
import './strings';

/** Offers the checking account in a partner's checkout, in the back end's words where it has some. */
export function DDATamloEcomCrossSellInterstitialScreen() {
  const { start, isStarting } = useOffer();
  const constants = useAppSelector(selectTamloVantuCashInterstitialBenefits);
  return (
    <GetDDAInterstitialDefault
      headerTitle={constants?.title ?? templateTs1('ddaCrossSellTitle')}
      headerSubtitle={constants?.subtitle ?? templateTs1('ddaCrossSellSubtitle')}
      onContinue={start}
      primaryButtonLoading={isStarting}
      showTamloOnlyInterstitialValues
    />
  );
}
