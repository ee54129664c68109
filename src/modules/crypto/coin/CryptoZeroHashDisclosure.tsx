import { Text } from 'vantu-ui/atoms/Text';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

/** Says who keeps the coins. */
export const CryptoZeroHashDisclosure = () => (
  <Text variant="title-xs-regular" color="contentTertiary" textAlign="center" marginHorizontal="m">
    {templateTs1('cryptoServicesPoweredByZeroHash')}
  </Text>
);
