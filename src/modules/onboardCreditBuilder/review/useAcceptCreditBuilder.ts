/*
 * Sends the customer's agreement and the accepted offer, then waits for the account and opens the
 * page that fits. The terms go first, since their reply becomes part of the application. After
 * that `useGoOn` takes over: it waits for the application's final state, then for the new account,
 * and lands on the Credit Builder page with a celebration. The same path runs at mount for an
 * application that was accepted already, and both go through one `run`.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG } from '@/core/api/constants/generalConstants';
import { explainFailure } from '@/core/api/explainFailure';
import { isNotShown, isReplyLost } from '@/core/api/lostReply';
import { readChanged } from '@/core/api/readChanged';
import { selectCreditBuilderIds } from '@/core/enrollments/enrollmentIdSelectors';
import { usePollForEnrollment } from '@/core/enrollments/usePollForEnrollment';
import { useUninterrupted } from '@/core/loader/useUninterrupted';
import { baseLogger } from '@/core/logger/baseLogger';
import { landOn } from '@/core/navigation/landOn';
import { selectSignInStatus } from '@/core/signIn/signInStatusSlice';
import { useAppDispatch, useLazySelector } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import {
  convertSelectedPaymentToDetails,
  isDecided,
  toAcceptedTcs,
} from '@/domain/creditBuilder/onboarding/creditBuilderApplication';
import {
  selectCreditBuilderApplication,
  useCreditBuilderCommandAcceptCBApplicationMutation,
} from '@/domain/creditBuilder/onboarding/creditBuilderApplicationApi';
import {
  type CreditBuilderApplication,
  type CreditBuilderOffer,
  CreditBuilderState,
} from '@/domain/creditBuilder/onboarding/endpoints';
import { useCreditBuilderDecision } from '@/domain/creditBuilder/onboarding/useCreditBuilderDecision';
import { useAcceptManyTermsAndConditionsMutation } from '@/domain/onboarding/terms';
import type { TransferAccount } from '@/domain/transfers/accounts/TransferAccount';
import { CREDIT_BUILDER_LANDING } from '../useLeaveCreditBuilder';
import { useNextCreditBuilderPage } from '../useNextCreditBuilderPage';
import type { OfferDocuments } from './useCreditBuilderOffer';
import { useCreditBuilderSuccessCelebration } from './useCreditBuilderSuccessCelebration';
import './strings';

const logger = baseLogger.extend('Credit builder');

/**
 * Comes in as an argument of the press and isn't kept in the hook, so what is sent is what the
 * page showed at that moment.
 */
type Choice = {
  offer: CreditBuilderOffer;
  documents: OfferDocuments;
  account: TransferAccount;
  isAutopayOn: boolean;
};

/** Opens the account, once however often it is pressed, and leads to it. */
export function useAcceptCreditBuilder() {
  const dispatch = useAppDispatch();
  const getApplication = useLazySelector(selectCreditBuilderApplication);
  const [acceptTerms] = useAcceptManyTermsAndConditionsMutation();
  const [acceptApplication] = useCreditBuilderCommandAcceptCBApplicationMutation();
  const goOn = useGoOn();
  // Not read anew at a second press: the first may have opened the account.
  const [heldBefore] = useState(useLazySelector(selectCreditBuilderIds));
  const { run, isBusy } = useUninterrupted({
    loadingText: { title: templateTs1('creditBuilderReviewOpening') },
    iconColor: 'productCreditBuilderPrimary',
  });

  const tell = (
    subheaderText: string,
    headerText = templateTs1('creditBuilderReviewRefusedTitle'),
  ) => {
    dispatch(showErrorModal({ headerText, subheaderText, product: 'CreditBuilder' }));
  };

  const send = async ({ offer, documents, account, isAutopayOn }: Choice) => {
    const { credit_builder_id = '' } = getApplication() ?? {};
    const { required, autopay } = documents;
    // The autopay agreement goes along only if autopay is on and there is one: two required
    // documents make three entries with it and two without.
    const accepted = await acceptTerms(
      [...required, ...(isAutopayOn && autopay ? [autopay] : [])].map(({ name, version }) => ({
        name,
        version,
      })),
    );
    // Without data it ends here. `acceptApplication` needs the reply for its `tcs`, so no
    // application goes out before the terms are saved.
    if (!accepted.data) return tell(templateTs1('creditBuilderReviewTermsRefusedText'));
    const { error } = await acceptApplication({
      credit_builder_id,
      offer,
      selected_payment: {
        details: convertSelectedPaymentToDetails(account.id),
        autopay_enabled: isAutopayOn,
      },
      tcs: toAcceptedTcs(accepted.data),
    });
    // An error that `isNotShown` picks out takes the way of a success, as `goOn` waits to see what
    // became of the application. The held ids are one string with commas: `a,b` becomes `['a',
    // 'b']`, and undefined stays undefined.
    if (!error || isNotShown(error)) return goOn(heldBefore?.split(','));
    logger.error('The credit builder application was not accepted', { error });
    // A lost reply leaves open whether the account exists, so this must not read as a refusal and
    // has a header and a text of its own.
    if (isReplyLost(error)) {
      const text = templateTs1('creditBuilderReviewUnknownText');
      return tell(text, templateTs1('commandUnknownHeader'));
    }
    // Used both as the fallback given to `explainFailure` and when that returns nothing, so there
    // is a text to show either way.
    const refusal = { subheaderText: templateTs1('creditBuilderReviewRefusedText') };
    tell(explainFailure(error, undefined, refusal)?.subheaderText ?? refusal.subheaderText);
  };

  // Whoever left before they heard that the account is open finds it open.
  const resume = useEffectEvent(() => {
    // `goOn` gets no earlier accounts here. `heldBefore` was read at this mount and may already
    // include the new account, which the wait would then pass over.
    if (getApplication()?.state === CreditBuilderState.Accepted) run(() => goOn());
  });
  // The empty list ties this to the mount; `useEffectEvent` lets it call the current `run` and
  // `goOn` without naming them as dependencies.
  useEffect(() => resume(), []);

  return { accept: (choice: Choice) => run(() => send(choice)), isBusy };
}

/**
 * Approved is a decision too, but it is where this page starts from, so the wait has to go on past
 * it.
 */
const isOver = (application: CreditBuilderApplication) =>
  isDecided(application) && application.state !== CreditBuilderState.Approved;

/**
 * Gives a function that waits for the account, which is none of those held before, and leads to it, or says why there
 * is none after all.
 */
function useGoOn() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const getSignInStatus = useLazySelector(selectSignInStatus);
  const awaitDecision = useCreditBuilderDecision();
  const awaitEnrollment = usePollForEnrollment({ enrollment: 'vantu_credit_builder', logger });
  const openNext = useNextCreditBuilderPage();
  const celebrate = useCreditBuilderSuccessCelebration();
  return async (heldBefore?: string[]) => {
    const application = await awaitDecision(isOver);
    // The wait brought no result, so the customer stays on the page.
    if (!application) return;
    if (application.state !== CreditBuilderState.Accepted) return openNext(application);
    // Who has just signed up is welcomed there, and waits for the account on the way in.
    if (getSignInStatus() !== 'signedIn') {
      return navigation.navigate('Onboarding', { screen: 'OnboardingApplicationApprovedScreen' });
    }
    // It is open, also where the app hears of it only later.
    await awaitEnrollment(heldBefore).catch(() => {});
    // Not waited for, so a slow read doesn't hold up the landing.
    void readChanged(dispatch, [BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG]);
    landOn(navigation, CREDIT_BUILDER_LANDING);
    celebrate();
  };
}
