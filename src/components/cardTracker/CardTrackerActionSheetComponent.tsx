/*
 * Lays out the tracker sheet from ready-made parts: a header with the title beside the card's
 * picture, then the timeline, then the footer. It holds no state and doesn't know the shipment;
 * the caller decides the texts, the steps and the actions, and opens or closes the sheet through
 * the ref.
 */
import type { ReactNode, Ref } from 'react';
import type { AnalyticsPair } from 'vantu-ui/analytics/AnalyticsContext';
import { Box } from 'vantu-ui/atoms/Box';
import { Divider } from 'vantu-ui/atoms/Divider';
import { Spacer } from 'vantu-ui/atoms/Spacer';
import { Text } from 'vantu-ui/atoms/Text';
import { Timeline } from 'vantu-ui/molecules/timeline/Timeline';
import type { TimelineItem } from 'vantu-ui/molecules/timeline/TimelineRow';
import { ActionSheet, type ActionSheetProps } from 'vantu-ui/organisms/actionSheet/ActionSheet';
import type { SheetHandle } from 'vantu-ui/organisms/actionSheet/useSheet';
import type { ColorKey } from 'vantu-ui/theme/colors';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

interface Props {
  actionSheetRef: Ref<SheetHandle>;
  analytics: AnalyticsPair;
  /** Where closing the sheet has a name of its own. */
  headerCloseAction?: ActionSheetProps['headerCloseAction'];
  /**
   * Also what a screen reader is told the sheet is called.
   */
  title: string;
  /**
   * Left out altogether when empty, so that no blank line takes up room.
   */
  subheader?: ReactNode;
  /** A small picture of the card. */
  cardNode: ReactNode;
  /**
   * Drawn in the order given; the completed ones take timelineColor.
   */
  timelineItems: TimelineItem[];
  timelineColor: ColorKey;
  footer: ReactNode;
  /**
   * A prefix for the parts: 'card-tracker' gives 'card-tracker-actionsheet', 'card-tracker-sheet',
   * 'card-tracker-sheet-header' and 'card-tracker-timeline'.
   */
  testID: string;
}

/**
 * The sheet doesn't size cardNode, so the caller has to draw the picture at this size. Change
 * width and height together: 80 by 51 is about 1.57 to 1, and another ratio would change the
 * card's shape.
 */
export const CARD_TRACKER_CARD_WIDTH = 80;
export const CARD_TRACKER_CARD_HEIGHT = 51;

/** The way of a new card to the customer, and what they can do meanwhile. */
export const CardTrackerActionSheetComponent = (props: Props) => (
  <ActionSheet
    actionSheetRef={props.actionSheetRef}
    analytics={props.analytics}
    headerCloseAction={props.headerCloseAction}
    accessibilityLabel={props.title}
    enableDynamicSizing
    testID={`${props.testID}-actionsheet`}
  >
    <Box paddingHorizontal="gutter" testID={`${props.testID}-sheet`}>
      <Box
        flexDirection="row"
        alignItems="center"
        gap="m"
        paddingBottom="m"
        testID={`${props.testID}-sheet-header`}
      >
        <Box flex={1} gap="tiny">
          <Text variant="title-xs-medium" color="contentSecondary">
            {templateTs1('debitCardTrackerStatusHeader')}
          </Text>
          <Text accessibilityRole="header" variant="title-m-bold" color="contentPrimary">
            {props.title}
          </Text>
          {props.subheader ? (
            <Text variant="title-xs-regular" color="contentSecondary">
              {props.subheader}
            </Text>
          ) : null}
        </Box>
        {props.cardNode}
      </Box>
      <Divider />
      <Timeline
        items={props.timelineItems}
        completeColor={props.timelineColor}
        testID={`${props.testID}-timeline`}
      />
      <Spacer vertical="m" />
      {props.footer}
    </Box>
  </ActionSheet>
);
