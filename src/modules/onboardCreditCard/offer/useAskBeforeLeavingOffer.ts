import { toDateFormat } from '@/core/dates/formatDate';
import { useSpeedBumpDialog } from '@/core/dialogs/useSpeedBumpDialog';
import { useLazySelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import {
  selectCreditCardApplicationFlow,
  selectCreditCardApplicationOffer,
  selectIsCreditCardOfferInDoubt,
} from '@/domain/creditCard/application/applicationSelectors';
import type { CreditCardApplicationFlow } from '@/domain/creditCard/application/endpoints';
import './strings';

/** Says what becomes of an offer that isn't taken, before the applicant leaves it. */
export function useAskBeforeLeavingOffer() {
  const { showDialog } = useSpeedBumpDialog();
  const getFlow = useLazySelector(selectCreditCardApplicationFlow);
  const getOffer = useLazySelector(selectCreditCardApplicationOffer);
  const getIsInDoubt = useLazySelector(selectIsCreditCardOfferInDoubt);
  return (leave: () => void) =>
    showDialog({
      icon: 'AccountSupport',
      product: 'CreditCard',
      header: templateTs1('creditCardOnboardingSpeedBumpTitle'),
      primaryBody: getIsInDoubt()
        ? templateTs1('creditCardOnboardingSpeedBumpInDoubt')
        : subtitleOf(getFlow(), getOffer()?.expires_at),
      primaryButton: {
        text: templateTs1('creditCardOnboardingSpeedBumpPrimaryButton'),
        analytics: ['CreditCardOfferDeferPrimaryButton'],
      },
      secondaryButton: {
        text: templateTs1('creditCardOnboardingSpeedBumpSecondaryButton'),
        analytics: ['CreditCardOfferDeferSecondaryButton'],
        onPress: leave,
      },
      testID: 'credit-card-offer-defer-modal',
    });
}

function subtitleOf(flow: CreditCardApplicationFlow, expiresAt?: string) {
  if (flow === 'QUICK_SCREEN' && expiresAt) {
    return templateTs1('creditCardOnboardingSpeedBumpSubtitleOffeQuickscreen', {
      expiresAt: toDateFormat(expiresAt, 'st_month_sn_day'),
    });
  }
  return flow === 'PRE_QUALIFICATION'
    ? templateTs1('creditCardOnboardingSpeedBumpSubtitleOffer')
    : templateTs1('creditCardOnboardingSpeedBumpSubtitle');
}
