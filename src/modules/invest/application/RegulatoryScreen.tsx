import { useState } from 'react';
import { Text } from 'vantu-ui/atoms/Text';
import { Button } from 'vantu-ui/molecules/button/Button';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { RightCheckmarkCell } from 'vantu-ui/molecules/cells/CheckmarkCell';
import { QuestionPage } from '@/components/QuestionPage';
import { TransactionDetailsListSkeleton } from '@/components/transactions/TransactionDetailsListSkeleton';
import { useGetConstantsQuery } from '@/core/api/sharedConstants/sharedConstantsApi';
import { LoadFailedCard } from '@/core/layout/LoadFailedCard';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { RegulatoryStatus } from '@/domain/invest/endpoints';
import type { InvestNavigation } from '../routes';
import { stepAfter, toRegulatoryStatus } from './nextPage';
import { useStep } from './useStep';
import './strings';
import '@/domain/invest/sharedConstants';

const TEST_ID = 'invest-regulatory-screen';
const BROKER = 'is_brokerage_or_finra_employee';
const COMPANY = 'is_senior_exec_or_shareholder';

const answersOf = (status?: RegulatoryStatus): Partial<Record<string, boolean>> =>
  status
    ? {
        [BROKER]: status === 'BROKERAGE_OR_FINRA_EMPLOYEE' || status === 'BOTH',
        [COMPANY]: status === 'SENIOR_EXEC_OR_SHAREHOLDER' || status === 'BOTH',
      }
    : {};

/** What ties the customer to the market, each with yes or no. */
export function RegulatoryScreen({ navigation }: { navigation: InvestNavigation }) {
  const { data, isFetching, refetch } = useGetConstantsQuery();
  const questions = data?.invest?.regulatory_data_v2 ?? [];
  const { application, answer, isLoading } = useStep({
    name: 'InvestRegulatoryScreen',
    onAnswered: (answered) => navigation.navigate(stepAfter('RegulatoryScreen', answered)),
  });
  const [answers, setAnswers] = useState(answersOf(application.regulatory_status));
  const regulatory_status = toRegulatoryStatus(answers[BROKER] === true, answers[COMPANY] === true);
  const isAnswered = questions.every(({ key }) => answers[key] !== undefined);
  return (
    <QuestionPage
      title={templateTs1('investRegulatoryTitle')}
      subtitle={templateTs1('investRegulatorySubtitle')}
      backgroundColor="backgroundSecondary"
      footer={
        <Button
          color="productInvest"
          disabled={questions.length === 0 || !isAnswered}
          loading={isLoading}
          onPress={() => void answer({ regulatory_status })}
          analytics={['InvestRegulatoryScreenNextButton']}
          testID={`${TEST_ID}-button`}
        >
          {templateTs1('next')}
        </Button>
      }
      testID={TEST_ID}
    >
      {questions.map(({ key, value: question }) => (
        <Card
          key={key}
          role="radiogroup"
          aria-label={question}
          backgroundColor="backgroundTertiary"
        >
          <Text variant="title-s-bold" color="contentPrimary" marginVertical="m">
            {question}
          </Text>
          {([true, false] as const).map((isYes) => (
            <RightCheckmarkCell
              key={String(isYes)}
              leftColumnPrimaryLabel={templateTs1(isYes ? 'yes' : 'no')}
              selected={answers[key] === isYes}
              onChange={() => setAnswers({ ...answers, [key]: isYes })}
              product="Invest"
              borderBottom={isYes}
              analytics={['InvestRegulatoryAnswer', { question: key }]}
              testID={`${TEST_ID}-${key}-${isYes ? 'yes' : 'no'}`}
            />
          ))}
        </Card>
      ))}
      {isFetching && !data ? <TransactionDetailsListSkeleton /> : null}
      {!isFetching && questions.length === 0 ? (
        <LoadFailedCard
          title={templateTs1('investRegulatoryFailed')}
          onRetry={refetch}
          testID={`${TEST_ID}-load-failed`}
        />
      ) : null}
    </QuestionPage>
  );
}
