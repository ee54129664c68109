const screensOf = new Map<string, readonly string[]>();

/** A screen's navigator, as far as it knows of the app's routes. */
export interface Navigator {
  getState(): { routeNames: readonly string[] } | undefined;
  getParent(): Navigator | undefined;
}

/** Whether a route can be opened from here, and the screen in it that its parameters name. */
export function hasRoute(from: Navigator, name: string, params?: object): boolean {
  let navigator: Navigator | undefined = from;
  while (navigator) {
    if (navigator.getState()?.routeNames.includes(name)) return hasScreenIn(name, params);
    navigator = navigator.getParent();
  }
  return false;
}

function hasScreenIn(stack: string, params: { screen?: string; params?: object } = {}): boolean {
  const { screen, params: inner } = params;
  return !screen || (hasStackScreen(stack, screen) && hasScreenIn(screen, inner));
}

/** For those whose screens aren't the same for every customer. */
export const setStackScreens = (stack: string, screens: readonly string[]) => {
  screensOf.set(stack, screens);
};

export const hasToldItsScreens = (stack: string): boolean => screensOf.has(stack);

export const hasStackScreen = (stack: string, screen: string): boolean =>
  screensOf.get(stack)?.includes(screen) ?? true;
