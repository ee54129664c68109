import chartNoAxesColumn from 'lucide/dist/esm/icons/chart-no-axes-column.mjs';
import moon from 'lucide/dist/esm/icons/moon.mjs';
import trendingDown from 'lucide/dist/esm/icons/trending-down.mjs';
import trendingUp from 'lucide/dist/esm/icons/trending-up.mjs';
import { drawing } from '../drawing';

export const GRAPHS_ICONS = {
  GraphsDownArrow: drawing(trendingDown),
  GraphsEmpty: drawing(chartNoAxesColumn),
  GraphsMoon: drawing(moon),
  GraphsUpArrow: drawing(trendingUp),
};
