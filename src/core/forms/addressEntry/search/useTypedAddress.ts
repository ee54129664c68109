import { useState } from 'react';
import type { AddressSearchFormProps } from './addressSearchFormProps';

/** The text of the search field, and whether it is something to search for. */
export function useTypedAddress({ initialFormState = '', onChangeText }: AddressSearchFormProps) {
  const [given, setGiven] = useState(initialFormState);
  const [text, setText] = useState(initialFormState);
  const [isSearching, setIsSearching] = useState(false);
  if (given !== initialFormState) {
    setGiven(initialFormState);
    setText(initialFormState);
  }
  return {
    text,
    isSearching,
    type: (next: string) => {
      setText(next);
      setIsSearching(next.trim() !== '');
      onChangeText?.(next);
    },
    /** Shows an address that was found, which nothing more is suggested for. */
    settle: (found: string) => {
      setText(found);
      setIsSearching(false);
    },
    search: { input: text, skipSearch: !isSearching },
  };
}
