import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useSheet } from 'vantu-ui/organisms/actionSheet/useSheet';
import type { SheetPageName } from './SheetPage';
import type { ParentTarget } from './TransferSheetContext';

/** Opens the sheet of a transfer at one of its pages, closes it, or leaves it for another screen. */
export function useTransferSheetHandle() {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const { actionSheetRef, openSheet, closeSheet } = useSheet();
  const [firstPage, setFirstPage] = useState<SheetPageName>('TransferSpeedSelectorSheet');
  return {
    actionSheetRef,
    firstPage,
    openAt(page: SheetPageName) {
      setFirstPage(page);
      openSheet();
    },
    closeSheet,
    parentNavigate({ name, params }: ParentTarget) {
      closeSheet();
      navigation.navigate(name, params);
    },
  };
}
