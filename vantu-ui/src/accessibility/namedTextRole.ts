/** For a text that is read out in other words than it shows. */
export const NAMED_TEXT_ROLE = 'text';
