import { useState } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { Button } from 'vantu-ui/molecules/button/Button';
import { Confetti } from 'vantu-ui/molecules/confetti/Confetti';
import { CONFETTI_ASSET, type ConfettiType } from 'vantu-ui/molecules/confetti/confettiAssets';
import { SpecialDialog } from 'vantu-ui/organisms/dialog/SpecialDialog';
import { type Celebration, useCelebration } from '@/core/celebrations/useCelebration';
import { GallerySample } from './GallerySample';

export const GalleryCelebrations = () => (
  <>
    <GallerySample label="Raised by a press">
      <Raised />
    </GallerySample>
    <GallerySample label="Confetti">
      <Colors />
    </GallerySample>
    <GallerySample label="Special dialog">
      <SpecialDialog onClosePress={ignore} testID="special-dialog">
        <Text variant="title-l-bold-corvel" color="contentPrimaryDark" textAlign="center">
          One year together
        </Text>
      </SpecialDialog>
    </GallerySample>
  </>
);

const ignore = () => {};

const CELEBRATIONS: Record<string, Celebration> = {
  'with confetti': {
    eventName: 'WELCOME_BONUS_EARNED',
    showConfetti: true,
    confettiType: 'multi',
    dialogContent: {
      title: 'You’ve earned 2,500 points',
      body: 'Your welcome bonus is ready. Redeem it as cash whenever you like.',
      icon: 'GenericRewardsBadge',
      product: 'Points',
      mainButton: 'Redeem',
      linkButton: 'Not now',
      testID: 'welcome-bonus',
    },
  },
  'without confetti': {
    eventName: 'GLOBAL_TRANSFER_FIRST_TRANSACTION',
    dialogContent: { title: 'Your first transfer abroad', mainButton: 'Done', testID: 'abroad' },
  },
};

function Raised() {
  const { show } = useCelebration();
  const [choice, setChoice] = useState('');
  const raise = (celebration: Celebration) =>
    show({
      ...celebration,
      dialogContent: {
        ...celebration.dialogContent,
        onMainButtonPress: () => setChoice('main button'),
        onLinkButtonPress: () => setChoice('link button'),
        onClosePress: () => setChoice('closed'),
      },
    });
  return (
    <>
      {Object.entries(CELEBRATIONS).map(([name, celebration]) => (
        <Button key={name} variant="secondary" onPress={() => raise(celebration)}>
          {name}
        </Button>
      ))}
      <Button variant="secondary" onPress={() => Object.values(CELEBRATIONS).forEach(raise)}>
        both at once
      </Button>
      <Text variant="body-s-regular" testID="celebration-choice">
        {choice}
      </Text>
    </>
  );
}

function Colors() {
  const [type, setType] = useState<ConfettiType>();
  return (
    <Box height={240} overflow="hidden" flexDirection="row" flexWrap="wrap" gap="s">
      {(Object.keys(CONFETTI_ASSET) as ConfettiType[]).map((name) => (
        <Button key={name} size="small" variant="secondary" onPress={() => setType(name)}>
          {name}
        </Button>
      ))}
      {type ? <Confetti key={type} type={type} autoPlay loop /> : null}
    </Box>
  );
}
