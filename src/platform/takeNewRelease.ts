/** For when some of the app's code can't be had. A phone has all of it. */
export const takeNewRelease = async (): Promise<boolean> => false;
