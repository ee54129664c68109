/*
 * Holds the three things the first tab can show when no loan is in progress: an offer to shop, a
 * message that nothing is owed, and a skeleton. None of them reads data or decides when it
 * appears; PayLaterScreen chooses by the purchase power. Undefined gives the skeleton, 0 or less
 * the message, and an amount such as 120 the offer.
 */
import { Box } from 'vantu-ui/atoms/Box';
import { Skeleton } from 'vantu-ui/atoms/Skeleton';
import { Text } from 'vantu-ui/atoms/Text';
import { ThemedImage } from 'vantu-ui/atoms/ThemedImage';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { Button } from 'vantu-ui/molecules/button/Button';
import { CircleWell, RoundSkeleton } from 'vantu-ui/molecules/CircleWell';
import { CopyHeader } from 'vantu-ui/molecules/CopyHeader';
import { toCurrencyFormat } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import { hasCents } from '@/domain/transfers/accounts/transferTerms';
import './strings';

/**
 * Metro, React Native's bundler, resolves images while bundling, so the path has to be a literal
 * string and can't be put together at run time.
 */
const BAG = require('../../../../assets/images/posLoan/posLoanFtux/PosLoanFtuxCharm1.png');

/**
 * The parent shows this tab only for an amount above 0; the component doesn't check that itself
 * and would print a zero in its title.
 */
interface PurchasePowerTabProps {
  /** Dollars. */
  purchasePowerAmount: number;
  /**
   * Opens a web link in the parent, which is why the button is announced as a link to screen
   * readers.
   */
  onShopNowPress: () => void;
  /**
   * Goes to a screen inside the app, so this button keeps its default role.
   */
  onLearnMorePress: () => void;
}

/** For customers who owe nothing and can buy something. */
export function PurchasePowerTab(props: PurchasePowerTabProps) {
  // The amount is used twice in the title: as the value to format, and through hasCents to settle
  // how the cents are treated.
  const { purchasePowerAmount: amount, onShopNowPress, onLearnMorePress } = props;
  return (
    <Box paddingTop="l" testID="pay-later-purchase-power-tab">
      <Box alignItems="center" paddingBottom="m">
        <ThemedImage source={BAG} width={110} height={110} />
      </Box>
      <Text variant="eyebrow-micro-bold" color="contentSecondary" textAlign="center">
        {templateTs1('payLaterPurchasePowerNoPurchaseInProgress').toUpperCase()}
      </Text>
      <CopyHeader
        alignCenter
        title={templateTs1('payLaterPurchasePowerHeaderYouveGotPurchasePower', {
          purchasePowerAmount: toCurrencyFormat(amount, hasCents(amount)),
        })}
        subtitle={templateTs1('payLaterPurchasePowerNoPurchaseSubjectToEligibility')}
        testID="pay-later-purchase-power-tab"
      />
      <Box gap="xs" paddingTop="m">
        <Button
          color="productLoans"
          accessibilityRole="link"
          onPress={onShopNowPress}
          analytics={['PayLaterPurchasePowerShopNowAtGrovane']}
        >
          {templateTs1('payLaterPurchasePowerNoPurchaseShopNowAtGrovane')}
        </Button>
        <Button
          variant="tertiary"
          color="productLoans"
          onPress={onLearnMorePress}
          analytics={['PayLaterPurchasePowerLearnMore']}
        >
          {templateTs1('payLaterPurchasePowerNoPurchaseLearnMore')}
        </Button>
      </Box>
    </Box>
  );
}

/**
 * Takes no props, as its texts hold no amounts or names. It stands for a known result, so it
 * mustn't be used while the purchase power is still undefined.
 */
export const NoInProgressLoansTab = () => (
  <Box alignItems="center" paddingTop="mega" testID="pay-later-no-loans-in-progress">
    <CircleWell size="xxl" color="productLoansPrimary">
      <VANTUIcon name="GenericCheck" size="xxl" color="backgroundPrimary" />
    </CircleWell>
    <CopyHeader
      alignCenter
      title={templateTs1('payLaterNoActiveLoansHeader')}
      subtitle={templateTs1('payLaterNoActiveLoansSubheader')}
      subtitleColor="contentPrimary"
      testID="pay-later-no-loans-in-progress"
    />
  </Box>
);

/**
 * Used in two places: while the home query loads, where it fills either tab, and in the first tab
 * when that query is done but the purchase power isn't known. Its shapes follow the offer from top
 * to bottom, with a circle for the picture and bars for the texts and a button. The widths are
 * percentages and scale with the screen, while the heights are fixed.
 */
export const SkeletonTab = () => (
  <Box alignItems="center" paddingTop="jumbo" gap="s" testID="pay-later-home-skeleton">
    <Box paddingBottom="jumbo">
      <RoundSkeleton size="huge" />
    </Box>
    <Skeleton height={16} width="20%" borderRadius={4} />
    <Skeleton height={40} width="75%" borderRadius={4} />
    <Skeleton height={20} width="40%" borderRadius={4} />
    <Skeleton height={44} width="80%" borderRadius={10} />
  </Box>
);
