/*
 * Lists the topics a customer can get help with and leads each to its destination. The page reads
 * the loan, if it was given one, to name it in the subtitle and to decide which topics are open. A
 * press goes through one shared hook, which tries the lender's page for the topic and falls back
 * to the support chat. While that page is being opened, the hook's flag disables all the rows, so
 * a second press can't start another attempt.
 */
import { StackActions, type StaticScreenProps, useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import type { IconName } from 'vantu-ui/icons/icons';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { QuestionPage } from '@/components/QuestionPage';
import { selectLoansAccountId } from '@/core/enrollments/enrollmentIdSelectors';
import { LoadFailedCard } from '@/core/layout/LoadFailedCard';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { getLoanName } from '@/domain/payLater/loanTexts';
import { useGetLoanByIdQuery } from '@/domain/payLater/payLaterApi';
import { type PayLaterTopic, shouldPayLaterLoanBeDisabled } from '@/domain/payLater/payLaterRules';
import { useSupportPage } from '@/domain/supportChat/useSupportPage';
import '../details/strings';
import './strings';

type Props = StaticScreenProps<{ origin: string; loanId?: string }>;

/** What a customer may need help with; what the lender doesn't take for the loan is greyed out. */
export function PayLaterChatSelectionPage({ route }: Props) {
  // An empty loanId means that help was asked for without a loan. Then no loan is read, no topic
  // is disabled, and each topic leads to the chat.
  const { origin, loanId = '' } = route.params;
  const { openTopic, isOpening } = useOpenTopic(origin, loanId);
  const accountId = useAppSelector(selectLoansAccountId) ?? '';
  const { currentData: loan, isError } = useGetLoanByIdQuery(
    { accountId, loanId },
    { skip: !accountId || !loanId },
  );
  return (
    <QuestionPage
      title={templateTs1('payLaterHelpTitle')}
      subtitle={loan && templateTs1('payLaterHelpAbout', { name: getLoanName(loan) })}
      testID="pay-later-chat-selection"
    >
      <Card>
        {TOPICS.map((item, index) => (
          <Topic
            key={item.topic}
            {...item}
            isOpening={isOpening}
            onPress={() => openTopic(item)}
            disabled={loanId !== '' && shouldPayLaterLoanBeDisabled(loan, item.topic)}
            isLoanKnown={loan !== undefined}
            borderBottom={index < TOPICS.length - 1}
          />
        ))}
      </Card>
      {isError && !loan ? (
        <LoadFailedCard
          title={templateTs1('loanDetailsLoadFailed')}
          testID="pay-later-chat-selection-failed"
        />
      ) : null}
    </QuestionPage>
  );
}

type TopicItem = {
  topic: PayLaterTopic;
  icon: IconName;
  /**
   * Goes into the icon's testID only; the picture itself is chosen by icon.
   */
  name: string;
  /** What the lender has a page of its own for. */
  action?: string;
};

/**
 * Shown in this order. The topic is also part of the string keys: REPORT_A_RETURN needs
 * payLaterHelpREPORT_A_RETURN for its label and the same key with Text at the end for the line
 * below.
 */
const TOPICS: TopicItem[] = [
  {
    topic: 'REPORT_A_RETURN',
    icon: 'GoalsShopping',
    name: 'goals-shopping',
    action: 'REPORT_RETURN',
  },
  {
    topic: 'REPORT_A_PROBLEM',
    icon: 'GenericWarningCircle',
    name: 'generic-warning-circle',
    action: 'DISPUTE',
  },
  { topic: 'CHAT_WITH_SUPPORT', icon: 'AccountSupport', name: 'account-support' },
];

interface TopicProps extends TopicItem {
  disabled: boolean;
  /** Before it is, nobody can say what the lender takes for it. */
  isLoanKnown: boolean;
  borderBottom: boolean;
  isOpening: boolean;
  onPress: () => void;
}

function Topic(props: TopicProps) {
  const { topic, icon, name, disabled, isLoanKnown, borderBottom, isOpening, onPress } = props;
  // A disabled row is grey either way, but it says “Not available for this loan” only once the
  // loan has been read. Until then, or if reading failed, it keeps its usual text, so that a loan
  // still loading isn't taken for a refusal.
  const isRefused = disabled && isLoanKnown;
  return (
    <SmallCell
      LeftmostColumn={
        <VANTUIcon
          name={icon}
          size="withoutContainer"
          product="Loans"
          color={disabled ? 'contentDisabled' : undefined}
          testID={`pay-later-chat-selection-${name}-icon`}
        />
      }
      leftColumnPrimaryLabel={{
        text: templateTs1(`payLaterHelp${topic}`),
        color: disabled ? 'contentDisabled' : 'contentPrimary',
      }}
      leftColumnSecondaryLabel={{
        text: templateTs1(isRefused ? 'payLaterHelpNotForLoan' : `payLaterHelp${topic}Text`),
        color: disabled ? 'contentDisabled' : 'contentSecondary',
      }}
      multilineSecondaryLabel
      chevron={!disabled}
      disabled={disabled || isOpening}
      borderBottom={borderBottom}
      onPress={onPress}
      analytics={['PayLaterChatSelection', { topic }]}
      testID={`pay-later-chat-selection-${topic}`}
    />
  );
}

/** Leads to the lender's page for the topic, or where there is none, or it can't be had, to people. */
function useOpenTopic(origin: string, loanId: string) {
  const navigation = useNavigation();
  const openSupportPage = useSupportPage();
  const [isOpening, setIsOpening] = useState(false);
  const openTopic = async ({ action }: TopicItem) => {
    // Replaces this page in the stack, so going back from the chat doesn't lead to the list of
    // topics again. An empty loanId is sent as undefined, not as an empty product id.
    const openChat = () => {
      navigation.dispatch(
        StackActions.replace('SupportChat', {
          origin,
          productType: 'VANTU_PARTNER_POS_LOAN',
          productId: loanId || undefined,
        }),
      );
    };
    // The lender's page needs both an action and a loan. CHAT_WITH_SUPPORT has no action and so
    // goes straight to the chat, without the rows being disabled.
    if (!action || !loanId) return openChat();
    setIsOpening(true);
    try {
      await openSupportPage(loanId, action);
    } catch {
      // The error ends here: the customer gets the chat instead of a message.
      openChat();
    }
    // Reached after success and failure alike, since the catch doesn't rethrow. Without it the
    // rows would stay disabled for a customer who comes back from the lender's page.
    setIsOpening(false);
  };
  return { openTopic, isOpening };
}
