import chartNoAxesColumn from 'lucide/dist/esm/icons/chart-no-axes-column.mjs';
import check from 'lucide/dist/esm/icons/check.mjs';
import chevronDown from 'lucide/dist/esm/icons/chevron-down.mjs';
import chevronLeft from 'lucide/dist/esm/icons/chevron-left.mjs';
import chevronRight from 'lucide/dist/esm/icons/chevron-right.mjs';
import chevronUp from 'lucide/dist/esm/icons/chevron-up.mjs';
import compass from 'lucide/dist/esm/icons/compass.mjs';
import fileText from 'lucide/dist/esm/icons/file-text.mjs';
import house from 'lucide/dist/esm/icons/house.mjs';
import info from 'lucide/dist/esm/icons/info.mjs';
import link from 'lucide/dist/esm/icons/link.mjs';
import lockKeyhole from 'lucide/dist/esm/icons/lock-keyhole.mjs';
import logOut from 'lucide/dist/esm/icons/log-out.mjs';
import mapPin from 'lucide/dist/esm/icons/map-pin.mjs';
import messageCircle from 'lucide/dist/esm/icons/message-circle.mjs';
import moon from 'lucide/dist/esm/icons/moon.mjs';
import packageBox from 'lucide/dist/esm/icons/package.mjs';
import paperclip from 'lucide/dist/esm/icons/paperclip.mjs';
import plus from 'lucide/dist/esm/icons/plus.mjs';
import rectangleEllipsis from 'lucide/dist/esm/icons/rectangle-ellipsis.mjs';
import scanQrCode from 'lucide/dist/esm/icons/scan-qr-code.mjs';
import scrollText from 'lucide/dist/esm/icons/scroll-text.mjs';
import settings from 'lucide/dist/esm/icons/settings.mjs';
import star from 'lucide/dist/esm/icons/star.mjs';
import truck from 'lucide/dist/esm/icons/truck.mjs';
import userRound from 'lucide/dist/esm/icons/user-round.mjs';
import userRoundPlus from 'lucide/dist/esm/icons/user-round-plus.mjs';
import wallet from 'lucide/dist/esm/icons/wallet.mjs';
import walletCards from 'lucide/dist/esm/icons/wallet-cards.mjs';
import { crewlineMark } from './brandMarks';
import { bold, drawing, solid, thin, tinted } from './drawing';
import type { Shapes } from './shapes';

/** The wallet's lines are open, so the tint needs a body of its own. */
const filledWallet: Shapes = [
  ['path', { d: 'M3 5v14a2 2 0 0 0 2 2h15a1 1 0 0 0 1-1V8a1 1 0 0 0-1-1H5z', stroke: 'none' }],
  ...wallet.map(([name, line]) => [name, { ...line, fill: 'none' }] as const),
];

/** Stands for help as well as for news of any kind, so it holds an "i" instead of somebody typing. */
const infoBubble: Shapes = [...messageCircle, ...info.filter(([shape]) => shape === 'path')];

export const TAB_BAR_ICONS = {
  TabBarAccountActive: tinted(walletCards),
  TabBarAccountnactive: drawing(walletCards),
  TabBarDiscoverActive: tinted(compass),
  TabBarDiscoverInactive: drawing(compass),
  TabBarHomeActive: tinted(house),
  TabBarHomeInactive: drawing(house),
  TabBarProfileActive: tinted(userRound),
  TabBarProfileInactive: drawing(userRound),
  TabBarProfilePlusActive: tinted(userRoundPlus),
  TabBarProfilePlusInactive: drawing(userRoundPlus),
  TabBarWalletActive: tinted(filledWallet),
  TabBarWalletInactive: drawing(wallet),
};

export const TITLE_BAR_ICONS = {
  TitleBarCardPin: drawing(rectangleEllipsis),
  TitleBarScanQr: drawing(scanQrCode),
  TitleBarSettings: drawing(settings),
};

export const ACCOUNT_ICONS = {
  AccountCrewline: drawing(crewlineMark),
  AccountLinkedAccounts: drawing(link),
  AccountLocateAtm: drawing(mapPin),
  AccountPasscode: drawing(lockKeyhole),
  AccountPlus: drawing(userRoundPlus),
  AccountProfile: drawing(userRound),
  AccountSignOut: drawing(logOut),
  AccountStatements: drawing(fileText),
  AccountSupport: drawing(infoBubble),
  AccountTerms: drawing(scrollText),
};

export const UTILITY_ICONS = {
  UtilityCellChevronDown: bold(chevronDown),
  UtilityCellChevronLeft: bold(chevronLeft),
  UtilityCellChevronRight: bold(chevronRight),
  UtilityCellChevronUp: bold(chevronUp),
  UtilityProductPlusBold: bold(plus),
  UtilityProductPlusMedium: drawing(plus),
  UtilityProductPlusRegular: thin(plus),
};

export const MICRO_ICONS = {
  MicroAttachment: drawing(paperclip),
  MicroBox: drawing(packageBox),
  MicroCheck: drawing(check),
  MicroTruck: drawing(truck),
};

export const GRAPHS_ICONS = {
  // Beside numbers as small as theirs, lines would be lost.
  GraphsDownArrow: solid([['path', { d: 'M4 6.5h16l-8 11z' }]]),
  GraphsEmpty: drawing(chartNoAxesColumn),
  GraphsMoon: drawing(moon),
  GraphsUpArrow: solid([['path', { d: 'M4 17.5h16l-8-11z' }]]),
};

export const APP_REVIEW_ICONS = {
  AppReviewStar: drawing(star),
  AppReviewStarFilled: solid(star),
};
