import { useState } from 'react';
import { toSearchText } from './searchText';

export interface Suggestion {
  name: string;
}

interface SuggestionsOptions {
  text: string;
  suggestions: readonly Suggestion[];
  onPick?: (suggestion: Suggestion, index: number) => void;
}

interface KeyPress {
  nativeEvent: { key: string };
  preventDefault: () => void;
}

/** What a field suggests, and which suggestion the arrow keys have got to. */
export function useSuggestions({ text, suggestions, onPick }: SuggestionsOptions) {
  const [isOpen, setIsOpen] = useState(false);
  const [selected, setSelected] = useState<number>();
  const shown = isOpen ? findSuggestions(suggestions, text) : [];

  const toggle = (open: boolean) => {
    setIsOpen(open);
    setSelected(undefined);
  };
  const pick = (suggestion: Suggestion, index: number) => {
    toggle(false);
    onPick?.(suggestion, index);
  };
  const handleKeyPress = (event: KeyPress) => {
    const { key } = event.nativeEvent;
    const picked = selected === undefined ? undefined : shown[selected];
    if (shown.length === 0) return;
    if (key === 'ArrowDown') setSelected(Math.min((selected ?? -1) + 1, shown.length - 1));
    else if (key === 'ArrowUp') setSelected(selected ? selected - 1 : undefined);
    else if (key === 'Escape') toggle(false);
    else if (key === 'Enter' && picked && selected !== undefined) pick(picked, selected);
    else return;
    event.preventDefault();
  };
  return {
    shown,
    selected,
    pick,
    handleKeyPress,
    open: () => toggle(true),
    close: () => toggle(false),
  };
}

/** What a search bar offers for a text; nothing once the text is one of the names itself. */
export function findSuggestions<Found extends Suggestion>(
  suggestions: readonly Found[],
  text: string,
): readonly Found[] {
  const wanted = toSearchText(text.trim());
  if (!wanted || suggestions.some(isNamed(text))) return [];
  return suggestions.filter(({ name }) => toSearchText(name).includes(wanted));
}

/** Whether a text is the whole name, however it's written. */
export const isNamed =
  (text: string) =>
  ({ name }: Suggestion): boolean =>
    toSearchText(name) === toSearchText(text.trim());
