import { useEffect, useRef, useState } from 'react';
import { type DocumentPageProps, FIRST_HEIGHT } from './DocumentPageProps';

/** In a browser it stands in a frame that runs no scripts, so that the app itself can measure it. */
export function DocumentPage({ html, title, testID }: DocumentPageProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const [height, setHeight] = useState(FIRST_HEIGHT);
  const [root, setRoot] = useState<HTMLElement>();

  useEffect(() => {
    if (!root) return;
    const observer = new ResizeObserver(() =>
      setHeight(Math.ceil(root.getBoundingClientRect().height) || FIRST_HEIGHT),
    );
    observer.observe(root);
    return () => observer.disconnect();
  }, [root]);

  return (
    <iframe
      ref={frame}
      srcDoc={html}
      sandbox="allow-same-origin"
      scrolling="no"
      title={title}
      data-testid={testID}
      style={{ border: 0, display: 'block', width: '100%', height }}
      onLoad={() => setRoot(frame.current?.contentDocument?.documentElement)}
    />
  );
}
