export const BREAKPOINTS = {
  breakpoints: {
    phone: 0,
    tablet: 768,
    desktop: 960,
    shortPhone: { width: 0, height: 670 },
  },
};
