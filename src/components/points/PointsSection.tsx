import { Box } from 'vantu-ui/atoms/Box';
import type { WalletWelcomeBonus } from '@/domain/points/endpoints';
import { PointsPromoTile } from './PointsPromoTile';

interface PointsSectionProps {
  welcomeBonus?: WalletWelcomeBonus;
  /** Absent while there is nowhere to read more. */
  onPressWelcomeBonus?: () => void;
}

/** The points that a first payment with the wallet earns. */
export function PointsSection({ welcomeBonus, onPressWelcomeBonus }: PointsSectionProps) {
  if (!welcomeBonus) return null;
  return (
    <Box alignItems="center" marginVertical="gutter">
      <PointsPromoTile
        eyebrow={welcomeBonus.header}
        title={welcomeBonus.title}
        subtitle={welcomeBonus.subtitle}
        logoUrl={welcomeBonus.logo_url}
        expirationDate={welcomeBonus.end_time_utc}
        onPress={onPressWelcomeBonus}
        testID="welcome-bonus-tile"
      />
    </Box>
  );
}
