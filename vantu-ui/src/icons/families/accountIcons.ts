import fileText from 'lucide/dist/esm/icons/file-text.mjs';
import headset from 'lucide/dist/esm/icons/headset.mjs';
import link from 'lucide/dist/esm/icons/link.mjs';
import lockKeyhole from 'lucide/dist/esm/icons/lock-keyhole.mjs';
import logOut from 'lucide/dist/esm/icons/log-out.mjs';
import mapPin from 'lucide/dist/esm/icons/map-pin.mjs';
import scrollText from 'lucide/dist/esm/icons/scroll-text.mjs';
import userRound from 'lucide/dist/esm/icons/user-round.mjs';
import userRoundPlus from 'lucide/dist/esm/icons/user-round-plus.mjs';
import { crewlineMark } from '../brandMarks';
import { drawing } from '../drawing';

export const ACCOUNT_ICONS = {
  AccountCrewline: drawing(crewlineMark),
  AccountLinkedAccounts: drawing(link),
  AccountLocateAtm: drawing(mapPin),
  AccountPasscode: drawing(lockKeyhole),
  AccountPlus: drawing(userRoundPlus),
  AccountProfile: drawing(userRound),
  AccountSignOut: drawing(logOut),
  AccountStatements: drawing(fileText),
  AccountSupport: drawing(headset),
  AccountTerms: drawing(scrollText),
};
