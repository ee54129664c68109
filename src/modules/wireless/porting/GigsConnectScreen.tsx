import { WebPageLayout } from '@/components/WebPageLayout';
import { HALDEN_WIRELESS_CACHE_TAG } from '@/core/api/constants/haldenConstants';
import { readChanged } from '@/core/api/readChanged';
import { useAppDispatch } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { WirelessNavigation, WirelessRoutes } from '../routes';
import { readCallbackStatus } from './gigsCallback';
import './gigsStrings';

interface Props {
  navigation: WirelessNavigation;
  route: { params: WirelessRoutes['GigsConnect'] };
}

/** The page on which the customer has the number transferred. It ends by leading back to the app. */
export function GigsConnectScreen({ navigation, route: { params } }: Props) {
  const { url, callbackUrl } = params.session;
  const dispatch = useAppDispatch();

  function mayOpen(address: string): boolean {
    const status = readCallbackStatus(address, callbackUrl);
    if (status === undefined) return true;
    if (status === 'success') {
      void readChanged(dispatch, [HALDEN_WIRELESS_CACHE_TAG]);
      navigation.replace('TransferInProgress');
    } else if (status === 'user_aborted' || status === 'bad_configuration') {
      navigation.goBack();
    } else {
      dispatch(
        showErrorModal({
          headerText: templateTs1('wirelessGigsConnectCallbackErrorDialogHeaderTitle'),
          subheaderText: templateTs1('wirelessGigsConnectCallbackErrorDialogBody'),
          buttonText: templateTs1('wirelessGigsConnectCallbackErrorDialogPrimaryButtonText'),
          product: 'Wireless',
          icon: 'GenericWarningTriangle',
        }),
      );
    }
    return false;
  }
  return (
    <WebPageLayout
      url={url}
      mayOpen={mayOpen}
      testID="gigs-connect-screen"
      pageTestID="gigs-connect-webview"
    />
  );
}
