/*
 * Builds up to two tasks, phone first and email second, for a profile that has loaded but lacks
 * that detail. Two small hooks read the same profile query and give each field three states: a
 * value, an empty string for none, or undefined while there is no data. A task needs its flag on
 * and exactly the empty string.
 */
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
  const { phoneNumber, isLoading: isPhoneLoading } = useProfileUserPhoneNumber();
  const { email, isLoading: isEmailLoading } = useProfileUserEmail();

  const onPress = () => navigate('Profile', { screen: 'ProfileDetails' });
  const tasks: BalanceTask[] = [];
  // A falsy test would also pass for undefined, and so ask for a number before the profile is
  // known.
  if (asksForPhone && phoneNumber === '') {
    tasks.push({
      key: PHONE_KEY,
      testID: PHONE_KEY,
      header: templateTs1('addPhoneCardTaskHeader'),
      subheader: templateTs1('addPhoneCardTaskSubheader'),
      analytics: ['TaskButtonVerifyPhone'],
      onPress,
    });
  }
  if (asksForEmail && email === '') {
    tasks.push({
      key: EMAIL_KEY,
      testID: EMAIL_KEY,
      header: templateTs1('addEmailCardTaskHeader'),
      subheader: templateTs1('addEmailCardTaskSubheader'),
      analytics: ['TaskButtonVerifyEmail'],
      onPress,
    });
  }
  // The profile is fetched whatever the flags say, so this can be loading even when neither task
  // is asked for.
  return { isLoading: isPhoneLoading || isEmailLoading, tasks };
}

/** Empty when the profile has none; absent while it isn't known. */
function useProfileUserEmail() {
  const { data, isLoading } = useGetProfileUserQuery();
  // An email of null gives '', while missing data stays undefined; `data?.email ?? ''` would blur
  // the two.
  return { email: data && (data.email ?? ''), isLoading };
}

function useProfileUserPhoneNumber() {
  const { data, isLoading } = useGetProfileUserQuery();
  return { phoneNumber: data && (data.phone_number ?? ''), isLoading };
}
