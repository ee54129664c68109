import { type ReactNode, type RefObject, useEffect, useEffectEvent, useState } from 'react';
import { focusHeading } from 'vantu-ui/accessibility/focusHeading';
import { Box } from 'vantu-ui/atoms/Box';
import { ActionSheet } from 'vantu-ui/organisms/actionSheet/ActionSheet';
import type { SheetHandle } from 'vantu-ui/organisms/actionSheet/useSheet';
import { useAnalyticsBottomSheetRoute } from '@/core/analytics/useAnalyticsBottomSheetRoute';
import { templateTs1 } from '@/core/strings/templateTs1';
import { delay } from '@/core/time/delay';
import { AmountStep } from './AmountStep';
import { InfoStep } from './InfoStep';
import { getBuyAmountOptions, getSellAmountOptions } from './quickAmounts';
import { SourceStep } from './SourceStep';
import { useAddPayingCard } from './useAddPayingCard';
import type { FundingAccount } from './useFundingAccount';
import './strings';

export interface AssetTransferSheetProps {
  actionSheetRef: RefObject<SheetHandle | null>;
  /** What the customer is about to do, such as "Buy Bitcoin". */
  title: string;
  isSell: boolean;
  /** Made by `useFundingAccount`. */
  funding: FundingAccount;
  product: 'Crypto' | 'Invest';
  /** Coins or shares, to find the way back to them from a debit card that is added here. */
  symbol: string;
  /** What the customer has of it, in dollars. */
  currentPositionValue?: number;
  /** Given the dollars of the customer's choice, or 0 for all that they have. */
  onTransferPress?: (amount: number) => void;
  onOtherAmountPress?: () => void;
  /** What was confirmed is on its way. */
  isLoading?: boolean;
  /** Opens with the accounts, for a screen that asks for the amount itself. */
  onlySource?: boolean;
  /** The screen below, for analytics. */
  parentScreenName: string;
  testID: string;
}

type Step =
  'AssetTransferAmountSheet' | 'AssetTransferSourceSheet' | 'AssetTransferAmountInfoSheet';

/** Lets the customer see the mark on the account before it goes. */
const MARK_MS = 200;

/** How much of coins or shares to buy or sell, and which account pays or gets the money. */
export function AssetTransferSheet(props: AssetTransferSheetProps) {
  const { actionSheetRef, title, isSell, isLoading = false, testID, onlySource } = props;
  const [laterStep, setLaterStep] = useState<Step>();
  const step = laterStep ?? (onlySource ? 'AssetTransferSourceSheet' : 'AssetTransferAmountSheet');
  const titles: Record<Step, string> = {
    AssetTransferAmountSheet: title,
    AssetTransferSourceSheet: templateTs1(isSell ? 'assetTransferTo' : 'assetTransferFrom'),
    AssetTransferAmountInfoSheet: templateTs1('assetTransferHowItWorks'),
  };
  const turnTo = (next?: Step) => {
    setLaterStep(next);
    // The control that turned the page goes with its page.
    focusHeading();
  };
  return (
    <ActionSheet
      actionSheetRef={actionSheetRef}
      enableDynamicSizing
      headerText={titles[step]}
      headerLeftAction={
        laterStep
          ? { onLeftActionPress: () => turnTo(), leftActionIcon: 'GenericChevronLeft' }
          : undefined
      }
      isDismissible={!isLoading}
      backgroundColor="backgroundPrimary"
      analytics={['AssetTransferAmountSheet']}
      onDismiss={() => setLaterStep(undefined)}
      testID={testID}
    >
      <Steps {...props} title={titles[step]} step={step} openStep={turnTo} />
    </ActionSheet>
  );
}

type StepsProps = AssetTransferSheetProps & {
  step: Step;
  /** Without a step it goes back to the first. */
  openStep: (step?: Step) => void;
};

/** What the sheet shows, and what is chosen in it until it closes. */
function Steps({ step, openStep, ...props }: StepsProps) {
  const {
    actionSheetRef,
    title,
    isSell,
    funding,
    product,
    onlySource = false,
    currentPositionValue,
    symbol,
    parentScreenName,
  } = props;
  // The price moves on, and would take away what the customer is about to press.
  const [options] = useState(() =>
    isSell ? getSellAmountOptions(currentPositionValue) : getBuyAmountOptions(),
  );
  const [amount, setAmount] = useState<number>();
  const addPayingCard = useAddPayingCard();
  const close = () => actionSheetRef.current?.close();
  const addCard = () => {
    close();
    addPayingCard({ product, symbol, isCustomAmountAssetBuyFlow: onlySource });
  };
  return (
    <StepFrame key={step} name={step} parentScreenName={parentScreenName}>
      {step === 'AssetTransferAmountSheet' ? (
        <AmountStep
          {...props}
          options={options}
          amount={amount}
          onChoose={setAmount}
          onOpenSource={() => openStep('AssetTransferSourceSheet')}
          onOpenInfo={() => openStep('AssetTransferAmountInfoSheet')}
        />
      ) : null}
      {step === 'AssetTransferSourceSheet' ? (
        <SourceStep
          title={title}
          funding={funding}
          product={product}
          onSelect={async (account) => {
            funding.setAccount(account);
            await delay(MARK_MS);
            if (onlySource) close();
            else openStep();
          }}
          onAddCard={isSell ? undefined : addCard}
        />
      ) : null}
      {step === 'AssetTransferAmountInfoSheet' ? <InfoStep /> : null}
    </StepFrame>
  );
}

type StepFrameProps = {
  name: Step;
  parentScreenName: string;
  children: ReactNode;
};

/** Each step counts as a screen. */
function StepFrame({ name, parentScreenName, children }: StepFrameProps) {
  const report = useAnalyticsBottomSheetRoute({ ParentPage: parentScreenName });
  const reportStep = useEffectEvent(() => report({ name }));
  useEffect(() => reportStep(), []);
  return (
    <Box
      paddingHorizontal="gutter"
      // The buttons of the first step bring their own, so that messages stand clear of them.
      paddingBottom={name === 'AssetTransferAmountSheet' ? undefined : 'gutter'}
    >
      {children}
    </Box>
  );
}
