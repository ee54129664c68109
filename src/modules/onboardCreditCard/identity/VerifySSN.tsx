import { valibotResolver } from '@hookform/resolvers/valibot';
import { useForm } from 'react-hook-form';
import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { ssnLastFourSchema } from '@/core/forms/schemas/codeSchemas';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import { useAppSelector, useLazySelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import {
  selectCreditCardApplication,
  selectCreditCardApplicationFlow,
} from '@/domain/creditCard/application/applicationSelectors';
import { useVerifyCreditCardOnboardingSSNMutation } from '@/domain/creditCard/application/creditCardOnboardingApi';
import { CardFormPage } from '../questions/CardFormPage';
import { LastFourField } from '../questions/LastFourField';
import { useTellFailure } from '../stack/useTellFailure';
import './strings';

type Answer = { ssnLastFour: string };

interface Props {
  onVerified: () => void;
  testID: string;
}

/** Has whoever is on file prove it before anything on file is shown. */
export function VerifySSN({ onVerified, testID }: Props) {
  const getApplication = useLazySelector(selectCreditCardApplication);
  const [verify] = useVerifyCreditCardOnboardingSSNMutation();
  const flow = useAppSelector(selectCreditCardApplicationFlow);
  return (
    <CreditCardOnboardingSSNVerifyTemplate
      showFooterDisclaimer={flow === 'PRE_QUALIFICATION'}
      onContinue={async ({ ssnLastFour }) => {
        const application_id = getApplication()?.application_id;
        if (!application_id) throw new Error('Application ID is required');
        const { match } = await verify({ application_id, last_four_ssn: ssnLastFour }).unwrap();
        if (!match) throw new CreditCardOnboardingSSNVerifyNoMatchError('SSN does not match');
        onVerified();
      }}
      testID={testID}
    />
  );
}

/** The digits are those of another number. */
class CreditCardOnboardingSSNVerifyNoMatchError extends Error {}

interface TemplateProps {
  showFooterDisclaimer: boolean;
  onContinue: (answer: Answer) => Promise<void>;
  testID: string;
}

function CreditCardOnboardingSSNVerifyTemplate(props: TemplateProps) {
  const { showFooterDisclaimer, onContinue, testID } = props;
  const { control, formState, handleSubmit, setError, setValue } = useForm({
    mode: 'onTouched',
    resolver: valibotResolver(ssnLastFourSchema),
    defaultValues: { ssnLastFour: '' },
  });
  const tellFailure = useTellFailure();
  const runOneAtATime = useOneAtATime();
  const send = async (answer: Answer) => {
    try {
      await onContinue(answer);
    } catch (error) {
      if (!(error instanceof CreditCardOnboardingSSNVerifyNoMatchError)) return tellFailure(error);
      const message = templateTs1('creditCardOnboardingVerifySSNNoMatch');
      setError('ssnLastFour', { message }, { shouldFocus: true });
    }
  };
  const submit = () => runOneAtATime(handleSubmit(send));
  return (
    <CardFormPage
      title={templateTs1('creditCardOnboardingVerifySSNTitle')}
      subtitle={templateTs1('creditCardOnboardingVerifySSNSubtitle')}
      isReady={formState.isValid}
      isBusy={formState.isSubmitting}
      onSubmit={submit}
      analytics="CreditCardVerifySSNButton"
      testID={`${testID}-verify-ssn`}
    >
      <Box gap="m">
        <LastFourField
          control={control}
          name="ssnLastFour"
          autoFocusWithDelay
          onClearPress={() => setValue('ssnLastFour', '', { shouldValidate: true })}
          onEnterKeyPress={submit}
          testID={testID}
        />
        {showFooterDisclaimer ? (
          <Text variant="title-xs-regular" color="contentTertiary" testID={`${testID}-disclaimer`}>
            {templateTs1('creditCardOnboardingVerifySSNDisclaimer')}
          </Text>
        ) : null}
      </Box>
    </CardFormPage>
  );
}
