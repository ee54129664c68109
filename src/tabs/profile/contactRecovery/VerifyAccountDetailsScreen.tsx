/*
 * Shows the phone number and email address on file to a customer recovering an account, and lets
 * them correct either before signing in. The user record feeds both rows and also decides the next
 * step. Edits open the recovery forms on top of this screen, and useRecoveryEditOTPOnSubmit pops
 * back to it when they end.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { Button } from 'vantu-ui/molecules/button/Button';
import { Confirmation } from 'vantu-ui/templates/Confirmation';
import { toPhoneNumber } from '@/core/format/phone';
import { useLoader } from '@/core/loader/useLoader';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useGetAuthenticationUserQuery } from '@/domain/authUser/authUserQueries';
import { DetailsCard, DetailsFailed } from '../details/DetailsCard';
import type { ContactRecoveryRoutes } from './routes';
import '../details/strings';
import './strings';

type Props = NativeStackScreenProps<ContactRecoveryRoutes, 'VerifyAccountDetails'>;

/** Shows a customer who got back into an account how it can reach them. */
export function VerifyAccountDetailsScreen({ route, navigation }: Props) {
  const userId = useAppSelector(selectUserId);
  const { data: user, isFetching } = useGetAuthenticationUserQuery({ userId });
  // Blocks the screen only while there is no user yet; a refetch with data at hand keeps the
  // details visible.
  useLoader({ isLoading: isFetching && !user, variant: 'opaque' });
  // Stands in for an empty value as well as an absent one, because the rows fall back with ||.
  const missing = templateTs1('profileDetailsMissingValue');

  // Continue stays disabled without a user, so has_passcode is known when it is pressed: true
  // leads to LoginWithPasscode, otherwise to SetPasscode. It replaces this screen, so back doesn't
  // return here. When fetching has ended without a user, DetailsFailed takes the place of the
  // card.
  return (
    <Confirmation
      icon="GenericCheck"
      title={templateTs1('verifyInformationTitle', { name: route.params.firstName })}
      subtitle={templateTs1('verifyInformationSubtitle')}
      footer={
        <Button
          disabled={!user}
          analytics={['VerifyInfoContinue']}
          onPress={() =>
            navigation.replace(user?.has_passcode ? 'LoginWithPasscode' : 'SetPasscode', {
              inAccountRecovery: true,
            })
          }
          testID="verify-account-details-button"
        >
          {templateTs1('continue')}
        </Button>
      }
      testID="verify-account-details"
    >
      {user || isFetching ? (
        <DetailsCard
          items={[
            {
              key: 'phone',
              leftColumnPrimaryLabel: templateTs1('profileDetailsPhoneNumberHeader'),
              leftColumnSecondaryLabel: toPhoneNumber(user?.phone_number) || missing,
              isEditable: true,
              onPress: () => navigation.navigate('RecoveryEditPhoneNumber'),
            },
            {
              key: 'email',
              leftColumnPrimaryLabel: templateTs1('profileDetailsEmailAddressHeader'),
              leftColumnSecondaryLabel: user?.email || missing,
              isEditable: true,
              // Opens on top of this screen, which the pop(2) after the code step counts on.
              onPress: () => navigation.navigate('RecoveryEditEmail'),
            },
          ]}
          testID="verify-account-details-items"
        />
      ) : (
        <DetailsFailed />
      )}
    </Confirmation>
  );
}
