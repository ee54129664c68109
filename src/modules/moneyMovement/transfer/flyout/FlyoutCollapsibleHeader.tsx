import { Box } from 'vantu-ui/atoms/Box';
import { PressableContainer } from 'vantu-ui/atoms/PressableContainer';
import { Text } from 'vantu-ui/atoms/Text';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { FLYOUT_ROW_HEIGHT } from './FlyoutItem';

export interface FlyoutCollapsibleHeaderProps {
  header: string;
  isExpanded: boolean;
  onToggle: () => void;
  testID?: string;
}

export const FlyoutCollapsibleHeader = (props: FlyoutCollapsibleHeaderProps) => (
  <PressableContainer
    flexDirection="row"
    alignItems="center"
    gap="xs"
    minHeight={FLYOUT_ROW_HEIGHT}
    paddingHorizontal="s"
    aria-expanded={props.isExpanded}
    onPress={props.onToggle}
    testID={props.testID}
  >
    <VANTUIcon
      name={props.isExpanded ? 'UtilityCellChevronDown' : 'UtilityCellChevronRight'}
      size="s"
      color="contentSecondary"
    />
    <Box flex={1}>
      <Text variant="title-s-regular" numberOfLines={1}>
        {props.header}
      </Text>
    </Box>
  </PressableContainer>
);
