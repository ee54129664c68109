/*
 * Shows a linked account that is still under check, as an italic row without a checkmark. The
 * device's state is looked up in STEPS: a match gives a note and a link whose press reports the
 * operation to the parent, and any other state gives a plain "pending" text. The component doesn't
 * test whether the account is pending; FinancialDeviceCell does that before it renders this one.
 */
import { Link } from 'vantu-ui/atoms/Link';
import { Text } from 'vantu-ui/atoms/Text';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { BigCell } from 'vantu-ui/molecules/cells/baseCells';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { formatDeviceName, formatDeviceSubtext } from '@/domain/financialDevices/devices';
import { DeviceState, type FinancialDevice } from '@/domain/financialDevices/endpoints';
import { selectFinancialDevicesProductConfiguration } from '@/domain/financialDevices/financialDevicesSlice';
import '@/domain/transfers/texts/strings';
import './strings';

/** "manual" where there is only something to read. */
export type DeviceToCheck = { operation: 'verify' | 'manual'; device: FinancialDevice };

interface PendingDeviceCellProps {
  device: FinancialDevice;
  /**
   * Called from the link, not from the row, so a state without a step never leads to a call. It
   * gets the whole device, which spares the parent a lookup.
   */
  onPress: (press: DeviceToCheck) => void;
  showBorder?: boolean;
  testID: string;
}

/** What customers can do about it. The third check ends by itself. */
const STEPS = new Map<
  string | undefined,
  { operation: DeviceToCheck['operation']; noteKey: string; linkKey: 'verify' | 'learnMore' }
>([
  [
    DeviceState.SameDayMicroDepositPending,
    { operation: 'verify', noteKey: 'financialDeviceVerificationNeeded', linkKey: 'verify' },
  ],
  [
    DeviceState.ManualReviewPending,
    { operation: 'manual', noteKey: 'financialDeviceManualReviewNeeded', linkKey: 'learnMore' },
  ],
]);

/** A linked account from which nothing can be paid yet. */
export function PendingDeviceCell({
  device,
  onPress,
  showBorder,
  testID: parentTestID,
}: PendingDeviceCellProps) {
  const { analyticsContext, product } = useAppSelector(selectFinancialDevicesProductConfiguration);
  // Undefined for a state that isn't in the map. That one value then decides the note, the right
  // column and the id together, so they can't disagree.
  const step = STEPS.get(device.state);
  // Both steps end in "-verify", manual review included; a state without a step ends in
  // "-pending".
  const testID = `${parentTestID}-${step ? 'verify' : 'pending'}`;
  // Used twice: as the text of the row, and in the spoken label of the link, so that equal links
  // in a list can be told apart by their account.
  const name = formatDeviceName(device);
  return (
    <BigCell
      italicized
      LeftmostColumn={
        <VANTUIcon
          name="MoneyMovementBank"
          size="sxl"
          color="contentTertiary"
          testID={`${testID}-icon`}
        />
      }
      LeftColumnPrimary={
        <Text variant="title-s-medium-italic" numberOfLines={1}>
          {name}
        </Text>
      }
      leftColumnSecondaryLabel={formatDeviceSubtext(device)}
      leftColumnTertiaryLabel={step && templateTs1(step.noteKey)}
      RightmostColumn={
        step ? (
          <Link
            label={templateTs1(step.linkKey)}
            accessibilityLabel={templateTs1('financialDeviceVerifyAccount', {
              action: templateTs1(step.linkKey),
              account: name,
            })}
            product={product}
            onPress={() => onPress({ operation: step.operation, device })}
            testID={testID}
          />
        ) : (
          <Text
            variant="title-s-medium-italic"
            color="contentTertiary"
            testID={`${testID}-right-text`}
          >
            {templateTs1('pending')}
          </Text>
        )
      }
      chevron={false}
      borderBottom={showBorder}
      analytics={['FinancialDeviceBankAccountPlaidVerifyCell', { context: analyticsContext }]}
      testID={testID}
    />
  );
}
