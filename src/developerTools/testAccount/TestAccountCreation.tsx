import { useState } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { Button } from 'vantu-ui/molecules/button/Button';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { DetailsCell } from 'vantu-ui/molecules/cells/DetailsCell';
import { AUTH0_SMS_REALM } from '@/core/auth/endpoints';
import {
  loginPasswordless,
  loginWithPasscode,
  startPhonePasswordless,
} from '@/core/auth/signInRequests';
import { formatPhoneNumberForDisplay } from '@/core/format/phone';
import { SelectDropdown } from '@/core/forms/addressEntry/SelectDropdown';
import type { StateItem } from '@/core/forms/addressEntry/usStates';
import { useLoader } from '@/core/loader/useLoader';
import { baseLogger } from '@/core/logger/baseLogger';
import { Partner } from '@/core/products/partner';
import { setSession } from '@/core/session/setSession';
import { openAppAsAnother } from '@/core/signIn/openAppAsAnother';
import { useSessionManager } from '@/core/signIn/SessionManager';
import { useAppDispatch } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { AccountType, type TestUser } from './endpoints';
import { useCreateTestUserMutation, useCreateTestUserV2Mutation } from './testDataApi';

const logger = baseLogger.extend('Test account creation');

const KINDS: StateItem[] = Object.entries(AccountType).map(([value, label]) => ({ value, label }));

/** Whose application the back end has to send through a partner's door. */
const PARTNERS: Partial<Record<AccountType, Partner>> = {
  GV_ASSOCIATE: Partner.GROVANE_ASSOCIATE,
  GV_SHOPPER: Partner.GROVANE_SHOPPER,
  ORRIN: Partner.ORRIN,
  TESSEL: Partner.GROVANE_TESSEL,
};

/** Makes a customer of a chosen kind, and goes on as that customer. */
export function TestAccountCreation() {
  const dispatch = useAppDispatch();
  const { isSessionActive, signIn } = useSessionManager();
  const [kind, setKind] = useState(KINDS[0]);
  const [user, setUser] = useState<TestUser>();
  const [isSigningIn, setIsSigningIn] = useState(false);
  const [create, creation] = useCreateTestUserMutation();
  const [createAtPartner, creationAtPartner] = useCreateTestUserV2Mutation();
  useLoader({
    isLoading: creation.isLoading || creationAtPartner.isLoading || isSigningIn,
    variant: 'opaque',
  });

  const make = async () => {
    const accountType = kind?.value as AccountType;
    const partner = PARTNERS[accountType];
    const made = await (partner
      ? createAtPartner({ accountType, partner })
      : create({ accountType }));
    if (made.data) setUser(made.data);
  };

  const goOnAs = async (made: TestUser) => {
    setIsSigningIn(true);
    try {
      const session = await startSession(made);
      if (isSessionActive) openAppAsAnother(session);
      else await signIn();
    } catch (error) {
      logger.error('Unable to sign in with the new account', { error });
      dispatch(showErrorModal());
    }
    setIsSigningIn(false);
  };

  return (
    <>
      <SelectDropdown
        label="Account type"
        items={KINDS}
        selectedItem={kind}
        setSelectedItem={setKind}
        dropdownHeight={288}
        testID="test-account-type-selector"
      />
      <Button
        variant="secondary"
        onPress={make}
        analytics={['TestAccountCreationCreate']}
        testID="test-account-create-btn"
      >
        Create account
      </Button>
      {user ? (
        <Box gap="m">
          <Card testID="test-account-card">
            {Object.entries({
              Name: `${user.firstName} ${user.lastName}`,
              Phone: formatPhoneNumberForDisplay(user.phone),
              Email: user.email,
              Code: user.code,
              Passcode: user.passcode,
            }).map(([label, value]) => (
              <DetailsCell
                key={label}
                leftColumnPrimaryLabel={label}
                leftColumnSecondaryLabel={value}
                chevron={false}
              />
            ))}
          </Card>
          <Button
            onPress={() => goOnAs(user)}
            analytics={['TestAccountCreationSignIn']}
            testID="test-account-sign-in-btn"
          >
            Sign in
          </Button>
        </Box>
      ) : null}
    </>
  );
}

/** Answers for the new customer what a sign-in asks. */
async function startSession({ phone, code, email, passcode }: TestUser) {
  await startPhonePasswordless(phone);
  const byCode = await loginPasswordless({ username: phone, otp: code, realm: AUTH0_SMS_REALM });
  const token = await loginWithPasscode({
    accessToken: byCode.accessToken,
    username: email,
    passcode,
  });
  return setSession(token, token.refreshToken);
}
