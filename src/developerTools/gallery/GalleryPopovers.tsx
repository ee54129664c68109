import { useContext, useState } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { Button } from 'vantu-ui/molecules/button/Button';
import { PopoverContext } from 'vantu-ui/organisms/popover/PopoverProvider';
import { dispatchShouldSeeSpendDownPopover } from '@/core/popovers/homeTour';
import { Popover } from '@/core/popovers/popovers';
import { useTriggerTour } from '@/core/popovers/tours';
import { PRODUCT_TYPES } from '@/core/products/productTypes';
import {
  freeSequencer,
  resetSequencer,
  selectActiveModule,
  uiModuleSequence,
} from '@/core/sequencer/uiSequencerSlice';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { GallerySample } from './GallerySample';

export const GalleryPopovers = () => (
  <>
    <GallerySample label="The tour of the home screen">
      <HomeTour />
    </GallerySample>
    <GallerySample label="A tour of several stops">
      <LongTour />
    </GallerySample>
  </>
);

function HomeTour() {
  const dispatch = useAppDispatch();
  const triggerTour = useTriggerTour();
  const activeModule = useAppSelector(selectActiveModule('Balance'));
  const [hasCard, setHasCard] = useState(true);

  const start = () => {
    dispatch(resetSequencer());
    const { Balance } = uiModuleSequence;
    for (const module of Balance.slice(0, Balance.indexOf('popovers'))) {
      dispatch(freeSequencer({ screen: 'Balance', module }));
    }
    dispatchShouldSeeSpendDownPopover(true);
    void triggerTour(PRODUCT_TYPES.VANTU_BANKING);
  };
  return (
    <>
      <Text variant="body-s-regular" testID="popovers-turn">{`turn: ${activeModule}`}</Text>
      <Button variant="secondary" onPress={start}>
        Start the home tour
      </Button>
      <Button variant="secondary" onPress={() => setHasCard(!hasCard)}>
        {hasCard ? 'Take the card away' : 'Bring the card back'}
      </Button>
      {hasCard ? (
        <Popover
          popoverId="spend-down-user-onboarding"
          header="Your account pays itself down. See what you can spend today."
          testID="home-card"
        >
          <Card label="Spending: $1,204.50" />
        </Popover>
      ) : null}
    </>
  );
}

const STOPS = ['Points', 'Savings', 'Bottom'];
const ignore = () => {};

function LongTour() {
  const { startTour } = useContext(PopoverContext);
  const [news, setNews] = useState('');
  const start = () =>
    startTour({
      tourPopovers: STOPS,
      onCompleteTour: () => setNews('completed'),
      onDismissTour: () => setNews('dismissed'),
      onRemindLater: () => setNews('later'),
      onCloseTour: ignore,
    });
  return (
    <>
      <Text variant="body-s-regular" testID="long-tour-news">
        {news}
      </Text>
      <Button variant="secondary" onPress={start}>
        Start the long tour
      </Button>
      <Box flexDirection="row" justifyContent="space-between">
        <Popover popoverId="Points" header="Points you’ve earned" contentAlignment="center">
          <Card label="120 points" />
        </Popover>
        <Popover
          popoverId="Savings"
          header="Press your savings to open them. They earn interest every day, and you can take money out whenever you like."
          headerAccessibilityLabelPrologue="Tip 2 of 3."
          onPressLink={() => setNews('link')}
          onChildPress={() => setNews('savings opened')}
        >
          <Card label="Savings" />
        </Popover>
      </Box>
      <Popover popoverId="Bottom" header="Everything else is here" defaultPopoverPosition="above">
        <Card label="More" />
      </Popover>
    </>
  );
}

const Card = ({ label }: { label: string }) => (
  <Box backgroundColor="backgroundSecondary" borderRadius={16} padding="m">
    <Text variant="title-s-medium">{label}</Text>
  </Box>
);
