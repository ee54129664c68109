/*
 * Shows loading placeholders in two ways: as free blocks with a given size, and as Text in its
 * skeleton state, where the text variant and number of lines describe the missing content.
 */
import { Skeleton } from 'vantu-ui/atoms/Skeleton';
import { Text } from 'vantu-ui/atoms/Text';
import { GallerySample } from './GallerySample';

/**
 * The texts have no children, since the skeleton stands in for them.
 */
export const GallerySkeletons = () => (
  <>
    <GallerySample label="Skeleton">
      <Skeleton width="100%" height={120} borderRadius={16} />
    </GallerySample>
    <GallerySample label="Skeleton, reverted">
      <Skeleton width={160} height={40} borderRadius={8} reverted />
    </GallerySample>
    <GallerySample label="Text while loading, one line">
      <Text variant="title-m-bold" skeleton skeletonOptions={{ width: '50%' }} />
    </GallerySample>
    <GallerySample label="Text while loading, three lines">
      <Text variant="body-s-regular" numberOfLines={3} skeleton />
    </GallerySample>
  </>
);
