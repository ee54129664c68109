import type { Page } from '@playwright/test';

declare global {
  interface Window {
    cameraScene: HTMLCanvasElement;
    cameraStreams: MediaStream[];
  }
}

/** Gives the browser a camera that sees what the test holds up. To be called before the app opens. */
export async function installCamera(page: Page) {
  await page.context().grantPermissions(['camera']);
  await page.addInitScript(() => {
    const scene = Object.assign(document.createElement('canvas'), { width: 640, height: 480 });
    window.cameraScene = scene;
    window.cameraStreams = [];
    // A canvas gives a frame only when it is drawn on.
    setInterval(() => scene.getContext('2d')?.fillRect(0, 0, 1, 1), 100);
    navigator.mediaDevices.getUserMedia = async () => {
      const stream = scene.captureStream();
      window.cameraStreams.push(stream);
      return stream;
    };
  });

  return {
    holdUp: (png: Buffer) =>
      page.evaluate(async (base64) => {
        const picture = Object.assign(new Image(), { src: `data:image/png;base64,${base64}` });
        await picture.decode();
        const context = window.cameraScene.getContext('2d');
        context?.fillRect(0, 0, 640, 480);
        context?.drawImage(picture, 140, 60, 360, 360);
      }, png.toString('base64')),
    isOn: () => page.evaluate(() => window.cameraStreams.some(({ active }) => active)),
  };
}
