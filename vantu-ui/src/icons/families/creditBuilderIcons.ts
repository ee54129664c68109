import award from 'lucide/dist/esm/icons/award.mjs';
import badgeCheck from 'lucide/dist/esm/icons/badge-check.mjs';
import calendarClock from 'lucide/dist/esm/icons/calendar-clock.mjs';
import checkLine from 'lucide/dist/esm/icons/check-line.mjs';
import circle from 'lucide/dist/esm/icons/circle.mjs';
import circleCheck from 'lucide/dist/esm/icons/circle-check.mjs';
import flame from 'lucide/dist/esm/icons/flame.mjs';
import footprints from 'lucide/dist/esm/icons/footprints.mjs';
import gauge from 'lucide/dist/esm/icons/gauge.mjs';
import medal from 'lucide/dist/esm/icons/medal.mjs';
import partyPopper from 'lucide/dist/esm/icons/party-popper.mjs';
import person from 'lucide/dist/esm/icons/person.mjs';
import trendingUp from 'lucide/dist/esm/icons/trending-up.mjs';
import { drawing } from '../drawing';

export const CREDIT_BUILDER_ICONS = {
  CreditBuilderCalendar: drawing(calendarClock),
  CreditBuilderCheck: drawing(circleCheck),
  CreditBuilderCircle: drawing(circle),
  CreditBuilderComplete: drawing(badgeCheck),
  CreditBuilderCompleteLine: drawing(checkLine),
  CreditBuilderCreditMonitor: drawing(gauge),
  CreditBuilderFire: drawing(flame),
  CreditBuilderIncrease: drawing(trendingUp),
  CreditBuilderMedal: drawing(medal),
  CreditBuilderMedalLine: drawing(award),
  CreditBuilderPopper: drawing(partyPopper),
  CreditBuilderStand: drawing(person),
  CreditBuilderWalk: drawing(footprints),
};
