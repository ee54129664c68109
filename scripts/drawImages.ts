import { readFile, writeFile } from 'node:fs/promises';
import { chromium } from '@playwright/test';
import { findChromium } from './support/chromium.ts';
import { runCommand } from './support/runCommand.ts';

const FOLDER = 'assets/images';
const INK = '#0B0B10';
const SKY = 'linear-gradient(150deg, #A1DEFE, #60CBFF 45%, #47A8F0)';

type Picture = {
  /** A file in `drawings`; the mark when absent. */
  drawing?: string;
  /** Of the picture's width that the drawing takes. */
  drawingWidth: number;
  color?: string;
  background?: string;
  width?: number;
  height?: number;
};

/** At twice the size it is shown in. */
const illustration = (drawing: string, width: number, height = width): Picture => ({
  drawing,
  drawingWidth: 1,
  width: 2 * width,
  height: 2 * height,
});

const pictures: Record<string, Picture> = {
  // Stores and iOS cut the corners themselves.
  'icon.png': { drawingWidth: 0.72, color: INK, background: SKY },
  // Android shows no more than the middle two thirds of a layer, and moves it over the background.
  'icon-foreground.png': { drawingWidth: 0.46, color: INK },
  'icon-background.png': { drawingWidth: 0, color: INK, background: SKY },
  'icon-monochrome.png': { drawingWidth: 0.46, color: '#FFFFFF' },
  // Android shows its shape alone.
  'notification.png': { drawingWidth: 1, color: '#FFFFFF', width: 96, height: 96 },
  'splash.png': { drawingWidth: 0.9, color: '#60CBFF', width: 512, height: 512 },
  'favicon.png': { drawingWidth: 0.86, color: INK, background: SKY, width: 64, height: 64 },
  'welcome/WelcomeAnimationStill.webp': {
    drawing: 'welcome',
    drawingWidth: 1,
    width: 576,
    height: 640,
  },
  'welcome/hero.webp': { drawing: 'welcome', drawingWidth: 0.74, width: 824, height: 710 },
  'creditBuilder/creditBuilder.png': illustration('graduation', 220),
  'creditScore/creditScoreFtux/CreditScoreWelcome.webp': illustration('creditScore', 390),
  'creditScore/creditScoreFtux/CreditScoreCharm1.webp': illustration('creditScoreMonthly', 124),
  'creditScore/creditScoreFtux/CreditScoreCharm2.webp': illustration('creditScoreFactors', 124),
  'creditScore/creditScoreFtux/CreditScoreCharm3.webp': illustration('creditScoreShield', 124),
  'creditCardFTUX/Celebration.png': illustration('gift', 124),
  'creditCardFTUX/Discounts.png': illustration('discount', 124),
  'creditCardFTUX/Increase.png': illustration('increase', 124),
  'creditCardFTUX/Money.png': illustration('money', 124),
  'creditCardFTUX/creditCardFTUXCashRewardsCard.png': illustration('cashRewardsCard', 270, 200),
  'creditCardFTUX/creditCardFTUXPlccCard.png': illustration('spendCard', 270, 200),
  'cashRewardsCreditCardCoin/cashRewardsMoreCoins.png': illustration(
    'cashRewardsMoreCoins',
    450,
    220,
  ),
  'creditCardOffer/issuerSignature.png': illustration('issuerSignature', 317, 60),
  'directApplyCard/directApplyCard.png': illustration('bothCreditCards', 390, 132),
  'posLoan/posLoanFtux/PayLaterImage.png': illustration('payLaterWelcome', 597, 368),
  'posLoan/posLoanFtux/PosLoanFtuxCharm1.png': illustration('payLaterBag', 124),
  'posLoan/posLoanFtux/PosLoanFtuxCharm2.png': illustration('payLaterCalendar', 124),
  'posLoan/posLoanFtux/PosLoanFtuxCharm3.png': illustration('payLaterReceipt', 124),
  'posLoan/categories/appliances.webp': illustration('payLaterAppliances', 92),
  'posLoan/categories/auto.webp': illustration('payLaterAuto', 92),
  'posLoan/categories/electronics.webp': illustration('payLaterElectronics', 92),
  'posLoan/categories/furniture.webp': illustration('payLaterFurniture', 92),
  'preQualCashRewardsCreditCardCoin/preQualCashRewardsCreditCardCoin.png': illustration(
    'cashRewardsCoins',
    450,
    220,
  ),
  'preQualPLCCCreditCardCoin/preQualPLCCCreditCardCoin.png': illustration('spendCoins', 450, 220),
  'crossSell/autosave.webp': illustration('autosave', 180),
  'crossSell/cashBack.webp': illustration('cashBack', 180),
  'crossSell/cashCoins.webp': illustration('cashCoins', 180),
  'crossSell/checkingAccount.webp': illustration('checkingAccount', 180),
  'crossSell/gas.webp': illustration('gas', 180),
  'crossSell/leafCard.webp': illustration('leafCard', 180),
  'crossSell/overdraft.webp': illustration('overdraft', 180),
  'crossSell/taxRefund.webp': illustration('taxRefund', 180),
  'invest/learnIllustration.png': illustration('investLearn', 140),
  'crypto/CryptoFTUXCoin.png': illustration('cryptoFirstCoin', 168, 157),
  'cryptoCrossSell/charm1.webp': illustration('cryptoCoin', 124),
  'cryptoCrossSell/charm2.webp': illustration('cryptoAgain', 124),
  'cryptoCrossSell/charm3.webp': illustration('cryptoPrice', 124),
  'fennix/payday.webp': illustration('payday', 180),
  'mailACheck/mailedCheck.webp': illustration('mailedCheck', 180),
  'onboarding/approved.webp': illustration('approved', 240),
  'onboarding/globalTransfer.webp': illustration('globalTransfer', 180),
  'onboarding/storeCard.webp': illustration('storeCard', 270, 200),
  'points/doublePoints.webp': illustration('doublePoints', 250),
  'referAFriend/ReferAFriendLanding.png': illustration('friends', 200, 100),
  'wallet/bonus.webp': illustration('walletBonus', 180),
  'wallet/welcome.webp': illustration('walletWelcome', 358, 362),
  'wireless/phonePlan.webp': illustration('phonePlan', 180),
  '../../src/screens/Splash/Tamlo-splash-September-02.png': {
    drawingWidth: 0.5,
    color: INK,
    background: SKY,
    width: 540,
    height: 1200,
  },
};

/** Draws the app's icons, splash and illustrations. */
await runCommand(async () => {
  const browser = await chromium.launch({ executablePath: findChromium(), args: ['--no-sandbox'] });
  for (const [file, picture] of Object.entries(pictures)) {
    const {
      drawing = 'mark',
      drawingWidth,
      color,
      background = 'transparent',
      width = 1024,
      height = 1024,
    } = picture;
    const svg = await readFile(`${FOLDER}/drawings/${drawing}.svg`, 'utf8');
    const page = await browser.newPage({ viewport: { width, height } });
    await page.setContent(`
      <style>
        body { margin: 0; height: 100vh; display: grid; place-items: center; color: ${color}; background: ${background}; }
        svg { width: ${drawingWidth * 100}vw; }
      </style>
      ${svg}`);
    // A fifth of the weight: these load beside what the first tap asks for.
    const format = file.endsWith('.webp') ? ({ type: 'webp', quality: 90 } as const) : {};
    const image = await page.screenshot({ omitBackground: true, ...format });
    await writeFile(`${FOLDER}/${file}`, image);
    await page.close();
  }
  await browser.close();
});
