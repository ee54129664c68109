import { toDateFormat } from '@/core/dates/formatDate';
import { useSpeedBumpDialog } from '@/core/dialogs/useSpeedBumpDialog';
import { useUninterrupted } from '@/core/loader/useUninterrupted';
import { useLazySelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { waitAtMost } from '@/core/time/delay';
import { ONE_SEC_IN_MS } from '@/core/time/timeConstants';
import {
  selectCreditCardActiveApplicationId,
  selectCreditCardApplicationFlow,
  selectCreditCardApplicationOffer,
  selectIsCreditCardOfferInDoubt,
} from '@/domain/creditCard/application/applicationSelectors';
import { useLazyGetApplicationQuery } from '@/domain/creditCard/application/creditCardOnboardingApi';
import type { CreditCardApplicationFlow } from '@/domain/creditCard/application/endpoints';
import {
  useFindApplications,
  useOpenApplication,
} from '@/domain/creditCard/application/useCreditCardApplication';
import './strings';

type Ways = {
  leave: () => void;
  /** Shows that the card is the customer's, who has taken this offer or another elsewhere. */
  showCard: () => void;
};

/** Says what becomes of an offer that isn't taken, before the applicant leaves it. */
export function useAskBeforeLeavingOffer() {
  const { showDialog } = useSpeedBumpDialog();
  const getFlow = useLazySelector(selectCreditCardApplicationFlow);
  const getOffer = useLazySelector(selectCreditCardApplicationOffer);
  const getIsInDoubt = useLazySelector(selectIsCreditCardOfferInDoubt);
  const findCard = useFindCard();
  const openApplication = useOpenApplication();
  const { run } = useUninterrupted();
  const ask = (leave: () => void) =>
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
  return ({ leave, showCard }: Ways) =>
    run(async () => {
      const granted = await findCard();
      if (!granted) return ask(leave);
      await openApplication(granted).catch(() => {});
      showCard();
    });
}

/** Another tab or device may have brought the card since the offer came. Nobody waits long to hear that. */
function useFindCard() {
  const getId = useLazySelector(selectCreditCardActiveApplicationId);
  const [readApplication] = useLazyGetApplicationQuery();
  const findApplications = useFindApplications();
  return async () => {
    const reads = Promise.all([
      findApplications().catch(() => undefined),
      // Whether this offer is in doubt shows there, and that it was taken, also where the list is missing.
      readApplication({ application_id: getId() ?? '' }),
    ]);
    const [found, reply] = (await waitAtMost(2 * ONE_SEC_IN_MS, reads)) ?? [];
    const own = reply?.data?.application;
    return own?.state === 'ACCEPTED' ? own : found?.granted;
  };
}

function subtitleOf(flow: CreditCardApplicationFlow, expiresAt?: string) {
  const ending = { expiresAt: expiresAt && toDateFormat(expiresAt, 'st_month_sn_day') };
  if (flow === 'PRE_QUALIFICATION') {
    return expiresAt
      ? templateTs1('creditCardOnboardingSpeedBumpSubtitleOfferUntil', ending)
      : templateTs1('creditCardOnboardingSpeedBumpSubtitleOffer');
  }
  return flow === 'QUICK_SCREEN' && expiresAt
    ? templateTs1('creditCardOnboardingSpeedBumpSubtitleOffeQuickscreen', ending)
    : templateTs1('creditCardOnboardingSpeedBumpSubtitle');
}
