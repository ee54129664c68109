import { Box } from 'vantu-ui/atoms/Box';
import { InlineLink } from 'vantu-ui/atoms/InlineLink';
import { Text } from 'vantu-ui/atoms/Text';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import type { IconName } from 'vantu-ui/icons/icons';
import { Button } from 'vantu-ui/molecules/button/Button';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { Timeline } from 'vantu-ui/molecules/timeline/Timeline';
import type { TimelineItem } from 'vantu-ui/molecules/timeline/TimelineRow';
import { useCopy } from '@/components/useCopy';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { WirelessDetailsItem, WirelessTimelineButton } from './landingItems';
import './strings';

const COLOR = 'productWirelessPrimary';

interface WirelessDetailsCardProps {
  items: WirelessDetailsItem[];
  testID: string;
}

/** Facts about the line, some of which a press copies. */
export function WirelessDetailsCard({ items, testID }: WirelessDetailsCardProps) {
  const copy = useCopy('Wireless');
  const shown = items.filter(({ isVisible }) => isVisible?.() ?? true);
  return (
    <Card testID={`${testID}-card-details`}>
      {shown.map(({ testID: itemID, label, value, iconName, canCopy }, index) => (
        <SmallCell
          key={itemID}
          LeftmostColumn={<VANTUIcon name={iconName} color={COLOR} testID={`${itemID}-icon`} />}
          LeftColumnPrimary={
            <Text variant="body-s-regular" color="contentSecondary">
              {label}
            </Text>
          }
          LeftColumnSecondary={
            <Text variant="title-s-bold" color="contentPrimary" testID={`${itemID}-value`}>
              {value}
            </Text>
          }
          RightmostColumn={
            canCopy ? (
              <Box justifyContent="center">
                <VANTUIcon name="GenericCopy" color={COLOR} testID={`${itemID}-copy-icon`} />
              </Box>
            ) : undefined
          }
          chevron={false}
          borderBottom={index < shown.length - 1}
          accessibilityLabel={
            canCopy ? templateTs1('wirelessDetailsCopyHint', { label, value }) : undefined
          }
          onPress={canCopy ? () => copy(value, templateTs1('wirelessDetailsCopied')) : undefined}
          testID={itemID}
        />
      ))}
    </Card>
  );
}

export type WirelessManageItem = {
  testID: string;
  label: string;
  iconName: IconName;
  onPress: () => void;
};

interface WirelessManageCardProps {
  items: WirelessManageItem[];
  testID: string;
}

export const WirelessManageCard = ({ items, testID }: WirelessManageCardProps) => (
  <Card testID={`${testID}-card-manage`}>
    {items.map(({ testID: itemID, label, iconName, onPress }, index) => (
      <SmallCell
        key={itemID}
        LeftmostColumn={<VANTUIcon name={iconName} color={COLOR} testID={`${itemID}-icon`} />}
        leftColumnPrimaryLabel={label}
        multilinePrimaryLabel
        borderBottom={index < items.length - 1}
        onPress={onPress}
        testID={itemID}
      />
    ))}
  </Card>
);

interface WirelessTimelineCardProps {
  items: readonly TimelineItem[];
  buttons?: WirelessTimelineButton[];
  testID: string;
}

/** How far the customer has come with a new line, and what to do next. */
export const WirelessTimelineCard = (props: WirelessTimelineCardProps) => {
  const { items, buttons = [], testID } = props;
  return (
    <Card paddingHorizontal="m" paddingTop="m" testID={`${testID}-card-timeline`}>
      <Text
        accessibilityRole="header"
        variant="title-s-bold"
        color="contentPrimary"
        testID={`${testID}-card-timeline-title`}
      >
        {templateTs1('wirelessTimelineGetConnected')}
      </Text>
      <Timeline items={items} completeColor={COLOR} testID={`${testID}-timeline`} />
      {buttons.length > 0 ? (
        <Box
          flexDirection="row"
          gap="s"
          paddingVertical="m"
          borderTopWidth={1}
          borderColor="borderPrimary"
        >
          {buttons.map(({ text, variant = 'primary', ...button }, index) => (
            <Box key={text} flex={1}>
              <Button
                flexGrow={1}
                size="small"
                color="productWireless"
                variant={variant}
                onPress={button.onPress}
                disabled={button.disabled}
                analytics={button.analytics ?? ['WIRELESS-TIMELINE-BUTTON']}
                testID={`${testID}-card-timeline-button-${index}`}
              >
                {text}
              </Button>
            </Box>
          ))}
        </Box>
      ) : null}
    </Card>
  );
};

interface WirelessHelpCardProps {
  onHelpCenterPress: () => void;
  onCancelPlanPress: () => void;
  cancelPlanAnalytics?: [string];
  showCancelPlanDisclaimer?: boolean;
  testID: string;
}

export const WirelessHelpCard = (props: WirelessHelpCardProps) => {
  const {
    showCancelPlanDisclaimer = true,
    testID,
    onHelpCenterPress,
    onCancelPlanPress,
    cancelPlanAnalytics,
  } = props;
  return (
    <>
      <Card marginBottom="m" testID={`${testID}-help-card`}>
        <SmallCell
          LeftmostColumn={
            <VANTUIcon name="GenericInfo" color={COLOR} testID={`${testID}-help-card-icon`} />
          }
          leftColumnPrimaryLabel={templateTs1('wirelessHelpCenter')}
          leftColumnSecondaryLabel={templateTs1('wirelessHelpCenterSubheader')}
          multilineSecondaryLabel
          onPress={onHelpCenterPress}
          testID={`${testID}-help-card-small-cell`}
        />
      </Card>
      {showCancelPlanDisclaimer ? (
        <Text
          variant="title-xs-regular"
          color="contentTertiary"
          marginBottom="l"
          testID={`${testID}-disclaimer-text`}
        >
          {`${templateTs1('wirelessCancelPlanDisclaimer')} `}
          <InlineLink
            product="Wireless"
            underline={false}
            onPress={onCancelPlanPress}
            analytics={cancelPlanAnalytics ?? ['WIRELESS-CANCEL-PLAN']}
            testID={`${testID}-disclaimer-text`}
          >
            {templateTs1('wirelessCancelPlanLink')}
          </InlineLink>
        </Text>
      ) : null}
    </>
  );
};
