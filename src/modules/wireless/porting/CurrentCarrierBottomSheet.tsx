import { type RefObject, useEffect, useEffectEvent, useState } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { RightCheckmarkCell } from 'vantu-ui/molecules/cells/CheckmarkCell';
import { SearchBar } from 'vantu-ui/molecules/search/SearchBar';
import { ActionSheet } from 'vantu-ui/organisms/actionSheet/ActionSheet';
import { ActionSheetScrollLayout } from 'vantu-ui/organisms/actionSheet/ActionSheetScrollLayout';
import type { SheetHandle } from 'vantu-ui/organisms/actionSheet/useSheet';
import { useSayFound } from '@/core/search/useSayFound';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { WirelessCarrier, WirelessCarriersReply } from '@/domain/wireless/endpoints';
import { filterCarriers } from '@/domain/wireless/filterCarriers';
import './strings';

interface CurrentCarrierBottomSheetProps {
  carriers?: WirelessCarriersReply;
  initialSelectedCarrier?: WirelessCarrier;
  actionSheetRef: RefObject<SheetHandle | null>;
  onChange: (carrier: WirelessCarrier) => void;
}

/** Lets the customer find the carrier that has the number now. */
export function CurrentCarrierBottomSheet(props: CurrentCarrierBottomSheetProps) {
  const { carriers, initialSelectedCarrier, actionSheetRef, onChange } = props;
  const [query, setQuery] = useState('');
  const found = filterCarriers(carriers, query);
  useSayFound(query ? found.map(({ name }) => name) : undefined, query);
  const choose = (carrier: WirelessCarrier) => {
    onChange(carrier);
    actionSheetRef.current?.close();
  };
  return (
    <ActionSheet
      actionSheetRef={actionSheetRef}
      headerText={templateTs1('wirelessCurrentCarrierBottomSheetTitle')}
      headerTextSize="xs"
      snapPoints={['75%']}
      onDismiss={() => setQuery('')}
      analytics={['WirelessCurrentCarrierBottomSheet']}
      testID="current-carrier-bottom-sheet"
    >
      <Box paddingHorizontal="m" paddingBottom="s">
        <CurrentCarrierSearchBar onChangeText={setQuery} onClearPress={() => setQuery('')} />
      </Box>
      <ActionSheetScrollLayout
        keyboardShouldPersistTaps="handled"
        testID="current-carrier-bottom-sheet-list"
      >
        <Box role="radiogroup">
          {found.map((carrier) => (
            <RightCheckmarkCell
              key={carrier.name}
              leftColumnPrimaryLabel={carrier.name}
              multilinePrimaryLabel
              selected={carrier.name === initialSelectedCarrier?.name}
              onChange={() => choose(carrier)}
              borderBottom
              product="Wireless"
              analytics={['WirelessCurrentCarrier']}
              testID={`current-carrier-${carrier.name}`}
            />
          ))}
        </Box>
        {found.length === 0 ? (
          <Text
            variant="body-m-regular"
            color="contentSecondary"
            textAlign="center"
            marginTop="l"
            aria-live="polite"
          >
            {templateTs1('wirelessCurrentCarrierBottomSheetNothingFound')}
          </Text>
        ) : null}
      </ActionSheetScrollLayout>
    </ActionSheet>
  );
}

interface CurrentCarrierSearchBarProps {
  onChangeText: (text: string) => void;
  onClearPress: () => void;
}

const PAUSE_MS = 250;

/** Reports what is typed once the customer pauses. */
function CurrentCarrierSearchBar(props: CurrentCarrierSearchBarProps) {
  const { onClearPress, onChangeText } = props;
  const [text, setText] = useState('');
  const report = useEffectEvent((typed: string) => onChangeText(typed));
  useEffect(() => {
    const timer = setTimeout(() => report(text), PAUSE_MS);
    return () => clearTimeout(timer);
  }, [text]);
  return (
    <SearchBar
      value={text}
      onChangeText={setText}
      onSubmitEditing={({ nativeEvent }) => onChangeText(nativeEvent.text)}
      withClearInput
      onClearPress={() => {
        onClearPress();
        setText('');
      }}
      placeholder={templateTs1('wirelessCurrentCarrierBottomSheetSearchPlaceholder')}
      iconColor="contentPrimary"
      product="Wireless"
      testID="current-carrier-search-bar"
    />
  );
}
