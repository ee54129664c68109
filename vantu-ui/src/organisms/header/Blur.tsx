/** Only iOS blurs what lies behind a view at no cost to the scrolling. */
export const Blur = () => null;
