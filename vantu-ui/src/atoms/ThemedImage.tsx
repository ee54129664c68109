import type { ComponentProps } from 'react';
import { Image } from 'react-native';
import { createThemedBox } from './Box';

/** A picture in a box of the theme; `width` may be a share such as "100%". */
export const ThemedImage = createThemedBox(Image);

export type ThemedImageProps = ComponentProps<typeof ThemedImage>;
