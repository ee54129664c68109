import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { Box } from 'vantu-ui/atoms/Box';
import { ThemedImage } from 'vantu-ui/atoms/ThemedImage';
import { ButtonsContainer } from 'vantu-ui/organisms/interstitial/footer/ButtonsContainer';
import { PrimaryButton } from 'vantu-ui/organisms/interstitial/footer/PrimaryButton';
import { TertiaryButton } from 'vantu-ui/organisms/interstitial/footer/TertiaryButton';
import { Headline } from 'vantu-ui/organisms/interstitial/header/Headline';
import { ModularInterstitial } from 'vantu-ui/templates/ModularInterstitial';
import { selectIsBankingActiveUser } from '@/core/enrollments/enrollmentSelectors';
import { ScreenLoading } from '@/core/navigation/ScreenLoading';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { Achievements } from './Achievements';
import { useGraduation } from './useGraduation';
import './strings';

const PICTURE = require('../../../../assets/images/creditBuilder/creditBuilder.png');
const TEST_ID = 'credit-builder-graduation';
const SAVINGS = { screen: 'Banking', params: { initPage: 'savings' }, initial: false };

/** Congratulates a customer who has made the last payment. */
export function CreditBuilderGraduationInterstitialScreen() {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const { isLoading, hasFailed, retry, hasGraduated, ...figures } = useGraduation();
  const hasSavings = useAppSelector(selectIsBankingActiveUser);
  if (isLoading || hasFailed) return <ScreenLoading hasFailed={!isLoading} onRetry={retry} />;

  const openSavings = () =>
    navigation.navigate('Landing', { screen: 'HomeTab', params: SAVINGS }, { pop: true });
  const footer = (
    <ButtonsContainer>
      {hasGraduated && hasSavings ? (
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
  );
  const page = { product: 'CreditBuilder', Footer: footer, testID: TEST_ID } as const;

  if (!hasGraduated) return <ModularInterstitial {...page} Body={<NotYet />} />;
  return (
    <ModularInterstitial
      {...page}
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
    />
  );
}

const NotYet = () => (
  <Box flex={1} justifyContent="center">
    <Headline
      titleVariant="title-l-bold-corvel"
      title={templateTs1('creditBuilderGraduationNotYetTitle')}
      subtitle={templateTs1('creditBuilderGraduationNotYetBody')}
      testID={`${TEST_ID}-not-yet`}
    />
  </Box>
);
