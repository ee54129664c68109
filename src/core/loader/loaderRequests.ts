/** The loader's backdrops, the strongest first. */
const LOADER_VARIANTS = ['opaque', 'translucent', 'transparent'] as const;

export type LoaderVariant = (typeof LOADER_VARIANTS)[number];

/** How many requests of each kind are under way. */
export type LoaderRequests = Record<LoaderVariant, number>;

export const strongestRequested = (requests: LoaderRequests): LoaderVariant | undefined =>
  LOADER_VARIANTS.find((variant) => requests[variant] > 0);
