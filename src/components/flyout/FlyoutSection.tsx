import { Children, isValidElement, type ReactNode } from 'react';
import { ScrollView, type StyleProp, type ViewStyle } from 'react-native';
import { Box } from 'vantu-ui/atoms/Box';
import { PressableContainer } from 'vantu-ui/atoms/PressableContainer';
import { Text } from 'vantu-ui/atoms/Text';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { FLYOUT_ROW_HEIGHT, FlyoutItem } from './FlyoutItem';

interface FlyoutCollapsibleHeaderProps {
  header: string;
  isExpanded: boolean;
  onToggle: () => void;
  testID?: string;
}

interface FlyoutSectionProps extends FlyoutCollapsibleHeaderProps {
  scrollViewBounces?: boolean;
  scrollViewStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Choices of a menu that open and close together. */
export function FlyoutSection(props: FlyoutSectionProps) {
  const { isExpanded, scrollViewBounces = true, testID } = props;
  const items = childrenOfType(props.children, 'FlyoutSection', { FlyoutItem });
  return (
    <Box testID={testID}>
      <FlyoutCollapsibleHeader
        header={props.header}
        isExpanded={isExpanded}
        onToggle={props.onToggle}
        testID={`${testID}-header`}
      />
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

/** The children there are, of which each must be one of these components. */
export function childrenOfType(children: ReactNode, owner: string, types: Record<string, unknown>) {
  const present = Children.toArray(children);
  const isAllowed = (child: ReactNode) =>
    isValidElement(child) && Object.values(types).includes(child.type);
  if (!present.every(isAllowed)) {
    throw new Error(`${owner} only accepts ${Object.keys(types).join(', ')} children.`);
  }
  return present;
}
