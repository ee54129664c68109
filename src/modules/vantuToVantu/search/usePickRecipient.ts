/*
 * Routes a chosen directory entry to one of four ends: an internal send for an app user, an
 * external send for a contact with a single payable number, a sheet to choose between several
 * numbers, or a dialog saying that the number can't be paid. The contact waits in state between
 * pick and onPickNumber, because the sheet hands back just a number.
 */
import { useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import type { SheetHandle } from 'vantu-ui/organisms/actionSheet/useSheet';
import { useSpeedBumpDialog } from '@/core/dialogs/useSpeedBumpDialog';
import { templateTs1 } from '@/core/strings/templateTs1';
import { isPayablePhoneNumber } from '@/domain/vantuToVantu/directory/phoneNumbers';
import type { DirectoryItem, NonVantuContact } from '@/domain/vantuToVantu/endpoints';
import { useOpenTransfer } from './useOpenTransfer';
import './strings';

/** Leads from a person to the payment, asking which number is meant where there are several. */
export function usePickRecipient() {
  const { navToInternalSend, navToExternalSend } = useOpenTransfer();
  const { showDialog } = useSpeedBumpDialog();
  const actionSheetRef = useRef<SheetHandle>(null);
  const [contact, setContact] = useState<NonVantuContact>();

  function pick(item: DirectoryItem) {
    if (item.is_vantu_user) return navToInternalSend(item);
    // A contact without numbers gives number '' and another undefined, so the sheet is passed over
    // and isPayablePhoneNumber('') decides between paying and the dialog.
    const [{ number = '' } = {}, another] = item.phone_numbers;
    if (!another && isPayablePhoneNumber(number)) return navToExternalSend(item, number);
    Keyboard.dismiss();
    if (another) {
      setContact(item);
      return actionSheetRef.current?.present();
    }
    showDialog({
      product: 'Cash',
      header: templateTs1('phoneNumberNotPayableHeader'),
      primaryBody: templateTs1('phoneNumberNotPayableBody', { number, name: item.display_name }),
      primaryButton: {},
    });
  }

  function onPickNumber(number: string) {
    actionSheetRef.current?.close();
    // Until pick has stored a contact there is nobody to pay, so a number alone starts nothing.
    if (contact) void navToExternalSend(contact, number);
  }

  return { pick, numberSheet: { actionSheetRef, contact, onPickNumber } };
}
