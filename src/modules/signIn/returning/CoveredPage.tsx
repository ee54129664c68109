import { Box } from 'vantu-ui/atoms/Box';
import { Button } from 'vantu-ui/molecules/button/Button';
import { PageTitle } from 'vantu-ui/molecules/CopyHeader';
import { HEADER_HEIGHT, NavigationHeader } from 'vantu-ui/organisms/header/NavigationHeader';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { DigitsEntry } from '@/components/codeEntry/DigitsEntry';
import { useAuthUserPhoneNumber } from '@/core/authUser/authUserQueries';
import { selectProfileUserPreferredName } from '@/core/profile/profileSelectors';
import { loginWithPasscodeAndSetSession } from '@/core/session/loginWithPasscodeAndSetSession';
import { signOut } from '@/core/signIn/leaveSession';
import { uncoverPage } from '@/core/signIn/pageCover';
import { useAppSelector } from '@/core/store/hooks';
import { selectDeviceFingerprint } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useForgottenPasscode } from '../stepUp/useForgottenPasscode';
import { useThreeTries } from './usePasscodeSignIn';
import './strings';

/** What shows in place of a page whose customer was away. */
export function CoveredPage() {
  const firstName = useAppSelector(selectProfileUserPreferredName);
  const deviceFingerprint = useAppSelector(selectDeviceFingerprint);
  const { phoneNumber } = useAuthUserPhoneNumber();
  const { input, isSubmitting, lockedAccountModal } = useThreeTries(async (passcode) => {
    await loginWithPasscodeAndSetSession({ passcode, deviceFingerprint });
    await uncoverPage();
  }, phoneNumber);
  return (
    <>
      <NavigationHeader title=" " />
      <ScrollLayout
        headerHeight={HEADER_HEIGHT}
        keyboardShouldPersistTaps="handled"
        footer={
          <Button
            variant="tertiary"
            onPress={() => void signOut()}
            analytics={['PageCoverSignOutButton']}
          >
            {templateTs1('passcodeSignInOther')}
          </Button>
        }
      >
        <PageTitle
          title={
            firstName
              ? templateTs1('passcodeSignInTitle', { firstName })
              : templateTs1('passcodeSignInTitleNoName')
          }
          subtitle={templateTs1('passcodeSignInCoveredSubtitle')}
        />
        <Box marginVertical="m">
          <DigitsEntry
            input={input}
            isSubmitting={isSubmitting}
            lockedAccountModal={lockedAccountModal}
            {...useForgottenPasscode()}
            dotsAccessibilityLabel={templateTs1('passcodeInputAccessibilityLabel')}
            testID="passcode-input"
          />
        </Box>
      </ScrollLayout>
    </>
  );
}
