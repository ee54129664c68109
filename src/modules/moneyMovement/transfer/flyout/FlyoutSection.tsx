import type { ReactNode } from 'react';
import { ScrollView, type StyleProp, type ViewStyle } from 'react-native';
import { Box } from 'vantu-ui/atoms/Box';
import { PressableContainer } from 'vantu-ui/atoms/PressableContainer';
import { Text } from 'vantu-ui/atoms/Text';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { childrenOfType } from './childrenOfType';
import { FLYOUT_ROW_HEIGHT, FlyoutItem } from './FlyoutItem';

interface FlyoutSectionProps {
  header: string;
  isExpanded: boolean;
  onToggle: () => void;
  scrollViewBounces?: boolean;
  scrollViewStyle?: StyleProp<ViewStyle>;
  testID?: string;
  children?: ReactNode;
}

/** Choices of a menu that open and close together. */
export function FlyoutSection(props: FlyoutSectionProps) {
  const { isExpanded, scrollViewBounces = true, testID } = props;
  const items = childrenOfType(props.children, 'FlyoutSection', { FlyoutItem });
  return (
    <Box testID={testID}>
      <PressableContainer
        flexDirection="row"
        alignItems="center"
        gap="xs"
        minHeight={FLYOUT_ROW_HEIGHT}
        paddingHorizontal="s"
        aria-expanded={isExpanded}
        onPress={props.onToggle}
        testID={`${testID}-header`}
      >
        <VANTUIcon
          name={isExpanded ? 'UtilityCellChevronDown' : 'UtilityCellChevronRight'}
          size="s"
          color="contentSecondary"
        />
        <Box flex={1}>
          <Text variant="title-s-regular" numberOfLines={1}>
            {props.header}
          </Text>
        </Box>
      </PressableContainer>
      {isExpanded ? (
        <ScrollView
          style={props.scrollViewStyle}
          bounces={scrollViewBounces}
          showsVerticalScrollIndicator
          nestedScrollEnabled
        >
          {items}
        </ScrollView>
      ) : null}
    </Box>
  );
}
