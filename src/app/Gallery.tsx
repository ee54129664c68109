/// <reference types="expo/types/metro-require" />
import { GalleryScreen } from '@/developerTools/gallery/GalleryScreen';

// Split by group, as the development server has it, a build would fall into many more files.
if (!__DEV__) require.context('../developerTools/gallery', false, /Gallery\w+\.tsx$/);

/** The design system's gallery, which a launch argument opens instead of the app. */
export const Gallery = GalleryScreen;
