import type { ReactNode } from 'react';
import { PressableContainer } from 'vantu-ui/atoms/PressableContainer';
import { Text } from 'vantu-ui/atoms/Text';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { ExpandableContainer } from 'vantu-ui/molecules/ExpandableContainer';
import { useGlide } from 'vantu-ui/motion/useGlide';
import { AnimatedVerticalPivotChevron } from './AnimatedVerticalPivotChevron';

interface CollapsibleCardProps {
  header: string;
  isExpanded: boolean;
  onPress: () => void;
  children: ReactNode;
  testID: string;
}

/** As long as the card takes to open. */
const TURN = { durationMs: 200 };

/** A card of which only the header shows until it is pressed. */
export const CollapsibleCard = (props: CollapsibleCardProps) => (
  <Card marginBottom="m" testID={props.testID}>
    <PressableContainer
      flexDirection="row"
      alignItems="center"
      justifyContent="space-between"
      gap="s"
      paddingVertical="m"
      aria-expanded={props.isExpanded}
      onPress={props.onPress}
      testID={`${props.testID}-header`}
    >
      <Text flex={1} variant="title-s-bold" color="contentPrimary">
        {props.header}
      </Text>
      <AnimatedVerticalPivotChevron
        progress={useGlide(props.isExpanded ? 1 : 0, TURN)}
        size="s"
        color="contentTertiary"
        testID={`${props.testID}-chevron`}
      />
    </PressableContainer>
    <ExpandableContainer isVisible={props.isExpanded}>{props.children}</ExpandableContainer>
  </Card>
);
