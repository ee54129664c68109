import { IS_USA_PHONE_NUMBER } from '@/core/validation/patterns';

export const isPhoneNumberFromUSA = (text: string): boolean => IS_USA_PHONE_NUMBER.test(text);
