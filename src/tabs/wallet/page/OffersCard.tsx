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
import { useOpenRoute } from '@/core/navigation/useOpenRoute';
import {
  selectShowBankingCrossSell,
  selectTamloUserCanReferFriend,
} from '@/core/profile/profileFeatureSelectors';
import { useGetProfileFeatureFlagsQuery } from '@/core/profile/profileQueries';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useCrossSellEntryPoint } from '@/domain/crossSell/useCrossSellEntryPoint';
import '@/tabs/home/cards/discoverMore/strings';
import '../strings';

/** What else there is for customers of the wallet, as far as the back end lets them have it. */
export function OffersCard() {
  const userId = useAppSelector(selectUserId);
  useGetProfileFeatureFlagsQuery({ userId }, { skip: !userId });
  const offerChecking = useOfferChecking();
  const inviteFriend = useInviteFriend();
  if (!offerChecking && !inviteFriend) return null;
  return (
    <Card marginBottom="m" testID="wallet-offers">
      {offerChecking ? (
        <DiscoverMoreBankingCell onPress={offerChecking} borderBottom={Boolean(inviteFriend)} />
      ) : null}
      {inviteFriend ? <InviteFriendCell onPress={inviteFriend} /> : null}
    </Card>
  );
}

function useOfferChecking() {
  const hasChecking = useAppSelector(selectIsBankingActiveUser);
  const mayBeOffered = useAppSelector(selectShowBankingCrossSell);
  const offerChecking = useCrossSellEntryPoint();
  if (hasChecking || !mayBeOffered) return undefined;
  return () => void offerChecking({ trigger: 'DISCOVER_MORE_BANKING' });
}

/** Customers of other products are invited to bring friends to those. */
function useInviteFriend() {
  const isWalletOnly = useAppSelector(selectIsWalletOnlyUser);
  const canRefer = useAppSelector(selectTamloUserCanReferFriend);
  const open = useOpenRoute('Wallet', { screen: 'WalletOnlyReferral' });
  return isWalletOnly && canRefer ? open : undefined;
}

interface OfferCellProps {
  onPress: () => void;
  borderBottom?: boolean;
}

const BANKING = 'discover-more-banking-from-tamlo';

const DiscoverMoreBankingCell = (props: OfferCellProps) => (
  <EyebrowCell
    {...props}
    leftColumnPrimaryLabel={templateTs1('discoverMoreBanking')}
    leftColumnSecondaryLabel={templateTs1('discoverMoreBankingSubheader')}
    multilineSecondaryLabel
    LeftmostColumn={
      <OfferIcon
        name="GenericFee"
        color="productCashDark"
        wellColor="productCashPrimary"
        testID={BANKING}
      />
    }
    chevron
    analytics={['DiscoverMoreBankingFromTamlo']}
    testID={BANKING}
  />
);

const REFERRAL = 'wallet-invite-friend';

const InviteFriendCell = (props: OfferCellProps) => (
  <EyebrowCell
    {...props}
    leftColumnPrimaryLabel={templateTs1('walletInviteFriend')}
    leftColumnSecondaryLabel={templateTs1('walletInviteFriendText')}
    multilineSecondaryLabel
    LeftmostColumn={
      <OfferIcon
        name="GoalsGift"
        color="productWalletExtraDark"
        wellColor="productWalletPrimary"
        testID={REFERRAL}
      />
    }
    chevron
    analytics={['WalletInviteFriend']}
    testID={REFERRAL}
  />
);

interface OfferIconProps {
  name: IconName;
  color: ColorKey;
  wellColor: ColorKey;
  testID: string;
}

const OfferIcon = ({ name, color, wellColor, testID }: OfferIconProps) => (
  <CircleWell color={wellColor} testID={`${testID}-circle-well`}>
    <VANTUIcon name={name} size="sxl" color={color} testID={`${testID}-cell-icon`} />
  </CircleWell>
);
