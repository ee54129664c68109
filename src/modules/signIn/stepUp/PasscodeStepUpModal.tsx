/*
 * Draws an opaque dialog that asks for the passcode and logs in with it again for an elevated
 * session. Digits go from the boxes through `useDigitsEntry` to the login call, and `onComplete`
 * runs only after that has succeeded. The header's cross and the dialog's own close request both
 * lead to `onExit`. The entry sits under a key that counts visits to the page, so a return mounts
 * it afresh.
 */
import { useState } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { useIsScreenFocused } from 'vantu-ui/hooks/useIsScreenFocused';
import { PageTitle } from 'vantu-ui/molecules/CopyHeader';
import { HEADER_HEIGHT, NavigationHeader } from 'vantu-ui/organisms/header/NavigationHeader';
import { DialogLayer } from 'vantu-ui/overlay/DialogLayer';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { DigitsEntry, useDigitsEntry } from '@/components/codeEntry/DigitsEntry';
import { PASSCODE_LENGTH } from '@/components/codeEntry/passcode/passcodeLength';
import { useSignInRefusal } from '@/components/codeEntry/useSignInRefusal';
import { showNetworkAwareError } from '@/core/device/network';
import { loginWithPasscodeAndSetSession } from '@/core/session/loginWithPasscodeAndSetSession';
import type { StepUpRequest } from '@/core/signIn/useAuthStepUp';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { selectDeviceFingerprint } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useForgottenPasscode } from './useForgottenPasscode';
import './strings';
import '@/components/codeEntry/passcode/strings';

/**
 * The provider passes `onComplete` and `onExit` in wrapped form: the first of them to be called
 * hides the layer, and any later call does nothing.
 */
export interface PasscodeStepUpModalProps extends StepUpRequest {
  isVisible: boolean;
}

export function PasscodeStepUpModal(props: PasscodeStepUpModalProps) {
  const { isVisible, ...request } = props;
  // The fallback is settled here because the title is used twice, as the dialog's accessibility
  // label and as the heading of the page.
  const title = request.title ?? templateTs1('profileDetailsEnterPasscode');
  return (
    <DialogLayer
      visible={isVisible}
      variant="opaque"
      onRequestClose={request.onExit}
      accessibilityLabel={title}
      testID="passcode-step-up"
    >
      <Box width="100%" height="100%" backgroundColor="backgroundPrimary">
        <NavigationHeader title=" " canGoBack crossAsBack goBack={request.onExit} />
        <PasscodeEntry key={useVisit()} {...request} title={title} />
      </Box>
    </DialogLayer>
  );
}

/** Whoever comes back to the page finds new boxes with the cursor in them. */
function useVisit(): number {
  const isPageShown = useIsScreenFocused();
  const [visit, setVisit] = useState({ isPageShown, number: 0 });
  // Setting state during render makes React render this component again before it goes on to the
  // children, so a return doesn't first draw the old boxes. The condition is false on that second
  // pass, which ends the loop.
  if (visit.isPageShown !== isPageShown) {
    // Only coming back counts. From shown at 0, leaving stores hidden at 0, so the key and the
    // boxes stay; returning stores shown at 1, and the new key mounts new boxes.
    setVisit({ isPageShown, number: visit.number + (isPageShown ? 1 : 0) });
  }
  return visit.number;
}

function PasscodeEntry({
  title,
  product = 'Brand',
  onComplete,
}: StepUpRequest & { title: string }) {
  const entry = usePasscodeStepUp(onComplete);
  return (
    <ScrollLayout headerHeight={HEADER_HEIGHT} keyboardShouldPersistTaps="handled">
      <PageTitle title={title} subtitle={templateTs1('passcodeStepUpSubtitle')} />
      <Box marginVertical="m">
        <DigitsEntry
          {...entry}
          {...useForgottenPasscode()}
          dotsAccessibilityLabel={templateTs1('passcodeInputAccessibilityLabel')}
          product={product}
          testID="passcode-step-up-input"
        />
      </Box>
    </ScrollLayout>
  );
}

/** Gets the signed-in customer a token that allows more, for as long as it lasts. */
function usePasscodeStepUp(onComplete: () => void) {
  const dispatch = useAppDispatch();
  const deviceFingerprint = useAppSelector(selectDeviceFingerprint);
  const { explain, lockedAccountModal } = useSignInRefusal({
    loginType: 'passcode',
    wrongText: templateTs1('passcodeErrorText'),
    notCheckedText: templateTs1('passcodeNotCheckedText'),
    showError: () => dispatch(showNetworkAwareError()),
  });
  const { input, isSubmitting } = useDigitsEntry({
    length: PASSCODE_LENGTH,
    submit: async (passcode) => {
      // A rejected login leaves `submit` at this point, so what waits for the passcode isn't
      // started on a wrong one.
      await loginWithPasscodeAndSetSession({ passcode, deviceFingerprint, elevated: true });
      onComplete();
    },
    explain,
  });
  return { input, isSubmitting, lockedAccountModal };
}
