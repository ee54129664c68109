/** Would hide what the app shows in the system's list of open apps, where Android shows it as it was left. */
export const privacyOverlay = {
  enablePrivacyOverlay: async () => {},
  disablePrivacyOverlay: async () => {},
  isPrivacyOverlayEnabled: async () => false,
};
