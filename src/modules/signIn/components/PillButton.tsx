import { PressableContainer } from 'vantu-ui/atoms/PressableContainer';
import { Text } from 'vantu-ui/atoms/Text';

type Props = { text?: string; isDisabled?: boolean; onPress: () => void };

export const PillButton = ({ text, isDisabled = false, onPress }: Props) => (
  <PressableContainer
    alignItems="center"
    backgroundColor="primaryA"
    borderRadius={28}
    disabled={isDisabled}
    opacity={isDisabled ? 0.5 : 1}
    paddingVertical="m"
    onPress={onPress}
  >
    <Text variant="title-s-bold" color="primaryB">
      {text}
    </Text>
  </PressableContainer>
);
