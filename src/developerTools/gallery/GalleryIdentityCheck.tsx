import { useState } from 'react';
import { Text } from 'vantu-ui/atoms/Text';
import { Button } from 'vantu-ui/molecules/button/Button';
import {
  useAuthenticationCommandStartEmailOwnershipMutation,
  useAuthenticationCommandVerifyEmailOwnershipMutation,
} from '@/core/authUser/authUserCommands';
import { useStepUpContactUpdate } from '@/core/authUser/changeContact';
import { PersonaDisclaimer } from '@/core/identityCheck/consentTexts';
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
      <GallerySample label="Consent of applicants">
        <PersonaDisclaimer />
      </GallerySample>
    </>
  );
}
