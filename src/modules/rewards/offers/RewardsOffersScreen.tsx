import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { PageTitle } from 'vantu-ui/molecules/CopyHeader';
import { useSheet } from 'vantu-ui/organisms/actionSheet/useSheet';
import { ListMessage } from 'vantu-ui/organisms/list/ListMessage';
import { CardSectionSkeleton } from 'vantu-ui/templates/CardSectionSkeleton';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { ChecklistCompletedTaskModal } from '@/components/ChecklistCompletedTaskModal';
import type { Reading } from '@/core/api/reading';
import { useBooleanFlag } from '@/core/flags/booleanFlags';
import { LoadedContent } from '@/core/layout/LoadedContent';
import { useScreenFocusTimer } from '@/core/monitoring/useScreenFocusTimer';
import { HOME_LANDING, landOn } from '@/core/navigation/landOn';
import { useHoldSwipe } from '@/core/navigation/useHoldSwipe';
import { useAppSelector } from '@/core/store/hooks';
import { selectChecklistCompletedTask } from '@/core/store/slices/appSelectors';
import { selectUserCoordinates, selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { UserCampaigns } from '@/domain/points/endpoints';
import { selectUserCampaignsGrovanePromo, useUserCampaigns } from '@/domain/points/pointsApi';
import type { RewardOffer, RewardsOffersV2 } from '@/domain/rewards/endpoints';
import { selectOfferAccess, useOfferPress } from '@/domain/rewards/offerAccess';
import { useCreateKardAttributionMutation } from '@/domain/rewards/offerCommands';
import {
  type RewardOfferTileItem,
  setAutomaticOffers,
  setCampaignVantuTapOffers,
  setFeaturedExplodingOffers,
  setFeaturedOptInOffers,
  setGrovaneCampaignPromos,
  setLockedOffers,
} from '@/domain/rewards/offerTiles';
import {
  mapToVantuTapOffersEndpointResponse,
  useGetRewardsOffersV2Query,
} from '@/domain/rewards/rewardsOffersApi';
import type { RewardsScreen } from '../routes';
import '../strings';
import { UpsideOfferSheet } from '../upside/UpsideOfferSheet';
import { UpsideRewardsShowcase } from '../upside/UpsideRewardsShowcase';
import { CashRewardsTerms } from './CashRewardsTerms';
import { DebitRewardsCta } from './DebitRewardsCta';
import { RewardsCampaignGrovaneOffer, RewardsOfferThreePercent } from './GrovaneCells';
import { RewardsOffersDetailsSheet } from './RewardsOffersDetailsSheet';
import { RewardsOfferTiles } from './RewardsOfferTiles';

/** All that gives cash back. Links open it at one of the offers. */
export function RewardsOffersScreen({
  navigation,
  route,
}: RewardsScreen<'RewardsOffersScreen' | 'VantuTap'>) {
  useScreenFocusTimer('RewardsOffersScreen');
  const userId = useAppSelector(selectUserId);
  const offers = useGetRewardsOffersV2Query({ userId }, { skip: !userId });
  const campaigns = useUserCampaigns();
  const hasGrovanePromo = useAppSelector(selectUserCampaignsGrovanePromo) !== undefined;
  const completedTask = useAppSelector(selectChecklistCompletedTask);
  const isFocused = useIsFocused();
  const { actionSheetRef, openSheet } = useSheet();
  const [shown, setShown] = useState<RewardOfferTileItem>();
  const hasMap = useBooleanFlag('user-can-view-upside-map');
  const position = useAppSelector(selectUserCoordinates);
  const nearSheet = useSheet();
  const [nearOfferId, setNearOfferId] = useState<string>();
  useKardAttribution(offers.data?.kard.offers, userId, 'REWARDS_OFFERS_SCREEN');

  const access = useAppSelector(selectOfferAccess);
  const isUsable = access === 'use';
  const press = useOfferPress((item) => {
    setShown(item);
    openSheet();
  });
  const rows = rowsOf(offers.data, campaigns.data);
  const grovane = offers.data && grovaneItem(offers.data, campaigns.data);
  // Without the campaigns, if they fail, the other offers still show, also while these are asked for again.
  const query: Reading<unknown> = campaigns.isLoading && !campaigns.error ? campaigns : offers;
  const isKnown = query.currentData !== undefined;

  const { id, isOfferSheetOpen, navigateHomeOnBack } = (route.params ?? {}) as Params;
  const asked = isOfferSheetOpen
    ? grovane
    : rows.flatMap(({ items }) => items).find((item) => item.id === id);
  const askedId = asked?.id;
  // biome-ignore lint/correctness/useExhaustiveDependencies: the offer opens once, not whenever it changes
  useEffect(() => {
    if (asked && isKnown) press(asked);
  }, [askedId, isKnown]);

  useEffect(() => {
    if (!navigateHomeOnBack) return;
    return navigation.addListener('beforeRemove', (event: BeforeRemove) => {
      if (!['GO_BACK', 'POP'].includes(event.data.action.type)) return;
      event.preventDefault();
      landOn(navigation, HOME_LANDING);
    });
  }, [navigation, navigateHomeOnBack]);
  useHoldSwipe(navigateHomeOnBack === true);

  const Grovane = hasGrovanePromo ? RewardsCampaignGrovaneOffer : RewardsOfferThreePercent;
  const isEmpty = access === 'none' || (!grovane && rows.every(({ items }) => items.length === 0));
  // What is nearby has a list of its own, which needs none of the others.
  const hasNearby = hasMap && isUsable;
  return (
    <>
      <ScrollLayout
        withoutGutter
        enableRefresh
        onRefresh={() =>
          // Customers without points have no campaigns to ask for.
          Promise.all([offers.refetch(), campaigns.isUninitialized || campaigns.refetch()])
        }
        product="Points"
        testID="rewards-offers-screen"
      >
        <PageTitle
          title={templateTs1('rewardsOffersTitle')}
          subtitle={templateTs1(isUsable ? 'rewardsOffersSubtitle' : 'rewardsOffersNoCardSubtitle')}
          paddingHorizontal="xxl"
        />
        <LoadedContent
          query={query}
          failedTitle={templateTs1('rewardsOffersFailedTitle')}
          outdatedText={templateTs1('rewardsOffersOutdated')}
          skeleton={<CardSectionSkeleton numberOfCells={4} testID="rewards-offers-skeleton" />}
          testID="rewards-offers"
        >
          {() =>
            isEmpty && !hasNearby ? (
              <ListMessage
                title={templateTs1(
                  isUsable ? 'rewardsOffersNoneTitle' : 'rewardsOffersNoCardTitle',
                )}
                text={templateTs1(isUsable ? 'rewardsOffersNoneText' : 'rewardsOffersNoCardText')}
                testID="rewards-offers-none"
              />
            ) : grovane ? (
              <Grovane onPress={() => press(grovane)} />
            ) : null
          }
        </LoadedContent>
        {isKnown && !isEmpty
          ? rows.map(({ key, ...row }) => (
              <RewardsOfferTiles
                key={key}
                {...row}
                onPress={press}
                isUsable={isUsable}
                testID={`rewards-offers-${key}`}
              />
            ))
          : null}
        {isKnown && access === 'open account' ? <DebitRewardsCta /> : null}
        {hasNearby && (isKnown || query.error !== undefined) ? (
          <UpsideRewardsShowcase
            onPress={(offerId) => {
              setNearOfferId(offerId);
              nearSheet.openSheet();
            }}
          />
        ) : null}
        {isKnown && !isEmpty ? (
          <Box marginHorizontal="gutter" marginBottom="xl">
            <Text variant="title-xs-regular" color="contentTertiary">
              {templateTs1('rewardsOffersAbout')} <CashRewardsTerms />
            </Text>
          </Box>
        ) : null}
      </ScrollLayout>
      <RewardsOffersDetailsSheet actionSheetRef={actionSheetRef} offer={shown} />
      <UpsideOfferSheet
        actionSheetRef={nearSheet.actionSheetRef}
        offerId={nearOfferId}
        near={position}
        closeSheet={nearSheet.closeSheet}
      />
      <ChecklistCompletedTaskModal
        visible={completedTask?.taskType === 'activate-offer' && isFocused}
        product="Points"
        testID="rewards-offers-task-completed"
      />
    </>
  );
}

type Params = { id?: string; isOfferSheetOpen?: boolean; navigateHomeOnBack?: boolean };
type BeforeRemove = { data: { action: { type: string } }; preventDefault: () => void };

const rowsOf = (offers?: RewardsOffersV2, campaigns?: UserCampaigns) => [
  {
    key: 'ChooseOne',
    title: templateTs1('rewardsOffersChooseOneTitle'),
    subtitle: templateTs1('rewardsOffersChooseOneSubtitle'),
    items: setCampaignVantuTapOffers(campaigns?.vantu_tap_tiles),
  },
  {
    key: 'Choose',
    title: templateTs1('rewardsOffersChooseTitle'),
    subtitle: templateTs1('rewardsOffersChooseSubtitle'),

    items: offers
      ? [
          ...setFeaturedOptInOffers(offers.vantu_tap),
          ...setFeaturedExplodingOffers(offers.exploding),
        ]
      : [],
  },
  {
    key: 'Automatic',
    title: templateTs1('rewardsOffersAutomaticTitle'),
    subtitle: templateTs1('rewardsOffersAutomaticSubtitle'),

    items: offers ? [...setAutomaticOffers(offers.kard), ...setLockedOffers(offers.locked)] : [],
  },
];

/** What Grovane gives back, as a campaign has it, or else the offers. */
function grovaneItem(
  { grovane_offer: offer }: RewardsOffersV2,
  campaigns?: UserCampaigns,
): RewardOfferTileItem | undefined {
  const [promo] = setGrovaneCampaignPromos(campaigns?.grovane_promos);
  if (promo || !offer) return promo;
  const [item] = setFeaturedOptInOffers({ offers: [mapToVantuTapOffersEndpointResponse(offer)] });
  return item && { ...item, type: 'GROVANE', isActive: offer.is_enrolled };
}

/** Tells the partner once which offers were shown; a reply with the same offers brings the same list. */
function useKardAttribution(offers: RewardOffer[] | undefined, userId: string, subtype: string) {
  const [createAttribution] = useCreateKardAttributionMutation();
  useEffect(() => {
    if (!userId || !offers?.length) return;
    const offer_ids = offers.map(({ offer_id }) => offer_id);
    void createAttribution({ user_id: userId, offer_ids, subtype });
  }, [createAttribution, offers, userId, subtype]);
}
