import { type ReactNode, useState } from 'react';
import { PressableContainer } from 'vantu-ui/atoms/PressableContainer';
import { Text } from 'vantu-ui/atoms/Text';
import { NavigationHeader } from 'vantu-ui/organisms/header/NavigationHeader';
import { GalleryPage } from './GalleryPage';

interface GalleryFullScreenProps {
  label: string;
  children: ReactNode;
}

/** A sample that needs the whole window: its label opens it below a navigation header. */
export function GalleryFullScreen({ label, children }: GalleryFullScreenProps) {
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  return (
    <>
      <PressableContainer
        onPress={() => setIsOpen(true)}
        backgroundColor="backgroundSecondary"
        borderRadius={16}
        padding="m"
        marginBottom="s"
      >
        <Text variant="title-s-medium">{label}</Text>
      </PressableContainer>
      <GalleryPage label={label} isOpen={isOpen} onClose={close}>
        <NavigationHeader title={label} canGoBack crossAsBack goBack={close} />
        {children}
      </GalleryPage>
    </>
  );
}
