import type { MouseEvent } from 'react';
import { getKitString } from '../../text/getKitString';
import type { ComboBoxState } from './comboBoxState';

/** Tells screen readers which list belongs to the field, and which row the arrow keys got to. */
export const describeComboBox = ({ listID, isOpen, selected }: ComboBoxState): object => ({
  role: 'combobox',
  'aria-autocomplete': 'list',
  'aria-expanded': isOpen,
  'aria-controls': isOpen ? listID : undefined,
  'aria-activedescendant': selected === undefined ? undefined : `${listID}-${selected}`,
});

export const suggestionList: object = {
  role: 'listbox',
  'aria-label': getKitString('suggestions'),
  // A press on the list would take the focus from the field, which closes the list too early.
  onMouseDown: (event: MouseEvent) => event.preventDefault(),
};

export const suggestionRow: object = { role: 'option', tabIndex: -1 };

/** The focus stays in the field, so the browser doesn't do it. */
export const scrollToRow = (nativeID: string) =>
  document.getElementById(nativeID)?.scrollIntoView({ block: 'nearest' });
