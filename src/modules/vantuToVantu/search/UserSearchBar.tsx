import { useEffect, useRef, useState } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { IconButton } from 'vantu-ui/molecules/button/IconButton';
import { SearchBar } from 'vantu-ui/molecules/search/SearchBar';
import { templateTs1 } from '@/core/strings/templateTs1';
import { HALF_SEC_IN_MS } from '@/core/time/timeConstants';
import { cleanseContactSearch } from '@/domain/vantuToVantu/directory/contactSearch';
import { isWeb } from '@/platform/os';
import './strings';

interface UserSearchBarProps {
  placeholder?: string;
  isSearchLoading?: boolean;
  /** Hears of the text once the typing pauses. */
  onChangeText: (text: string) => void;
  onSubmitEditting: (text: string) => void;
  onClearPress: () => void;
  onPressQRCode?: () => void;
}

const BUTTON_SIDE = 48;

export function UserSearchBar(props: UserSearchBarProps) {
  const { onChangeText, onPressQRCode } = props;
  const [text, setText] = useState('');
  const pause = useRef<ReturnType<typeof setTimeout>>(undefined);

  useEffect(() => {
    pause.current = setTimeout(() => onChangeText(text), HALF_SEC_IN_MS);
    return () => clearTimeout(pause.current);
  }, [text, onChangeText]);

  return (
    <Box flexDirection="row" alignItems="center" gap="xs">
      <Box flex={1}>
        <SearchBar
          value={text}
          placeholder={props.placeholder}
          isSearchLoading={props.isSearchLoading}
          product="Cash"
          withClearInput
          onChangeText={(typed) => setText(cleanseContactSearch(typed))}
          onSubmitEditing={() => {
            clearTimeout(pause.current);
            props.onSubmitEditting(text);
          }}
          onClearPress={() => {
            props.onClearPress();
            setText('');
          }}
          analytics={['VantuToVantuUserSearchBar']}
          testID="user-search-bar"
        />
      </Box>
      {onPressQRCode && !isWeb() ? (
        <IconButton
          icon="GenericQrCode"
          iconSize="xl"
          iconColor="contentPrimary"
          width={BUTTON_SIDE}
          height={BUTTON_SIDE}
          accessibilityLabel={templateTs1('qrCodeButtonLabel')}
          onPress={onPressQRCode}
          analytics={['VantuToVantuQRCodeButton']}
          testID="user-search-bar-qr-code"
        />
      ) : null}
    </Box>
  );
}
