import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { readMember } from '@/core/api/apiErrorPredicates';
import { explainFailure } from '@/core/api/explainFailure';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import { useLoader } from '@/core/loader/useLoader';
import { landOn } from '@/core/navigation/landOn';
import type { TermsReference } from '@/core/onboarding/OnboardingApplication';
import { useAppDispatch } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useCreditBuilderCommandSetAsideFundsMutation } from '@/domain/creditBuilder/creditBuilderCommands';
import { setShowSetAsideFundsSavingGoalCelebration } from '@/domain/creditBuilder/creditBuilderSlice';
import { useAcceptTermsAndConditionsMutation } from '@/domain/onboarding/onboardingCommandsApi';
import type { CreditBuilderDetailRoutes } from '../routes';
import './strings';

const SAVINGS_LANDING = {
  name: 'Landing',
  params: {
    screen: 'HomeTab',
    params: { screen: 'Banking', params: { initPage: 'savings' }, initial: false },
  },
};

type Order = {
  pocket: { pocket_id: string };
  /** The pocket that the money comes from. */
  account: { id: string };
  /** Dollars. */
  amount: number;
  agreement: TermsReference;
};

/** Sets the money aside, once however often it is pressed, and shows it among the customer's savings. */
export function useSetAsideFunds() {
  const navigation = useNavigation<NavigationProp<CreditBuilderDetailRoutes>>();
  const dispatch = useAppDispatch();
  const [accept] = useAcceptTermsAndConditionsMutation();
  const [send] = useCreditBuilderCommandSetAsideFundsMutation();
  const runAlone = useOneAtATime();
  const [isBusy, setIsBusy] = useState(false);
  useLoader({
    isLoading: isBusy,
    loadingText: { title: templateTs1('creditBuilderSetAsideFundsSaving') },
    iconColor: 'productCreditBuilderPrimary',
  });

  const order = async ({ pocket, account, amount, agreement }: Order) => {
    const { name, version } = agreement;
    const terms = await accept({ name, version });
    if (terms.error) {
      return fail(terms.error, templateTs1('creditBuilderSetAsideFundsTermsFailed'));
    }
    const { error } = await send({
      credit_builder_pocket_id: pocket.pocket_id,
      set_aside_funds_payment_source_id: account.id,
      set_aside_amount: amount,
    });
    if (error) return fail(error, templateTs1('creditBuilderSetAsideFundsRefused'));
    dispatch(setShowSetAsideFundsSavingGoalCelebration(true));
    landOn(navigation, SAVINGS_LANDING);
  };

  /** Says what the back end says of it, and where nobody knows, that nobody does. */
  const fail = (error: unknown, refusal: string) => {
    const said = readMember(error, 'data');
    const { headerText, subheaderText } =
      explainFailure(error, templateTs1('commandThingSetAside'), {
        headerText: textOf(readMember(said, 'title')),
        subheaderText: textOf(readMember(said, 'message')) ?? refusal,
      }) ?? {};
    navigation.navigate('CreditBuilderCustomErrorScreen', {
      errorTitle: headerText,
      errorMessage: subheaderText,
    });
  };

  return {
    isBusy,
    setAside: (wanted: Order) =>
      runAlone(async () => {
        setIsBusy(true);
        await order(wanted);
        setIsBusy(false);
      }),
  };
}

const textOf = (value: unknown) => (typeof value === 'string' ? value : undefined);
