import { valibotResolver } from '@hookform/resolvers/valibot';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { type FieldValues, useForm } from 'react-hook-form';
import * as v from 'valibot';
import { Button } from 'vantu-ui/molecules/button/Button';
import { PageTitle } from 'vantu-ui/molecules/CopyHeader';
import { TextInput } from 'vantu-ui/molecules/textInput/TextInput';
import { useToast } from 'vantu-ui/organisms/toast/useToast';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { isUsernameTakenApiError } from '@/core/api/apiErrorPredicates';
import { explainFailure } from '@/core/api/explainFailure';
import { inlineTrimming } from '@/core/format/text';
import { type BoundInputProps, useBoundInput } from '@/core/forms/inputs/useBoundInput';
import { required, text } from '@/core/forms/schemas/checks';
import { baseLogger } from '@/core/logger/baseLogger';
import { useAppDispatch } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useAuthenticationCommandUpdateUsernameMutation } from '@/domain/authUser/authUserCommands';
import type { ProfileRoutes } from '../routes';
import './strings';

const USERNAME_MAX_LENGTH = 20;

type Props = NativeStackScreenProps<ProfileRoutes, 'ChangeUsername'>;

export function ChangeUsernameScreen({ route, navigation }: Props) {
  const toast = useToast();
  const { control, formState, setValue, submit } = useUsernameForm(route.params.username, () => {
    navigation.popToTop();
    toast.show({ header: templateTs1('usernameUpdated'), product: 'Brand' });
  });
  return (
    <ScrollLayout
      keyboardShouldPersistTaps="handled"
      footer={
        <Button
          color="productBrand"
          disabled={!formState.isValid}
          loading={formState.isSubmitting}
          analytics={['ChangeUsernameSubmitButton']}
          onPress={() => void submit()}
          testID="change-username-button"
        >
          {templateTs1('confirm')}
        </Button>
      }
      testID="change-username"
    >
      <PageTitle
        title={templateTs1('changeUsernameTitle')}
        subtitle={templateTs1('changeUsernameSubtitle')}
      />
      <UsernameControllerTextInput
        control={control}
        name="username"
        label={templateTs1('username')}
        autoFocusWithDelay
        onClearPress={() => setValue('username', '', { shouldValidate: true })}
        onEnterKeyPress={() => void submit()}
        testID="change-username-input"
      />
    </ScrollLayout>
  );
}

type UsernameControllerTextInputProps<Form extends FieldValues> = BoundInputProps<Form> & {
  errorMessage?: string;
};

function UsernameControllerTextInput<Form extends FieldValues>(
  props: UsernameControllerTextInputProps<Form>,
) {
  const { errorMessage, autoCapitalize = 'none', ...bound } = props;
  const { input, rest, fieldState } = useBoundInput(bound);
  return (
    <TextInput
      {...input}
      value={inlineTrimming(input.value)}
      isError={Boolean(errorMessage || fieldState.error)}
      tooltip={errorMessage || fieldState.error?.message}
      leadingText="@"
      rightNode="CharacterCounter"
      maxLength={USERNAME_MAX_LENGTH}
      keyboardType="default"
      autoComplete="name-given"
      textContentType="givenName"
      autoCorrect={false}
      autoCapitalize={autoCapitalize}
      {...rest}
    />
  );
}

const logger = baseLogger.extend('Change Username');

/** The blank message marks the field without words. */
const usernameSchema = v.object({
  username: v.pipe(
    text,
    v.trim(),
    required(' '),
    v.maxLength(USERNAME_MAX_LENGTH, templateTs1('usernameMaxLengthError')),
  ),
});

/** Saves the name by which other customers find this one. */
function useUsernameForm(current: string | undefined, onSaved: () => void) {
  const [updateUsername] = useAuthenticationCommandUpdateUsernameMutation();
  const dispatch = useAppDispatch();
  const { control, formState, handleSubmit, setError, setValue } = useForm({
    mode: 'onChange',
    resolver: valibotResolver(usernameSchema),
    defaultValues: { username: current ?? '' },
  });
  const submit = handleSubmit(async ({ username }) => {
    try {
      await updateUsername({ username }).unwrap();
    } catch (error) {
      if (isUsernameTakenApiError(error)) {
        setError('username', { type: 'taken', message: templateTs1('usernameTakenError') });
        return;
      }
      logger.error('Unable to update the username', { error });
      dispatch(showErrorModal(explainFailure(error, templateTs1('changeUsernameThing'))));
      return;
    }
    onSaved();
  });
  return { control, formState, setValue, submit };
}
