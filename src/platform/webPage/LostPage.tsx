import { useEffect, useEffectEvent } from 'react';
import { WebViewLoadingPlaceholder } from 'vantu-ui/atoms/WebViewLoadingPlaceholder';

/** Stands in place of a page that can't be loaded, where the app around it says so and offers another try. */
export function LostPage({ onLost }: { onLost: () => void }) {
  const tell = useEffectEvent(onLost);
  useEffect(() => tell(), []);
  return <WebViewLoadingPlaceholder />;
}
