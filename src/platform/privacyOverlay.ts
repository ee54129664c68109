/** Would hide what the app shows in the system's list of open apps. Android does that by itself. */
export const privacyOverlay = {
  enablePrivacyOverlay: async () => {},
  disablePrivacyOverlay: async () => {},
  isPrivacyOverlayEnabled: async () => false,
};
