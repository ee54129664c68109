import type { ColorKey } from 'vantu-ui/theme/colors';
import type { ProductName } from 'vantu-ui/theme/productNames';
import { EmailForm } from '@/components/onboarding/EmailForm';
import { useLoader } from '@/core/loader/useLoader';
import { baseLogger } from '@/core/logger/baseLogger';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useAuthenticationCommandStartEmailOwnershipMutation } from '@/domain/authUser/authUserCommands';
import { useAuthUserEmail } from '@/domain/authUser/authUserQueries';
import './strings';

interface Props {
  /** Takes the address once a code has been sent there. */
  onSubmit: (email: string) => void;
  /** The button's name for analytics. */
  analytics: string;
  product?: ProductName;
  errorMessage?: string;
  subtitle?: string;
  /** Stands in the field in place of the address that the customer has. */
  email?: string;
  backgroundColor?: ColorKey;
}

const logger = baseLogger.extend('Edit Email');

/** Asks for another e-mail address and has a code sent to it. */
export function EditEmailCommon(props: Props) {
  const { onSubmit, analytics, product, errorMessage, backgroundColor, email, subtitle } = props;
  const { email: currentEmail = '', isLoading } = useAuthUserEmail();
  const [startOwnership] = useAuthenticationCommandStartEmailOwnershipMutation();
  useLoader({ isLoading: isLoading && email === undefined, variant: 'opaque' });

  const submit = async ({ email }: { email: string }) => {
    try {
      await startOwnership({ email }).unwrap();
    } catch (failure) {
      logger.error('Unable complete START_EMAIL_OWNERSHIP command', { error: failure });
      return;
    }
    onSubmit(email);
  };

  return (
    <EmailForm
      headerText={templateTs1('passwordlessEmailTitle')}
      subheaderText={subtitle}
      emailInputPlaceholderText={templateTs1('emailPlaceholder')}
      emailInputHelperText={templateTs1('profileEditEmailHelperText')}
      buttonText={templateTs1('continue')}
      initialFormState={{ email: email ?? currentEmail }}
      initialErrorMessage={errorMessage}
      allowInitialValue
      product={product}
      backgroundColor={backgroundColor}
      loggerNamespace="Banking Profile"
      analytics={[analytics]}
      onSubmit={submit}
      testID="edit-email-form"
    />
  );
}
