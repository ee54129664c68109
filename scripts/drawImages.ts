import { readFile, writeFile } from 'node:fs/promises';
import { chromium } from '@playwright/test';
import { findChromium } from './support/findChromium.ts';
import { runCommand } from './support/runCommand.ts';

const FOLDER = 'assets/images';
const INK = '#0B0B10';
const SKY = 'linear-gradient(150deg, #A1DEFE, #60CBFF 45%, #47A8F0)';

type Picture = {
  /** Of the picture's width that the mark takes. */
  markWidth: number;
  color: string;
  background?: string;
  width?: number;
  height?: number;
};

const pictures: Record<string, Picture> = {
  // Stores and iOS cut the corners themselves.
  'icon.png': { markWidth: 0.72, color: INK, background: SKY },
  // Android shows no more than the middle two thirds of a layer, and moves it over the background.
  'icon-foreground.png': { markWidth: 0.46, color: INK },
  'icon-background.png': { markWidth: 0, color: INK, background: SKY },
  'icon-monochrome.png': { markWidth: 0.46, color: '#FFFFFF' },
  'splash.png': { markWidth: 0.9, color: '#60CBFF', width: 512, height: 512 },
  'favicon.png': { markWidth: 0.86, color: INK, background: SKY, width: 64, height: 64 },
  '../../src/screens/Splash/Tamlo-splash-September-02.png': {
    markWidth: 0.5,
    color: INK,
    background: SKY,
    width: 540,
    height: 1200,
  },
};

/** Draws the app's icons and splash pictures from the mark. */
await runCommand(async () => {
  const mark = await readFile(`${FOLDER}/drawings/mark.svg`, 'utf8');
  const browser = await chromium.launch({ executablePath: findChromium(), args: ['--no-sandbox'] });
  for (const [file, picture] of Object.entries(pictures)) {
    const { markWidth, color, background = 'transparent', width = 1024, height = 1024 } = picture;
    const page = await browser.newPage({ viewport: { width, height } });
    await page.setContent(`
      <style>
        body { margin: 0; height: 100vh; display: grid; place-items: center; color: ${color}; background: ${background}; }
        svg { width: ${markWidth * 100}vw; }
      </style>
      ${mark}`);
    await writeFile(`${FOLDER}/${file}`, await page.screenshot({ omitBackground: true }));
    await page.close();
  }
  await browser.close();
});
