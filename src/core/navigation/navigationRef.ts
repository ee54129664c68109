import { createNavigationContainerRef } from '@react-navigation/native';

/** The way to the main screen tree for code outside its screens. */
export const navigationRef = createNavigationContainerRef();
