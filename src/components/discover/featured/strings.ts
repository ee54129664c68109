/*
 * Registers the spoken label of the button that folds a tile.
 */
import { addStrings } from '@/core/strings/stringTable';

addStrings({
  featuredTilePicture: 'Picture',
});
