export const PINCONDE_DEFAULT_DIMENSIONS = { width: 48, height: 56 };
export const PINCONDE_SMALL_DIMENSIONS = { width: 40, height: 48 };
/**
 * Cursor blink, delay before a changed code is reported, and how long a typed digit stays. Codes
 * submit themselves once reported, so each millisecond here is one that the customer waits.
 */
export const DEBOUNCE_MS = 300;
export const ANIMATION_CONFIG = { duration: 200 };

const inset = { backgroundColor: 'backgroundTertiary', borderWidth: 0 } as const;
const translucentInset = { backgroundColor: 'translucentCardBackdrop', borderWidth: 0 } as const;
const framed = { borderRadius: 16, borderWidth: 1 } as const;
const plainStates = { active: {}, empty: {}, filled: {}, masked: {} };

const framedStates = {
  active: { borderColor: 'borderFocus' },
  empty: { borderColor: 'borderPrimary' },
} as const;

export const PINCODE = {
  pinCodeVariants: {
    defaults: { borderRadius: 24, height: 24, width: 24 },
    active: {},
    empty: { backgroundColor: 'borderSecondary' },
    filled: { backgroundColor: 'backgroundPrimaryLight' },
    masked: { backgroundColor: 'backgroundPrimaryLight' },
  },
  passwordlessSmallPincodeVariants: {
    defaults: {
      borderRadius: 16,
      backgroundColor: 'backgroundTertiary',
      ...PINCONDE_SMALL_DIMENSIONS,
    },
    ...plainStates,
  },
  passwordlessPincodeVariants: {
    defaults: {
      borderRadius: 16,
      backgroundColor: 'backgroundTertiary',
      ...PINCONDE_DEFAULT_DIMENSIONS,
    },
    ...plainStates,
  },
  translucentPincodeVariants: {
    defaults: { borderRadius: 16, backgroundColor: 'blackAlpha', ...PINCONDE_DEFAULT_DIMENSIONS },
    active: {},
    empty: {},
    filled: { backgroundColor: 'gray700Alpha' },
    masked: { backgroundColor: 'gray700Alpha' },
  },
  gbOnboardingPinCodeVariants: {
    defaults: { ...framed, backgroundColor: 'backgroundTertiary', ...PINCONDE_DEFAULT_DIMENSIONS },
    ...framedStates,
    filled: inset,
    masked: inset,
  },
  tlOnboardingPinCodeVariants: {
    defaults: { ...framed, backgroundColor: 'translucentBackdrop', ...PINCONDE_DEFAULT_DIMENSIONS },
    ...framedStates,
    filled: translucentInset,
    masked: translucentInset,
  },
} as const;
