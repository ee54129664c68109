export const BACKDROPS = {
  backdropVariants: {
    translucent: { backgroundColor: 'gray850', opacity: 0.6 },
    transparent: { opacity: 0 },
    opaque: { backgroundColor: 'backgroundPrimary', opacity: 1 },
    opaqueSecondary: { backgroundColor: 'backgroundSecondary', opacity: 1 },
  },
} as const;
