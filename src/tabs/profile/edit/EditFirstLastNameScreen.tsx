import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { NameForm, type Names } from '@/components/onboarding/NameForm';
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

type Props = NativeStackScreenProps<ProfileRoutes, 'EditFirstLastName'>;

export function EditFirstLastNameScreen({ route, navigation }: Props) {
  const firstName = useAppSelector(selectProfileUserFirstNameDisplay) ?? '';
  const lastName = useAppSelector(selectProfileUserLastNameDisplay) ?? '';
  const [updateName] = useUpdateProfileUserOnboardingNameMutation();
  useScreenFocusTimer(route.name);

  const save = async (names: Names) => {
    const reply = await updateName(names);
    // A failure has been shown, and the old names stand again.
    if (!reply.error) navigation.goBack();
  };
  return (
    <NameForm
      headerText={templateTs1('onboardingFirstLastNameTitle')}
      subheaderText={templateTs1('editNameSubtitle')}
      buttonText={templateTs1('continue')}
      initialFormState={{ firstName, lastName }}
      allowInitialValue
      autoCapitalize="words"
      onSubmit={save}
      testID="edit-first-last-name"
    />
  );
}
