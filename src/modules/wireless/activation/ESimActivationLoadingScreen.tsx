import { useEffect, useEffectEvent } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { PageTitle } from 'vantu-ui/molecules/CopyHeader';
import { LoaderDots } from 'vantu-ui/molecules/LoaderDots';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { EnhancedLogger } from '@/core/logger/EnhancedLogger';
import { useAppDispatch } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { ESIM_DECLINED, ESimService } from '@/domain/wireless/ESimService';
import type { WirelessNavigation, WirelessRoutes } from '../routes';
import './strings';

const logger = new EnhancedLogger({ namespace: 'ESimActivationLoading', teamTag: 'WIRE' });

interface Props {
  navigation: WirelessNavigation;
  route: { params: WirelessRoutes['ESimActivationLoading'] };
}

/** Stands behind the phone's own question whether to add the eSIM, or for a moment before its settings. */
export function ESimActivationLoadingScreen({ navigation, route: { params } }: Props) {
  const dispatch = useAppDispatch();
  const install = useEffectEvent(async () => {
    try {
      if (!(await ESimService.setupEsim(params?.activationCode))) throw new Error('eSIM not added');
      if (navigation.isFocused()) navigation.popTo('ActivationGuide', { installedAt: Date.now() });
    } catch (error) {
      const { message } = error as Error;
      const isDeclined = message.startsWith(ESIM_DECLINED);
      logger[isDeclined ? 'info' : 'error']('eSIM not installed', { message });
      if (!navigation.isFocused()) return;
      navigation.goBack();
      dispatch(
        showErrorModal({
          headerText: isDeclined
            ? templateTs1('wirelessEsimDeclinedHeader')
            : templateTs1('wirelessEsimFailedHeader'),
          subheaderText: isDeclined
            ? templateTs1('wirelessEsimDeclinedBody')
            : templateTs1('wirelessEsimFailedBody'),
          buttonText: templateTs1('gotIt'),
          product: 'Wireless',
          icon: 'GenericWarningTriangle',
        }),
      );
    }
  });
  useEffect(() => void install(), []);
  return (
    <ScrollLayout testID="esim-activation-loading-screen">
      <Box flex={1} justifyContent="center" alignItems="center">
        <LoaderDots size={20} variant="productWirelessPrimary" />
        {!ESimService.isByHand && (
          <PageTitle
            title={templateTs1('wirelessEsimInstallingTitle')}
            subtitle={templateTs1('wirelessEsimInstallingText')}
            alignCenter
          />
        )}
      </Box>
    </ScrollLayout>
  );
}
