/** The app's types are checked here too, and their files know this global. */
declare const __DEV__: boolean;
