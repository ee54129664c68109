import { useState } from 'react';
import { Text } from 'vantu-ui/atoms/Text';
import SimpleCurrencyInput from 'vantu-ui/molecules/currency/SimpleCurrencyInput';
import Keypad from 'vantu-ui/molecules/keypad/Keypad';
import useKeypadPress from 'vantu-ui/molecules/keypad/useKeypadPress';
import { GallerySample } from './GallerySample';

const LIMIT = 5000;

export function GalleryAmounts() {
  const [displayedAmount, setDisplayedAmount] = useState('0');
  const [amount, setAmount] = useState(0);
  const press = useKeypadPress({ displayedAmount, setDisplayedAmount });
  return (
    <GallerySample label="Typed on the keypad, with a limit">
      <SimpleCurrencyInput
        value={displayedAmount}
        onChange={setAmount}
        footer="From Checking · $6,120.45"
        errorText={amount > LIMIT ? 'You can send up to $5,000 a day.' : undefined}
        hapticFeedback
        testID="amount"
      />
      <Keypad onPress={press} hapticFeedback analytics={['Gallery Keypad']} testID="keypad" />
      <Text variant="body-xs-regular" testID="reported">
        {`Reported: ${amount}`}
      </Text>
    </GallerySample>
  );
}
