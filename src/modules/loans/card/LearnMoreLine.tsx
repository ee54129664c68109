import { useNavigation } from '@react-navigation/native';
import type { AnalyticsPair } from 'vantu-ui/analytics/AnalyticsContext';
import { InlineLink } from 'vantu-ui/atoms/InlineLink';
import { Text } from 'vantu-ui/atoms/Text';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

type LearnMoreLineProps = {
  text: string;
  onPress: () => void;
  analytics: AnalyticsPair;
  testID: string;
};

/** Something that costs the customer money, and the way to why. */
const LearnMoreLine = ({ text, onPress, analytics, testID }: LearnMoreLineProps) => (
  <Text
    variant="title-xs-regular"
    color="contentSecondary"
    marginBottom="xs"
    testID={`${testID}-label`}
  >
    <Text color="contentSecondary">{text}</Text>{' '}
    <InlineLink
      product="Loans"
      underline={false}
      onPress={onPress}
      analytics={analytics}
      testID={`${testID}-action`}
    >
      {templateTs1('posLoanLearnMore')}
    </InlineLink>
  </Text>
);

export function LoanFeeLearnMore() {
  const { navigate } = useNavigation();
  return (
    <LearnMoreLine
      text={templateTs1('posLoanLateFeeAppliedDescription')}
      onPress={() => navigate('LoanDetail', { screen: 'LoanFeePage' })}
      analytics={['POSLoanFeeLearnMore']}
      testID="processing-loan-learn-more"
    />
  );
}

/** Given the dollars that are left to pay. */
export function LoanDueNowLearnMore({ dueAmount }: { dueAmount: number }) {
  const { navigate } = useNavigation();
  return (
    <LearnMoreLine
      text={`${templateTs1('posLoanDueNowTotalBalance')}.`}
      onPress={() =>
        navigate('LoanDetail', { screen: 'LoanDueNowInfoPage', params: { dueAmount } })
      }
      analytics={['POSLoanDueNowLearnMore']}
      testID="due-now-loan-learn-more"
    />
  );
}
