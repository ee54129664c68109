const screensOf = new Map<string, readonly string[]>();

/** For stacks that many lead into while products still add their screens. */
export const setStackScreens = (stack: string, screens: readonly string[]) => {
  screensOf.set(stack, screens);
};

/** A stack that never told its screens has them all. */
export const hasStackScreen = (stack: string, screen: string): boolean =>
  screensOf.get(stack)?.includes(screen) ?? true;
