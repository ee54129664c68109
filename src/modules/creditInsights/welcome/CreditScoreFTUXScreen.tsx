import { useHeaderHeight } from '@react-navigation/elements';
import { type RouteProp, useFocusEffect, useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useCallback, useLayoutEffect } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { Spacer } from 'vantu-ui/atoms/Spacer';
import { Text } from 'vantu-ui/atoms/Text';
import { ThemedImage } from 'vantu-ui/atoms/ThemedImage';
import { useThemedWindowDimensions } from 'vantu-ui/hooks/useThemedWindowDimensions';
import { Button } from 'vantu-ui/molecules/button/Button';
import { AnimatedInterstitial } from 'vantu-ui/templates/interstitials/AnimatedInterstitial';
import { WelcomeCardIcon } from '@/components/WelcomeCardIcon';
import { toTitleCase } from '@/core/format/text';
import { useLoader } from '@/core/loader/useLoader';
import { useUpdateMilestoneMutation } from '@/core/milestones/milestonesApi';
import { landOn } from '@/core/navigation/landOn';
import { selectProfileUserPreferredNameDisplay } from '@/core/profile/profileSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { SCORE_LANDING } from '@/domain/creditInsights/useAwaitNewScore';
import { useGetProfileUser } from '@/domain/onboarding/signUp/profileByScope';
import type { CreditInsightsRoutes } from '../routes';
import './strings';

type Navigation = NativeStackNavigationProp<CreditInsightsRoutes>;
type Props = { route: RouteProp<CreditInsightsRoutes, 'CreditScoreFTUX'> };

/** Greets a customer whose first credit score is there. */
export function CreditScoreFTUXScreen({ route }: Props) {
  const navigation = useNavigation<Navigation>();
  const { isLoading } = useGetProfileUser();
  useLoader({ isLoading, variant: 'opaque', iconColor: 'productCreditScorePrimary' });
  const name = toTitleCase(useAppSelector(selectProfileUserPreferredNameDisplay));
  useLayoutEffect(() => {
    const title = name
      ? templateTs1('creditScoreFTUXHeader', { name })
      : templateTs1('creditScoreFTUXHeaderWithoutName');
    navigation.setOptions({ title });
  }, [navigation, name]);
  useTakeNote(route.params?.milestoneId);
  return (
    <AnimatedInterstitial
      product="CreditScore"
      header={<CreditScoreFTUXHeader />}
      headline={{
        title: templateTs1('creditScoreFTUXTitle'),
        subtitle: templateTs1('creditScoreFTUXHeadlineSubtitle'),
      }}
      subtitle={templateTs1('creditScoreFTUXSubtitle')}
      cards={CHARMS.map((picture, index) => ({
        type: 'icon',
        title: templateTs1(`creditScoreFTUXCard${index + 1}Title`) ?? '',
        icon: <WelcomeCardIcon source={picture} />,
        testID: `credit-score-ftux-card-${index + 1}`,
      }))}
      footer={
        <>
          <Text variant="title-xs-regular" color="contentTertiary" textAlign="center">
            {templateTs1('creditScoreFTUXDisclaimer')}
          </Text>
          <Spacer vertical="mega" />
          <Button
            color="productCreditScore"
            // The score may lie below already, and nobody is welcomed a second time on the way back.
            onPress={() => landOn(navigation, SCORE_LANDING)}
            analytics={['CreditScoreWelcomeFTUXButton']}
            testID="credit-score-welcome-ftux-interstitial-button"
          >
            {templateTs1('creditScoreFTUXButtonText')}
          </Button>
        </>
      }
      testID="credit-score-ftux-interstitial"
    />
  );
}

const CHARMS = [
  require('../../../../assets/images/creditScore/creditScoreFtux/CreditScoreCharm1.webp'),
  require('../../../../assets/images/creditScore/creditScoreFtux/CreditScoreCharm2.webp'),
  require('../../../../assets/images/creditScore/creditScoreFtux/CreditScoreCharm3.webp'),
];

/** The window that the page was drawn for, and what title and button take of it. */
const DRAWN_HEIGHT = 844;
const TEXT_HEIGHT = 312;

/** The picture keeps its share of a larger window; in a smaller one it leaves the texts their room. */
const scaleIn = (height: number) =>
  Math.min(height / DRAWN_HEIGHT, (height - TEXT_HEIGHT) / (DRAWN_HEIGHT - TEXT_HEIGHT));

function CreditScoreFTUXHeader() {
  const scale = scaleIn(useThemedWindowDimensions().height);
  const top = 142 * scale - useHeaderHeight();
  return (
    <Box alignItems="center" style={{ marginTop: Math.max(0, top) }}>
      <ThemedImage
        source={require('../../../../assets/images/creditScore/creditScoreFtux/CreditScoreWelcome.webp')}
        width="100%"
        height={390 * scale}
        resizeMode="contain"
        testID="credit-score-ftux-header-image"
      />
    </Box>
  );
}

function useTakeNote(milestone_id?: string) {
  const user_id = useAppSelector(selectUserId);
  const [updateMilestone] = useUpdateMilestoneMutation();
  useFocusEffect(
    useCallback(() => {
      if (milestone_id && user_id) {
        void updateMilestone({ milestone_id, user_id, is_celebrated: true });
      }
    }, [milestone_id, user_id, updateMilestone]),
  );
}
