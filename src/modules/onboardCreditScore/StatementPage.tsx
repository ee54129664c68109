import { useHeaderHeight } from '@react-navigation/elements';
import type { ReactNode } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import type { IconName } from 'vantu-ui/icons/icons';
import { ButtonsContainer, PrimaryButton } from 'vantu-ui/organisms/interstitial/footer';
import { SectionTitleInterstitial } from 'vantu-ui/organisms/interstitial/SectionTitleInterstitial';
import { ModularInterstitial } from 'vantu-ui/templates/ModularInterstitial';

interface Props {
  icon?: IconName;
  title: string;
  subtitle: ReactNode;
  button: string;
  onPress: () => void;
  buttonTestID: string;
}

/** All pages that only say something share these, and are told apart by their buttons. */
const TEST_ID = 'credit-score-onboarding-interstitial-verify';

/** Says what comes next, or how it ended, with the one way on. */
export function StatementPage(props: Props) {
  const { icon = 'AccountSupport', title, subtitle, button, onPress, buttonTestID } = props;
  return (
    <ModularInterstitial
      product="CreditScore"
      backgroundColor="backgroundSecondary"
      headerHeight={useHeaderHeight()}
      Body={
        <SectionTitleInterstitial
          icon={icon}
          iconSize="xxl"
          cellSize="huge"
          SectionComponent={
            <Box gap="xs" paddingHorizontal="s">
              <Text variant="title-l-bold-corvel" accessibilityRole="header">
                {title}
              </Text>
              <Text variant="body-s-regular" color="contentTertiary">
                {subtitle}
              </Text>
            </Box>
          }
          testID={`${TEST_ID}-body`}
        />
      }
      Footer={
        <ButtonsContainer>
          <PrimaryButton
            onPress={onPress}
            analytics={['CreditScoreOnboardingInterstitialVerifyNextButton']}
            testID={buttonTestID}
          >
            {button}
          </PrimaryButton>
        </ButtonsContainer>
      }
      testID={TEST_ID}
    />
  );
}
