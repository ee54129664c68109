import { valibotResolver } from '@hookform/resolvers/valibot';
import { useMemo } from 'react';
import { useForm } from 'react-hook-form';
import { Button } from 'vantu-ui/molecules/button/Button';
import { getProductButtonColor } from 'vantu-ui/theme/getProductColor';
import type { ProductName } from 'vantu-ui/theme/productNames';
import { SignInPage } from '@/components/codeEntry/SignInPage';
import { useAuthenticationCommandStartEmailOwnershipMutation } from '@/core/authUser/authUserCommands';
import { useAuthUserEmail } from '@/core/authUser/authUserQueries';
import { EmailControllerTextInput } from '@/core/forms/inputs/EmailControllerTextInput';
import { emailSchema, useEmailDomainNames } from '@/core/forms/schemas/emailSchema';
import { useLoader } from '@/core/loader/useLoader';
import { baseLogger } from '@/core/logger/baseLogger';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

interface Props {
  /** Takes the address once a code has been sent there. */
  onSubmit: (email: string) => void;
  /** The button's name for analytics. */
  analytics: string;
  product?: ProductName;
  errorMessage?: string;
}

const logger = baseLogger.extend('Edit Email');

/** Asks for another e-mail address and has a code sent to it. */
export function EditEmailCommon(props: Props) {
  const { onSubmit, analytics, product = 'Brand', errorMessage } = props;
  const { email: currentEmail, isLoading } = useAuthUserEmail();
  const [startOwnership] = useAuthenticationCommandStartEmailOwnershipMutation();
  const { control, formState, handleSubmit, setValue, clearErrors } = useEmailForm({
    email: currentEmail,
    errorMessage,
  });
  const { email: error } = formState.errors;
  useLoader({ isLoading, variant: 'opaque' });

  const submit = handleSubmit(async ({ email }) => {
    try {
      await startOwnership({ email }).unwrap();
    } catch (failure) {
      logger.error('Unable complete START_EMAIL_OWNERSHIP command', { error: failure });
      return;
    }
    onSubmit(email);
  });

  return (
    <SignInPage
      title={templateTs1('passwordlessEmailTitle')}
      footer={
        <Button
          color={getProductButtonColor(product)}
          loading={formState.isSubmitting}
          analytics={[analytics]}
          onPress={() => void submit()}
          testID="edit-email-form-button"
        >
          {templateTs1('continue')}
        </Button>
      }
      testID="edit-email-form"
    >
      <EmailControllerTextInput
        control={control}
        name="email"
        label={templateTs1('emailPlaceholder')}
        loggerNamespace="Banking Profile"
        product={product}
        autoFocusWithDelay
        isError={error !== undefined}
        tooltip={error?.message || templateTs1('profileEditEmailHelperText')}
        onChangeText={() => clearErrors('email')}
        onClearPress={() => setValue('email', '', { shouldDirty: true })}
        onEnterKeyPress={() => void submit()}
        testID="edit-email-form-input"
      />
    </SignInPage>
  );
}

interface Options {
  /** May come later, but doesn't replace what was typed. */
  email?: string;
  /** Stands under the field from the start. */
  errorMessage?: string;
}

function useEmailForm({ email = '', errorMessage }: Options) {
  const { topLevelDomains, ...known } = useEmailDomainNames();
  const errors = useMemo(
    () => (errorMessage ? { email: { type: 'manual', message: errorMessage } } : undefined),
    [errorMessage],
  );
  return useForm({
    resolver: valibotResolver(emailSchema({ allowedTLDs: topLevelDomains, ...known })),
    defaultValues: { email: '' },
    values: { email },
    resetOptions: { keepDirtyValues: true, keepErrors: true },
    errors,
  });
}
