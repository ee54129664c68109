import { valibotResolver } from '@hookform/resolvers/valibot';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useState } from 'react';
import { FormProvider, useForm } from 'react-hook-form';
import * as v from 'valibot';
import { Button } from 'vantu-ui/molecules/button/Button';
import { getProductButtonColor } from 'vantu-ui/theme/getProductColor';
import { FormPage } from '@/components/onboarding/FormPage';
import { IdentityFields } from '@/components/onboarding/IdentityFields';
import { defaultDobSchema } from '@/core/forms/schemas/dobSchemas';
import { ssnSchema } from '@/core/forms/schemas/ssnSchemas';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { Applicant } from '@/domain/onboarding/answers/useSaveApplicant';
import type { WalletOnboardingRoutes } from '../../routes';
import { useApplyInCheckout } from './useApplyInCheckout';
import { toApplicant } from './useProfileStep';
import '../strings';

type Props = NativeStackScreenProps<WalletOnboardingRoutes, 'WalletEcomOnboardingSSNDOBScreen'>;
type Identity = Pick<Applicant, 'ssnOrItin' | 'dateOfBirth'>;

const schema = v.object({ ...ssnSchema.entries, ...defaultDobSchema.entries });

/** Asks for the tax id and the birth date, which a shopper may keep to themselves. */
export function WalletEcomOnboardingSSNDOBScreen({ route }: Props) {
  const form = useForm({
    mode: 'onTouched',
    resolver: valibotResolver(schema),
    defaultValues: { ssnOrItin: '', dateOfBirth: '' },
  });
  const [isApplying, setIsApplying] = useState(false);
  const apply = useApplyInCheckout();
  const runAlone = useOneAtATime();
  const applyWith = async (identity: Identity) => {
    setIsApplying(true);
    await apply({ ...toApplicant(route.params), ...identity });
    setIsApplying(false);
  };
  const submit = () => runAlone(form.handleSubmit(applyWith));
  return (
    <FormPage
      title={templateTs1('checkoutIdentityTitle')}
      subtitle={templateTs1('checkoutIdentityText')}
      buttonText={templateTs1('continue')}
      buttonAnalytics={['WalletEcomIdentityButton']}
      buttonTestID="wallet-ecom-identity-button"
      isReady={form.formState.isValid}
      isBusy={isApplying}
      onSubmit={submit}
      product="Wallet"
      backgroundColor="backgroundSecondary"
      testID="wallet-ecom-identity-screen"
    >
      <FormProvider {...form}>
        <IdentityFields
          autoFocusWithDelay
          onSubmit={submit}
          product="Wallet"
          testID="wallet-ecom-identity"
        />
      </FormProvider>
      <Button
        variant="tertiary"
        color={getProductButtonColor('Wallet')}
        disabled={isApplying}
        onPress={() => runAlone(() => applyWith({}))}
        analytics={['WalletEcomIdentitySkipButton']}
        testID="wallet-ecom-identity-skip"
      >
        {templateTs1('checkoutIdentitySkip')}
      </Button>
    </FormPage>
  );
}
