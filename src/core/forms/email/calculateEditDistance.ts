/** How many letters must be put in, taken out or replaced to make one text of the other. */
export { distance as calculateEditDistance } from 'fastest-levenshtein';
