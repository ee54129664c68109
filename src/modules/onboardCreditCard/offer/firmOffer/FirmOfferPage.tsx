import { useNavigation } from '@react-navigation/native';
import { useEffect, useLayoutEffect, useState } from 'react';
import { isNotFound } from '@/core/api/apiErrorPredicates';
import { useGetConstantsQuery } from '@/core/api/sharedConstants/sharedConstantsApi';
import { useLoader } from '@/core/loader/useLoader';
import { useAppDispatch } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import {
  useCreditCardOnboardingTrackFOOCActionMutation,
  useDeclineQuickScreenOfferMutation,
  useGetQuickScreenDetailsQuery,
} from '@/domain/creditCard/application/creditCardOnboardingApi';
import {
  updateCreditCardApplicationFlow,
  updateQuickScreenSig,
  updateQuickScreenUserId,
} from '@/domain/creditCard/application/creditCardOnboardingSlice';
import type {
  CreditCardQuickScreenDetails,
  QuickScreenAction,
} from '@/domain/creditCard/application/endpoints';
import { CreditCardOnboardingFOOCTemapate } from './CreditCardOnboardingFOOCTemapate';
import { NoFirmOffer } from './NoFirmOffer';
import './strings';

interface FirmOfferPageProps {
  /** Whose offer it is. */
  userId: string;
  /** What a link proves that by, for people without an account. */
  sig?: string;
  onAccept: (details: NonNullable<CreditCardQuickScreenDetails>) => Promise<unknown>;
  onDeclined: () => unknown;
  /** Opens the way to the card for those to whom nothing was offered. */
  onApply: () => void;
  /** A link may have reached somebody else. */
  canBeSomebodyElse?: boolean;
  testID: string;
}

/** Shows a person's firm offer, and tells the card's bank what they make of it. */
export function FirmOfferPage(props: FirmOfferPageProps) {
  const {
    userId: cc_quickscreen_user_id,
    sig,
    onAccept,
    onDeclined,
    testID,
    onApply,
    canBeSomebodyElse,
  } = props;
  const dispatch = useAppDispatch();
  const constants = useGetConstantsQuery();
  const quickScreen = useGetQuickScreenDetailsQuery({
    cc_quickscreen_user_id,
    ...(sig && { sig }),
  });
  /** Stays on the page while that closes, although there is no offer any more. */
  const [declined, setDeclined] = useState<CreditCardQuickScreenDetails>();
  const isLoading = !declined && (constants.isLoading || quickScreen.isFetching);
  useLoader({ isLoading, variant: 'opaque' });

  const [sendAction] = useCreditCardOnboardingTrackFOOCActionMutation();
  const [decline] = useDeclineQuickScreenOfferMutation();
  const tell = (action_type: QuickScreenAction) =>
    sendAction({ cc_quickscreen_user_id, action_type });
  useEffect(() => {
    void sendAction({ cc_quickscreen_user_id, action_type: 'FOOC_PAGE_LANDED' });
  }, [sendAction, cc_quickscreen_user_id]);

  const navigation = useNavigation();
  const details = declined ?? quickScreen.data;
  const firstName = details?.first_name;
  useLayoutEffect(() => {
    const title = firstName && templateTs1('creditCardOnboardingFOOCTitle', { firstName });
    navigation.setOptions({ title });
  }, [navigation, firstName]);

  const apply = () => {
    dispatch(updateCreditCardApplicationFlow('PRE_QUALIFICATION'));
    onApply();
    // Somebody else's name and address must not fill in this reader's forms.
    dispatch(updateQuickScreenUserId(undefined));
    dispatch(updateQuickScreenSig(undefined));
  };
  if (isLoading) return null;
  if (!details) {
    const hasFailed = quickScreen.isError && !isNotFound(quickScreen.error);
    const onRetry = hasFailed ? quickScreen.refetch : undefined;
    return <NoFirmOffer onRetry={onRetry} onApply={apply} />;
  }
  return (
    <CreditCardOnboardingFOOCTemapate
      quickScreenDetails={details}
      constants={constants.data}
      onSubmit={async () => {
        await tell('FOOC_ACCEPTED');
        await onAccept(details);
      }}
      onNoThanks={async () => {
        setDeclined(details);
        await tell('FOOC_DECLINED');
        await decline({ cc_quickscreen_user_id, sig });
        await onDeclined();
      }}
      onNotUser={canBeSomebodyElse ? apply : undefined}
      testID={testID}
    />
  );
}
