import { selectIsWalletOnlyUser } from '@/core/enrollments/enrollmentSelectors';
import { safeToCurrencyFormat } from '@/core/format/currency';
import { baseLogger } from '@/core/logger/baseLogger';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useGetDDATermsAndConditions } from '@/domain/crossSell/checkingTerms';
import { selectCrossSellEntryPoint } from '@/domain/crossSell/entryPoint';
import { selectTamloVantuCashInterstitialBenefitsV2 } from '@/domain/crossSell/offerConstants';
import {
  selectPointsLedgerSummary,
  selectWalletTieredBonus,
  usePointsSummary,
  useUserCampaigns,
} from '@/domain/points/pointsApi';
import { getPointsToDollar, POINTS_MIN_REDEMPTION_AMOUNT } from '@/domain/points/pointsValue';
import {
  GetDDAInterstitialDefault,
  GetDDAInterstitialDefaultV2,
} from './GetDDAInterstitialDefault';
import { useHowItWorks } from './useHowItWorks';
import { useDefaultEntryPoint, useOffer } from './useOffer';
import './strings';

const logger = baseLogger.extend('Tamlo to DDA Cross Sell');

/** Offers the checking account to customers of the wallet, whose points it turns into money. */
export function DDACrossSellInterstitialTamloScreen() {
  useDefaultEntryPoint('TAMLO_DEFAULT', { logger });
  const terms = useGetDDATermsAndConditions();
  const points = usePointsSummary();
  const campaigns = useUserCampaigns();
  const { isWaiting, start, isStarting } = useOffer({
    isLoading: terms.isLoading || points.isLoading || campaigns.isLoading,
  });
  const howItWorks = useHowItWorks();
  const trigger = useAppSelector(selectCrossSellEntryPoint)?.trigger;
  const isWalletOnly = useAppSelector(selectIsWalletOnlyUser);
  const constants = useAppSelector(selectTamloVantuCashInterstitialBenefitsV2);
  const balance = useAppSelector(selectPointsLedgerSummary)?.available_balance ?? 0;
  const tieredBonus = useAppSelector(selectWalletTieredBonus)?.title;
  if (isWaiting) return null;

  const offer = {
    termsAndConditions: terms.termsAndConditions,
    onContinue: start,
    primaryButtonLoading: isStarting,
    tertiaryButtonText: howItWorks.label,
    onTertiaryButtonPress: howItWorks.onPress,
  };
  if (constants && balance >= POINTS_MIN_REDEMPTION_AMOUNT) {
    const dealsAccruedBalance = safeToCurrencyFormat({ value: getPointsToDollar(balance) });
    const { extra_bonus } = constants;
    const bonus = tieredBonus ?? (extra_bonus?.enabled ? extra_bonus.text : undefined);
    return (
      <GetDDAInterstitialDefaultV2
        {...offer}
        constants={constants}
        headerTitle={templateTs1('ddaCrossSellTamloTitleV2', { dealsAccruedBalance })}
        headerSubtitle={
          bonus
            ? `${bonus}${templateTs1('superscriptOne')}`
            : templateTs1('ddaCrossSellTamloInterstitialSubheader', { dealsAccruedBalance })
        }
        hasBonus={bonus !== undefined}
      />
    );
  }
  return (
    <GetDDAInterstitialDefault
      {...offer}
      headerTitle={templateTs1('ddaCrossSellTitle')}
      headerSubtitle={templateTs1('ddaCrossSellTamloSubtitle')}
      showTamloOnlyInterstitialValues={isWalletOnly && trigger === 'DISCOVER_TAB_SHOWCASE_BANKING'}
    />
  );
}
