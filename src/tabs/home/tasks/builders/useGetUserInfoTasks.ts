import { useNavigation } from '@react-navigation/native';
import { useBooleanFlag } from '@/core/flags/booleanFlags';
import { useGetProfileUserQuery } from '@/core/profile/profileQueries';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { BalanceTask } from '../BalanceTask';
import '../strings';

const PHONE_KEY = 'add-phone-card-task-cell';
const EMAIL_KEY = 'add-email-card-task-cell';

/** Asks for the ways to reach the customer that the profile lacks. */
export function useGetUserInfoTasks(): { isLoading: boolean; tasks: BalanceTask[] } {
  const { navigate } = useNavigation();
  const asksForPhone = useBooleanFlag('verify-phone-task');
  const asksForEmail = useBooleanFlag('verify-email-task');
  const { data: profile, isLoading } = useGetProfileUserQuery();

  const onPress = () => navigate('Profile', { screen: 'ProfileDetails' });
  const tasks: BalanceTask[] = [];
  if (asksForPhone && profile && !profile.phone_number) {
    tasks.push({
      key: PHONE_KEY,
      testID: PHONE_KEY,
      header: templateTs1('addPhoneCardTaskHeader'),
      subheader: templateTs1('addPhoneCardTaskSubheader'),
      analytics: ['TaskButtonVerifyPhone'],
      onPress,
    });
  }
  if (asksForEmail && profile && !profile.email) {
    tasks.push({
      key: EMAIL_KEY,
      testID: EMAIL_KEY,
      header: templateTs1('addEmailCardTaskHeader'),
      subheader: templateTs1('addEmailCardTaskSubheader'),
      analytics: ['TaskButtonVerifyEmail'],
      onPress,
    });
  }
  return { isLoading, tasks };
}
