/*
 * Draws the top card of a payment's details: the title, the amount and, if the payment earned any,
 * a row with its points. It holds no state and decides nothing about where a press leads. Whether
 * a press handler is given settles three things together: the card can be pressed, the points row
 * has a chevron, and the title is no longer announced as a heading.
 */
import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { Header } from 'vantu-ui/molecules/Header';
import { safeToCurrencyFormat } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import { getPointsText } from '@/domain/points/pointsTexts';
import { WalletActivityTransactionIcon } from './WalletActivityTransactionIcon';

interface WalletTransactionHeaderProps {
  title: string;
  /** Dollars. */
  amount: number;
  /**
   * Both 0 and undefined drop the points row and the border above it. A negative number, such as
   * -30, keeps them.
   */
  totalPoints?: number;
  /**
   * Sets the amount in italics and gives the icon its pending colors.
   */
  isPending: boolean;
  /** Makes the whole of it one button. */
  onPressHeader?: () => void;
  /**
   * The header uses it unchanged and the other parts add an ending: "wallet-transaction-header"
   * gives "wallet-transaction-header-points-row" and "wallet-transaction-header-icon-well".
   */
  testID: string;
}

/** To whom a payment went, how much it was, and the points for it. */
export function WalletTransactionHeader(props: WalletTransactionHeaderProps) {
  const { title, amount, totalPoints, isPending, onPressHeader, testID } = props;
  // The chevron needs points as well as a handler, as it sits inside the points row. With a
  // handler but no points the card could be pressed without showing it, so the details page passes
  // one only when there are points.
  return (
    <Card
      marginTop="m"
      marginBottom="m"
      paddingVertical="s"
      onPress={onPressHeader}
      analytics={['WalletTransactionHeader']}
      testID={`${testID}-card`}
    >
      <Header
        eyebrow={title}
        eyebrowAccessibilityRole={onPressHeader ? undefined : 'header'}
        title={safeToCurrencyFormat({ value: amount })}
        italic={isPending}
        rightNode={
          <WalletActivityTransactionIcon
            category="Shopping"
            variant={isPending ? 'pending' : 'posted'}
            testID={testID}
          />
        }
        border={Boolean(totalPoints)}
        testID={testID}
      />
      {totalPoints ? (
        <Box
          flexDirection="row"
          alignItems="center"
          gap="s"
          paddingVertical="s"
          testID={`${testID}-points-row`}
        >
          <Text variant="title-s-regular" flex={1} numberOfLines={1} testID={`${testID}-label`}>
            {templateTs1('tamloWalletDefaultCampaignName')}
          </Text>
          <Text
            variant="title-s-bold"
            color="productPointsPrimary"
            testID={`${testID}-points-row-amount`}
          >
            {getPointsText(totalPoints)}
          </Text>
          {onPressHeader ? (
            <VANTUIcon
              name="UtilityCellChevronRight"
              size="s"
              color="contentTertiary"
              testID={`${testID}-points-row-chevron`}
            />
          ) : null}
        </Box>
      ) : null}
    </Card>
  );
}
