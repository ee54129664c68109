import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import type { OnboardingRoutes } from '../../routes';
import { ApplicationReview } from './ApplicationReview';

type Props = NativeStackScreenProps<OnboardingRoutes, 'OrganicApplicationReviewScreen'>;

/** The review that most applications end with. */
export const OrganicApplicationReviewScreen = ({ navigation }: Props) => (
  <ApplicationReview
    navigation={navigation}
    buttonAnalytics={['OnboardingReviewSubmitButton']}
    testID="application-review-screen"
  />
);
