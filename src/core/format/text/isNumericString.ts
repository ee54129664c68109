import { NUMBER } from '@/core/validation/patterns';

export const isNumericString = (text: string): boolean => NUMBER.test(text);
