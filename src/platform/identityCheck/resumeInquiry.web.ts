import { playInquiry } from './inquiry';

/** There is no such software for browsers: only the stand-in has a check there. */
export const canResumeInquiry = (standInAddress?: string) => standInAddress !== undefined;

export const resumeInquiry = playInquiry;
