import { StackActions, useNavigation } from '@react-navigation/native';
import { baseLogger } from '@/core/logger/baseLogger';
import { useLazySelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import {
  useUpdateProfileEmail,
  useUpdateProfileName,
} from '@/domain/onboarding/answers/useUpdateProfile';
import { useStepTask } from '@/domain/onboarding/useStepTask';
import { useUpdateProfileUserOpenHomeAddressMutation } from '@/domain/profile/addressCommands';
import type { WalletOnboardingRoutes } from '../../routes';

const logger = baseLogger.extend('Ecom Onboarding');

type Prompt = {
  editMode?: boolean;
  next: keyof WalletOnboardingRoutes;
  /** As operators know the failure of this prompt. */
  failureText?: string;
};

/** Runs what saves an answer, then asks for the next one, or goes back to the review. */
export function usePrompt<Answer>(
  { editMode, next, failureText }: Prompt,
  save: (answer: Answer) => Promise<unknown>,
) {
  const navigation = useNavigation();
  return useStepTask(
    async (answer: Answer) => {
      await save(answer);
      navigation.dispatch(
        editMode ? StackActions.popTo('WalletConfirmProfile') : StackActions.push(next),
      );
    },
    failureText,
    logger,
  );
}

/** What saves each answer; it ends once the profile shows it. */
export function useSaveAnswers() {
  const getUserId = useLazySelector(selectUserId);
  const updateName = useUpdateProfileName();
  const updateEmail = useUpdateProfileEmail();
  const [updateHomeAddress] = useUpdateProfileUserOpenHomeAddressMutation();
  return {
    saveName: (names: { firstName: string; lastName: string }) =>
      updateName({ ...names, userId: getUserId() }),
    saveEmail: (email: string) => updateEmail({ email, userId: getUserId() }),
    saveHomeAddress: (address: Parameters<typeof updateHomeAddress>[0]) =>
      updateHomeAddress(address).unwrap(),
  };
}
