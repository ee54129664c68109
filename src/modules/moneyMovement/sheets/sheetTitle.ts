import { templateTs1 } from '@/core/strings/templateTs1';
import { isInstantTransfer } from '@/domain/transfers/accounts/transferTypes';
import { getAccountSelectorSheetTitle } from '@/domain/transfers/texts/resultTexts';
import '../navigation/strings';
import '@/domain/transfers/texts/strings';
import type { SheetPage } from './SheetPage';
import type { TransferSheet } from './TransferSheetContext';
import '@/domain/transfers/texts/strings';

export function sheetTitle({ name, params }: SheetPage, { direction }: TransferSheet): string {
  switch (name) {
    case 'TransferAccountSelectorSheet':
      return templateTs1(
        isInstantTransfer(params.transferType)
          ? 'transferSheetChooseCardTitle'
          : 'transferSheetChooseBankTitle',
      );
    case 'TransferSourceSelectorSheet':
      return templateTs1(direction === 'to' ? 'transferSheetFromTitle' : 'transferSheetToTitle');
    case 'TransferDestinationSelectorSheet':
      return templateTs1('transferSheetDestinationTitle');
    case 'RecurringTransferDetailsSheet':
      return templateTs1('recurringTransferScreenTitle');
    case 'RecurringTransferFrequencySheet':
      return templateTs1('transferFrequencyHeading');
    case 'RecurringTransferDateSelectorSheet':
      return templateTs1('transferStartDateHeading');
    case 'OtherTransferOptionsSheet':
      return templateTs1('transferSheetOtherWays');
    case 'TransferSpeedSelectorSheet':
      return getAccountSelectorSheetTitle(params.transferType);
  }
}
