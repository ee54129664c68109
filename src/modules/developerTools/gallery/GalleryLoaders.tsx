/*
 * Shows LoaderDots at size 20 without a variant, and at 32 in accentA.
 */
import { LoaderDots } from 'vantu-ui/molecules/LoaderDots';
import { GallerySample } from './GallerySample';

export const GalleryLoaders = () => (
  <>
    <GallerySample label="Dots">
      <LoaderDots size={20} testID="dots" />
    </GallerySample>
    <GallerySample label="Dots in a colour">
      <LoaderDots size={32} variant="accentA" />
    </GallerySample>
  </>
);
