import { readFile, writeFile } from 'node:fs/promises';
import { chromium } from '@playwright/test';
import { findChromium } from './support/chromium.ts';
import { runCommand } from './support/runCommand.ts';

const DRAWING = 'assets/images/drawings/spending.svg';
const ANIMATION = 'assets/images/spendingInsights/spending.json';

/** Twice the size it is shown in. */
const SIZE = { w: 1012, h: 850 };
const FRAMES = 25;
/** How long each picture stands: half as many weigh half as much. */
const FRAMES_EACH = 2;
/** Frames without transparency weigh a third. */
const PAGE_COLOR = '#0B0B10';
const CENTER = [SIZE.w / 2, SIZE.h / 2, 0];

/** Slows down towards the end. */
const easeOut = (share: number) => 1 - (1 - share) ** 3;

/** Draws the ring of the spending insights closing, frame by frame, as an animation for the vector player. */
await runCommand(async () => {
  const browser = await chromium.launch({ executablePath: findChromium(), args: ['--no-sandbox'] });
  const page = await browser.newPage({ viewport: { width: SIZE.w, height: SIZE.h } });
  const svg = await readFile(DRAWING, 'utf8');
  await page.setContent(
    `<style>body { margin: 0; background: ${PAGE_COLOR} } svg { width: 100vw }</style>${svg}`,
  );
  const pictures: string[] = [];
  for (let frame = 0; frame < FRAMES; frame += FRAMES_EACH) {
    const drawn = 100 * easeOut(frame / (FRAMES - 1));
    await page.evaluate((length) => document.body.style.setProperty('--drawn', `${length}`), drawn);
    const image = await page.screenshot({ type: 'webp', quality: 50 });
    pictures.push(`data:image/webp;base64,${image.toString('base64')}`);
  }
  await browser.close();

  const animation = {
    v: '5.7.0',
    nm: '506x425',
    fr: 30,
    ip: 0,
    op: FRAMES,
    ...SIZE,
    ddd: 0,
    assets: pictures.map((p, index) => ({ id: `frame_${index}`, ...SIZE, u: '', p, e: 1 })),
    layers: pictures.map((_, index) => ({
      ddd: 0,
      ind: index + 1,
      ty: 2,
      nm: `frame_${index}`,
      refId: `frame_${index}`,
      sr: 1,
      ks: {
        o: { a: 0, k: 100 },
        r: { a: 0, k: 0 },
        p: { a: 0, k: CENTER },
        a: { a: 0, k: CENTER },
        s: { a: 0, k: [100, 100, 100] },
      },
      ao: 0,
      ip: index * FRAMES_EACH,
      op: (index + 1) * FRAMES_EACH,
      st: index * FRAMES_EACH,
      bm: 0,
    })),
  };
  await writeFile(ANIMATION, `${JSON.stringify(animation)}\n`);
});
