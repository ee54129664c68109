/*
 * Lets a customer type or scan a card, check its billing address and add it to the wallet. The
 * field states from useCardFields serve twice: they decide whether the button works and, through
 * useShowAddCardSpeedBump, whether leaving must be confirmed. Sending goes through useSubmitCard,
 * which first lifts that question and, once the card is added, calls onSuccess if the screen still
 * has focus. Another address is entered elsewhere and comes back as the billingAddress prop.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { Button } from 'vantu-ui/molecules/button/Button';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { SwitchCell } from 'vantu-ui/molecules/cells/SwitchCell';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { getProductButtonColor } from 'vantu-ui/theme/getProductColor';
import type { ProductName } from 'vantu-ui/theme/productNames';
import { useScanCard } from '@/components/camera/useScanCard';
import { CardFields } from '@/core/cardData/CardFields';
import { useCardFields } from '@/core/cardData/useCardFields';
import { ConfirmDialogModal } from '@/core/dialogs/ConfirmDialog';
import { useNetworkConnectionModal } from '@/core/dialogs/useNetworkConnectionModal';
import { convertToAddress } from '@/core/forms/address/addressShapes';
import { isEmptyAddress } from '@/core/forms/address/getPreferredMailingAddress';
import { ConfirmAddressCell } from '@/core/forms/addressEntry/ConfirmAddressCell';
import type { ApplicationAddress } from '@/core/profile/types';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useHomeAddress } from '@/domain/profile/useUserAddress';
import { useShowAddCardSpeedBump } from './useShowAddCardSpeedBump';
import { type AddedCard, useSubmitCard } from './useSubmitCard';
import './strings';

interface AddCardProps {
  /** The home address, if there is one, until the customer gives another. */
  billingAddress?: ApplicationAddress;
  /** Leads to `NewCardAddressScreen`. */
  onEditBillingAddress: (address?: ApplicationAddress) => void;
  /** Lets the customer pay with the new card from now on. */
  enableDefaultCardToggle?: boolean;
  /** Asks before a typed card is thrown away. */
  enableSpeedBump?: boolean;
  /** The button is busy until it is done. */
  onSuccess: (card: AddedCard) => void | Promise<void>;
  /**
   * Colours the buttons, and goes to the switch, the dialog and the error message of a failed
   * attempt.
   */
  product: ProductName;
  testID: string;
}

/** Adds a card of any bank to the wallet. */
export function AddCard(props: AddCardProps) {
  // Left out, enableSpeedBump counts as true, a default set in useShowAddCardSpeedBump; a caller
  // has to pass false to do without the question.
  const { enableDefaultCardToggle, enableSpeedBump, product, testID } = props;
  const navigation = useNavigation();
  const home = useHomeAddress({ threeDigitCountryCode: true });
  // The caller's address comes first, then a home address that isn't empty. With neither, this is
  // undefined and the button stays disabled until an address is given.
  const billingAddress =
    props.billingAddress ?? (isEmptyAddress(home) ? undefined : convertToAddress(home));
  const { fields, isComplete } = useCardFields();
  const [isDefault, setIsDefault] = useState(false);
  // One field that isn't empty is enough to hold the customer back. This hook has to run before
  // useSubmitCard, which takes letLeave from it.
  const exit = useShowAddCardSpeedBump({
    navigation,
    vgsFieldsState: fields.states,
    headerTitle: templateTs1('walletAddCardTitle'),
    enableSpeedBump,
  });
  // letLeave sets a ref, so it works at once, without a render. The fields are still filled when a
  // success or failure leads away from the screen, and would otherwise bring up the question.
  const { submit, isAdding } = useSubmitCard({
    product,
    onSuccess: props.onSuccess,
    onSend: exit.letLeave,
  });
  // Where scanCard is missing, the scan button is left out.
  const { scannedCard, scanCard } = useScanCard(fields.onChange);
  useNetworkConnectionModal({ header: templateTs1('walletAddCardOffline') });

  // Nothing is sent without an address. The switch counts only where it is offered: with
  // enableDefaultCardToggle undefined the second argument is false, whatever isDefault holds.
  const send = () =>
    billingAddress && submit(billingAddress, enableDefaultCardToggle === true && isDefault);
  // With 'handled', a tap on a button works while the keyboard is open instead of only closing it.
  // While isAdding, the scan button, the address cell and the switch don't respond.
  return (
    <ScrollLayout
      keyboardShouldPersistTaps="handled"
      footer={
        <Button
          color={getProductButtonColor(product)}
          disabled={!isComplete || !billingAddress}
          loading={isAdding}
          onPress={send}
          analytics={['AddCardToWalletSubmit']}
          testID={`${testID}-submit-button`}
        >
          {templateTs1('walletAddCardButton')}
        </Button>
      }
      testID={testID}
    >
      <Text variant="body-s-regular" color="contentSecondary" marginTop="s" marginBottom="l">
        {templateTs1('walletAddCardText')}
      </Text>
      <CardFields
        service="HALDEN"
        {...fields}
        scannedCard={scannedCard}
        cvcErrorText={templateTs1('walletCardCvcErrorText')}
      />
      {scanCard ? (
        <Box marginTop="xs">
          <Button
            variant="tertiary"
            color={getProductButtonColor(product)}
            disabled={isAdding}
            onPress={scanCard}
            analytics={['AddCardScanCard']}
            testID={`${testID}-scan-button`}
          >
            {templateTs1('tamloScanCard')}
          </Button>
        </Box>
      ) : null}
      <Card marginTop="l" marginBottom="m">
        <ConfirmAddressCell
          header={templateTs1('tamloConfirmBillingAddressSubtitle')}
          billingAddress={billingAddress}
          chevron
          onPress={isAdding ? undefined : () => props.onEditBillingAddress(billingAddress)}
          testID={`${testID}-billing-address`}
        />
      </Card>
      {enableDefaultCardToggle ? (
        <Card>
          <SwitchCell
            leftColumnPrimaryLabel={templateTs1('tamloWalletDefaultCardToggleLabel')}
            LeftmostColumn={<VANTUIcon name="GenericScanQr" size="sxl" />}
            value={isDefault}
            onValueChange={setIsDefault}
            disabled={isAdding}
            product={product}
            analytics={['AddCardDefaultCardToggle']}
            testID={`${testID}-default-card`}
          />
        </Card>
      ) : null}
      <ConfirmDialogModal
        isVisible={exit.confirmExitDialogVisible}
        header={templateTs1('walletAddCardExitTitle')}
        primaryBody={templateTs1('walletAddCardExitText')}
        confirmButtonText={templateTs1('walletAddCardExitButton')}
        onConfirmPress={() => {
          // The dialog has to be closed explicitly, as its visibility is state that leaving
          // doesn't reset.
          exit.setConfirmExitDialogVisible(false);
          // Repeats the navigation action that was held back, so going back and jumping elsewhere
          // each end where they were headed.
          exit.leave();
        }}
        cancelButtonText={templateTs1('walletAddCardStayButton')}
        onCancelPress={() => exit.setConfirmExitDialogVisible(false)}
        onRequestClose={() => exit.setConfirmExitDialogVisible(false)}
        product={product}
        testID={`${testID}-exit-dialog`}
      />
    </ScrollLayout>
  );
}
