import { Box } from 'vantu-ui/atoms/Box';
import { Link } from 'vantu-ui/atoms/Link';
import { Row } from 'vantu-ui/molecules/Row';
import { CreditBuilderScoreGauge } from '@/components/creditScore/CreditBuilderScoreGauge';
import { BankCard } from '@/components/productCards/BankCard';
import {
  selectIsBankingActiveUser,
  selectIsCreditInsightsUser,
} from '@/core/enrollments/enrollmentSelectors';
import { CI_CARD_GRADIENT } from '@/core/layout/cardGradients';
import { useOpenRoute } from '@/core/navigation/useOpenRoute';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { selectIsBankingLiteUser } from '@/domain/bankingUser/bankingUserSelectors';
import { mayBeOfferedCreditScore } from '@/domain/creditInsights/mayBeOfferedCreditScore';
import './strings';

const GAUGE_SIZE = 37;

/** Invites customers with a checking account to see their credit score. */
export function CreditInsightsUnlockCard() {
  const isBankingActive = useAppSelector(selectIsBankingActiveUser);
  const mayBeOffered = mayBeOfferedCreditScore({
    hasCreditScore: useAppSelector(selectIsCreditInsightsUser),
    isLite: useAppSelector(selectIsBankingLiteUser),
  });
  const open = useOpenRoute('CrossSell', { screen: 'ActivateCreditInsights' });
  if (!mayBeOffered || !isBankingActive) return null;
  return (
    <BankCard
      borderColors={CI_CARD_GRADIENT}
      animationBorder={1}
      eyebrow={templateTs1('creditInsight')}
      eyebrowAccessibilityLabel={templateTs1('creditInsight')}
      customSubheader={<DiamondBoxes quantity={3} size="small" />}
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

const SIZES = {
  small: { width: 16, height: 24, diamond: 7 },
  medium: { width: 32, height: 48, diamond: 14 },
  large: { width: 40, height: 60, diamond: 18 },
};

type DiamondBoxesProps = { quantity?: number; size?: keyof typeof SIZES; testID?: string };

/** Stands in for the digits of a number that isn't told yet. */
function DiamondBoxes({ quantity = 0, size = 'small', testID }: DiamondBoxesProps) {
  const { width, height, diamond } = SIZES[size];
  const boxes = Array.from({ length: quantity }, (_, index) => `box-${index}`);
  return (
    <Box flexDirection="row" gap="tiny" aria-hidden testID={testID}>
      {boxes.map((key) => (
        <Box
          key={key}
          width={width}
          height={height}
          borderRadius={5}
          backgroundColor="backgroundQuaternary"
          alignItems="center"
          justifyContent="center"
        >
          <Box
            width={diamond}
            height={diamond}
            backgroundColor="backgroundSecondary"
            style={{ transform: [{ rotate: '45deg' }] }}
          />
        </Box>
      ))}
    </Box>
  );
}
