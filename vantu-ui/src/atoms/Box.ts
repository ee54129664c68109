import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { createThemedBox } from './createThemedBox';

export const Box = createThemedBox(View);

export type BoxProps = ComponentProps<typeof Box>;
