import { useHeaderHeight } from '@react-navigation/elements';
import { Box } from 'vantu-ui/atoms/Box';
import { InlineLink } from 'vantu-ui/atoms/InlineLink';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { openUrlInBrowser } from 'vantu-ui/browser/openUrlInBrowser';
import { CircleWell } from 'vantu-ui/molecules/CircleWell';
import { BulletPlatter } from 'vantu-ui/organisms/interstitial/BulletPlatter';
import { Disclaimer } from 'vantu-ui/organisms/interstitial/footer';
import { Headline } from 'vantu-ui/organisms/interstitial/Headline';
import { ModularInterstitial } from 'vantu-ui/templates/ModularInterstitial';
import { config } from '@/core/settings/config';
import { templateTs1 } from '@/core/strings/templateTs1';
import { InviteButton } from './InviteButton';
import './strings';

const openTerms = () => openUrlInBrowser(config.TAMLO_POINTS_TERMS_AND_CONDITIONS);

const steps = () => [
  {
    id: '1',
    testID: 'referral-step-1',
    title: templateTs1('tamloReferralStepOne'),
    icon: { name: 'AccountLinkedAccounts' as const },
  },
  {
    id: '2',
    testID: 'referral-step-2',
    title: templateTs1('tamloReferralStepTwo'),
    icon: { name: 'TransactionShopping' as const },
  },
  {
    id: '3',
    testID: 'referral-step-3',
    title: templateTs1('tamloReferralStepThree'),
    icon: { name: 'GenericFeeCircle' as const },
  },
];

/** How inviting a friend to the wallet works, and the way to do it. */
export const ReferralScreen = () => (
  <ModularInterstitial
    product="Wallet"
    headerHeight={useHeaderHeight()}
    HeaderIllustration={<ReferralPicture />}
    Header={<Headline size="large" title={templateTs1('referralTitle')} testID="referral" />}
    Body={<BulletPlatter items={steps()} testID="referral-steps" />}
    Disclaimer={
      <>
        <Disclaimer variant="title-xs-bold" textAlign="left" marginTop="m" testID="referral-legal">
          {templateTs1('tamloReferralLegalDisclaimer')}
        </Disclaimer>
        <Disclaimer textAlign="left" testID="referral-terms">
          {templateTs1('tamloReferralDisclaimer1')}
          {templateTs1('space')}
          <InlineLink
            accessibilityRole="link"
            product="Wallet"
            onPress={openTerms}
            analytics={['ReferralTermsLink']}
            testID="referral-terms"
          >
            {templateTs1('tamloInterstitialTermsLink')}
          </InlineLink>
          {templateTs1('dot')}
          {templateTs1('space')}
          {templateTs1('tamloReferralDisclaimer2')}
        </Disclaimer>
      </>
    }
    Footer={<InviteButton />}
    testID="referral"
  />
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
