import { makeCardGradient } from '@/core/layout/cardGradients';

export const WIRELESS_CARD_GRADIENT = makeCardGradient('#FFA098');
