import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import type { OnboardingRoutes } from '../../routes';
import { ApplicationReview } from './ApplicationReview';

type Props = NativeStackScreenProps<OnboardingRoutes, 'PartnerApplicationReviewScreen'>;

/** The review for employees whom their company's app sent. */
export const PartnerApplicationReviewScreen = ({ navigation }: Props) => (
  <ApplicationReview
    navigation={navigation}
    buttonAnalytics={['OnboardingPartnerReviewSubmitButton']}
    testID="partner-application-review-screen"
  />
);
