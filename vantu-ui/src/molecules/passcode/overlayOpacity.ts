/** What lies behind a translucent entry also shows a little through its digits. */
export const overlayOpacity = (translucent?: boolean) => (translucent ? 0.65 : 1);
