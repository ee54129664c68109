import { useHeaderHeight } from '@react-navigation/elements';
import type { ReactNode } from 'react';
import { useAccessibilityAnnouncement } from 'vantu-ui/accessibility/useAccessibilityAnnouncement';
import { Box } from 'vantu-ui/atoms/Box';
import { Button } from 'vantu-ui/molecules/button/Button';
import SimpleCurrencyInput from 'vantu-ui/molecules/currency/SimpleCurrencyInput';
import Keypad from 'vantu-ui/molecules/keypad/Keypad';
import { Layout } from 'vantu-ui/templates/Layout';
import { LoadFailedCard } from '@/core/layout/LoadFailedCard';
import { templateTs1 } from '@/core/strings/templateTs1';
import { SourceSelector } from '@/modules/moneyMovement/sheets/SourceSelector';
import { BankingMoneyMovementStepUpModal } from '../stepUp/BankingMoneyMovementStepUpModal';
import { RecipientVerificationStepUpModal } from '../stepUp/RecipientVerificationStepUpModal';
import { RecipientProblemCard } from './RecipientProblemCard';
import './strings';
import type { SendScreen } from './useSendScreen';
import { VantuToVantuConfirmTransferActionSheet } from './VantuToVantuConfirmTransferActionSheet';

interface Props {
  screen: SendScreen;
  /** Stands above the amount. */
  children?: ReactNode;
  /** Stands below the amount while there is nothing more urgent to say. */
  hint?: string;
  testID: string;
}

const WORK_TEXTS = {
  sending: 'sendSendingText',
  checking: 'sendCheckingText',
  canceling: 'sendCancelingText',
} as const;

/** What both generations of the screen have: the amount, its keypad, and all that opens above. */
export function SendLayout({ screen, children, hint, testID }: Props) {
  const frame = { headerHeight: useHeaderHeight(), testID };
  const { form, progress, problem, retry, stepUp, recipientCheck } = screen;
  const work = progress.stage === 'Processing' ? templateTs1(WORK_TEXTS[progress.work]) : '';
  useAccessibilityAnnouncement({ stringToAnnounce: work, shouldAnnounce: work !== '' });

  if (problem) {
    return (
      <Layout {...frame}>
        <RecipientProblemCard problem={problem} address={screen.address} />
      </Layout>
    );
  }
  if (retry) {
    return (
      <Layout {...frame}>
        <LoadFailedCard
          title={templateTs1('sendLoadFailedTitle')}
          onRetry={retry}
          testID={`${testID}-load-failed`}
        />
      </Layout>
    );
  }
  const footer = (
    <Button
      color="productCash"
      disabled={progress.stage === 'Initial' && !form.transfer}
      loading={progress.stage !== 'Initial'}
      onPress={screen.goOn}
      analytics={['VantuToVantuContinueButton']}
      testID={`${testID}-continue`}
    >
      {templateTs1('continue')}
    </Button>
  );
  return (
    <Layout {...frame} footer={footer}>
      <Box flex={1} alignItems="center" justifyContent="center" gap="s">
        {children}
        <SimpleCurrencyInput
          label={templateTs1('sendAmountLabel')}
          value={form.displayedAmount}
          footer={progress.stage === 'Initial' ? hint : work}
          errorText={screen.refusal}
          hapticFeedback
          testID={`${testID}-amount`}
        />
        <SourceSelector direction="from" account={form.pocket} testID={`${testID}-pocket`} />
      </Box>
      <Keypad onPress={screen.pressKey} hapticFeedback testID={`${testID}-keypad`} />
      <VantuToVantuConfirmTransferActionSheet {...screen.sheet} testID={`${testID}-sheet`} />
      {recipientCheck ? <RecipientVerificationStepUpModal {...recipientCheck} /> : null}
      {stepUp ? (
        <BankingMoneyMovementStepUpModal {...stepUp} name={screen.person?.fullName ?? ''} />
      ) : null}
    </Layout>
  );
}
