/*
 * Renders one offer from top to bottom: its header, its qualification details with the terms
 * slotted in, and one card that holds a tracker for each punch card. Everything comes from the
 * offer prop and nothing is loaded or kept here, so whoever renders it must already have the
 * offer. The terms and the card are left out when the offer brings none.
 */
import { InlineLink } from 'vantu-ui/atoms/InlineLink';
import { Spacer } from 'vantu-ui/atoms/Spacer';
import { openUrlInBrowser } from 'vantu-ui/browser/openUrlInBrowser';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { Header } from 'vantu-ui/molecules/Header';
import { PunchCardTracker } from '@/components/rewards/PunchCardTracker';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { TileOffer } from '@/domain/rewards/endpoints';
import '../strings';
import { QualificationDetails } from './QualificationDetails';

/** An offer that takes several steps, and how far the customer has come. */
export function TileOfferDetails({ offer }: { offer: TileOffer }) {
  // Without the default, an offer that leaves out punch_cards would throw at the length check
  // below. An empty list draws no card either.
  const { terms, punch_cards: punchCards = [] } = offer;
  return (
    <>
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
    </>
  );
}

/**
 * The whole copy is the link. Without a link, onPress is undefined, so the copy still shows but
 * opens nothing.
 */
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
