import { BankNumbersInfoPage } from '@/components/bankNumbers/BankNumbersInfoPage';
import { templateTs1 } from '@/core/strings/templateTs1';
import '../strings';

/** Shows where the numbers of an account are printed. */
export const LinkBankAccountManuallyInfoScreen = () => (
  <BankNumbersInfoPage
    title={templateTs1('financialDeviceLinkBankManuallyInfoTitle')}
    subtitle={templateTs1('financialDeviceLinkBankManuallyInfoSubtitle')}
    testID="add-device-bank-account-manually-info"
    layoutTestID="add-device-bank-account-manually-info-layout"
  />
);
