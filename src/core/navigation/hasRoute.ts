const screensOf = new Map<string, readonly string[]>();

/** A screen's navigator, as far as it knows of the app's routes. */
export interface Navigator {
  getState(): { routeNames: readonly string[] } | undefined;
  getParent(): Navigator | undefined;
}

/**
 * Whether the app has a route that can be opened from here, and the screen in it, so that nothing
 * leads to one it lacks.
 */
export function hasRoute(from: Navigator, name: string, screen?: string): boolean {
  let navigator: Navigator | undefined = from;
  while (navigator) {
    if (navigator.getState()?.routeNames.includes(name)) {
      return screen === undefined || hasStackScreen(name, screen);
    }
    navigator = navigator.getParent();
  }
  return false;
}

/** For stacks that many lead into while products still add their screens. */
export const setStackScreens = (stack: string, screens: readonly string[]) => {
  screensOf.set(stack, screens);
};

export const hasToldItsScreens = (stack: string): boolean => screensOf.has(stack);

/** A stack that never told its screens has them all. */
export const hasStackScreen = (stack: string, screen: string): boolean =>
  screensOf.get(stack)?.includes(screen) ?? true;
