import cloudRain from 'lucide/dist/esm/icons/cloud-rain.mjs';
import gift from 'lucide/dist/esm/icons/gift.mjs';
import graduationCap from 'lucide/dist/esm/icons/graduation-cap.mjs';
import house from 'lucide/dist/esm/icons/house.mjs';
import monitorSmartphone from 'lucide/dist/esm/icons/monitor-smartphone.mjs';
import partyPopper from 'lucide/dist/esm/icons/party-popper.mjs';
import shoppingBag from 'lucide/dist/esm/icons/shopping-bag.mjs';
import target from 'lucide/dist/esm/icons/target.mjs';
import treePalm from 'lucide/dist/esm/icons/tree-palm.mjs';
import utensils from 'lucide/dist/esm/icons/utensils.mjs';
import wrench from 'lucide/dist/esm/icons/wrench.mjs';
import { drawing } from '../drawing';

export const GOALS_ICONS = {
  GoalsCelebrate: drawing(partyPopper),
  GoalsDinner: drawing(utensils),
  GoalsElectronics: drawing(monitorSmartphone),
  GoalsGift: drawing(gift),
  GoalsHome: drawing(house),
  GoalsRainyDay: drawing(cloudRain),
  GoalsSchool: drawing(graduationCap),
  GoalsServices: drawing(wrench),
  GoalsShopping: drawing(shoppingBag),
  GoalsTarget: drawing(target),
  GoalsVacation: drawing(treePalm),
};
