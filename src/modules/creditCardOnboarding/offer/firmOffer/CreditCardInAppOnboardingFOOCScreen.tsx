import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect, useLayoutEffect } from 'react';
import { useGetConstantsQuery } from '@/core/api/sharedConstants/sharedConstantsApi';
import { useLoader } from '@/core/loader/useLoader';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import {
  useCreditCardOnboardingTrackFOOCActionMutation,
  useDeclineQuickScreenOfferMutation,
  useGetQuickScreenDetailsQuery,
} from '@/domain/creditCard/application/creditCardOnboardingApi';
import {
  updateCreditCardApplicationFlow,
  updateQuickScreenUserId,
} from '@/domain/creditCard/application/creditCardOnboardingSlice';
import type { CreditCardInAppOnboardingRoutes } from '../../routes';
import { useStartApplication } from '../useStartApplication';
import { CreditCardOnboardingFOOCTemapate } from './CreditCardOnboardingFOOCTemapate';
import { NoFirmOffer } from './NoFirmOffer';
import './strings';

type Props = NativeStackScreenProps<
  CreditCardInAppOnboardingRoutes,
  'CreditCardInAppOnboardingFOOCScreen'
>;

/** Shows the customer the card that its bank offers them unasked. */
export function CreditCardInAppOnboardingFOOCScreen({ navigation }: Props) {
  const dispatch = useAppDispatch();
  const cc_quickscreen_user_id = useAppSelector(selectUserId);
  const constants = useGetConstantsQuery();
  const quickScreen = useGetQuickScreenDetailsQuery({ cc_quickscreen_user_id });
  const isLoading = constants.isLoading || quickScreen.isFetching;
  useLoader({ isLoading, variant: 'opaque' });

  const [track] = useCreditCardOnboardingTrackFOOCActionMutation();
  const [decline] = useDeclineQuickScreenOfferMutation();
  useEffect(() => {
    dispatch(updateCreditCardApplicationFlow('QUICK_SCREEN'));
    dispatch(updateQuickScreenUserId(cc_quickscreen_user_id));
    void track({ cc_quickscreen_user_id, action_type: 'FOOC_PAGE_LANDED' });
  }, [dispatch, track, cc_quickscreen_user_id]);

  const firstName = quickScreen.data?.first_name ?? '';
  useLayoutEffect(() => {
    navigation.setOptions({ title: templateTs1('creditCardOnboardingFOOCTitle', { firstName }) });
  }, [navigation, firstName]);

  const startApplication = useStartApplication();
  const accept = async () => {
    await track({ cc_quickscreen_user_id, action_type: 'FOOC_ACCEPTED' });
    await startApplication();
  };
  const refuse = async () => {
    await track({ cc_quickscreen_user_id, action_type: 'FOOC_DECLINED' });
    await decline({ cc_quickscreen_user_id });
    navigation.getParent()?.goBack();
  };

  if (isLoading) return null;
  if (!quickScreen.data) {
    return (
      <NoFirmOffer
        onRetry={quickScreen.isError ? quickScreen.refetch : undefined}
        onApply={() => {
          dispatch(updateCreditCardApplicationFlow('PRE_QUALIFICATION'));
          navigation.replace('CreditCardInAppOnboardingInterstitialScreen');
        }}
      />
    );
  }
  return (
    <CreditCardOnboardingFOOCTemapate
      quickScreenDetails={quickScreen.data}
      constants={constants.data}
      onSubmit={accept}
      onNoThanks={refuse}
      testID="credit-card-in-app-fooc"
    />
  );
}
