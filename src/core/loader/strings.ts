/*
 * Adds the text announced when the loader goes; importing the module is enough to register it.
 */
import { addStrings } from '@/core/strings/stringTable';

addStrings({
  screenLoaded: 'Loaded',
});
