import type { AnalyticsPair } from 'vantu-ui/analytics/AnalyticsContext';
import { Box } from 'vantu-ui/atoms/Box';
import { InlineLink } from 'vantu-ui/atoms/InlineLink';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { openUrlInBrowser } from 'vantu-ui/browser/openUrlInBrowser';
import { CircleWell } from 'vantu-ui/molecules/CircleWell';
import { BulletPlatter } from 'vantu-ui/organisms/interstitial/BulletPlatter';
import {
  ButtonsContainer,
  Disclaimer,
  PrimaryButton,
} from 'vantu-ui/organisms/interstitial/footer';
import { Headline, type HeadlineSize } from 'vantu-ui/organisms/interstitial/Headline';
import { ModularInterstitial } from 'vantu-ui/templates/ModularInterstitial';
import { config } from '@/core/settings/config';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useCanInviteToWallet } from '@/domain/points/referFriendBenefits';
import { ProgramEnded } from './ProgramEnded';
import { useTamloReferralContent } from './useTamloReferralContent';
import './strings';

interface ReferralPageProps {
  title: string;
  titleSize: HeadlineSize;
  shareAnalytics: AnalyticsPair;
  testID: string;
}

const openTerms = () => openUrlInBrowser(config.TAMLO_POINTS_TERMS_AND_CONDITIONS);

/** Tells how inviting a friend to the wallet works, and sends the invitation. */
export function ReferralPage({ title, titleSize, shareAnalytics, testID }: ReferralPageProps) {
  const { referFriendSteps, shareInvite } = useTamloReferralContent();
  if (useCanInviteToWallet() === false) return <ProgramEnded />;
  return (
    <ModularInterstitial
      product="Wallet"
      HeaderIllustration={<ReferralPicture />}
      Header={<Headline size={titleSize} title={title} testID={`${testID}-copy-header`} />}
      Body={<BulletPlatter items={referFriendSteps} testID={`${testID}-card`} />}
      Disclaimer={<SmallPrint testID={testID} />}
      Footer={
        shareInvite && (
          <ButtonsContainer>
            <PrimaryButton
              onPress={shareInvite}
              analytics={shareAnalytics}
              testID={`${testID}-share`}
            >
              {templateTs1('referralInviteYourFriends')}
            </PrimaryButton>
          </ButtonsContainer>
        )
      }
      testID={testID}
    />
  );
}

const SmallPrint = ({ testID }: { testID: string }) => (
  <>
    <Disclaimer variant="title-xs-bold" textAlign="left" marginTop="m" testID={`${testID}-legal`}>
      {templateTs1('tamloReferralLegalDisclaimer')}
    </Disclaimer>
    <Disclaimer textAlign="left" testID={`${testID}-terms`}>
      {templateTs1('tamloReferralDisclaimer1')}
      {templateTs1('space')}
      <InlineLink
        accessibilityRole="link"
        product="Wallet"
        onPress={openTerms}
        analytics={['ReferralTermsLink']}
        testID={`${testID}-terms`}
      >
        {templateTs1('tamloInterstitialTermsLink')}
      </InlineLink>
      {templateTs1('dot')}
      {templateTs1('space')}
      {templateTs1('tamloReferralDisclaimer2')}
    </Disclaimer>
  </>
);

const Friend = () => (
  <CircleWell size="interstitial_1" color="productWalletExtraDark">
    <VANTUIcon name="AccountProfile" size="jumbo" color="productWalletLight" />
  </CircleWell>
);

const HEIGHT = 180;
const CONTAINER_HEIGHT = 200;

/** Two friends with what they both get between them. */
const ReferralPicture = () => (
  <Box height={CONTAINER_HEIGHT} alignItems="center" justifyContent="center" aria-hidden>
    <Box height={HEIGHT} flexDirection="row" alignItems="center">
      <Friend />
      <Box marginHorizontal="_marketing_bulletin_ml" marginBottom="jumbo" zIndex={1}>
        <CircleWell
          size="interstitial_2"
          color="productWalletPrimary"
          border={{ borderColor: 'backgroundPrimary' }}
        >
          <VANTUIcon name="GoalsGift" size="jumbo" color="productWalletExtraDark" />
        </CircleWell>
      </Box>
      <Friend />
    </Box>
  </Box>
);
