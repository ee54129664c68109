/*
 * Lays out one step of a tour: the header with a close button beside it, and below them an
 * optional link and the button that goes on. It keeps no state of the tour, and each press goes
 * straight to a handler from the props. The content scrolls if it is higher than the room it gets.
 */
import { ScrollView } from 'react-native';
import { useAccessibilityFocus } from '../../accessibility/useAccessibilityFocus';
import { Box } from '../../atoms/Box';
import { InlineLink } from '../../atoms/InlineLink';
import { Text } from '../../atoms/Text';
import { Button } from '../../molecules/button/Button';
import { IconButton } from '../../molecules/button/IconButton';
import { getKitString } from '../../strings/getKitString';
import type { PopoverContent } from './popoverTypes';

/**
 * A press on the highlighted element is not the card's to handle, so that handler is left out.
 */
interface PopoverCardProps extends Omit<PopoverContent, 'onChildPress'> {
  onPressNext: () => void;
  onPressClose: () => void;
  /**
   * Changes only the label of the next button; the last step calls onPressNext as well.
   */
  isLast: boolean;
  testID: string;
}

export function PopoverCard(props: PopoverCardProps) {
  const { header, headerAccessibilityLabelPrologue: prologue, contentAlignment, testID } = props;
  const headerRef = useAccessibilityFocus({ delayMs: 1 });
  // The prologue is only for screen readers: "Step 1" and "Search" are read as "Step 1 Search".
  // The Text around the link stays even when there is no link, because space-between would move a
  // lone button to the row's start.
  return (
    <ScrollView>
      <Box padding="m" gap="s">
        <Box
          flexDirection="row"
          alignItems={contentAlignment === 'center' ? 'center' : 'flex-start'}
          gap="s"
        >
          <Box flex={1}>
            <Text
              ref={headerRef}
              variant="title-s-medium"
              accessibilityRole="header"
              accessibilityLabel={prologue ? `${prologue} ${header}` : undefined}
              testID={`${testID}-header`}
            >
              {header}
            </Text>
          </Box>
          <IconButton
            icon="GenericClose"
            iconColor="contentTertiary"
            iconSize="l"
            hitSlop={10}
            accessibilityLabel={getKitString('close')}
            onPress={props.onPressClose}
            testID={`${testID}-close-button`}
          />
        </Box>
        <Box flexDirection="row" alignItems="center" justifyContent="space-between">
          <Text variant="title-xs-medium">
            {props.onPressLink ? (
              <InlineLink onPress={props.onPressLink} testID={testID}>
                {getKitString('popoverLink')}
              </InlineLink>
            ) : null}
          </Text>
          <Button size="small" onPress={props.onPressNext} testID={`${testID}-next-button`}>
            {getKitString(props.isLast ? 'popoverDone' : 'popoverNext')}
          </Button>
        </Box>
      </Box>
    </ScrollView>
  );
}
