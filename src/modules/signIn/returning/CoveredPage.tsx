import { Box } from 'vantu-ui/atoms/Box';
import { CarefulButton } from 'vantu-ui/molecules/button/CarefulButton';
import { PageTitle } from 'vantu-ui/molecules/CopyHeader';
import { HEADER_HEIGHT, NavigationHeader } from 'vantu-ui/organisms/header/NavigationHeader';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { DigitsEntry } from '@/components/codeEntry/DigitsEntry';
import { SpeedBumpDialogProvider } from '@/core/dialogs/SpeedBumpDialogProvider';
import {
  selectProfileUserPhoneNumber,
  selectProfileUserPreferredName,
} from '@/core/profile/profileSelectors';
import { signOut } from '@/core/signIn/leaveSession';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useForgottenPasscode } from '../stepUp/useForgottenPasscode';
import { usePasscodeSignIn } from './usePasscodeSignIn';
import './strings';

/** What shows in place of a page whose customer was away. The right passcode brings a new session, and so the page. */
export function CoveredPage() {
  const firstName = useAppSelector(selectProfileUserPreferredName);
  // What isn't there by now can't be asked for.
  const phoneNumber = useAppSelector(selectProfileUserPhoneNumber);
  const entry = usePasscodeSignIn(phoneNumber);
  return (
    <>
      <NavigationHeader title=" " />
      <ScrollLayout
        headerHeight={HEADER_HEIGHT}
        keyboardShouldPersistTaps="handled"
        footer={
          // Whoever wakes a computer may press a button of the page just as this takes its place.
          <CarefulButton
            variant="tertiary"
            onPress={() => void signOut()}
            analytics={['PageCoverSignOutButton']}
          >
            {templateTs1('passcodeSignInOther')}
          </CarefulButton>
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
          {/* The app's own dialogs wait meanwhile. */}
          <SpeedBumpDialogProvider>
            <PasscodeEntry phoneNumber={phoneNumber} {...entry} />
          </SpeedBumpDialogProvider>
        </Box>
      </ScrollLayout>
    </>
  );
}

type EntryProps = ReturnType<typeof usePasscodeSignIn> & { phoneNumber?: string };

const PasscodeEntry = ({ phoneNumber, input, isSubmitting, lockedAccountModal }: EntryProps) => (
  <DigitsEntry
    input={input}
    isSubmitting={isSubmitting}
    lockedAccountModal={lockedAccountModal}
    {...useForgottenPasscode(phoneNumber)}
    dotsAccessibilityLabel={templateTs1('passcodeInputAccessibilityLabel')}
    testID="passcode-input"
  />
);
