/*
 * Keeps the typed text in its own state and passes it on after a quarter-second pause, each change
 * restarting the wait through the effect's cleanup.
 */
import { useEffect, useRef, useState } from 'react';
import { SearchBar } from 'vantu-ui/molecules/search/SearchBar';
import { QUARTER_SEC_IN_MS } from 'vantu-ui/utils/timing';
import { cleanseContactSearch } from '@/domain/vantuToVantu/directory/contactSearch';

interface ContactSearchBarProps {
  placeholder: string;
  /** Hears of the text once the typing pauses, or at once when it is submitted. */
  onChangeText: (text: string) => void;
  testID: string;
}

export function ContactSearchBar({ placeholder, onChangeText, testID }: ContactSearchBarProps) {
  const [text, setText] = useState('');
  const pause = useRef<ReturnType<typeof setTimeout>>(undefined);

  // Also reports the empty text once after mounting. onChangeText is a dependency, so callers
  // should pass a stable function: a new one on each render restarts the wait.
  useEffect(() => {
    pause.current = setTimeout(() => onChangeText(text), QUARTER_SEC_IN_MS);
    return () => clearTimeout(pause.current);
  }, [text, onChangeText]);

  return (
    <SearchBar
      value={text}
      placeholder={placeholder}
      product="Cash"
      withClearInput
      onChangeText={(typed) => setText(cleanseContactSearch(typed))}
      onSubmitEditing={() => {
        // Otherwise the pending timer would report the same text again.
        clearTimeout(pause.current);
        onChangeText(text);
      }}
      onClearPress={() => setText('')}
      analytics={['ReferAFriendSearchBar']}
      testID={testID}
    />
  );
}
