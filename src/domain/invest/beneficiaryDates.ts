import {
  formatApplicationDateForDisplay,
  formatDisplayDateForApplication,
} from '@/core/forms/inputs/DateOfBirthControllerTextInput';

const FORM_DATE = /^\d{2}\/\d{2}\/\d{4}$/;
const API_DATE = /^\d{4}-\d{2}-\d{2}$/;

/** A date in the way the brokerage writes it. What is no whole date goes as it is, for it to judge. */
export const convertBeneficiaryDateToApiFormat = (date?: string): string | undefined =>
  date && FORM_DATE.test(date) ? formatDisplayDateForApplication(date) : date || undefined;

export const convertBeneficiaryDateFormat = (date?: string): string | undefined =>
  date && API_DATE.test(date) ? formatApplicationDateForDisplay(date) : date || undefined;
