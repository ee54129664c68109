import { templateTs1 } from '@/core/strings/templateTs1';
import '../strings';

type Products = { isBankingUser: boolean; isPayLaterUser: boolean };

/** The products that lose the card. The wallet always does. */
function getRemoveDebitCardConfirmDialogBodyEnrollments(products: Products): string {
  const others = [
    products.isBankingUser && templateTs1('unlinkWalletDeviceSheetRemoveVantuCash'),
    products.isPayLaterUser && templateTs1('unlinkWalletDeviceSheetRemoveVantuLoans'),
  ].filter(Boolean);
  const wallet = templateTs1('unlinkWalletDeviceSheetRemoveTamlo');
  if (others.length === 0) return wallet;
  return [others.join(', '), templateTs1('unlinkWalletDeviceSheetRemoveAnd'), wallet].join(
    templateTs1('space'),
  );
}

export const getRemoveDebitCardConfirmDialogBody = (products: Products): string =>
  templateTs1('unlinkWalletDeviceSheetRemoveHelperText', {
    userEnrollments: getRemoveDebitCardConfirmDialogBodyEnrollments(products),
  });
