import type { ComponentProps } from 'react';
import { createThemedBox } from './Box';
import { Picture } from './Picture';

/** A picture in a box of the theme; `width` may be a share such as "100%". */
export const ThemedImage = createThemedBox(Picture);

export type ThemedImageProps = ComponentProps<typeof ThemedImage>;
