import { useState } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { Button } from 'vantu-ui/molecules/button/Button';
import { PageTitle } from 'vantu-ui/molecules/CopyHeader';
import { TextInput } from 'vantu-ui/molecules/textInput/TextInput';
import { PersonaDisclaimer } from '@/core/identityCheck/consentTexts';
import {
  isIDVCancelledError,
  isIDVFailedError,
  isIDVInvalidResponseError,
} from '@/core/identityCheck/idvErrors';
import { startPersona } from '@/core/identityCheck/startPersona';
import { baseLogger } from '@/core/logger/baseLogger';
import {
  useAuthenticationCommandStartEmailOwnershipMutation,
  useAuthenticationCommandVerifyEmailOwnershipMutation,
} from '@/domain/authUser/authUserCommands';
import { useStepUpContactUpdate } from '@/domain/authUser/changeContact';
import { GallerySample } from './GallerySample';

/** The stand-in back end wants the customer's identity verified before it takes this one. */
const EMAIL = 'identity@example.com';
const CODE = '123456';

/** Needs a customer who is signed in. */
export function GalleryIdentityCheck() {
  const [outcome, setOutcome] = useState('Nothing yet');
  const [startOwnership] = useAuthenticationCommandStartEmailOwnershipMutation();
  const [verifyOwnership] = useAuthenticationCommandVerifyEmailOwnershipMutation();
  const updateContact = useStepUpContactUpdate();

  const changeEmail = async () => {
    await startOwnership({ email: EMAIL }).unwrap();
    const proof = await verifyOwnership({ email: EMAIL, otp: CODE }).unwrap();
    await updateContact({
      verificationType: 'EMAIL',
      contact: EMAIL,
      ownershipToken: proof.ownership_token,
      onSuccess: () => setOutcome('Changed'),
      onExit: () => setOutcome('Closed'),
      onError: (error) => setOutcome(String(error)),
    });
  };
  const report = (error: unknown) => setOutcome(JSON.stringify(error));

  return (
    <>
      <GallerySample label="A change that needs a verified identity">
        <Button onPress={() => changeEmail().catch(report)} testID="change-email">
          Change e-mail
        </Button>
        <Text testID="outcome">{outcome}</Text>
      </GallerySample>
      <GallerySample label="Any inquiry">
        <PersonaSandbox />
      </GallerySample>
      <GallerySample label="Consent of applicants">
        <PersonaDisclaimer />
      </GallerySample>
    </>
  );
}

const logger = baseLogger.extend('Persona Sandbox');

/** Takes an inquiry that somebody has prepared elsewhere. */
function PersonaSandbox() {
  const [inquiryID, setInquiryID] = useState('');
  const [sessionToken, setSessionToken] = useState('');
  const [message, setMessage] = useState('');
  const [hasFailed, setHasFailed] = useState(false);

  const start = async () => {
    try {
      const status = await startPersona({ inquiryID, sessionToken });
      setHasFailed(false);
      setMessage(`Inquiry ${status}`);
    } catch (error) {
      if (isIDVCancelledError(error)) {
        // Whoever has the token can take the inquiry, so it isn't logged.
        logger.info('Session Token');
        setMessage(error.message);
      } else if (isIDVFailedError(error) || isIDVInvalidResponseError(error)) {
        setHasFailed(true);
        setMessage(error.message);
      } else {
        logger.error('Unknown error', { error });
      }
    }
  };

  return (
    <Box gap="s">
      <PageTitle
        alignCenter
        title="Persona sandbox"
        subtitle="Enter Inquiry ID and Session Token to load a Persona Inquiry."
        testID="persona-sandbox"
      />
      <TextInput label="Inquiry ID (required)" value={inquiryID} onChangeText={setInquiryID} />
      <TextInput
        label="Session Token (required)"
        value={sessionToken}
        onChangeText={setSessionToken}
      />
      {message ? (
        <Text
          variant="title-l-medium"
          textAlign="center"
          color={hasFailed ? 'bubbleRed' : 'accentALight'}
        >
          {message}
        </Text>
      ) : null}
      <Button disabled={!inquiryID || !sessionToken} onPress={start} testID="start-inquiry">
        Start inquiry
      </Button>
    </Box>
  );
}
