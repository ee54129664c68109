import { useHeaderHeight } from '@react-navigation/elements';
import { Spacer } from 'vantu-ui/atoms/Spacer';
import { PageTitle } from 'vantu-ui/molecules/CopyHeader';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { templateTs1 } from '@/core/strings/templateTs1';
import { CheckPicture } from './CheckPicture';
import '../strings';

const testID = 'add-device-bank-account-manually-info';

/** Shows where the numbers of an account are printed. */
export const LinkBankAccountManuallyInfoScreen = () => (
  <ScrollLayout headerHeight={useHeaderHeight()} testID={`${testID}-layout`}>
    <Spacer vertical="m" />
    <PageTitle
      title={templateTs1('financialDeviceLinkBankManuallyInfoTitle')}
      subtitle={templateTs1('financialDeviceLinkBankManuallyInfoSubtitle')}
      testID={`${testID}-header`}
    />
    <CheckPicture testID={`${testID}-image`} />
  </ScrollLayout>
);
