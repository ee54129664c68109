import { useEffect, useEffectEvent, useRef } from 'react';
import type { CodeScannerProps } from './CodeScannerProps';
import { watchForCodes } from './watchForCodes.web';

/** The camera library's own browser form would fetch its decoder from a stranger's host. */
export function CodeScanner({ onRead, onError }: CodeScannerProps) {
  const video = useRef<HTMLVideoElement>(null);
  const read = useEffectEvent(onRead);
  const fail = useEffectEvent(onError);

  useEffect(() => {
    if (!video.current) return;
    const watch = new AbortController();
    watchForCodes(video.current, (text) => read(text), watch.signal).catch((error) => {
      if (!watch.signal.aborted) fail(error);
    });
    return () => watch.abort();
  }, []);

  return (
    <video
      ref={video}
      muted
      playsInline
      style={{ position: 'absolute', width: '100%', height: '100%', objectFit: 'cover' }}
    />
  );
}
