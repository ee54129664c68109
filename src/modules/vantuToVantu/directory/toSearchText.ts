import { CONTACT_ALPHANUMERIC_AND_SPACE_FILTER } from '@/core/forms/patterns/patterns';

/** Without case, punctuation and accents, so that "lopez" finds "López". */
export const toSearchText = (text: string): string =>
  text
    .normalize('NFD')
    .replace(/\s/g, ' ')
    .replace(CONTACT_ALPHANUMERIC_AND_SPACE_FILTER, '')
    .toLowerCase();
