import { useState } from 'react';
import { Text } from 'vantu-ui/atoms/Text';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { Button } from 'vantu-ui/molecules/button/Button';
import { TextInput } from 'vantu-ui/molecules/textInput/TextInput';
import { Toast } from 'vantu-ui/organisms/toast/Toast';
import { ToastProvider } from 'vantu-ui/organisms/toast/ToastProvider';
import { type ToastOptions, useToast } from 'vantu-ui/organisms/toast/useToast';
import { GallerySample } from './GallerySample';

const ignore = () => {};
const LONG =
  'The name of a merchant much too long for two lines, as some of them are when they come in from the card network';

export const GalleryToasts = () => (
  <ToastProvider>
    <GallerySample label="Raised by a press">
      <ToastButtons />
    </GallerySample>
    <GallerySample label="Typing goes on">
      <Note />
    </GallerySample>
    <GallerySample label="Variants">
      <Toast id="green" header="You’re all set" variant="green" analytics={['']} onClose={ignore} />
      <Text> </Text>
      <Toast id="long" header={LONG} subheader={LONG} analytics={['']} onClose={ignore} />
    </GallerySample>
  </ToastProvider>
);

function Note() {
  const [note, setNote] = useState('');
  return <TextInput label="Note" value={note} onChangeText={setNote} />;
}

const TOASTS: Record<string, ToastOptions> = {
  'a short one': { header: 'Default card updated' },
  'a failure': {
    header: 'Your message wasn’t sent',
    subheader: 'Please try again.',
    isFailure: true,
  },
  'one that stays': {
    header: 'New message from Ada',
    subheader: 'Your card is on its way and should be with you by Friday.',
    icon: <VANTUIcon name="AccountSupport" size="xl" color="accentA" />,
    product: 'Wallet',
    autoHide: false,
    rightIcon: <VANTUIcon name="GenericChevronRight" color="contentPrimary" />,
    handleBeforeClose: ignore,
  },
  'one for the next screen': { header: 'Saved', delay: 1000, duration: 2, rightIcon: null },
  'one that leaves with its screen': { header: 'Copied', product: 'Loans', closeOnNavigate: true },
};

function ToastButtons() {
  const { show, closeAll, closeOnNavStateChange } = useToast();
  const buttons: [string, () => unknown][] = [
    ...Object.entries(TOASTS).map(
      ([name, options]) => [name, () => show(options)] as [string, () => unknown],
    ),
    ['go to another screen', closeOnNavStateChange],
    ['close all', closeAll],
  ];
  return buttons.map(([name, press]) => (
    <Button key={name} variant="secondary" onPress={press} testID={`toast-${name}`}>
      {name}
    </Button>
  ));
}
