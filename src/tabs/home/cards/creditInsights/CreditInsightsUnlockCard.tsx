import { Box } from 'vantu-ui/atoms/Box';
import { Link } from 'vantu-ui/atoms/Link';
import { Row } from 'vantu-ui/molecules/Row';
import { BankCard } from '@/components/productCards/BankCard';
import {
  selectIsBankingActiveUser,
  selectIsCreditInsightsUser,
} from '@/core/enrollments/enrollmentSelectors';
import { CI_CARD_GRADIENT } from '@/core/layout/cardGradients';
import { useOpenRoute } from '@/core/navigation/useOpenRoute';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { CreditBuilderScoreGauge } from '@/modules/creditInsights/CreditBuilderScoreGauge';
import './strings';

const GAUGE_SIZE = 37;

/** Invites customers with a checking account to see their credit score. */
export function CreditInsightsUnlockCard() {
  const hasScore = useAppSelector(selectIsCreditInsightsUser);
  const isBankingActive = useAppSelector(selectIsBankingActiveUser);
  const open = useOpenRoute('CrossSell', { screen: 'ActivateCreditInsights' });
  if (!open || hasScore || !isBankingActive) return null;
  return (
    <BankCard
      borderColors={CI_CARD_GRADIENT}
      animationBorder={1}
      eyebrow={templateTs1('creditInsight')}
      eyebrowAccessibilityLabel={templateTs1('creditInsight')}
      customSubheader={<HiddenScore />}
      rightNode={
        <CreditBuilderScoreGauge
          score={0}
          size={GAUGE_SIZE}
          showGaugeOnly
          testID="credit-insight-gauge"
        />
      }
      onPress={open}
      analytics={['CreditInsightsUnlockCard']}
      testID="credit-insights-unlock-card"
      footer={
        <Box paddingHorizontal="m" paddingBottom="m">
          <Row
            variant="secondary"
            label={templateTs1('creditInsightsUnlockValueProp')}
            RightNode={
              <Link
                label={templateTs1('unlock')}
                product="CreditCard"
                onPress={open}
                testID="credit-insights-card-unlock-button"
              />
            }
            testID="credit-insights-card-unlock-row"
          />
        </Box>
      }
    />
  );
}

const DIGITS = ['first', 'second', 'third'];

/** Stands in for the score, which isn't told yet. */
const HiddenScore = () => (
  <Box flexDirection="row" gap="tiny" aria-hidden>
    {DIGITS.map((digit) => (
      <Box
        key={digit}
        width={16}
        height={24}
        borderRadius={5}
        backgroundColor="backgroundQuaternary"
        alignItems="center"
        justifyContent="center"
      >
        <Box
          width={7}
          height={7}
          backgroundColor="backgroundSecondary"
          style={{ transform: [{ rotate: '45deg' }] }}
        />
      </Box>
    ))}
  </Box>
);
