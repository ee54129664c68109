/** It lies beside the app, wherever that is, and speaks to no other site. */
export const pinwheelPage = (_address: string): string =>
  new URL('/pinwheel.html', location.origin).href;
