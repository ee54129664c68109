import { PressableContainer, type PressableContainerProps } from '../../atoms/PressableContainer';
import { Text } from '../../atoms/Text';
import type { ColorKey } from '../../theme/colors';

type NavigationHeaderTextActionProps = Omit<PressableContainerProps, 'children'> & {
  text: string;
  textColor?: ColorKey;
};

export function NavigationHeaderTextAction(props: NavigationHeaderTextActionProps) {
  const { text, textColor = 'accentA', ...rest } = props;
  return (
    <PressableContainer accessibilityRole="button" {...rest}>
      <Text variant="title-s-medium" color={textColor}>
        {text}
      </Text>
    </PressableContainer>
  );
}
