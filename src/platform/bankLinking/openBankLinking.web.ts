import { playBankLinking } from './playBankLinking';

/** There is no such software for browsers here. */
export const openBankLinking = playBankLinking;
