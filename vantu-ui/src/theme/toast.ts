/*
 * Toast variants share the platform's shadow and a row layout, and differ only in background.
 */
import { STYLES } from './styles';

export const TOAST = {
  toastVariants: {
    defaults: {
      ...STYLES.styles.shadow,
      borderRadius: 16,
      flexDirection: 'row',
      padding: 's',
      gap: 'xs',
    },
    default: { backgroundColor: 'backgroundTertiary' },
    green: { backgroundColor: 'accentG' },
  },
} as const;
