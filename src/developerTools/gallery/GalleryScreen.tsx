/*
 * Shows either a list of group names or one opened group, switching on a single piece of state.
 * Pressing a name stores it, the name is looked up in GALLERY_GROUPS, and the component found is
 * rendered below the title. Pressing the title clears the name and brings the list back.
 */
import { Suspense, useState } from 'react';
import { ScrollView } from 'react-native';
import { Box } from 'vantu-ui/atoms/Box';
import { PressableContainer } from 'vantu-ui/atoms/PressableContainer';
import { Text } from 'vantu-ui/atoms/Text';
import { GALLERY_GROUPS } from './galleryGroups';

interface GalleryScreenProps {
  /** The group to open with; without one the list of groups shows. */
  group?: string;
}

/** The design system's components in their variants and states. */
export function GalleryScreen({ group }: GalleryScreenProps) {
  // The prop is only the starting value: a later change of group while the screen stays mounted
  // does not switch the open group.
  const [openGroup, setOpenGroup] = useState(group);
  // A missing name and one that GALLERY_GROUPS does not hold both give undefined here, and then
  // the list shows. The capital letter is needed for JSX to treat the variable as a component.
  const Group = openGroup ? GALLERY_GROUPS[openGroup] : undefined;
  // The title takes presses only while a group is open. Suspense lets a group wait for its code or
  // data, with nothing below the title until it is ready.
  return (
    <Box flex={1} backgroundColor="backgroundPrimary">
      <ScrollView>
        <Box padding="gutter" gap="m">
          <PressableContainer
            onPress={Group ? () => setOpenGroup(undefined) : undefined}
            testID="gallery-title"
          >
            <Text variant="title-l-bold-corvel">{Group ? `‹ ${openGroup}` : 'Gallery'}</Text>
          </PressableContainer>
          {Group ? (
            <Suspense fallback={null}>
              <Group />
            </Suspense>
          ) : (
            <GroupList onOpen={setOpenGroup} />
          )}
        </Box>
      </ScrollView>
    </Box>
  );
}

/**
 * The names come from the keys of GALLERY_GROUPS, so a group added there appears here in insertion
 * order, with a test ID built from its name.
 */
const GroupList = ({ onOpen }: { onOpen: (group: string) => void }) =>
  Object.keys(GALLERY_GROUPS).map((name) => (
    <PressableContainer
      key={name}
      onPress={() => onOpen(name)}
      testID={`gallery-${name}`}
      backgroundColor="backgroundSecondary"
      borderRadius={16}
      padding="m"
    >
      <Text variant="title-s-medium">{name}</Text>
    </PressableContainer>
  ));
