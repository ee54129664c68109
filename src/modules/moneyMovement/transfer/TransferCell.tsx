import { AnimatedBox } from 'vantu-ui/atoms/AnimatedBox';
import { Text } from 'vantu-ui/atoms/Text';
import { CellTemplate } from 'vantu-ui/molecules/cells/CellTemplate';
import { TransferIcon } from '@/components/accountIcons/TransferIcon';
import type { TransferAccount } from '@/domain/transfers/accounts/TransferAccount';
import { getAccountDisplayName } from '@/domain/transfers/texts/accountTexts';

interface TransferCellProps {
  transferAccount?: TransferAccount;
  heading: string;
  /** Shown while there is no account. */
  displayNamePlaceholder?: string;
  description?: string;
  shouldAnimateDescription?: boolean;
  hideChevron?: boolean;
  borderBottom?: boolean;
  onPress?: () => void;
  testID?: string;
}

/** One side of a transfer. A press opens the menu of accounts. */
export function TransferCell(props: TransferCellProps) {
  const { transferAccount, heading, description, hideChevron, onPress, testID } = props;
  const name = getAccountDisplayName(transferAccount) || props.displayNamePlaceholder || '';
  return (
    <CellTemplate
      variant="small"
      borderBottom={props.borderBottom}
      LeftmostColumn={
        <TransferIcon transferAccount={transferAccount} product="Cash" testID={`${testID}-icon`} />
      }
      LeftColumnPrimary={
        <Text variant="title-xs-regular" color="contentSecondary">
          {heading}
        </Text>
      }
      LeftColumnSecondary={
        <Text variant="title-s-bold" numberOfLines={2} testID={`${testID}-name`}>
          {name}
        </Text>
      }
      RightColumnPrimary={
        description ? (
          <AnimatedBox
            disabledEntering={!props.shouldAnimateDescription}
            disabledExiting={!props.shouldAnimateDescription}
          >
            <Text variant="title-s-regular" color="contentSecondary" numberOfLines={1}>
              {description}
            </Text>
          </AnimatedBox>
        ) : undefined
      }
      chevron={!hideChevron}
      chevronColor="contentTertiary"
      disabled={!onPress}
      onPress={onPress}
      accessibilityLabel={[heading, name, description].filter(Boolean).join(', ')}
      testID={testID}
    />
  );
}
