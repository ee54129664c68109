import type { ReactNode } from 'react';
import { ScrollView, type StyleProp, type ViewStyle } from 'react-native';
import { Box } from 'vantu-ui/atoms/Box';
import { childrenOfType } from './childrenOfType';
import {
  FlyoutCollapsibleHeader,
  type FlyoutCollapsibleHeaderProps,
} from './FlyoutCollapsibleHeader';
import { FlyoutItem } from './FlyoutItem';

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
