import { useState } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { PressableContainer } from 'vantu-ui/atoms/PressableContainer';
import { Text } from 'vantu-ui/atoms/Text';
import { GallerySample } from './GallerySample';

export function GalleryPressables() {
  const [presses, setPresses] = useState({ outer: 0, inner: 0 });
  const count = (name: 'outer' | 'inner') => () =>
    setPresses((current) => ({ ...current, [name]: current[name] + 1 }));
  return (
    <GallerySample label="A pressable in a pressable: each press counts once">
      <PressableContainer
        onPress={count('outer')}
        testID="outer"
        backgroundColor="backgroundSecondary"
        borderRadius={16}
        padding="m"
        gap="s"
      >
        <Text>Outer</Text>
        <PressableContainer
          onPress={count('inner')}
          testID="inner"
          backgroundColor="backgroundTertiary"
          borderRadius={8}
          padding="s"
        >
          <Text>Inner</Text>
        </PressableContainer>
        <PressableContainer testID="inert" padding="s">
          <Text color="contentTertiary">Without a handler: the outer one takes the press</Text>
        </PressableContainer>
        <Text onPress={count('inner')} accessibilityRole="link" color="contentLink" testID="link">
          Pressable text
        </Text>
      </PressableContainer>
      <Box>
        <Text testID="presses">{`outer ${presses.outer}, inner ${presses.inner}`}</Text>
      </Box>
    </GallerySample>
  );
}
