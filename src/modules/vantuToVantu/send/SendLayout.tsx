/*
 * Draws the payment screen from the state that useSendScreen hands over, holding no state of its
 * own. A recipient problem replaces the whole keypad with a card; otherwise the keypad shows the
 * amount, while the confirmation sheet and the two verification modals are mounted as its
 * children. The stage of the progress decides whether the keypad is idle or busy and which line
 * stands below the amount.
 */
import { StackActions, useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { useAccessibilityAnnouncement } from 'vantu-ui/accessibility/AnnouncementContext';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { ListMessage } from 'vantu-ui/organisms/list/ListMessage';
import { Layout } from 'vantu-ui/templates/Layout';
import { KeypadScreen } from '@/components/keypad/KeypadScreen';
import { SourceSelector } from '@/components/keypad/SourceSelector';
import { templateTs1 } from '@/core/strings/templateTs1';
import { BankingMoneyMovementStepUpModal } from '../stepUp/BankingMoneyMovementStepUpModal';
import { RecipientVerificationStepUpModal } from '../stepUp/RecipientVerificationStepUpModal';
import type { RecipientProblem } from './useRecipient';
import type { SendScreen } from './useSendScreen';
import { VantuToVantuConfirmTransferActionSheet } from './VantuToVantuConfirmTransferActionSheet';
import './strings';

interface Props {
  screen: SendScreen;
  /** Stands above the amount. */
  children?: ReactNode;
  /** Stands below the amount while there is nothing more urgent to say. */
  hint?: string;
  /**
   * Prefix for the ids of the parts: '-screen', '-pocket' and '-sheet' are appended to it.
   */
  testID: string;
}

/**
 * A new kind of SendWork needs an entry here, or the lookup by progress.work fails to type-check.
 */
const WORK_TEXTS = {
  sending: 'sendSendingText',
  checking: 'sendCheckingText',
  canceling: 'sendCancelingText',
} as const;

/** What both generations of the screen have: the amount, its keypad, and all that opens above. */
export function SendLayout({ screen, children, hint, testID }: Props) {
  const { form, progress, problem, stepUp, recipientCheck } = screen;
  // StepUp and Completed count as not idle too, so the keypad stays busy from the first request
  // until the progress returns to Initial.
  const isIdle = progress.stage === 'Initial';
  // Empty outside Processing, which leaves the line below the amount blank during StepUp and
  // Completed.
  const work = progress.stage === 'Processing' ? templateTs1(WORK_TEXTS[progress.work]) : '';
  // Screen readers hear the same words that the hint line shows. The hook has to stay above the
  // early return for a problem, since React needs the same hooks in the same order on every
  // render.
  useAccessibilityAnnouncement({ stringToAnnounce: work, shouldAnnounce: work !== '' });

  if (problem) {
    return (
      <Layout testID={`${testID}-screen`}>
        <RecipientProblemCard problem={problem} address={screen.address} />
      </Layout>
    );
  }
  // While idle, a message about a payment in doubt takes the place of the caller's hint;
  // afterwards the work text does. With work 'checking', for example, refusal is undefined, hint
  // is the sendCheckingText string, and isBusy and canContinue are both true, whatever
  // form.transfer holds by then.
  return (
    <KeypadScreen
      amount={form.keypad}
      amountLabel={templateTs1('sendAmountLabel')}
      // Once the money has left, the same amount may well be more than there is.
      refusal={isIdle ? form.refusal : undefined}
      payer={form.pocket}
      hint={isIdle ? (screen.inDoubt ?? hint) : work}
      top={children}
      pocket={<SourceSelector direction="from" account={form.pocket} testID={`${testID}-pocket`} />}
      canContinue={!isIdle || form.transfer !== undefined}
      isBusy={!isIdle}
      onContinue={screen.goOn}
      continueAnalyticsName="VantuToVantuContinueButton"
      hasFailed={screen.hasFailed}
      failedTitle={templateTs1('sendLoadFailedTitle')}
      product="Cash"
      testID={testID}
    >
      <VantuToVantuConfirmTransferActionSheet {...screen.sheet} testID={`${testID}-sheet`} />
      {recipientCheck ? <RecipientVerificationStepUpModal {...recipientCheck} /> : null}
      {stepUp ? (
        <BankingMoneyMovementStepUpModal {...stepUp} name={screen.person?.fullName ?? ''} />
      ) : null}
    </KeypadScreen>
  );
}

/**
 * Pairs of title and text. Only the title takes the address as a parameter.
 */
const PROBLEM_TEXTS = {
  unknown: ['sendUnknownUserTitle', 'sendUnknownUserText'],
  self: ['sendToSelfTitle', 'sendToSelfText'],
  'foreign number': ['sendForeignNumberTitle', 'sendForeignNumberText'],
} as const;

interface RecipientProblemCardProps {
  problem: RecipientProblem;
  /** The user name or number that the screen was opened with. */
  address: string;
}

/** Stands in the keypad's place where nothing can be sent. */
function RecipientProblemCard({ problem, address }: RecipientProblemCardProps) {
  // Leaving by popTo drops this screen from the stack, so going back from the search doesn't lead
  // to the same problem again.
  const navigation = useNavigation();
  const [title, text] = PROBLEM_TEXTS[problem];
  return (
    <Card marginTop="m">
      <ListMessage
        title={templateTs1(title, { address })}
        text={templateTs1(text)}
        buttonText={templateTs1('sendChooseRecipientButton')}
        buttonColor="productCash"
        onPress={() => navigation.dispatch(StackActions.popTo('VantuToVantuRecipientSearch'))}
        analytics={['VantuToVantuChooseRecipientButton']}
        testID="vantu-to-vantu-recipient-problem"
      />
    </Card>
  );
}
