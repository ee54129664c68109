import { useEffect, useEffectEvent, useRef } from 'react';
import type { CodeScannerProps } from './CodeScannerProps';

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

const PAUSE_BETWEEN_LOOKS_MS = 150;

/** Enough for a code held before the camera, and quick to search. */
const LONGEST_SIDE = 800;

/** Shows the camera in the video and reports the QR codes in it, until the signal turns it off. */
async function watchForCodes(
  video: HTMLVideoElement,
  onRead: (text: string) => void,
  signal: AbortSignal,
): Promise<void> {
  const { default: decode } = await import('jsqr');
  signal.throwIfAborted();
  const stream = await navigator.mediaDevices.getUserMedia({
    video: { facingMode: 'environment' },
  });
  try {
    signal.throwIfAborted();
    video.srcObject = stream;
    await video.play();
    const canvas = document.createElement('canvas');
    while (!signal.aborted) {
      const frame = frameOf(video, canvas);
      const code = frame && decode(frame.data, frame.width, frame.height);
      if (code?.data) onRead(code.data);
      await new Promise((resolve) => setTimeout(resolve, PAUSE_BETWEEN_LOOKS_MS));
    }
  } finally {
    for (const track of stream.getTracks()) track.stop();
  }
}

function frameOf(video: HTMLVideoElement, canvas: HTMLCanvasElement): ImageData | undefined {
  const { videoWidth, videoHeight } = video;
  const context = canvas.getContext('2d', { willReadFrequently: true });
  if (!context || !videoWidth) return undefined;
  const scale = Math.min(1, LONGEST_SIDE / Math.max(videoWidth, videoHeight));
  canvas.width = videoWidth * scale;
  canvas.height = videoHeight * scale;
  context.drawImage(video, 0, 0, canvas.width, canvas.height);
  return context.getImageData(0, 0, canvas.width, canvas.height);
}
