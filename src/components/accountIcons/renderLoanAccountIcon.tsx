/*
 * Pictures the account that pays a loan. renderLoanAccountIcon tests for a pocket, a linked
 * account and a debit card in turn and puts the matching icon into a well; with no account, or one
 * of none of these kinds, it returns a plus sign without a well. It is a plain function that calls
 * no hooks itself; PlusIcon, which it returns as an element, reads the theme.
 */
import type { ReactNode } from 'react';
import Svg, { Rect } from 'react-native-svg';
import { Box } from 'vantu-ui/atoms/Box';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { CircleWell } from 'vantu-ui/molecules/CircleWell';
import type { ColorKey } from 'vantu-ui/theme/colors';
import { useDesignTheme } from 'vantu-ui/theme/useDesignTheme';
import type { BankingPocket } from '@/domain/banking/endpoints';
import { isPocketAccount } from '@/domain/transfers/accounts/accountKinds';
import type { TransferAccount } from '@/domain/transfers/accounts/TransferAccount';
import { GoalIcon } from './GoalIcon';
import { PocketIcon } from './PocketIcon';

/** The picture of the account that pays a loan, or a plus sign where one can be chosen. */
export function renderLoanAccountIcon(account?: TransferAccount) {
  if (isPocketAccount(account)) {
    // One id serves two elements: the icon has 'pocket-account-icon' and its well
    // 'pocket-account-icon-circle-well'.
    const testID = 'pocket-account-icon';
    return inWell(testID, pocketIcon(account.account, testID));
  }
  if (account?.isLinkedAccount) {
    const testID = 'loan-account-bank-icon';
    return inWell(testID, <VANTUIcon name="MoneyMovementBank" product="Loans" testID={testID} />);
  }
  if (account?.isDebitCard) {
    const testID = 'loan-account-card-icon';
    return inWell(testID, <VANTUIcon name="CardCard" product="Loans" testID={testID} />);
  }
  // PlusIcon fills this box but keeps its square shape, so the sign is 24 wide, halfway up the
  // height of 48.
  return (
    <Box
      width={24}
      height={48}
      marginRight="m"
      marginLeft="s"
      alignItems="center"
      justifyContent="center"
    >
      <PlusIcon />
    </Box>
  );
}

const inWell = (testID: string, icon: ReactNode) => (
  <CircleWell color="backgroundQuaternary" testID={`${testID}-circle-well`}>
    {icon}
  </CircleWell>
);

const pocketIcon = (pocket: BankingPocket, testID: string) =>
  pocket.pocket_icon_config ? (
    <GoalIcon config={pocket.pocket_icon_config} size="l" product="Loans" testID={testID} />
  ) : (
    <PocketIcon pocket={pocket} testID={testID} />
  );

interface PlusIconProps {
  color?: ColorKey;
  width?: number | string;
  height?: number | string;
}

/**
 * These lengths are in units of the viewBox, which scales them to the size drawn.
 */
const VIEW = 22;
const LENGTH = 21.27;
const THICKNESS = 2.36;
/**
 * Leaves 0.365 at each end of a bar and 9.82 on either side of it, so both bars have their middle
 * at 11.
 */
const FROM_END = (VIEW - LENGTH) / 2;
const FROM_SIDE = (VIEW - THICKNESS) / 2;

export function PlusIcon({ color = 'accentA', width = '100%', height = '100%' }: PlusIconProps) {
  const { colors } = useDesignTheme();
  // A radius of half the thickness, 1.18, makes the ends fully round.
  const bar = { rx: THICKNESS / 2, fill: colors[color] };
  return (
    <Svg width={width} height={height} viewBox={`0 0 ${VIEW} ${VIEW}`}>
      <Rect x={FROM_END} y={FROM_SIDE} width={LENGTH} height={THICKNESS} {...bar} />
      <Rect x={FROM_SIDE} y={FROM_END} width={THICKNESS} height={LENGTH} {...bar} />
    </Svg>
  );
}
