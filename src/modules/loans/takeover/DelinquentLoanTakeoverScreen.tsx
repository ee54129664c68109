import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { ButtonsContainer } from 'vantu-ui/organisms/interstitial/footer/ButtonsContainer';
import { PrimaryButton } from 'vantu-ui/organisms/interstitial/footer/PrimaryButton';
import { TertiaryButton } from 'vantu-ui/organisms/interstitial/footer/TertiaryButton';
import { Headline } from 'vantu-ui/organisms/interstitial/header/Headline';
import { LargeIcon } from 'vantu-ui/organisms/interstitial/header/LargeIcon';
import { ModularInterstitial } from 'vantu-ui/templates/ModularInterstitial';
import { useScreenFocusTimer } from '@/core/hooks/useScreenFocusTimer';
import { templateTs1 } from '@/core/strings/templateTs1';
import { LateLoanSummary } from './LateLoanSummary';
import type { DelinquentLoanScreens } from './routes';
import { useOpenLoanRepayment } from './useOpenLoanRepayment';
import './strings';

type Props = NativeStackScreenProps<DelinquentLoanScreens, 'DelinquentLoanTakeoverScreen'>;

const TEST_ID = 'delinquent-loan-takeover';

/** Tells of a payment that is late, in words that fit how late it is. */
export function DelinquentLoanTakeoverScreen({ navigation, route }: Props) {
  const { pocketId, delinquentLoanAlert } = route.params;
  const openRepayment = useOpenLoanRepayment(pocketId, route.name);
  const LearnMoreButton = openRepayment ? TertiaryButton : PrimaryButton;
  useScreenFocusTimer(route.name);
  return (
    <ModularInterstitial
      product="Loans"
      HeaderIllustration={<LargeIcon name="GenericWarningTriangle" containerHeight={200} />}
      Header={
        <Headline
          size="large"
          title={templateTs1(`delinquentLoanTakeoverTitle${delinquentLoanAlert}`)}
          subtitle={templateTs1(`delinquentLoanTakeoverSubtitle${delinquentLoanAlert}`)}
          testID={`${TEST_ID}-headline`}
        />
      }
      Body={<LateLoanSummary pocketId={pocketId} testID={`${TEST_ID}-loan`} />}
      Footer={
        <ButtonsContainer>
          {openRepayment ? (
            <PrimaryButton
              onPress={openRepayment}
              analytics={['DelinquentLoanTakeoverPayButton']}
              testID={`${TEST_ID}-pay`}
            >
              {templateTs1('payNow')}
            </PrimaryButton>
          ) : null}
          <LearnMoreButton
            onPress={() => navigation.navigate('DelinquentLoanLearnMore', { pocketId })}
            analytics={['DelinquentLoanTakeoverLearnMoreButton']}
            testID={`${TEST_ID}-learn-more`}
          >
            {templateTs1('learnMore')}
          </LearnMoreButton>
        </ButtonsContainer>
      }
      testID={TEST_ID}
    />
  );
}
