/*
 * Lets a customer choose an account to pay from, or start adding one. The template keeps the
 * selected device in state, while DeviceList loads, filters and draws the accounts and sends
 * presses back up. An account under check goes to onVerifyDevice; any other becomes the selection.
 * It is submitted at once with submitOnSelect, or else by the button below.
 */
import { useState } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { Button } from 'vantu-ui/molecules/button/Button';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { ListMessage } from 'vantu-ui/organisms/list/ListMessage';
import { LoadFailedMessage } from '@/core/layout/LoadFailedMessage';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { sortFinancialDevices } from '@/domain/financialDevices/deviceOrder';
import type { FinancialDevice, FinancialDevicesArgs } from '@/domain/financialDevices/endpoints';
import { selectFinancialDevicesProductConfiguration } from '@/domain/financialDevices/financialDevicesSlice';
import { useFinancialDevices } from '@/domain/financialDevices/useFinancialDevices';
import { type DevicePress, FinancialDeviceCell, hasCell } from './FinancialDeviceCell';
import { LinkDevicesSection, type LinkKind } from './LinkDevicesSection';
import '@/core/layout/strings';
import './strings';

export interface SelectFinancialDeviceTemplateProps {
  deviceTypes: FinancialDevicesArgs['device_type'];
  pocketsQueryParams?: FinancialDevicesArgs['pocket'];
  manualExternalQueryParams?: FinancialDevicesArgs['manual_external'];
  plaidQueryParams?: FinancialDevicesArgs['plaid'];
  /** In the order in which they are shown. */
  linkDevicesToShow: LinkKind[];
  /**
   * Read on mount as the first value of the state. A later change has no effect unless the
   * component is mounted anew, for example under another key.
   */
  initialSelectedDevice?: FinancialDevice;
  /** A press is the choice; otherwise a button confirms it. */
  submitOnSelect?: boolean;
  onSubmit: (device: FinancialDevice) => void;
  onLinkDevicePress: (kind: LinkKind) => void;
  /**
   * The kinds differ from those of the press: 'verify' arrives here as 'plaid', while 'manual'
   * keeps its name.
   */
  onVerifyDevice: (device: FinancialDevice, kind: 'plaid' | 'manual') => void;
}

/** The customer's sources of money to choose from, and the ways to a new one. */
export function SelectFinancialDeviceTemplate(props: SelectFinancialDeviceTemplateProps) {
  const {
    submitOnSelect = false,
    onSubmit,
    linkDevicesToShow,
    initialSelectedDevice,
    onVerifyDevice,
    onLinkDevicePress,
  } = props;
  const { buttonColor } = useAppSelector(selectFinancialDevicesProductConfiguration);
  const [selected, setSelected] = useState(initialSelectedDevice);

  const press = (pressed: DevicePress) => {
    const { device } = pressed;
    // Returns before the selection is touched, so a press on an account under check leaves the
    // earlier choice in place.
    if (pressed.operation !== 'select') {
      return onVerifyDevice(device, pressed.operation === 'verify' ? 'plaid' : 'manual');
    }
    // An account that was marked for the customer is chosen by a press too.
    setSelected(device);
    // Submits the pressed device itself, because `selected` still holds the previous value until
    // the next render.
    if (submitOnSelect) onSubmit(device);
  };

  // The ways to link stand outside the list, so they can be used while it loads, is empty or has
  // failed. A recommendation is made only where there is more than one way to compare.
  return (
    <Box paddingBottom="m" testID="select-financial-devices">
      <DeviceList {...props} selected={selected} onPress={press} />
      <LinkDevicesSection
        linkDevicesToShow={linkDevicesToShow}
        onLinkDevicePress={onLinkDevicePress}
        recommendedLinkDevice={linkDevicesToShow.length > 1 ? 'PLAID' : undefined}
      />
      {submitOnSelect ? null : (
        <Box marginTop="m">
          <Button
            color={buttonColor}
            disabled={!selected}
            onPress={() => selected && onSubmit(selected)}
            testID="select-financial-devices-submit"
          >
            {templateTs1('financialDeviceUseSelected')}
          </Button>
        </Box>
      )}
    </Box>
  );
}

type DeviceListProps = SelectFinancialDeviceTemplateProps & {
  selected?: FinancialDevice;
  onPress: (press: DevicePress) => void;
};

/**
 * Keys for the three skeleton rows shown during loading.
 */
const PLACEHOLDERS = ['first', 'second', 'third'];

function DeviceList({
  selected,
  onPress,
  deviceTypes,
  pocketsQueryParams,
  manualExternalQueryParams,
  plaidQueryParams,
}: DeviceListProps) {
  const { devices, isError } = useFinancialDevices({
    device_type: deviceTypes,
    pocket: pocketsQueryParams,
    manual_external: manualExternalQueryParams,
    plaid: plaidQueryParams,
  });
  const { buttonColor } = useAppSelector(selectFinancialDevicesProductConfiguration);
  // The failure shows only when there are no devices at all. If they are there despite an error,
  // the list stays on screen.
  if (!devices && isError) {
    return (
      <LoadFailedMessage
        title={templateTs1('financialDevicesLoadFailed')}
        buttonColor={buttonColor}
        testID="select-financial-devices-failed"
      />
    );
  }
  // Neither devices nor an error means that the request is still under way.
  if (!devices) return PLACEHOLDERS.map((key) => <SmallCell key={key} skeleton borderBottom />);
  // sort works in place, but filter has already made a new array, so the array from the hook keeps
  // its order.
  const shown = devices.filter(hasCell).sort(sortFinancialDevices);
  // Counted after the filter, so a customer whose accounts were all declined gets this message
  // too, not an empty group.
  if (shown.length === 0) {
    return (
      <ListMessage
        title={templateTs1('financialDevicesNone')}
        text={templateTs1('financialDevicesNoneText')}
        testID="select-financial-devices-none"
      />
    );
  }
  // The selection is compared by id, not by object, so the mark survives when the same account
  // comes back as a new object after a reload.
  return (
    <Box role="radiogroup" aria-label={templateTs1('financialDeviceSheetTitle')}>
      {shown.map((device) => (
        <FinancialDeviceCell
          key={device.financial_device_id}
          device={device}
          isSelected={device.financial_device_id === selected?.financial_device_id}
          onPress={onPress}
          showBorder
        />
      ))}
    </Box>
  );
}
