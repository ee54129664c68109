import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect, useLayoutEffect } from 'react';
import { useGetConstantsQuery } from '@/core/api/sharedConstants/sharedConstantsApi';
import { useLoader } from '@/core/loader/useLoader';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import {
  selectCreditCardQuickScreenSig,
  selectCreditCardQuickScreenUserId,
} from '@/domain/creditCard/application/applicationSelectors';
import {
  useCreditCardOnboardingTrackFOOCActionMutation,
  useDeclineQuickScreenOfferMutation,
  useGetQuickScreenDetailsQuery,
} from '@/domain/creditCard/application/creditCardOnboardingApi';
import { updateCreditCardApplicationFlow } from '@/domain/creditCard/application/creditCardOnboardingSlice';
import { CreditCardOnboardingFOOCTemapate } from '../offer/firmOffer/CreditCardOnboardingFOOCTemapate';
import { NoFirmOffer } from '../offer/firmOffer/NoFirmOffer';
import type { CreditCardOnboardingRoutes } from '../routes';
import { useBeginApplication } from './useBeginApplication';
import { useOnboardingComplete } from './useOnboardingComplete';

type Props = NativeStackScreenProps<CreditCardOnboardingRoutes, 'CreditCardOnboardingFOOCScreen'>;

/** Shows the offer of a letter to whoever follows its link. */
export function CreditCardOnboardingFOOC({ navigation }: Props) {
  const dispatch = useAppDispatch();
  const cc_quickscreen_user_id = useAppSelector(selectCreditCardQuickScreenUserId) ?? '';
  const sig = useAppSelector(selectCreditCardQuickScreenSig);
  const constants = useGetConstantsQuery();
  const quickScreen = useGetQuickScreenDetailsQuery({ cc_quickscreen_user_id, sig });
  const isLoading = constants.isLoading || quickScreen.isFetching;
  useLoader({ isLoading, variant: 'opaque' });

  const [track] = useCreditCardOnboardingTrackFOOCActionMutation();
  const [decline] = useDeclineQuickScreenOfferMutation();
  useEffect(() => {
    void track({ cc_quickscreen_user_id, action_type: 'FOOC_PAGE_LANDED' });
  }, [track, cc_quickscreen_user_id]);

  const offer = quickScreen.data;
  const firstName = offer?.first_name ?? '';
  useLayoutEffect(() => {
    navigation.setOptions({ title: templateTs1('creditCardOnboardingFOOCTitle', { firstName }) });
  }, [navigation, firstName]);

  const begin = useBeginApplication();
  const { onOfferDeclined } = useOnboardingComplete();
  /** The card is open to those to whom nothing was offered. */
  const apply = () => {
    dispatch(updateCreditCardApplicationFlow('PRE_QUALIFICATION'));
    navigation.replace('CreditCardOnboardingInterstitialScreen');
  };

  if (isLoading) return null;
  if (!offer) {
    return (
      <NoFirmOffer
        onRetry={quickScreen.isError ? quickScreen.refetch : undefined}
        onApply={apply}
      />
    );
  }
  return (
    <CreditCardOnboardingFOOCTemapate
      quickScreenDetails={offer}
      constants={constants.data}
      onSubmit={async () => {
        await track({ cc_quickscreen_user_id, action_type: 'FOOC_ACCEPTED' });
        await begin({ firstName: offer.first_name, lastName: offer.last_name });
      }}
      onNoThanks={async () => {
        await track({ cc_quickscreen_user_id, action_type: 'FOOC_DECLINED' });
        await decline({ cc_quickscreen_user_id });
        await onOfferDeclined();
      }}
      onNotUser={async () => apply()}
      testID="credit-card-fooc"
    />
  );
}
