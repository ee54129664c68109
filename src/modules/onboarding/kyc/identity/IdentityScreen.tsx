import { valibotResolver } from '@hookform/resolvers/valibot';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect, useState } from 'react';
import { FormProvider, useForm } from 'react-hook-form';
import * as v from 'valibot';
import { useSheet } from 'vantu-ui/organisms/actionSheet/useSheet';
import { FormPage } from '@/components/onboarding/FormPage';
import { IdentityFields } from '@/components/onboarding/IdentityFields';
import { knownIdentityOf } from '@/components/onboarding/knownIdentity';
import { getSsnSchemaField } from '@/core/forms/schemas/ssnSchemas';
import {
  selectApplicationPerson,
  selectIsOnboardingRetail,
} from '@/core/onboarding/onboardingSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { OnboardingRoutes } from '../../routes';
import { useStepColors } from '../useStepColors';
import { NoSsnActionSheet } from './NoSsnActionSheet';
import { useDefineDobValidationSchema } from './useDefineDobValidationSchema';
import { type IdentityForm, useIdentityStep } from './useIdentityStep';
import '../strings';

type Props = NativeStackScreenProps<OnboardingRoutes, 'IdentityScreen'>;

/** The last answers of an application: when the applicant was born, and their tax id. */
export function IdentityScreen({ route }: Props) {
  const { editMode = false, shouldShowNoSsnActionSheet } = route.params ?? {};
  const { productColor } = useStepColors();
  // A card from the store can be used without a tax id.
  const canDoWithoutSsn = useAppSelector(selectIsOnboardingRetail);
  const known = knownIdentityOf(useAppSelector(selectApplicationPerson));
  const [isSsnOptional, setIsSsnOptional] = useState(
    canDoWithoutSsn && editMode && !known.ssnOrItin,
  );
  const { actionSheetRef, openSheet, closeSheet } = useSheet();
  useEffect(() => {
    if (shouldShowNoSsnActionSheet) openSheet();
  }, [shouldShowNoSsnActionSheet, openSheet]);

  const form = useIdentityForm(known, isSsnOptional);
  const { formState, handleSubmit } = form;
  const step = useIdentityStep({ editMode, isSsnOptional, setError: form.setError });
  const submit = () => void handleSubmit((identity) => step.submit(identity))();
  return (
    <>
      <FormPage
        title={templateTs1('onboardingIdentityTitle')}
        subtitle={templateTs1('onboardingIdentitySubtitle')}
        buttonText={editMode ? templateTs1('onboardingSaveEdit') : templateTs1('continue')}
        buttonAnalytics={['IdentityScreenSubmitButton']}
        buttonTestID="identity-submit-button"
        product={productColor}
        isReady={formState.isValid}
        isBusy={step.isSaving}
        withProgressBar={!editMode}
        withBanner
        onSubmit={submit}
        testID="identity-screen"
      >
        <FormProvider {...form}>
          <IdentityFields
            isEditable={step.isEditable}
            autoFocusWithDelay={!editMode}
            helperText={isSsnOptional ? templateTs1('onboardingSsnNotNeeded') : undefined}
            onNoSsnPress={canDoWithoutSsn && !isSsnOptional ? openSheet : undefined}
            onSubmit={submit}
            product={productColor}
            testID="identity"
          />
        </FormProvider>
      </FormPage>
      <NoSsnActionSheet
        actionSheetRef={actionSheetRef}
        onEnterItin={closeSheet}
        onGoWithout={() => {
          setIsSsnOptional(true);
          closeSheet();
        }}
      />
    </>
  );
}

function useIdentityForm(known: IdentityForm, isSsnOptional: boolean) {
  const dobSchema = useDefineDobValidationSchema();
  const taxId = getSsnSchemaField();
  const orNone = v.union([v.literal(''), taxId], templateTs1('ssnOrItinErrorText'));
  const schema = v.object({
    ...dobSchema.entries,
    ssnOrItin: isSsnOptional ? v.optional(orNone, '') : taxId,
  });
  const form = useForm({
    mode: 'onTouched',
    resolver: valibotResolver(schema),
    defaultValues: known,
  });
  const { trigger, getValues } = form;
  // An empty field is right as soon as the number may be left out.
  useEffect(() => {
    if (isSsnOptional && !getValues('ssnOrItin')) void trigger('ssnOrItin');
  }, [isSsnOptional, trigger, getValues]);
  return form;
}
