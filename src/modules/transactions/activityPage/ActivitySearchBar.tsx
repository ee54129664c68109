import { useState } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { IconButton } from 'vantu-ui/molecules/button/IconButton';
import { SearchBar } from 'vantu-ui/molecules/search/SearchBar';
import { findSuggestions, type Suggestion } from 'vantu-ui/molecules/search/useSuggestions';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

export interface ActivitySearchBarProps {
  suggestions: readonly Suggestion[];
  /** Receives a suggestion's name, a text that is none, or nothing once the field is empty. */
  onSearch: (name: string | undefined) => void;
  areFiltersShown: boolean;
  onFiltersPress: () => void;
  testID: string;
}

export function ActivitySearchBar(props: ActivitySearchBarProps) {
  const { suggestions, onSearch, areFiltersShown, onFiltersPress, testID } = props;
  const [text, setText] = useState('');
  const search = (name: string) => {
    setText(name);
    onSearch(name || undefined);
  };
  return (
    <Box flexDirection="row" alignItems="center" gap="s" paddingHorizontal="gutter" zIndex={1}>
      <Box flex={1}>
        <SearchBar
          value={text}
          placeholder={templateTs1('transactionSearchPlaceholder')}
          suggestions={suggestions}
          onSuggestionPress={({ name }) => search(name)}
          onChangeText={(typed) => (typed ? setText(typed) : search(''))}
          onSubmitEditing={() => search(complete(suggestions, text.trim()))}
          withClearInput={text !== ''}
          onClearPress={() => search('')}
          analytics={['TransactionSearch']}
          testID={`${testID}-search`}
        />
      </Box>
      <IconButton
        icon="GenericFilter"
        iconColor={areFiltersShown ? 'accentA' : 'contentPrimary'}
        accessibilityLabel={templateTs1('transactionSearchFilters')}
        aria-expanded={areFiltersShown}
        onPress={onFiltersPress}
        analytics={['TransactionSearchFilters']}
        testID={`${testID}-filters`}
      />
    </Box>
  );
}

/** A text that only one suggestion holds stands for that suggestion. */
const complete = (suggestions: readonly Suggestion[], text: string): string => {
  const isMeant = ({ name }: Suggestion) => name.toLowerCase() === text.toLowerCase();
  const found = findSuggestions(suggestions, text);
  return (suggestions.find(isMeant) ?? (found.length === 1 ? found[0] : undefined))?.name ?? text;
};
