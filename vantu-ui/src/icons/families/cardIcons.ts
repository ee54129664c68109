import creditCard from 'lucide/dist/esm/icons/credit-card.mjs';
import creditCardX from 'lucide/dist/esm/icons/credit-card-x.mjs';
import numbers from 'lucide/dist/esm/icons/numbers.mjs';
import rectangleEllipsis from 'lucide/dist/esm/icons/rectangle-ellipsis.mjs';
import searchX from 'lucide/dist/esm/icons/search-x.mjs';
import shieldCheck from 'lucide/dist/esm/icons/shield-check.mjs';
import snowflake from 'lucide/dist/esm/icons/snowflake.mjs';
import { drawing } from '../drawing';

export const CARD_ICONS = {
  CardCard: drawing(creditCard),
  CardCardNumber: drawing(numbers),
  CardCardPin: drawing(rectangleEllipsis),
  CardDamagedCard: drawing(creditCardX),
  CardFreeze: drawing(snowflake),
  CardLostStolen: drawing(searchX),
  CardOverdraft: drawing(shieldCheck),
};
