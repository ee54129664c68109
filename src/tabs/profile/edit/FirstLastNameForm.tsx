import { valibotResolver } from '@hookform/resolvers/valibot';
import { useForm } from 'react-hook-form';
import { Box } from 'vantu-ui/atoms/Box';
import { Button } from 'vantu-ui/molecules/button/Button';
import { SignInPage } from '@/components/codeEntry/SignInPage';
import { FirstNameControllerTextInput } from '@/core/forms/inputs/identity/FirstNameControllerTextInput';
import { LastNameControllerTextInput } from '@/core/forms/inputs/identity/LastNameControllerTextInput';
import { nameSchema } from '@/core/forms/schemas/nameSchemas';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

export type Names = { firstName: string; lastName: string };

interface Props {
  headerText: string;
  subheaderText?: string;
  buttonText: string;
  initialFormState: Names;
  /** Lets the names go on as they were given. */
  allowInitialValue?: boolean;
  autoCapitalize?: 'none' | 'words';
  isLoading?: boolean;
  onSubmit: (names: Names) => unknown;
  testID?: string;
}

export function FirstLastNameForm(props: Props) {
  const { initialFormState, allowInitialValue = false, autoCapitalize, isLoading } = props;
  const { testID = 'first-last-name-form' } = props;
  const { control, formState, handleSubmit, setFocus, setValue } = useForm({
    resolver: valibotResolver(nameSchema),
    defaultValues: initialFormState,
  });
  const submit = handleSubmit((names) => props.onSubmit(names));
  const clear = (name: keyof Names) => setValue(name, '', { shouldDirty: true });
  return (
    <SignInPage
      title={props.headerText}
      subtitle={props.subheaderText}
      footer={
        <Button
          disabled={!formState.isDirty && !allowInitialValue}
          loading={isLoading || formState.isSubmitting}
          analytics={['FirstLastNameFormButton']}
          onPress={() => void submit()}
          testID={`${testID}-button`}
        >
          {props.buttonText}
        </Button>
      }
      testID={testID}
    >
      <Box gap="s">
        <FirstNameControllerTextInput
          control={control}
          name="firstName"
          label={templateTs1('editNameFirstName')}
          autoCapitalize={autoCapitalize}
          autoFocusWithDelay
          onClearPress={() => clear('firstName')}
          onEnterKeyPress={() => setFocus('lastName')}
          testID={`${testID}-first-name`}
        />
        <LastNameControllerTextInput
          control={control}
          name="lastName"
          label={templateTs1('editNameLastName')}
          autoCapitalize={autoCapitalize}
          onClearPress={() => clear('lastName')}
          onEnterKeyPress={() => void submit()}
          testID={`${testID}-last-name`}
        />
      </Box>
    </SignInPage>
  );
}
