import { valibotResolver } from '@hookform/resolvers/valibot';
import { useForm } from 'react-hook-form';
import { isUsernameTakenApiError } from '@/core/api/errors/apiErrorPredicates';
import { showErrorModal } from '@/core/app/appSlice';
import { useAuthenticationCommandUpdateUsernameMutation } from '@/core/authUser/accountCommands';
import { baseLogger } from '@/core/logger/baseLogger';
import { useAppDispatch } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { usernameSchema } from './usernameSchema';

const logger = baseLogger.extend('Change Username');

/** Saves the name by which other customers find this one. */
export function useUsernameForm(current: string | undefined, onSaved: () => void) {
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
      dispatch(showErrorModal());
      return;
    }
    onSaved();
  });
  return { control, formState, setValue, submit };
}
