import { COLORS } from './colors';
import { STYLES } from './styles';

const { backgroundPrimary, backgroundSecondary } = COLORS.colors;
const sheen = ['#D9D9D9', '#9DC4D2', '#EBC4B8', '#E6DAB0', '#999999', '#FFFFFFF2'];

export const DIALOGS = {
  dialogVariants: {
    defaults: {
      ...STYLES.styles.shadow,
      padding: 'xl',
      borderRadius: 20,
      backgroundColor: 'backgroundPrimary',
      width: 320,
      maxWidth: '90%',
      maxHeight: '90%',
      overflow: 'hidden',
      alignItems: 'center',
    },
  },
  specialDialogVariants: {
    defaults: {
      borderGradient: [...sheen, ...sheen, ...sheen],
      borderRadius: 16,
      cardGradient: ['#F9F9F9', '#FFFFFF'],
      closeButtonColor: 'contentPrimaryDark',
    },
    celebration: {
      borderGradient: [backgroundSecondary, backgroundSecondary],
      cardGradient: [backgroundPrimary, backgroundPrimary],
      closeButtonColor: 'contentTertiary',
    },
  },
  celebrationDialogProps: {
    dark: {
      colorTheme: {
        iconColor: 'contentPrimary',
        textPrimaryColor: 'contentPrimary',
        textSecondaryColor: 'contentSecondary',
        buttonColor: 'white',
      },
      layout: {
        boxGap: 'm',
        paddingHorizontal: 'm',
        paddingVertical: 'xl',
        titleVariant: 'title-xxl-bold-corvel',
      },
    },
    light: {
      colorTheme: {
        iconColor: 'contentPrimaryDark',
        textPrimaryColor: 'contentPrimaryDark',
        textSecondaryColor: 'contentPrimaryDark',
        buttonColor: 'black',
      },
      layout: {
        boxGap: 'xl',
        paddingHorizontal: 'xxl',
        paddingVertical: 'mega',
        titleVariant: 'title-xl-bold-corvel',
      },
    },
  },
} as const;

export const BACKDROPS = {
  backdropVariants: {
    translucent: { backgroundColor: 'gray850', opacity: 0.6 },
    transparent: { opacity: 0 },
    opaque: { backgroundColor: 'backgroundPrimary', opacity: 1 },
    opaqueSecondary: { backgroundColor: 'backgroundSecondary', opacity: 1 },
  },
} as const;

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
