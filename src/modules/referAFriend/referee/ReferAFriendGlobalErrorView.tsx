/*
 * Tells a friend that the invitation can't be used and still offers them an account. The error
 * type picks one of two views, which differ in their texts, analytics name and test ID and share
 * `ErrorInterstitial` for the layout. A press travels back up through `onCTAButtonPress`, where it
 * is logged before `join` runs.
 */
import { Headline } from 'vantu-ui/organisms/interstitial/Headline';
import { EnhancedLogger } from '@/core/logger/EnhancedLogger';
import type { ProductType } from '@/core/products/productTypes';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { ReferAFriendApiErrorType } from '@/domain/referAFriend/endpoints';
import {
  ReferAFriendLandingInterstitial,
  ReferAFriendPicture,
} from './ReferAFriendLandingInterstitial';
import { useJoinVantuOnPress } from './useJoinVantuOnPress';

const logger = new EnhancedLogger({
  namespace: 'ReferAFriendWebMarketingErrorView',
  teamTag: 'CORE_APP',
});

/**
 * `product` is used only for the log; it doesn't change what is shown.
 */
interface ReferAFriendGlobalErrorViewProps {
  errorType: ReferAFriendApiErrorType;
  product: ProductType;
}

/** Without the offer, the friend can open an account all the same. */
export function ReferAFriendGlobalErrorView(props: ReferAFriendGlobalErrorViewProps) {
  const { errorType, product } = props;
  const join = useJoinVantuOnPress();
  // Only `CAMPAIGN_EXPIRED` has its own view. Any other type, including one added later, gets the
  // text for an invitation that wasn't found.
  const ErrorView =
    errorType === 'CAMPAIGN_EXPIRED'
      ? BankingReferAFriendExpiredCampaignView
      : BankingReferAFriendInvalidCampaignView;
  return (
    <ErrorView
      onCTAButtonPress={() => {
        // Records which error the friend saw before going on to the account.
        logger.info('API error detected, handling button press on error view', {
          meta: { product, error_type: errorType },
        });
        join();
      }}
    />
  );
}

/**
 * The handler is all that a view takes from outside; it reaches the layout through the spread.
 */
interface ErrorViewProps {
  onCTAButtonPress: () => void;
}

const BankingReferAFriendExpiredCampaignView = (props: ErrorViewProps) => (
  <ErrorInterstitial
    {...props}
    title={templateTs1('referAFriendGlobalCampaignExpiredTitle')}
    subtitle={templateTs1('bankingReferAFriendCampaignExpiredSubtitle')}
    analyticsName="BankingReferAFriendExpiredCampaignContinueButton"
    testID="refer-a-friend-expired"
  />
);

const BankingReferAFriendInvalidCampaignView = (props: ErrorViewProps) => (
  <ErrorInterstitial
    {...props}
    title={templateTs1('referAFriendGlobalCampaignInvalidTitle')}
    subtitle={templateTs1('bankingReferAFriendInvalidCampaignSubtitle')}
    analyticsName="BankingReferAFriendInvalidCampaignContinueButton"
    testID="refer-a-friend-invalid"
  />
);

/**
 * Adds what sets one error apart from another, so a new error view needs only these four values.
 */
interface ErrorInterstitialProps extends ErrorViewProps {
  title: string;
  subtitle: string;
  analyticsName: string;
  testID: string;
}

/**
 * `analyticsName` becomes a pair with one element, which is the form the frame's button takes.
 */
const ErrorInterstitial = (props: ErrorInterstitialProps) => (
  <ReferAFriendLandingInterstitial
    BodyComponent={
      <>
        <ReferAFriendPicture />
        <Headline size="large" title={props.title} subtitle={props.subtitle} />
      </>
    }
    primaryButtonText={templateTs1('bankingReferAFriendErrorCTAButtonText')}
    primaryButtonAnalytics={[props.analyticsName]}
    onPrimaryButtonPress={props.onCTAButtonPress}
    testID={props.testID}
  />
);
