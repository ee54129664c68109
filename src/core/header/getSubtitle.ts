import type { ScreenOptions } from './screenOptions';

export const getSubtitle = ({ subtitle }: ScreenOptions) =>
  typeof subtitle === 'string' ? subtitle : undefined;
