import { useEffect, useRef, useState } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { IconButton } from 'vantu-ui/molecules/button/IconButton';
import { SearchBar } from 'vantu-ui/molecules/search/SearchBar';
import {
  findSuggestions,
  isNamed,
  type Suggestion,
} from 'vantu-ui/molecules/search/useSuggestions';
import type { ProductName } from 'vantu-ui/theme/productNames';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

export interface ActivitySearchBarProps {
  suggestions: readonly Suggestion[];
  /** Receives a suggestion's name, a text that is none, or nothing once the field is empty. */
  onSearch: (name: string | undefined) => void;
  areSuggestionsShown: boolean;
  onSuggestionsToggle: (areShown: boolean) => void;
  areFiltersShown: boolean;
  onFiltersPress: () => void;
  product?: ProductName;
  testID: string;
}

/** After which a text counts as typed. */
const PAUSE_MS = 500;

export function ActivitySearchBar(props: ActivitySearchBarProps) {
  const {
    suggestions,
    onSearch,
    areFiltersShown,
    onFiltersPress,
    testID,
    product,
    onSuggestionsToggle,
    areSuggestionsShown,
  } = props;
  const activeColor = product ? (`product${product}Primary` as const) : 'accentA';
  const [text, setText] = useState('');
  const pause = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(pause.current), []);

  const search = (name: string) => {
    clearTimeout(pause.current);
    setText(name);
    onSearch(name || undefined);
  };
  const type = (typed: string) => {
    clearTimeout(pause.current);
    setText(typed);
    // What is listed belongs to the text in the field, and not to one that stood there before.
    const isToPick = findSuggestions(suggestions, typed).length > 0;
    const name = isToPick ? undefined : complete(suggestions, typed.trim());
    pause.current = setTimeout(() => onSearch(name || undefined), PAUSE_MS);
  };
  return (
    <Box flexDirection="row" alignItems="center" gap="s" paddingHorizontal="gutter" zIndex={1}>
      <Box flex={1}>
        <SearchBar
          value={text}
          placeholder={templateTs1('transactionSearchPlaceholder')}
          suggestions={suggestions}
          onSuggestionPress={({ name }) => search(name)}
          onSuggestionsToggle={onSuggestionsToggle}
          onChangeText={(typed) => (typed ? type(typed) : search(''))}
          onSubmitEditing={() => search(complete(suggestions, text.trim()))}
          withClearInput={text !== ''}
          onClearPress={() => search('')}
          analytics={['TransactionSearch']}
          testID={`${testID}-search`}
        />
      </Box>
      {areSuggestionsShown ? null : (
        <IconButton
          icon="GenericFilter"
          iconColor={areFiltersShown ? activeColor : 'contentPrimary'}
          accessibilityLabel={templateTs1('transactionSearchFilters')}
          aria-expanded={areFiltersShown}
          onPress={onFiltersPress}
          analytics={['TransactionSearchFilters']}
          testID={`${testID}-filters`}
        />
      )}
    </Box>
  );
}

/** A part of a name stands for the first name that is suggested for it. */
const complete = (suggestions: readonly Suggestion[], text: string): string =>
  (suggestions.find(isNamed(text)) ?? findSuggestions(suggestions, text)[0])?.name ?? text;
