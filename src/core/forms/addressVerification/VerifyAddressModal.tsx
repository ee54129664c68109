import { Box, type BoxProps } from 'vantu-ui/atoms/Box';
import { Button } from 'vantu-ui/molecules/button/Button';
import { EyebrowCell } from 'vantu-ui/molecules/cells/EyebrowCell';
import { Dialog, DialogTitle } from 'vantu-ui/organisms/dialog/Dialog';
import type { ButtonVariant } from 'vantu-ui/theme/buttons/buttonColors';
import type { ColorKey } from 'vantu-ui/theme/colors';
import { getProductButtonColor } from 'vantu-ui/theme/getProductColor';
import type { ProductName } from 'vantu-ui/theme/productNames';
import type { ApplicationAddress } from '@/core/profile/types';
import { templateTs1 } from '@/core/strings/templateTs1';
import { convertApplicationAddressToFormAddress, type FormAddress } from '../address/addressShapes';
import { formatAddressToString } from '../address/formatAddress';
import './strings';

interface VerifyAddressModalProps {
  isVisible: boolean;
  title: string;
  /** As it was entered. */
  address: FormAddress | undefined;
  verifiedAddress: ApplicationAddress | undefined;
  canSubmit: boolean;
  /** Confirming runs these three, in this order. */
  onDismiss?: () => void;
  onSubmit?: () => void;
  onUpdateAddress?: () => void;
  onEdit: () => void;
  /** Lets the customer keep the address as it was entered. */
  onUseOriginal?: () => void;
  verifyButtonLabel?: string;
  isLoading?: boolean;
  product?: ProductName;
  editButtonVariant?: ButtonVariant;
  zIndex?: number;
  testID: string;
}

/** The country is the same for all, and only one of the two has it. */
const textOf = (address: FormAddress | undefined) =>
  address ? formatAddressToString({ ...address, country: undefined }) : '';

/** Offers the address as the post writes it, above the one that was entered. */
export function VerifyAddressModal(props: VerifyAddressModalProps) {
  const {
    title,
    address,
    verifiedAddress,
    canSubmit,
    isLoading = false,
    testID,
    verifyButtonLabel = templateTs1('confirm'),
    editButtonVariant = 'tertiary',
    product,
    onDismiss,
    onSubmit,
    onUpdateAddress,
    isVisible,
    zIndex,
    onEdit,
    onUseOriginal,
  } = props;
  const color = getProductButtonColor(product ?? 'Brand');
  const verified = verifiedAddress && convertApplicationAddressToFormAddress(verifiedAddress);
  const confirm = () => {
    onDismiss?.();
    if (canSubmit) onSubmit?.();
    onUpdateAddress?.();
  };
  return (
    <Dialog
      visible={isVisible}
      product="Cash"
      accessibilityLabel={title}
      zIndex={zIndex}
      onRequestClose={isLoading ? undefined : onEdit}
      testID={testID}
    >
      <DialogTitle variant="title-m-bold" testID={`${testID}-title`}>
        {title}
      </DialogTitle>
      <AddressCell
        eyebrow={templateTs1('verifiedAddress')}
        primaryLabel={textOf(verified)}
        marginTop="l"
        marginBottom="s"
        testID={`${testID}-verified`}
      />
      <AddressCell
        eyebrow={templateTs1('originalAddress')}
        eyebrowColor="contentTertiary"
        primaryLabel={textOf(address)}
        primaryLabelColor="contentTertiary"
        backgroundColor="transparent"
        testID={`${testID}-original`}
      />
      <Box marginTop="xl" gap="xs">
        <Button
          color={color}
          loading={isLoading}
          analytics={['VerifyAddressModalPrimaryButton']}
          onPress={confirm}
          testID={`${testID}-confirm-button`}
        >
          {verifyButtonLabel}
        </Button>
        <Button
          variant={editButtonVariant}
          color={color}
          disabled={isLoading}
          analytics={['VerifyAddressModalTertiaryButton']}
          onPress={onEdit}
          testID={`${testID}-edit-button`}
        >
          {templateTs1('editAddress')}
        </Button>
        {onUseOriginal ? (
          <Button
            variant="tertiary"
            color={color}
            disabled={isLoading}
            analytics={['VerifyAddressModalOriginalButton']}
            onPress={onUseOriginal}
            testID={`${testID}-original-button`}
          >
            {templateTs1('useOriginalAddress')}
          </Button>
        ) : null}
      </Box>
    </Dialog>
  );
}

interface AddressCellProps
  extends Pick<BoxProps, 'backgroundColor' | 'marginBottom' | 'marginTop'> {
  eyebrow: string;
  eyebrowColor?: ColorKey;
  primaryLabel: string;
  primaryLabelColor?: ColorKey;
  testID?: string;
}

/** Shows an address under what it is. */
export const AddressCell = ({
  eyebrow,
  eyebrowColor = 'gray250',
  primaryLabel,
  primaryLabelColor = 'contentPrimary',
  backgroundColor = 'backgroundTertiary',
  marginTop,
  marginBottom = 'none',
  testID,
}: AddressCellProps) => (
  <Box
    borderRadius={16}
    borderWidth={1}
    borderColor="borderPrimary"
    paddingHorizontal="m"
    backgroundColor={backgroundColor}
    marginTop={marginTop}
    marginBottom={marginBottom}
  >
    <EyebrowCell
      eyebrowLabel={{ text: eyebrow, color: eyebrowColor }}
      leftColumnPrimaryLabel={{ text: primaryLabel, color: primaryLabelColor }}
      multilinePrimaryLabel
      testID={testID}
    />
  </Box>
);
