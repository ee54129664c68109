import { playInquiry } from './inquiry';

/** There is no such software for browsers here. */
export const resumeInquiry = playInquiry;
