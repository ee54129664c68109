/*
 * Adds the sign-up button's text to the string table when imported.
 */
import { addStrings } from '@/core/strings/stringTable';

addStrings({ signup: 'Sign up' });
