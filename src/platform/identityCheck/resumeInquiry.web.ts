import { playInquiry } from './playInquiry';

/** There is no such software for browsers here. */
export const resumeInquiry = playInquiry;
