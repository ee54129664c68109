import { useEffect, useState } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { SearchBar } from 'vantu-ui/molecules/search/SearchBar';
import type { ProductName } from 'vantu-ui/theme/productNames';
import { useLatestRef } from '@/core/hooks/useLatestRef';

interface CountrySearchBarProps {
  placeholder: string;
  /** Hears what is typed once it has rested, and what is submitted at once. */
  onChangeText: (text: string) => void;
  onClearPress?: () => void;
  withClearInput?: boolean;
  product?: ProductName;
  testId: string;
}

const REST_MS = 250;

export function CountrySearchBar(props: CountrySearchBarProps) {
  const {
    placeholder,
    onChangeText,
    onClearPress,
    withClearInput = true,
    product = 'Cash',
    testId,
  } = props;
  const [text, setText] = useState('');
  const [told, setTold] = useState<string>();
  const report = useLatestRef(onChangeText);
  useEffect(() => {
    if (text === told) return;
    const timer = setTimeout(() => report.current(text), REST_MS);
    return () => clearTimeout(timer);
  }, [text, told, report]);
  return (
    <Box marginBottom="s">
      <SearchBar
        value={text}
        placeholder={placeholder}
        iconColor="contentPrimary"
        withClearInput={withClearInput}
        onChangeText={(typed) => {
          setTold(undefined);
          setText(typed);
        }}
        onSubmitEditing={() => {
          setTold(text);
          onChangeText(text);
        }}
        onClearPress={() => {
          onClearPress?.();
          setTold(undefined);
          setText('');
        }}
        product={product}
        testID={testId}
      />
    </Box>
  );
}
