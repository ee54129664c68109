import { useIsFocused } from '@react-navigation/native';
import { Box } from 'vantu-ui/atoms/Box';
import { PointsPromoTile } from '@/components/points/PointsPromoTile';
import { useOpenRoute } from '@/core/navigation/useOpenRoute';
import { useAppSelector } from '@/core/store/hooks';
import { useIsJHookLiteUser } from '@/domain/bankingUser/useIsJHookLiteUser';
import { useWhoAmIDDAAppStatusDenied } from '@/domain/onboarding/useWhoAmIDDAAppStatusDenied';
import type { WalletWelcomeBonus } from '@/domain/points/endpoints';
import { selectWalletWelcomeBonus, useUserCampaigns } from '@/domain/points/pointsApi';

export function PointsWalletPromotionTile() {
  useUserCampaigns();
  const bonus = useAppSelector(selectWalletWelcomeBonus);
  return bonus ? <WelcomeBonus bonus={bonus} /> : null;
}

/** The bonus isn't for customers of the small account who were refused the full one. */
function WelcomeBonus({ bonus }: { bonus: WalletWelcomeBonus }) {
  const isFocused = useIsFocused();
  const { whoAmIDDAAppStatusDenied } = useWhoAmIDDAAppStatusDenied({ skip: !isFocused });
  const { isJHookLiteUser } = useIsJHookLiteUser();
  const open = useOpenRoute('Wallet', { screen: 'WelcomeBonusDetails', params: { isEcom: false } });
  if (whoAmIDDAAppStatusDenied && isJHookLiteUser) return null;
  return (
    <Box alignItems="center">
      <PointsPromoTile
        eyebrow={bonus.header}
        title={bonus.title}
        subtitle={bonus.subtitle}
        logoUrl={bonus.logo_url}
        expirationDate={bonus.end_time_utc}
        onPress={open}
        testID="wallet-welcome-bonus-tile"
      />
    </Box>
  );
}
