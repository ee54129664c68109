import { useHeaderHeight } from '@react-navigation/elements';
import { InlineLink } from 'vantu-ui/atoms/InlineLink';
import { Spacer } from 'vantu-ui/atoms/Spacer';
import { openUrlInBrowser } from 'vantu-ui/browser/openUrlInBrowser';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { Header } from 'vantu-ui/molecules/Header';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { PunchCardTracker } from '@/components/rewards/PunchCardTracker';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { TileOffer } from '@/domain/rewards/endpoints';
import { selectTileOfferById, useGetRewardsOffersV2Query } from '@/domain/rewards/rewardsOffersApi';
import '../strings';
import type { RewardsScreen } from '../routes';
import { QualificationDetails } from './QualificationDetails';

/** An offer that takes several steps, and how far the customer has come. */
export function TileRewardsDetailsScreen({ route }: RewardsScreen<'TileRewardsDetailsScreen'>) {
  const userId = useAppSelector(selectUserId);
  // A link leads here before anything has been loaded.
  useGetRewardsOffersV2Query({ userId }, { skip: !userId });
  const offer = useAppSelector(selectTileOfferById(route.params?.rewardOfferId ?? ''));
  const headerHeight = useHeaderHeight();
  if (!offer) return null;
  const { terms, punch_cards: punchCards = [] } = offer;
  return (
    <ScrollLayout headerHeight={headerHeight} testID="tile-rewards-details-screen">
      <Header
        eyebrow={offer.offer_eyebrow}
        title={offer.offer_title}
        titleVariant="corvel"
        titleAccessibilityRole="header"
        testID="tile-detail-header"
      />
      <Spacer vertical="m" />
      <QualificationDetails
        details={offer.offer_qualification_details}
        terms={terms?.copy ? <OfferTerms copy={terms.copy} link={terms.link} /> : undefined}
      />
      {punchCards.length > 0 ? (
        <Card marginTop="xl" backgroundColor="backgroundTertiary" testID="punch-card-tracker-card">
          {punchCards.map(({ name, checked, target, complete }) => (
            <PunchCardTracker
              key={name}
              title={name}
              subtitle={templateTs1('rewardsPunchCardSubTitle', {
                checked: String(checked),
                target: String(target),
              })}
              target={target}
              fulfilled={checked}
              complete={complete}
              testID={name}
            />
          ))}
        </Card>
      ) : null}
    </ScrollLayout>
  );
}

const OfferTerms = ({ copy, link }: NonNullable<TileOffer['terms']>) => (
  <InlineLink
    color="contentTertiary"
    onPress={link ? () => openUrlInBrowser(link) : undefined}
    analytics={['TileRewardsDetailsTerms']}
    testID="rewards-learn-more"
  >
    {copy}
  </InlineLink>
);
