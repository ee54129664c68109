import { useState } from 'react';
import { Text } from 'vantu-ui/atoms/Text';
import { Button } from 'vantu-ui/molecules/button/Button';
import { ModallessConfirmDialog } from 'vantu-ui/organisms/dialog/ConfirmDialog';
import { NavigationHeader } from 'vantu-ui/organisms/header/NavigationHeader';
import { Alert, type AlertProps } from '@/core/dialogs/Alert';
import { LockedAccountModal } from '@/core/dialogs/LockedAccountModal';
import { SpeedBumpDialogProvider } from '@/core/dialogs/SpeedBumpDialogProvider';
import { SpeedBumpModal } from '@/core/dialogs/SpeedBumpModal';
import { useNetworkConnectionModal } from '@/core/dialogs/useNetworkConnectionModal';
import { useSpeedBumpDialog } from '@/core/dialogs/useSpeedBumpDialog';
import { useModal } from '@/core/hooks/useModal';
import { GallerySample } from './GallerySample';

const LONG_BODY =
  'Your bank hasn’t confirmed the payment yet. It can take up to three business days until the money is back in your account. '.repeat(
    6,
  );

const ALERTS: Record<string, Omit<AlertProps, 'isVisible'>> = {
  'a request failed': {
    headerText: 'Something went wrong',
    subheaderText: 'Please try again in a moment.',
    requestId: '7c9e6679-7425-40de-944b',
    buttonText: 'OK',
    isErrorHaptics: true,
  },
  'two buttons': {
    headerText: 'Your barcode has expired',
    subheaderText: 'Get a new one and try again at the register.',
    buttonText: 'New barcode',
    secondButtonText: 'Not now',
    product: 'Loans',
  },
  'a long text': { headerText: 'Payment pending', subheaderText: LONG_BODY, buttonText: 'OK' },
};

export const GalleryDialogs = () => (
  <SpeedBumpDialogProvider>
    <GallerySample label="Leave a flow">
      <Flow />
    </GallerySample>
    <GallerySample label="Alerts">
      {Object.entries(ALERTS).map(([name, alert]) => (
        <AlertSample key={name} name={name} alert={alert} />
      ))}
    </GallerySample>
    <GallerySample label="Speed bumps that follow one another">
      <SpeedBumps />
    </GallerySample>
    <GallerySample label="Connection: lose it to see the warning">
      <Connection />
    </GallerySample>
    <GallerySample label="Locked account">
      <LockedAccount />
    </GallerySample>
    <GallerySample label="Without a layer of its own">
      <ModallessConfirmDialog
        title="See your savings grow"
        body="Swipe the chart to look back."
        buttons={<Button onPress={() => {}}>Got it</Button>}
      />
    </GallerySample>
  </SpeedBumpDialogProvider>
);

function AlertSample({ name, alert }: { name: string; alert: Omit<AlertProps, 'isVisible'> }) {
  const { isVisible, open, close } = useModal();
  return (
    <>
      <Button variant="secondary" onPress={open} testID={`alert-${name}`}>
        {name}
      </Button>
      <Alert
        {...alert}
        isVisible={isVisible}
        onPress={close}
        onSecondButtonPress={close}
        onCloseButton={close}
      />
    </>
  );
}

/** A screen whose cross asks before it throws away what was entered. */
function Flow() {
  const { isVisible, open, close } = useModal();
  const [amount, setAmount] = useState(25);
  const leave = () => {
    close();
    setAmount(0);
  };
  return (
    <>
      <NavigationHeader title="Transfer" canGoBack crossAsBack goBack={open} />
      <Text variant="body-m-regular" testID="flow-state">
        {amount ? `entered $${amount}` : 'left'}
      </Text>
      <SpeedBumpModal
        isVisible={isVisible}
        header="Leave this transfer?"
        subheader="What you’ve entered so far won’t be saved."
        primaryButton="Stay"
        onPrimaryPress={close}
        secondaryButton="Leave"
        onSecondaryPress={leave}
        onClosePress={close}
        testID="gallery-flow"
      />
    </>
  );
}

function SpeedBumps() {
  const { showDialog } = useSpeedBumpDialog();
  const [choice, setChoice] = useState('');
  const askAgain = () =>
    showDialog({
      header: 'Really?',
      primaryBody: 'This can’t be undone.',
      icon: 'GenericWarningTriangle',
      primaryButton: { text: 'Cancel the card', onPress: () => setChoice('cancelled') },
      secondaryButton: { text: 'Keep it', onPress: () => setChoice('kept') },
    });
  const ask = () =>
    showDialog({ header: 'Cancel your card?', primaryButton: { onPress: askAgain } });
  return (
    <>
      <Button variant="secondary" onPress={ask} testID="speed-bumps">
        Cancel card
      </Button>
      <Text variant="body-m-regular" testID="speed-bumps-choice">
        {choice}
      </Text>
    </>
  );
}

function Connection() {
  const { isConnected } = useNetworkConnectionModal({
    header: 'You’re offline',
    message: 'Check your internet connection and try again.',
  });
  return (
    <Text variant="body-m-regular" testID="connection">
      {isConnected === false ? 'offline' : 'online'}
    </Text>
  );
}

function LockedAccount() {
  const { isVisible, open, close } = useModal();
  const [hasChat, setHasChat] = useState(false);
  const [chat, setChat] = useState('');
  const openWith = (next: boolean) => () => {
    setHasChat(next);
    open();
  };
  return (
    <>
      <Button variant="secondary" onPress={openWith(false)} testID="locked-page">
        Support on its page
      </Button>
      <Button variant="secondary" onPress={openWith(true)} testID="locked-chat">
        Support in the chat
      </Button>
      <Text variant="body-m-regular" testID="locked-chat-state">
        {chat}
      </Text>
      <LockedAccountModal
        isVisible={isVisible}
        onClosePress={close}
        showSupportInBrowser={!hasChat}
        navigateToSupportChat={(origin) => setChat(`chat opened from ${origin}`)}
      />
    </>
  );
}
