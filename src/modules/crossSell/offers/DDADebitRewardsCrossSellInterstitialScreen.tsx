import type { RouteProp } from '@react-navigation/native';
import { BodyDisclaimer } from 'vantu-ui/molecules/disclaimers';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useGetDDATermsAndConditions } from '@/domain/crossSell/checkingTerms';
import { selectTamloVantuCashInterstitialBenefitsV2 } from '@/domain/crossSell/offerConstants';
import type { CrossSellRoutes } from '../routes';
import { getDRXSellInterstitialContent } from './debitRewardsContent';
import { OfferPage } from './OfferPage';
import { BankProviderLine, LinkedDisclaimer } from './smallPrint';
import { useOffer } from './useOffer';
import './strings';

interface Props {
  route: RouteProp<CrossSellRoutes, 'DDADebitRewardsCrossSellInterstitial'>;
}

/** Offers the checking account by the cash back that a merchant gives its customers. */
export function DDADebitRewardsCrossSellInterstitialScreen({ route }: Props) {
  const { termsAndConditions, isLoading } = useGetDDATermsAndConditions();
  const { isWaiting, start, isStarting } = useOffer({ isLoading, startLoader: 'translucent' });
  const constants = useAppSelector(selectTamloVantuCashInterstitialBenefitsV2);
  if (isWaiting) return null;

  const content = getDRXSellInterstitialContent(route.params.data, constants?.disclaimer);
  return (
    <OfferPage
      picture="cashBack"
      title={templateTs1('debitRewardsDDACrossSellTitle')}
      subtitle={content.subtitle}
      smallPrint={
        content.disclaimer && (
          <>
            <BodyDisclaimer marginBottom="none">
              <BankProviderLine testID="debit-rewards-xsell-interstitial-disclaimer" />
            </BodyDisclaimer>
            {content.disclaimer.length > 0 ? (
              <LinkedDisclaimer
                parts={content.disclaimer}
                testID="debit-rewards-xsell-interstitial-vantu-promotions-cashback"
              />
            ) : null}
          </>
        )
      }
      terms={termsAndConditions}
      button={{
        label: templateTs1('debitRewardsDDACrossSellButton'),
        analytics: ['DDADebitRewardsCrossSell'],
        onPress: start,
        isBusy: isStarting,
      }}
      testID="debit-rewards-dda-cross-sell-interstitial-screen"
    />
  );
}
