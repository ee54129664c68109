import { useEffect } from 'react';
import { useAccessibilityAnnouncement } from 'vantu-ui/accessibility/AnnouncementContext';
import { Box } from 'vantu-ui/atoms/Box';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { triggerHaptic } from 'vantu-ui/haptics/triggerHaptic';
import type { IconName } from 'vantu-ui/icons/icons';
import { CircleWell } from 'vantu-ui/molecules/CircleWell';
import { CopyHeader } from 'vantu-ui/molecules/CopyHeader';
import { LoaderDots } from 'vantu-ui/molecules/LoaderDots';
import { toCurrencyFormat } from '@/core/format/currency';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { selectTamloQrCode } from '@/domain/wallet/tamloSlice';
import { useTrackTamloScreen } from '@/domain/wallet/useTrackTamloScreen';
import { isWeb } from '@/platform/os';
import type { TamloScreenProps } from '../TamloScreen';
import { decodeGrovanePayQrCode } from './grovanePayQrCode';
import { useLeaveAfterSuccess } from './useLeaveAfterSuccess';
import { usePollTamloSession } from './usePollTamloSession';
import '../strings';

interface TamloConfirmationProps {
  iconName: IconName;
  title: string;
  subtitle?: string;
  /** The next page says the same, or the focus leads to it, which only browsers read out for sure. */
  isToldOtherwise?: boolean;
  testID: string;
}

/** How far the payment is. */
function TamloConfirmation(props: TamloConfirmationProps) {
  const { iconName, title, subtitle, isToldOtherwise = false, testID } = props;
  useAccessibilityAnnouncement({
    stringToAnnounce: subtitle ? `${title}. ${subtitle}` : title,
    shouldAnnounce: !isToldOtherwise,
    announcementType: 'polite',
  });
  return (
    <Box alignItems="center" flexShrink={1} testID={testID}>
      <Box height={48} flexShrink={1} />
      <CircleWell color="productWalletPrimary" testID={`${testID}-icon-well`}>
        <VANTUIcon name={iconName} color="backgroundPrimary" testID={`${testID}-icon`} />
      </CircleWell>
      <CopyHeader
        alignCenter
        isEnding
        title={title}
        subtitle={subtitle}
        testID={`${testID}-header`}
      />
    </Box>
  );
}

export const TamloReadyToPay = () => (
  <TamloConfirmation
    iconName="AccountSupport"
    title={templateTs1('tamloReadyToPayTitle')}
    isToldOtherwise={isWeb()}
    testID="tamlo-ready-to-pay"
  />
);

/** Shown while the register has the payment, which is asked for its end meanwhile. */
export function TamloConnected({ hasFocus }: { hasFocus: boolean }) {
  usePollTamloSession();
  useTrackTamloScreen({
    screenLogName: 'PayWithVANTUPolling',
    screenTrackName: 'PayWithVANTUConnectedViewed',
  });
  const qrCode = useAppSelector(selectTamloQrCode) ?? '';
  const isFuel = decodeGrovanePayQrCode(qrCode)?.codeType === 'FL';
  return (
    <>
      <TamloConfirmation
        iconName={isFuel ? 'GenericGas' : 'AccountStatements'}
        title={templateTs1(isFuel ? 'tamloPollingScreenFuelTitle' : 'tamloPollingScreenTitle')}
        subtitle={templateTs1('tamloPollingScreenSubtitle')}
        isToldOtherwise={isWeb() && hasFocus}
        testID="tamlo-connected-confirmation"
      />
      <Box alignItems="center">
        <LoaderDots size={24} variant="productWalletPrimary" />
      </Box>
    </>
  );
}

export function TamloSuccess({ navigation }: Pick<TamloScreenProps, 'navigation'>) {
  const { amount, isToldInWallet } = useLeaveAfterSuccess(navigation);
  useTrackTamloScreen({
    screenLogName: 'PayWithVANTUSuccess',
    screenTrackName: 'PayWithVANTUSuccessViewed',
  });
  useEffect(() => triggerHaptic('notificationSuccess'), []);
  return (
    <TamloConfirmation
      iconName="GenericCheck"
      title={templateTs1('tamloSuccessHeader')}
      subtitle={amount ? toCurrencyFormat(amount) : undefined}
      isToldOtherwise={isToldInWallet}
      testID="tamlo-success-confirmation"
    />
  );
}
