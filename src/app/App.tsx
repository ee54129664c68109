import { lazy, Suspense } from 'react';
import { Text, View } from 'react-native';

const Lazy = lazy(() => import('./Probe').then((m) => ({ default: m.Probe })));

export function App() {
  return (
    <View>
      <Text>hello</Text>
      <Suspense fallback={null}>
        <Lazy />
      </Suspense>
    </View>
  );
}
