import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useState } from 'react';
import { useScreenFocusTimer } from '@/core/hooks/useScreenFocusTimer';
import { useUpdateProfileUserOnboardingNameMutation } from '@/core/profile/profileMutations';
import {
  selectProfileUserFirstNameDisplay,
  selectProfileUserLastNameDisplay,
} from '@/core/profile/profileNameSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { ProfileRoutes } from '../routes';
import { FirstLastNameForm, type Names } from './FirstLastNameForm';
import './strings';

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
