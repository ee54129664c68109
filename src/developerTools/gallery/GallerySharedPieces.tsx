/*
 * Shows pieces built on top of the basic components: a segmented control, a paged screen, a
 * profile menu, checklists and emojis. The paged screen pairs its options with its children by
 * position, Spend with the first list and Save with the second, and opens on index 1. The
 * checklists cover nothing done, half done and all done. Only the segmented control at the top has
 * its state kept here.
 */
import { useState } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { SegmentedControl } from 'vantu-ui/molecules/SegmentedControl';
import { HEADER_HEIGHT } from 'vantu-ui/organisms/header/NavigationHeader';
import { ChecklistCircleTasks } from '@/components/ChecklistCircleTasks';
import { ProfileMenu, type ProfileMenuItem } from '@/components/ProfileMenu';
import { Emoji } from '@/core/layout/Emoji';
import { SegmentedControlScrollLayout } from '@/core/layout/SegmentedControlScrollLayout';
import { GalleryFullScreen } from './GalleryFullScreen';
import { GallerySample } from './GallerySample';

/**
 * Covers a menu row with a value too long for its line, one with extra information beside it, and
 * one with neither subheader nor information. The handlers do nothing, so a press leaves the page
 * as it is.
 */
const MENU: ProfileMenuItem[] = [
  {
    key: 'name',
    header: 'Name',
    subheader: 'Maximiliana Featherstonehaugh-Cholmondeley',
    icon: 'AccountProfile',
    onPress: () => {},
    analytics: [''],
  },
  {
    key: 'email',
    header: 'Email',
    subheader: 'm.featherstonehaugh@example.com',
    icon: 'GenericCheck',
    information: 'Verify',
    onPress: () => {},
    analytics: [''],
  },
  { key: 'support', header: 'Help', icon: 'AccountSupport', onPress: () => {}, analytics: [''] },
];

/** What the app's own products share on top of the design system. */
export const GallerySharedPieces = () => (
  <>
    <GallerySample label="Segmented control">
      <Period />
    </GallerySample>
    <GalleryFullScreen label="Screen with pages">
      <SegmentedControlScrollLayout
        headerHeight={HEADER_HEIGHT}
        options={['Spend', 'Save']}
        initialIndex={1}
        screenBottomPadding={68}
        testID="pages"
      >
        <Rows of="Spent" />
        <Rows of="Saved" />
      </SegmentedControlScrollLayout>
    </GalleryFullScreen>
    <GallerySample label="Menu">
      <ProfileMenu menuItems={MENU} />
    </GallerySample>
    <GallerySample label="Checklist">
      <ChecklistCircleTasks tasks={4} completed={0} />
      <ChecklistCircleTasks tasks={4} completed={2} />
      <ChecklistCircleTasks tasks={4} completed={4} product="Cash" />
    </GallerySample>
    <GallerySample label="Emojis">
      <Box flexDirection="row" alignItems="center" gap="s">
        <Emoji emoji="🎉" />
        <Emoji emoji="🎉" size="small" />
      </Box>
    </GallerySample>
  </>
);

const PERIODS = ['Weekly', 'Monthly', 'Yearly'];

/**
 * The control is given its index rather than keeping it, so without this state a press would not
 * move the selection. It starts at 0, which is Weekly, and a remount returns it there.
 */
function Period() {
  const [selectedIndex, setSelectedIndex] = useState(0);
  return (
    <SegmentedControl
      options={PERIODS}
      selectedIndex={selectedIndex}
      onOptionChange={setSelectedIndex}
      testID="period"
    />
  );
}

/**
 * Thirty rows of 56 make 1680 in height, enough for each page to scroll on a phone. Numbering from
 * 1 after the given word makes each row's text unique, which its key relies on, and tells the two
 * pages apart.
 */
const Rows = ({ of }: { of: string }) => (
  <Box paddingHorizontal="gutter">
    {Array.from({ length: 30 }, (_, index) => `${of} ${index + 1}`).map((row) => (
      <Box key={row} height={56} justifyContent="center">
        <Text variant="body-m-regular">{row}</Text>
      </Box>
    ))}
  </Box>
);
