/*
 * Waits on mount until the account is enrolled, then completes the transfer onboarding, while
 * queries fetch the desk's lead, its receiver and the list of countries. Once the onboarding is
 * completed and no query is fetching any more, the navigation history is rebuilt with the transfer
 * on top of the success page. If the wait or the onboarding fails, the success page comes alone.
 * The screen to open is worked out by a plain function outside the hook.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { usePollForEnrollment } from '@/core/enrollments/usePollForEnrollment';
import { EnhancedLogger } from '@/core/logger/EnhancedLogger';
import { useResetNavigation } from '@/core/navigation/useResetNavigation';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import type { GlobalTransferCountry, QuilletRecipient } from '@/domain/globalTransfer/endpoints';
import { useGetGlobalTransferCountriesQuery } from '@/domain/globalTransfer/globalTransferApi';
import { useCompleteGlobalTransferOnboarding } from '@/domain/globalTransfer/useCompleteGlobalTransferOnboarding';
import { useGetGlobalTransferRecipientInfoQuery } from '@/domain/onboarding/applicationsApi';
import type { GlobalTransferRoutes, TransferStart } from '@/modules/globalTransfer/routes';
import { useDeskLead } from './useDeskLead';

const logger = new EnhancedLogger({ namespace: 'Onboarding', teamTag: 'MONEY' });

/**
 * Takes customers on to the transfer that they came for, as the desk has typed it in. Behind it lies
 * the page that says where their money is, also for whoever can't send it now.
 */
export function useContinueTransfer() {
  const resetNavigation = useResetNavigation();
  const userId = useAppSelector(selectUserId);
  // The id is an empty string until the lead is loaded, and the receiver's query below is skipped
  // for as long.
  const { application_lead_id, ...deskLead } = useDeskLead();
  const [isKnown, setIsKnown] = useState(false);
  // The forced refetch passes over a cached answer, so what the desk has changed since an earlier
  // visit to this page is seen.
  const recipient = useGetGlobalTransferRecipientInfoQuery(
    { application_lead_id },
    { skip: !application_lead_id, refetchOnMountOrArgChange: true },
  );
  const countries = useGetGlobalTransferCountriesQuery({ userId });

  // The flag makes the success page count the money as there without waiting for its own poll.
  // Called without a transfer, that page is the last route, and it offers the way back here.
  const leave = (transfer?: object) =>
    resetNavigation({
      keepHistoryBefore: 'QuilletGlobalTransferLoadingScreen',
      newRoutes: [
        { name: 'QuilletOnboardingSuccessfulScreen', params: { hasPaidForTransfer: true } },
        ...(transfer ? [{ name: 'GlobalTransfer', params: transfer }] : []),
      ],
    });
  const { executeGlobalTransferOnboarding } = useCompleteGlobalTransferOnboarding({
    // Completion is only noted here, because the queries may still be running. The second effect
    // leaves once both are done.
    onOnboardingCompleted: () => setIsKnown(true),
    onOnboardingFailed: () => leave(),
  });
  // A session that doesn't have the new account yet can't send from it.
  const awaitAccount = usePollForEnrollment({ enrollment: 'vantu_banking', logger });
  // The second argument to then answers only a wait that is rejected; a failed onboarding reports
  // through onOnboardingFailed. The effect event reads the latest render's values, so the mount
  // effect can keep its empty list and start this once.
  const begin = useEffectEvent(() =>
    awaitAccount().then(executeGlobalTransferOnboarding, () => leave()),
  );
  useEffect(() => {
    void begin();
  }, []);

  // A query that failed or was skipped isn't fetching either, so it doesn't keep the customer
  // here. Its data is then missing, and the choice falls to the country list.
  const isReady = isKnown && !deskLead.isFetching && !recipient.isFetching && !countries.isFetching;
  const goOn = useEffectEvent(() =>
    leave(screenForRecipient(countries.data?.countries, recipient.data?.recipient)),
  );
  useEffect(() => {
    if (isReady) goOn();
  }, [isReady]);
}

type Screen = keyof GlobalTransferRoutes;

/** The offer for what the desk knows of; where it knows too little, the customer chooses the country. */
export function screenForRecipient(
  countries: GlobalTransferCountry[] = [],
  known?: QuilletRecipient,
): { screen: Screen; params?: TransferStart } {
  // Without a known receiver the code compared is undefined, which matches no country.
  const country = countries.find(({ code }) => code === known?.destination_country_code);
  if (!country || !known) return { screen: 'GlobalTransferCountrySelectScreen' };
  const { code, name, default_currency, phone_dial_codes, receive_currencies } = country;
  // CAN, which requires a subdivision, goes to the subdivision screen first, and MEX goes straight
  // to the quote. Both get the same params, so the amount, delivery and receiver aren't lost on
  // the longer way.
  return {
    screen: country.requires_subdivision_code
      ? 'GlobalTransferCountrySubdivisionSelectScreen'
      : 'GlobalTransferQuoteScreen',
    params: {
      destination: { code, name, default_currency, phone_dial_codes, receive_currencies },
      amount: { quoteBy: known.quote_by, value: known.amount.value, currency: default_currency },
      delivery: { service_option_code: known.service_option_code },
      receiver: known.recipient.name,
    },
  };
}
