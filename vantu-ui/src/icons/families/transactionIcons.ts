import banknote from 'lucide/dist/esm/icons/banknote.mjs';
import car from 'lucide/dist/esm/icons/car.mjs';
import clapperboard from 'lucide/dist/esm/icons/clapperboard.mjs';
import heartPulse from 'lucide/dist/esm/icons/heart-pulse.mjs';
import plane from 'lucide/dist/esm/icons/plane.mjs';
import receiptText from 'lucide/dist/esm/icons/receipt-text.mjs';
import shoppingBag from 'lucide/dist/esm/icons/shopping-bag.mjs';
import utensils from 'lucide/dist/esm/icons/utensils.mjs';
import wrench from 'lucide/dist/esm/icons/wrench.mjs';
import { drawing } from '../drawing';

export const TRANSACTION_ICONS = {
  TransactionAutoTransport: drawing(car),
  TransactionBills: drawing(receiptText),
  TransactionEntertainment: drawing(clapperboard),
  TransactionFood: drawing(utensils),
  TransactionHealth: drawing(heartPulse),
  TransactionPaycheck: drawing(banknote),
  TransactionServices: drawing(wrench),
  TransactionShopping: drawing(shoppingBag),
  TransactionTravel: drawing(plane),
};
