import { playBankLinking } from './bankLinking';

/** There is no such software for browsers here. */
export const openBankLinking = playBankLinking;
