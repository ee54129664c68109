import { useState } from 'react';
import { Button } from 'vantu-ui/molecules/button/Button';
import {
  AddressValidationModalCollection,
  STATES_WITH_MODAL,
  type StateWithModal,
} from '@/core/forms/addressVerification/AddressValidationModalCollection';
import { GallerySample } from './GallerySample';

/** What the check of an address may find. */
export const GalleryAddressDialogs = () => (
  <>
    <GallerySample label="Faults that keep the customer back">
      <Dialogs isBlocking />
    </GallerySample>
    <GallerySample label="Faults that only warn">
      <Dialogs isBlocking={false} />
    </GallerySample>
  </>
);

function Dialogs({ isBlocking }: { isBlocking: boolean }) {
  const [fault, setFault] = useState<StateWithModal>();
  return (
    <>
      {STATES_WITH_MODAL.map((state) => (
        <Button
          key={state}
          variant="secondary"
          onPress={() => setFault(state)}
          testID={`${state}-${isBlocking ? 'error' : 'warning'}`}
        >
          {state}
        </Button>
      ))}
      <AddressValidationModalCollection
        isVisible={fault !== undefined}
        isBlocking={isBlocking}
        validationState={{ errors: fault ? { [fault]: true } : {} }}
        hide={() => setFault(undefined)}
      />
    </>
  );
}
