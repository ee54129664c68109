/*
 * Lays out the step of a payment where the amount and the payer are picked. The reading of what is
 * owed steers it: a failure replaces the page with a message, loading puts placeholders where the
 * amounts and the payer will be, and otherwise the choices appear. The page keeps no choice
 * itself: presses go out through the callbacks, and the selection comes back in the options and
 * the custom amount. Only the visibility of the custom amount dialog is kept here.
 */
import { Box } from 'vantu-ui/atoms/Box';
import { Skeleton } from 'vantu-ui/atoms/Skeleton';
import { getProductButtonColor, getProductColor } from 'vantu-ui/theme/getProductColor';
import type { ProductName } from 'vantu-ui/theme/productNames';
import { SelectorPill } from '@/components/keypad/SelectorPill';
import { toCurrencyFormat } from '@/core/format/currency';
import { useModal } from '@/core/hooks/useModal';
import { LoadFailedMessage } from '@/core/layout/LoadFailedMessage';
import { templateTs1 } from '@/core/strings/templateTs1';
import { type CustomAmount, CustomAmountModal } from './CustomAmountModal';
import { type PaySheetButton, PaySheetNotes, PaySheetPage } from './PaySheetPage';
import { type QuickAmount, QuickAmountSelector } from './QuickAmountSelector';
import type { Reading } from './useFreshReading';
import '@/core/layout/strings';
import './strings';

interface AmountPageProps<Option extends QuickAmount> {
  product: ProductName;
  /** What is asked for, to a screen reader. */
  title: string;
  /** No amount is offered before it is known what is owed now. */
  owed: Reading;
  /**
   * Which one is selected is told by the option's own `selected` flag, so the caller has to pass
   * new options after a choice.
   */
  options: readonly Option[];
  onChoose: (option: Option) => void;
  /** Where the customer may say how much. */
  custom?: CustomAmount & { isChosen: boolean };
  /**
   * Entries that are undefined or empty are dropped when shown, so a caller can list a note
   * conditionally.
   */
  notes: readonly (string | undefined)[];
  /** What pays, and the way to something else. */
  payer: { text: string; detail?: string; isLoading?: boolean; onPress?: () => void };
  button: PaySheetButton;
  testID: string;
}

/** How much to pay, and with what. */
export function AmountPage<Option extends QuickAmount>(props: AmountPageProps<Option>) {
  const { product, owed, notes, payer, button, testID, custom } = props;
  // A failed reading doesn't take the page away while a payment is on its way. The failure page
  // has no button, so it would report the sheet as not busy and let go of the hold that keeps it
  // from closing.
  if (owed.hasFailed && !button?.isBusy) {
    return (
      <PaySheetPage product={product} testID={testID}>
        <LoadFailedMessage
          title={templateTs1('paySheetLoadFailed')}
          buttonColor={getProductButtonColor(product)}
          testID={`${testID}-failed`}
        />
      </PaySheetPage>
    );
  }
  // The button is copied with one change: it is also disabled while what is owed is loading,
  // whatever the caller says. Without a button the page has no footer.
  return (
    <PaySheetPage
      product={product}
      button={button && { ...button, disabled: button.disabled || owed.isLoading }}
      testID={testID}
    >
      <Box flex={1} justifyContent="center" gap="m" paddingVertical="s">
        {owed.isLoading ? (
          <AmountSelectorSkeleton
            hasCustomAmount={custom !== undefined}
            testID={`${testID}-amount-selector-skeleton`}
          />
        ) : (
          <>
            <Amounts {...props} />
            <PaySheetNotes notes={notes} />
          </>
        )}
        <Box alignItems="center">
          {payer.isLoading || owed.isLoading ? (
            <Skeleton width="75%" height={44} borderRadius={22} />
          ) : (
            <SelectorPill
              text={payer.text}
              detail={payer.detail}
              onPress={payer.onPress}
              analyticsName="PaySheetPayer"
              testID="payment-method-selector"
            />
          )}
        </Box>
      </Box>
    </PaySheetPage>
  );
}

/**
 * Mounted only once what is owed is known. A return to loading unmounts it, and an open custom
 * amount dialog goes with it.
 */
function Amounts<Option extends QuickAmount>(props: AmountPageProps<Option>) {
  const { product, title, options, onChoose, custom, testID } = props;
  const { isVisible, open, close } = useModal();
  // The custom option bears its amount only when it is chosen and not zero: a chosen 25 is shown
  // as currency, while a chosen 0 or an unchosen 25 shows the general label.
  return (
    <>
      <QuickAmountSelector
        options={options}
        onOptionPress={onChoose}
        highlightColor={getProductColor({ product }).themeColorKey}
        showCustomOption={custom !== undefined}
        customOptionLabel={
          custom?.isChosen && custom.amount
            ? toCurrencyFormat(custom.amount)
            : templateTs1('paySheetOtherAmount')
        }
        customOptionSelected={custom?.isChosen}
        onCustomOptionPress={open}
        accessibilityLabel={title}
        testID={`${testID}-quick-amount-selector`}
      />
      {custom ? (
        <CustomAmountModal
          {...custom}
          product={product}
          isVisible={isVisible}
          title={templateTs1('paySheetOtherAmountTitle')}
          onSubmit={(amount) => {
            // The amount is handed over first, then the dialog closes. Closing by `onClose` alone
            // leaves the earlier choice as it was.
            custom.onSubmit(amount);
            close();
          }}
          onClose={close}
        />
      ) : null}
    </>
  );
}

/**
 * The same height and corner radius as an amount button has, so that little moves when the amounts
 * replace the placeholders.
 */
const BOX = { height: 60, borderRadius: 16 };

/**
 * Follows the selector's layout with the custom option below the others. With a custom amount it
 * draws three boxes in a row and one beneath; without it, two boxes and no second row.
 */
const AmountSelectorSkeleton = (props: { hasCustomAmount: boolean; testID: string }) => (
  <Box gap="xs" testID={props.testID}>
    <Box flexDirection="row" gap="xs">
      <Skeleton flex={1} {...BOX} />
      <Skeleton flex={1} {...BOX} />
      {props.hasCustomAmount ? <Skeleton flex={1} {...BOX} /> : null}
    </Box>
    {props.hasCustomAmount ? <Skeleton {...BOX} /> : null}
  </Box>
);
