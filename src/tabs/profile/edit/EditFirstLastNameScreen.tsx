import { valibotResolver } from '@hookform/resolvers/valibot';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useState } from 'react';
import { useForm } from 'react-hook-form';
import { Box } from 'vantu-ui/atoms/Box';
import { Button } from 'vantu-ui/molecules/button/Button';
import { SignInPage } from '@/components/codeEntry/SignInPage';
import {
  FirstNameControllerTextInput,
  LastNameControllerTextInput,
} from '@/core/forms/inputs/NameControllerTextInput';
import { nameSchema } from '@/core/forms/schemas/personSchemas';
import { useScreenFocusTimer } from '@/core/monitoring/useScreenFocusTimer';
import { useUpdateProfileUserOnboardingNameMutation } from '@/core/profile/profileMutations';
import {
  selectProfileUserFirstNameDisplay,
  selectProfileUserLastNameDisplay,
} from '@/core/profile/profileSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { ProfileRoutes } from '../routes';
import './strings';

type Names = { firstName: string; lastName: string };

type Props = NativeStackScreenProps<ProfileRoutes, 'EditFirstLastName'>;

export function EditFirstLastNameScreen({ route, navigation }: Props) {
  const firstName = useAppSelector(selectProfileUserFirstNameDisplay) ?? '';
  const lastName = useAppSelector(selectProfileUserLastNameDisplay) ?? '';
  const [updateName] = useUpdateProfileUserOnboardingNameMutation();
  const [isSaving, setIsSaving] = useState(false);
  useScreenFocusTimer(route.name);

  const save = async (names: Names) => {
    setIsSaving(true);
    const reply = await updateName(names);
    setIsSaving(false);
    // A failure has been shown, and the old names stand again.
    if (!reply.error) navigation.goBack();
  };
  return (
    <FirstLastNameForm
      headerText={templateTs1('onboardingFirstLastNameTitle')}
      subheaderText={templateTs1('editNameSubtitle')}
      buttonText={templateTs1('continue')}
      initialFormState={{ firstName, lastName }}
      allowInitialValue
      autoCapitalize="words"
      isLoading={isSaving}
      onSubmit={save}
      testID="edit-first-last-name"
    />
  );
}

interface FirstLastNameFormProps {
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

function FirstLastNameForm(props: FirstLastNameFormProps) {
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
