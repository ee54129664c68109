import { isWeb } from '../utils/platform';
import { TYPOGRAPHY } from './typography';

const interstitials: { width?: number; height?: number } = isWeb ? { width: 390, height: 844 } : {};

export const INTERSTITIALS = {
  interstitials,
  headlineVariants: {
    defaults: {},
    large: TYPOGRAPHY['title-xxl-bold-corvel'],
    medium: TYPOGRAPHY['title-xl-bold-corvel'],
    small: TYPOGRAPHY['title-m-bold-corvel'],
  },
};

export const RIBBONS = {
  ribbonVariants: {
    headerOnTop: { flexDirection: 'column', justifyContent: 'flex-start' },
    headerOnBottom: { flexDirection: 'column-reverse', justifyContent: 'flex-end' },
  },
} as const;
