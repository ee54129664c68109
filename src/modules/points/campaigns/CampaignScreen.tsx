/*
 * Gives campaign pages their two shared layers. CampaignScreen loads the customer's campaigns,
 * lets the page pick its own through find, and passes the result to children; until then it shows
 * skeletons, a failure card or a page saying that the offer is over. CampaignInterstitial then
 * lays out picture, texts, body and footer, where the page's own texts win over those in details.
 * Pages that need no loaded campaign can use the second layer alone, with DoneButton as a plain
 * footer.
 */
import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { FasterImage } from 'vantu-ui/atoms/FasterImage';
import { Skeleton } from 'vantu-ui/atoms/Skeleton';
import { usePictureFailure } from 'vantu-ui/hooks/usePictureFailure';
import type { IconName } from 'vantu-ui/icons/icons';
import { ButtonsContainer, PrimaryButton } from 'vantu-ui/organisms/interstitial/footer';
import { Headline } from 'vantu-ui/organisms/interstitial/Headline';
import { LargeIcon } from 'vantu-ui/organisms/interstitial/LargeIcon';
import { LowContentInterstitialTemplate } from 'vantu-ui/templates/interstitials/LowContentInterstitialTemplate';
import { ModularInterstitial } from 'vantu-ui/templates/ModularInterstitial';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { CampaignDisclaimer } from '@/components/points/CampaignDisclaimer';
import { LoadFailedCard } from '@/core/layout/LoadFailedCard';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { CampaignPage, UserCampaigns } from '@/domain/points/endpoints';
import { useGetUserCampaignsQuery } from '@/domain/points/pointsApi';
import './strings';

/**
 * The loading skeleton and the loaded picture share this height, so what lies below doesn't jump
 * when one takes the other's place.
 */
const PICTURE_HEIGHT = 300;

interface CampaignScreenProps<Campaign> {
  /** Which of the customer's campaigns the page is about. */
  find: (campaigns: UserCampaigns) => Campaign | undefined;
  /**
   * Called as a plain function and only once a campaign is found, so it must not use hooks itself:
   * their number would change between renders of CampaignScreen. Return a component that has the
   * hooks instead, as in <Promo campaign={campaign} />.
   */
  children: (campaign: Campaign) => ReactNode;
}

/** A link may lead to a campaign before it has loaded, or when it is long over. */
export function CampaignScreen<Campaign>({ find, children }: CampaignScreenProps<Campaign>) {
  const userId = useAppSelector(selectUserId);
  // Without a user id there is nobody to ask for, so the query is skipped. As long as there are
  // neither data nor an error, the skeletons stay.
  const { data, isError } = useGetUserCampaignsQuery({ userId, mode: 'EARN' }, { skip: !userId });
  const { goBack } = useNavigation();
  const campaign = data && find(data);
  if (campaign) return children(campaign);
  // Data are looked at before isError, so campaigns already held stay on the page even if a later
  // load fails. Getting here means that the list has come but find matched nothing in it.
  if (data) {
    return (
      <LowContentInterstitialTemplate
        backgroundColor="backgroundPrimary"
        iconName="GenericRewardsBadge"
        product="Points"
        title={templateTs1('campaignOverTitle')}
        subtitle={templateTs1('campaignOverText')}
        primaryButtonLabel={templateTs1('done')}
        primaryAnalyticsKey="CampaignDone"
        onContinue={goBack}
        testID="campaign-over"
      />
    );
  }
  return (
    <ScrollLayout testID="campaign-loading">
      {isError ? (
        <LoadFailedCard title={templateTs1('campaignFailedTitle')} testID="campaign-load-failed" />
      ) : (
        <Box gap="m" marginTop="m">
          <Skeleton height={PICTURE_HEIGHT} borderRadius={16} />
          <Skeleton height={32} borderRadius={8} />
          <Skeleton height={20} borderRadius={8} />
        </Box>
      )}
    </ScrollLayout>
  );
}

interface CampaignInterstitialProps extends Pick<CampaignPage, 'details'> {
  /** Stands for the picture where there is none. */
  icon: IconName;
  /** In place of picture and icon. */
  illustration?: ReactNode;
  eyebrow?: string;
  /** For pages whose texts the app brings itself. */
  title?: string;
  subtitle?: string;
  children?: ReactNode;
  footer: ReactNode;
  testID: string;
}

/** What all pages of campaigns look like. */
export function CampaignInterstitial(props: CampaignInterstitialProps) {
  // Details may be left out by pages that bring their own texts; the empty default keeps the reads
  // below from throwing.
  const { details = {}, icon, testID } = props;
  const { hasFailed, fail } = usePictureFailure();
  // The icon steps in both when there is no address for a picture and when loading it has failed.
  // An illustration from the page goes before either.
  const picture =
    hasFailed || !details.asset_url ? (
      <LargeIcon name={icon} containerHeight={200} testID={`${testID}-icon`} />
    ) : (
      <Box marginHorizontal="m">
        <FasterImage
          source={{ url: details.asset_url, borderRadius: 16 }}
          style={{ width: '100%', height: PICTURE_HEIGHT }}
          onError={fail}
          testID={`${testID}-image`}
        />
      </Box>
    );
  return (
    <ModularInterstitial
      product="Points"
      HeaderIllustration={props.illustration ?? picture}
      Header={
        <Headline
          eyebrow={props.eyebrow}
          titleVariant="title-xxl-bold-corvel"
          title={props.title ?? details.title}
          subtitle={props.subtitle ?? details.subtitle}
          testID={testID}
        />
      }
      Body={
        <>
          {props.children}
          <Box marginHorizontal="xxl">
            <CampaignDisclaimer
              disclaimer={details.disclaimer}
              event="BonusDetailsFooterDisclaimerLink"
              textAlign="center"
              testID={`${testID}-disclaimer`}
            />
          </Box>
        </>
      }
      Footer={<ButtonsContainer>{props.footer}</ButtonsContainer>}
      testID={testID}
    />
  );
}

/** Leads back to where the customer came from. */
export function DoneButton({ testID }: { testID: string }) {
  const navigation = useNavigation();
  return (
    <PrimaryButton onPress={navigation.goBack} analytics={['CampaignDone']} testID={testID}>
      {templateTs1('done')}
    </PrimaryButton>
  );
}
