import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { Keyboard } from 'react-native';
import { AnimatedBox } from 'vantu-ui/atoms/AnimatedBox';
import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { CellTemplate } from 'vantu-ui/molecules/cells/CellTemplate';
import { TransferIcon } from '@/components/accountIcons/TransferIcon';
import { useAccountSelectionFlyoutMenuPosition } from '@/components/flyout/menuPositions';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { TransferAccount } from '@/domain/transfers/accounts/TransferAccount';
import type { Direction } from '@/domain/transfers/accounts/useOfferedAccounts';
import { getAccountDescription, getAccountName } from '@/domain/transfers/texts/accountTexts';
import type { TransferParams } from '../routes';
import { AccountSelectionFlyoutMenu } from './AccountSelectionFlyoutMenu';
import type { useTransferForm } from './useTransferForm';
import '../strings';
import './strings';

interface AccountCellsProps {
  form: Pick<ReturnType<typeof useTransferForm>, 'sides' | 'choose'>;
  params: TransferParams;
  offersLinkedAccounts: boolean;
  isLoading: boolean;
}

/** Where the money comes from and goes to, each with its menu. */
export function AccountCells({ form, params, isLoading, offersLinkedAccounts }: AccountCellsProps) {
  const { sides, choose } = form;
  const { canChangeFromAccount = true, canChangeToAccount = true } =
    params.accountSelectOptions ?? {};
  const navigation = useNavigation();
  const position = useAccountSelectionFlyoutMenuPosition();
  const [menu, setMenu] = useState<{ direction: Direction; top: number }>();
  const close = () => position.resetTopPosition(() => setMenu(undefined));

  const cells = [
    {
      direction: 'from',
      box: position.boxTransferFromRef,
      measure: position.measureFromAccountCell,
      heading: templateTs1('transferFromHeading'),
      canChange: canChangeFromAccount,
    },
    {
      direction: 'to',
      box: position.boxTransferToRef,
      measure: position.measureToAccountCell,
      heading: templateTs1('transferToHeading'),
      canChange: canChangeToAccount,
    },
  ] as const;

  return (
    <>
      <Card marginBottom="none">
        {cells.map(({ direction, box, measure, heading, canChange }, index) => {
          const account = sides[direction];
          const open = () => {
            Keyboard.dismiss();
            measure(undefined, canChange, () =>
              setMenu({ direction, top: position.flyoutTopPositionRef.current }),
            );
          };
          return (
            <Box key={direction} ref={box}>
              {isLoading ? (
                <SmallCell skeleton borderBottom={index === 0} />
              ) : (
                <TransferCell
                  transferAccount={account}
                  heading={heading}
                  displayNamePlaceholder={templateTs1('transferChooseAccount')}
                  description={
                    account &&
                    getAccountDescription({ baseAccount: account, useDescriptionSuffix: false })
                  }
                  shouldAnimateDescription
                  hideChevron={!canChange}
                  borderBottom={index === 0}
                  onPress={canChange ? open : undefined}
                  testID={`transfer-${direction}`}
                />
              )}
            </Box>
          );
        })}
      </Card>
      {menu ? (
        <AccountSelectionFlyoutMenu
          {...menu}
          sides={sides}
          isOtherFixed={!(menu.direction === 'from' ? canChangeToAccount : canChangeFromAccount)}
          offersLinkedAccounts={offersLinkedAccounts}
          onAccountSelected={(accountId) => {
            choose(menu.direction, accountId);
            close();
          }}
          onVerifyAccountSelected={(linkedAccountId) => {
            close();
            navigation.navigate('Plaid', { action: 'VERIFY', linkedAccountId });
          }}
          onDismiss={close}
        />
      ) : null}
    </>
  );
}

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
  const {
    transferAccount,
    heading,
    description,
    hideChevron,
    onPress,
    testID,
    displayNamePlaceholder,
    borderBottom,
    shouldAnimateDescription,
  } = props;
  const name = getAccountName(transferAccount) || displayNamePlaceholder || '';
  return (
    <CellTemplate
      variant="small"
      borderBottom={borderBottom}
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
            disabledEntering={!shouldAnimateDescription}
            disabledExiting={!shouldAnimateDescription}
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
