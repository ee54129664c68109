import type { PropsWithChildren } from 'react';
import { Dimensions } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';

/** A browser tells its insets only after the first draw, which needn't wait for them. */
const wholeWindow = () => ({
  frame: { x: 0, y: 0, ...Dimensions.get('window') },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
});

export const SafeArea = ({ children }: PropsWithChildren) => (
  <SafeAreaProvider initialMetrics={initialWindowMetrics ?? wholeWindow()}>
    {children}
  </SafeAreaProvider>
);
