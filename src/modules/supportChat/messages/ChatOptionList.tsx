import { createRestyleComponent, createVariant, type VariantProps } from '@shopify/restyle';
import { type ComponentType, useState } from 'react';
import { useAccessibilityAnnouncement } from 'vantu-ui/accessibility/AnnouncementContext';
import { Box, type BoxProps } from 'vantu-ui/atoms/Box';
import { PressableContainer } from 'vantu-ui/atoms/PressableContainer';
import { Text } from 'vantu-ui/atoms/Text';
import { useDrawnPress } from 'vantu-ui/atoms/useDrawnPress';
import type { Theme } from 'vantu-ui/theme/vantuThemeConfig';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

const ChatOptionBox = createRestyleComponent(
  [createVariant({ themeKey: 'chatOptionBoxVariants' }) as never],
  Box,
) as unknown as ComponentType<BoxProps & VariantProps<Theme, 'chatOptionBoxVariants'>>;

interface ChatOptionListProps {
  options: { id: string; title: string }[];
  /** Says whether the answer was sent. */
  onOptionPress: (title: string) => Promise<boolean>;
  testID: string;
}

/** Answers to pick one of. They go with the first press, and come back if the answer didn't get through. */
export function ChatOptionList({ options, onOptionPress, testID }: ChatOptionListProps) {
  const [isAnswered, setIsAnswered] = useState(false);
  const titles = options.map(({ title }) => title).join(', ');
  useAccessibilityAnnouncement({
    stringToAnnounce: templateTs1('supportChatSelectOption', { titles }),
    shouldAnnounce: !isAnswered,
    announcementType: 'polite',
  });
  const answer = useDrawnPress(async (title: string) => {
    setIsAnswered(true);
    setIsAnswered(await onOptionPress(title));
  }, isAnswered);
  if (isAnswered) return null;
  return (
    <Box alignItems="flex-start" gap="xs" testID={`${testID}-container`}>
      {options.map(({ id, title }, position) => (
        <PressableContainer
          key={id}
          accessibilityRole="button"
          onPress={() => answer?.(title)}
          testID={`${testID}-option-${position}-container`}
        >
          {({ pressed }) => (
            <ChatOptionBox
              variant="primary"
              opacity={pressed ? 0.5 : 1}
              testID={`${testID}-option-${position}-box`}
            >
              <Text
                color="primaryA"
                variant="title-s-regular"
                testID={`${testID}-option-${position}-text`}
              >
                {title}
              </Text>
            </ChatOptionBox>
          )}
        </PressableContainer>
      ))}
    </Box>
  );
}
