import { PressableContainer } from 'vantu-ui/atoms/PressableContainer';
import { Skeleton } from 'vantu-ui/atoms/Skeleton';
import { Text } from 'vantu-ui/atoms/Text';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { toCurrencyFormat } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { TransferAccount } from '@/domain/transfers/accounts/TransferAccount';
import { getAccountDisplayName } from '@/domain/transfers/texts/accountTexts';
import './strings';

interface SourceSelectorProps {
  direction: 'from' | 'to';
  account?: TransferAccount;
  /** Absent where the pocket can't be changed. */
  onPress?: () => void;
  testID: string;
}

/** The customer's own pocket in a transfer, with what it holds. */
export function SourceSelector({ direction, account, onPress, testID }: SourceSelectorProps) {
  if (!account) return <Skeleton width={200} height={44} borderRadius={22} />;
  const name = templateTs1(direction === 'to' ? 'sourceSelectorTo' : 'sourceSelectorFrom', {
    name: getAccountDisplayName(account),
  });
  const balance = toCurrencyFormat(account.availableBalance ?? 0);
  return (
    <PressableContainer
      flexDirection="row"
      alignItems="center"
      gap="xs"
      minHeight={44}
      maxWidth="100%"
      paddingHorizontal="m"
      borderRadius={22}
      backgroundColor="backgroundTertiary"
      accessibilityRole={onPress ? 'button' : undefined}
      accessibilityLabel={`${name}, ${balance}`}
      disabled={!onPress}
      onPress={onPress}
      analytics={['TransferSourceSelector']}
      testID={testID}
    >
      <Text variant="title-s-bold" numberOfLines={2} flexShrink={1}>
        {name}
      </Text>
      <Text variant="title-s-regular" color="contentSecondary">
        {balance}
      </Text>
      {onPress ? <VANTUIcon name="GenericChevronDown" size="s" color="contentSecondary" /> : null}
    </PressableContainer>
  );
}
