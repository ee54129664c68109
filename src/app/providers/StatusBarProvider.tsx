import type { PropsWithChildren } from 'react';
import { StatusBar } from 'react-native';

/** The bar itself is see-through; behind it shows the root view in the app's background colour. */
export const StatusBarProvider = ({ children }: PropsWithChildren) => (
  <>
    <StatusBar barStyle="light-content" />
    {children}
  </>
);
