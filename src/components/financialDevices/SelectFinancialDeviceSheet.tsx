/*
 * Puts the device picker into an action sheet that a parent controls through a ref. A call to
 * present stores the device to mark and opens the sheet; the other props pass straight on to the
 * template. Nothing here closes the sheet after a choice, so a parent that wants this calls close
 * itself.
 */
import { type Ref, useImperativeHandle, useState } from 'react';
import { ActionSheet } from 'vantu-ui/organisms/actionSheet/ActionSheet';
import { ActionSheetScrollLayout } from 'vantu-ui/organisms/actionSheet/ActionSheetScrollLayout';
import { useSheet } from 'vantu-ui/organisms/actionSheet/useSheet';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { FinancialDevice } from '@/domain/financialDevices/endpoints';
import { selectFinancialDevicesProductConfiguration } from '@/domain/financialDevices/financialDevicesSlice';
import {
  SelectFinancialDeviceTemplate,
  type SelectFinancialDeviceTemplateProps,
} from './SelectFinancialDeviceTemplate';
import './strings';

const DEFAULT_ACTION_SHEET_HEIGHT = '60%';

export interface FinancialDeviceSheetHandle {
  /** Opens the sheet with this device marked. */
  present: (device?: FinancialDevice) => void;
  close: () => void;
}

/**
 * The initial device is left out because it comes from present, not from a prop.
 */
interface SelectFinancialDeviceSheetProps
  extends Omit<SelectFinancialDeviceTemplateProps, 'initialSelectedDevice'> {
  financialDeviceSheetRef: Ref<FinancialDeviceSheetHandle>;
}

export function SelectFinancialDeviceSheet(props: SelectFinancialDeviceSheetProps) {
  const { financialDeviceSheetRef, ...template } = props;
  const { analyticsContext } = useAppSelector(selectFinancialDevicesProductConfiguration);
  const { actionSheetRef, openSheet, closeSheet } = useSheet();
  // Holds what present was given. The customer's own choice lives in the template and isn't
  // written back here.
  const [marked, setMarked] = useState<FinancialDevice>();
  // The parent's ref gets these two functions and nothing else of the sheet. setMarked isn't among
  // the dependencies because React keeps state setters stable.
  useImperativeHandle(
    financialDeviceSheetRef,
    () => ({
      present(device) {
        // Also runs when no device is given, so an earlier mark doesn't linger.
        setMarked(device);
        openSheet();
      },
      close: closeSheet,
    }),
    [openSheet, closeSheet],
  );
  // The template reads its initial device only when it mounts. Using the marked id as its key
  // makes React mount a new one when the mark changes, say from account 7 to 9; otherwise 7 would
  // stay selected.
  return (
    <ActionSheet
      actionSheetRef={actionSheetRef}
      snapPoints={[DEFAULT_ACTION_SHEET_HEIGHT]}
      hasHeader
      headerText={templateTs1('financialDeviceSheetTitle')}
      accessibilityLabel={templateTs1('financialDeviceSheetTitle')}
      analytics={['SelectFinancialDeviceSheet', { context: analyticsContext }]}
      testID="select-financial-device-sheet"
    >
      <ActionSheetScrollLayout testID="select-financial-device-sheet-layout">
        <SelectFinancialDeviceTemplate
          key={marked?.financial_device_id}
          {...template}
          initialSelectedDevice={marked}
        />
      </ActionSheetScrollLayout>
    </ActionSheet>
  );
}
