/// <reference types="expo/types/metro-require" />
import { lazyScreen } from '@/core/navigation/lazyScreen';
import { GalleryScreen } from '@/developerTools/gallery/GalleryScreen';

const MoveMoneyStack = lazyScreen(() =>
  import('./router/MoveMoneyStack').then((module) => module.MoveMoneyStack),
);

// Split by group, as the development server has it, a build would fall into many more files.
if (!__DEV__) require.context('../developerTools/gallery', false, /Gallery\w+\.tsx$/);

/** The design system's gallery, which a launch argument opens instead of the app. */
export const Gallery = ({ group }: { group?: string }) => (
  <GalleryScreen group={group} moveMoneyStack={MoveMoneyStack} />
);
