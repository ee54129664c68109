import { templateTs1 } from '@/core/strings/templateTs1';
import './identityStrings';

const SHOWN_LENGTH = 11;
const HELD_LENGTH = 9;
const LAST_FOUR_LENGTH = 4;

/** NNN-NN-NNNN as the back end takes it: nine digits. */
export const formatDisplaySsnOrItinForApplication = (taxId: string): string =>
  taxId.length === SHOWN_LENGTH ? taxId.replaceAll('-', '').trim() : '';

export const formatApplicationSsnOrItinForDisplay = (taxId: string): string =>
  taxId.length === HELD_LENGTH ? `${taxId.slice(0, 3)}-${taxId.slice(3, 5)}-${taxId.slice(5)}` : '';

/** Takes the whole tax id or its last four digits; only these show. */
export const formatLastFourSsnOrItinForDisplay = (taxId: string): string =>
  taxId.length === HELD_LENGTH || taxId.length === LAST_FOUR_LENGTH
    ? templateTs1('onboardingMaskSSN', { ssnOrItin: taxId.slice(-LAST_FOUR_LENGTH) })
    : '';
