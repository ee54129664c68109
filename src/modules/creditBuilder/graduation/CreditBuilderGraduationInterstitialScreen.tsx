import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { Box } from 'vantu-ui/atoms/Box';
import { ThemedImage } from 'vantu-ui/atoms/ThemedImage';
import type { IconName } from 'vantu-ui/icons/icons';
import { BulletPlatter } from 'vantu-ui/organisms/interstitial/BulletPlatter';
import {
  ButtonsContainer,
  PrimaryButton,
  TertiaryButton,
} from 'vantu-ui/organisms/interstitial/footer';
import { Headline } from 'vantu-ui/organisms/interstitial/Headline';
import { LowContentInterstitialTemplate } from 'vantu-ui/templates/interstitials/LowContentInterstitialTemplate';
import { ModularInterstitial } from 'vantu-ui/templates/ModularInterstitial';
import { selectIsBankingActiveUser } from '@/core/enrollments/enrollmentSelectors';
import { safeToCurrencyFormat } from '@/core/format/currency';
import { ScreenLoading } from '@/core/navigation/ScreenLoading';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useGraduation } from './useGraduation';
import './strings';

const TEST_ID = 'credit-builder-graduation';

const SAVINGS = { screen: 'Banking', params: { initPage: 'savings' }, initial: false };

const PICTURE = require('../../../../assets/images/creditBuilder/creditBuilder.png');

/** Congratulates a customer who has made the last payment. */
export function CreditBuilderGraduationInterstitialScreen() {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const { isLoading, hasFailed, retry, hasGraduated, ...figures } = useGraduation();
  const hasSavings = useAppSelector(selectIsBankingActiveUser);
  if (isLoading || hasFailed) return <ScreenLoading hasFailed={!isLoading} onRetry={retry} />;

  const openSavings = () =>
    navigation.navigate('Landing', { screen: 'HomeTab', params: SAVINGS }, { pop: true });
  if (!hasGraduated) {
    return (
      <LowContentInterstitialTemplate
        backgroundColor="backgroundPrimary"
        iconName="CreditBuilderCalendar"
        product="CreditBuilder"
        title={templateTs1('creditBuilderGraduationNotYetTitle')}
        subtitle={templateTs1('creditBuilderGraduationNotYetBody')}
        primaryButtonLabel={templateTs1('done')}
        primaryAnalyticsKey="CreditBuilderGraduationDone"
        onContinue={navigation.goBack}
        testID={TEST_ID}
      />
    );
  }
  return (
    <ModularInterstitial
      product="CreditBuilder"
      HeaderIllustration={
        <Box alignItems="center">
          <ThemedImage source={PICTURE} width={220} height={220} />
        </Box>
      }
      Header={
        <Headline
          size="large"
          title={templateTs1('creditBuilderGraduationTitle')}
          testID={`${TEST_ID}-headline`}
        />
      }
      Body={<Achievements {...figures} />}
      Footer={
        <ButtonsContainer>
          {hasSavings ? (
            <PrimaryButton
              onPress={openSavings}
              analytics={['CreditBuilderGraduationKeepSaving']}
              testID={TEST_ID}
            >
              {templateTs1('creditBuilderGraduationButton')}
            </PrimaryButton>
          ) : null}
          <TertiaryButton
            onPress={() => navigation.goBack()}
            analytics={['CreditBuilderGraduationDone']}
            testID={TEST_ID}
          >
            {templateTs1('done')}
          </TertiaryButton>
        </ButtonsContainer>
      }
      testID={TEST_ID}
    />
  );
}

/** An account that is paid out or closed may have no figures left to tell. */
function Achievements({ saved, installments }: { saved?: number; installments?: number }) {
  const amount = safeToCurrencyFormat({ value: saved });
  const payments = installments
    ? templateTs1('creditBuilderGraduationPayments', { count: installments })
    : templateTs1('creditBuilderGraduationEveryPayment');
  return (
    <BulletPlatter
      items={[
        item('CreditBuilderCalendar', payments),
        item('CreditBuilderIncrease', templateTs1('creditBuilderGraduationHistory')),
        ...(saved
          ? [item('GenericSavings', templateTs1('creditBuilderGraduationSaved', { amount }))]
          : []),
      ]}
      testID="credit-builder-graduation-achievements"
    />
  );
}

const item = (name: IconName, title: string) => ({
  id: name,
  testID: `credit-builder-graduation-${name}`,
  title,
  icon: { name },
});
