/*
 * Asks for a phone number, has a code sent to it and opens the screen that takes the code. On
 * arrival it also puts the partner and the product intent from the route into the store. That can
 * matter to the number offered at first: the metadata hook reads the partner from the store, so
 * its query may start only after the arrival was stored.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect } from 'react';
import { PhoneNumberPage } from '@/components/codeEntry/PhoneNumberPage';
import { AgreementToTerms } from '@/components/onboarding/auth/AgreementToTerms';
import { ValPropBanner } from '@/components/onboarding/valueProposition';
import { useTimeTracker } from '@/core/monitoring/timeTrackers';
import { updatePartner, updateProductIntent } from '@/core/onboarding/onboardingSlice';
import { isPartner } from '@/core/products/partner';
import { useAppDispatch } from '@/core/store/hooks';
import {
  useGetProduct,
  useGetProductColorsByProductIntent,
} from '@/domain/onboarding/onboardingProducts';
import { useSendFirstCode } from '@/domain/onboarding/signUp/useSendFirstCode';
import type { OnboardingRoutes } from '../routes';
import { useGetMetadataByApplicationLeadId } from './useGetMetadataByApplicationLeadId';

type Props = NativeStackScreenProps<OnboardingRoutes, 'StartPhonePasswordlessOnboardingScreen'>;

/** Where an onboarding begins: the phone number is what the account will be found by. */
export function StartPhonePasswordlessOnboardingScreen({ route, navigation }: Props) {
  // Second choice for the number that is filled in: one in the route comes first, and an empty one
  // there counts as none.
  const { data: metadata } = useGetMetadataByApplicationLeadId();
  const { productColor } = useGetProductColorsByProductIntent(useGetProduct().product);
  const { sendToPhone } = useSendFirstCode();
  const { startTimeTracking } = useTimeTracker();
  // Params can be undefined here; the hook's default of an empty object then leaves the store as
  // it is.
  useRememberArrival(route.params);

  return (
    <PhoneNumberPage
      phoneNumber={route.params?.phoneNumber || metadata?.phone_number}
      header={<ValPropBanner />}
      backgroundColor="backgroundSecondary"
      onSubmit={async (typed) => {
        startTimeTracking('Submit', { eventContext: 'Onboarding' });
        // A falsy result keeps the customer on this page, as the next screen would wait for a code
        // that wasn't sent.
        if (!(await sendToPhone(typed))) return;
        // The time is taken after the sending has resolved, so the wait for the request isn't
        // counted in `codeSentAt`.
        navigation.navigate('CompletePhonePasswordlessOnboardingScreen', {
          codeSentAt: Date.now(),
        });
      }}
      buttonAnalytics={['StartPhonePasswordlessOnboardingButton']}
      product={productColor}
      testID="start-phone-onboarding"
    >
      <AgreementToTerms product={productColor} />
    </PhoneNumberPage>
  );
}

/** Whoever leads here may say for which product, and by which partner, the customer came. */
function useRememberArrival({ partner, productIntent }: Props['route']['params'] = {}) {
  const dispatch = useAppDispatch();
  useEffect(() => {
    // A value that isn't a known partner is dropped, and the partner that the store has already
    // stays.
    if (isPartner(partner)) dispatch(updatePartner(partner));
    // An absent or empty intent doesn't clear one stored earlier.
    if (productIntent) dispatch(updateProductIntent(productIntent));
  }, [partner, productIntent, dispatch]);
}
