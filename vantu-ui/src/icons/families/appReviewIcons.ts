import star from 'lucide/dist/esm/icons/star.mjs';
import { drawing, solid } from '../drawing';

export const APP_REVIEW_ICONS = {
  AppReviewStar: drawing(star),
  AppReviewStarFilled: solid(star),
};
