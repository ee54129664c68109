/*
 * Collects up to three offers for wallet customers and renders them as rows of one card. The offer
 * hooks return either a complete Offer or undefined; OffersCard drops the undefined ones, and
 * OfferCell turns the rest into cells. The order is fixed: checking, refusal, invitation. With no
 * offers there is no card either, so no empty frame shows.
 */
import type { AnalyticsPair } from 'vantu-ui/analytics/AnalyticsContext';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import type { IconName } from 'vantu-ui/icons/icons';
import { CircleWell } from 'vantu-ui/molecules/CircleWell';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { EyebrowCell } from 'vantu-ui/molecules/cells/EyebrowCell';
import type { ColorKey } from 'vantu-ui/theme/colors';
import {
  selectIsBankingActiveUser,
  selectIsWalletOnlyUser,
} from '@/core/enrollments/enrollmentSelectors';
import { isTruthy } from '@/core/isTruthy';
import { useOpenRoute } from '@/core/navigation/useOpenRoute';
import { selectShowBankingCrossSell } from '@/core/profile/profileFeatureSelectors';
import { useGetProfileFeatureFlagsQuery } from '@/core/profile/profileQueries';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useCheckingOffer } from '@/domain/crossSell/useCrossSellEntryPoint';
import { useWhoAmIDDAAppStatusDenied } from '@/domain/onboarding/useWhoAmIDDAAppStatusDenied';
import { useCanInviteToWallet } from '@/domain/points/referFriendBenefits';
import '@/tabs/home/cards/discoverMore/strings';
import '../strings';

/** What else there is for customers of the wallet, as far as the back end lets them have it. */
export function OffersCard() {
  const userId = useAppSelector(selectUserId);
  // The result isn't used here; the call is made to have the flags requested, and waits until
  // there is a user id.
  useGetProfileFeatureFlagsQuery({ userId }, { skip: !userId });
  const offers = [useOfferChecking(), useExplainRefusal(), useInviteFriend()].filter(isTruthy);
  if (offers.length === 0) return null;
  // The border separates rows, so the last has none: with two offers, index 0 is below 1 and gets
  // it, index 1 isn't and doesn't.
  return (
    <Card marginBottom="m" testID="wallet-offers">
      {offers.map((offer, index) => (
        <OfferCell key={offer.testID} {...offer} borderBottom={index < offers.length - 1} />
      ))}
    </Card>
  );
}

/**
 * What a row needs, whichever hook it comes from. testID is also the React key, so it has to
 * differ between offers that can show together.
 */
interface Offer {
  label: string;
  text: string;
  icon: IconName;
  color: ColorKey;
  wellColor: ColorKey;
  onPress: () => void;
  analytics: AnalyticsPair;
  testID: string;
}

/**
 * Color pairs for an icon and the well around it, spread into the offers so that those for the
 * same product match.
 */
const CASH = { color: 'productCashDark', wellColor: 'productCashPrimary' } as const;
const WALLET = { color: 'productWalletExtraDark', wellColor: 'productWalletPrimary' } as const;

/**
 * The handler doubles as the condition: when useCheckingOffer gives none, there is no row.
 */
function useOfferChecking(): Offer | undefined {
  const offerChecking = useCheckingOffer({ trigger: 'DISCOVER_MORE_BANKING' });
  if (!offerChecking) return undefined;
  return {
    ...CASH,
    label: templateTs1('discoverMoreBanking'),
    text: templateTs1('discoverMoreBankingSubheader'),
    icon: 'GenericFee',
    onPress: offerChecking,
    analytics: ['DiscoverMoreBankingFromTamlo'],
    testID: 'discover-more-banking-from-tamlo',
  };
}

/** Who was refused the account, and can't apply again for now, may read what that means. */
function useExplainRefusal(): Offer | undefined {
  const hasChecking = useAppSelector(selectIsBankingActiveUser);
  const mayBeOffered = useAppSelector(selectShowBankingCrossSell);
  // Only an explicit false counts as not being offered checking. If mayBeOffered is undefined,
  // skip is true and no refusal is looked up; with hasChecking false and mayBeOffered false, skip
  // is false and the lookup runs.
  const skip = hasChecking || mayBeOffered !== false;
  const { whoAmIDDAAppStatusDenied } = useWhoAmIDDAAppStatusDenied({ skip });
  const onPress = useOpenRoute('Wallet', { screen: 'TamloApplicationDenied' });
  // skip is tested again, so the row doesn't depend on what the hook returns for a skipped lookup.
  if (skip || !whoAmIDDAAppStatusDenied) return undefined;
  return {
    ...CASH,
    label: templateTs1('discoverMoreBanking'),
    text: templateTs1('walletCheckingRefused'),
    icon: 'AccountSupport',
    onPress,
    analytics: ['WalletCheckingRefused'],
    testID: 'wallet-checking-refused',
  };
}

/** Customers of other products are invited to bring friends to those. */
function useInviteFriend(): Offer | undefined {
  const isWalletOnly = useAppSelector(selectIsWalletOnlyUser);
  const canInvite = useCanInviteToWallet();
  const onPress = useOpenRoute('Wallet', { screen: 'WalletOnlyReferral' });
  // Both conditions must hold: a customer with another product gets no row here even if canInvite
  // is true.
  if (!isWalletOnly || !canInvite) return undefined;
  return {
    ...WALLET,
    label: templateTs1('walletInviteFriend'),
    text: templateTs1('walletInviteFriendText'),
    icon: 'GoalsGift',
    onPress,
    analytics: ['WalletInviteFriend'],
    testID: 'wallet-invite-friend',
  };
}

/**
 * borderBottom is kept apart from the offer because it depends on the row's place in the list. The
 * ids of the parts are built from the offer's, as in wallet-invite-friend-circle-well.
 */
const OfferCell = ({ borderBottom, ...offer }: Offer & { borderBottom: boolean }) => (
  <EyebrowCell
    leftColumnPrimaryLabel={offer.label}
    leftColumnSecondaryLabel={offer.text}
    multilineSecondaryLabel
    LeftmostColumn={
      <CircleWell color={offer.wellColor} testID={`${offer.testID}-circle-well`}>
        <VANTUIcon
          name={offer.icon}
          size="sxl"
          color={offer.color}
          testID={`${offer.testID}-cell-icon`}
        />
      </CircleWell>
    }
    chevron
    borderBottom={borderBottom}
    onPress={offer.onPress}
    analytics={offer.analytics}
    testID={offer.testID}
  />
);
