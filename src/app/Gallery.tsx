import { lazyScreen } from '@/core/navigation/lazyScreen';
import { GalleryScreen } from '@/developerTools/gallery/GalleryScreen';

const MoveMoneyStack = lazyScreen(() =>
  import('./router/MoveMoneyStack').then((module) => module.MoveMoneyStack),
);

/** The design system's gallery, which a launch argument opens instead of the app. */
export const Gallery = ({ group }: { group?: string }) => (
  <GalleryScreen group={group} moveMoneyStack={MoveMoneyStack} />
);
