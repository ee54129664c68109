/*
 * Shows the starter bonus, the power-up tile that PowerUpPointsInterstitial passes over when it
 * has no id. The tile must have details, as title and subtitle come from nowhere else on this
 * page; without them the offer counts as over.
 */
import { Box } from 'vantu-ui/atoms/Box';
import { Button } from 'vantu-ui/molecules/button/Button';
import { useOpenRoute } from '@/core/navigation/useOpenRoute';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { PowerUpTile } from '@/domain/points/endpoints';
import { CampaignInterstitial, CampaignScreen } from './CampaignScreen';
import { useOpenLinkedPage } from './useOpenLinkedPage';
import './strings';

const TEST_ID = 'tamlo-cash-starter-bonus-interstitial';

/** Points for a first paycheck. */
export const TamloCashStarterBonusInterstitial = () => (
  <CampaignScreen
    find={({ power_up_tiles }) =>
      power_up_tiles?.find(({ tag, details }) => tag === 'STARTER_BONUS' && details)
    }
  >
    {(campaign) => <StarterBonus campaign={campaign} />}
  </CampaignScreen>
);

function StarterBonus({ campaign }: { campaign: PowerUpTile }) {
  // Both openers are made on each render, since hooks can't depend on a condition. The button
  // prefers the page that the campaign links to and falls back to setting up direct deposit.
  const openLinkedPage = useOpenLinkedPage(campaign);
  const openDirectDeposit = useOpenRoute('MoveMoney', { screen: 'DirectDeposit' });
  return (
    <CampaignInterstitial
      icon="GoalsGift"
      eyebrow={templateTs1('pointsTamloStarterBonusEyebrow')}
      details={campaign.details}
      footer={
        <Box marginHorizontal="m">
          <Button
            color="azure"
            onPress={openLinkedPage ?? openDirectDeposit}
            analytics={['TamloCashStarterBonusInterstitialButton']}
            testID={TEST_ID}
          >
            {campaign.cta_text ?? templateTs1('directDepositSetUpToday')}
          </Button>
        </Box>
      }
      testID={TEST_ID}
    />
  );
}
