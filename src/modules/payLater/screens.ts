import { autopayScreens } from './autopay/screens';
import { barcodeScreens } from './barcode/screens';
import { detailsScreens } from './details/screens';
import { methodScreens } from './methods/screens';
import { pastPurchaseScreens } from './pastPurchases/screens';
import { purchasePowerScreens } from './purchasePower/screens';
import { welcomeScreens } from './welcome/screens';

/** The loans of the lender, by the name under which each page is opened. */
export const payLaterScreens = {
  ...detailsScreens,
  ...methodScreens,
  ...autopayScreens,
  ...purchasePowerScreens,
  ...pastPurchaseScreens,
  ...welcomeScreens,
  ...barcodeScreens,
};
