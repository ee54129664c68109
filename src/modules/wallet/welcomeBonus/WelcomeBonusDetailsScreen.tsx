/*
 * Lays out the page about a welcome bonus from the content that came with it. The bonus is passed
 * in as a prop, already found, and its interstitial supplies the header, headline, details and
 * small print. The reader's situation and the ways behind the links are worked out here and passed
 * down to the bullets, and the same hook that gives the ways also tells the button when a link is
 * being followed.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useLayoutEffect } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { ThemedImage } from 'vantu-ui/atoms/ThemedImage';
import {
  ButtonsContainer,
  Disclaimer,
  PrimaryButton,
} from 'vantu-ui/organisms/interstitial/footer';
import { Headline } from 'vantu-ui/organisms/interstitial/Headline';
import { ModularInterstitial } from 'vantu-ui/templates/ModularInterstitial';
import { selectIsBankingActiveUser } from '@/core/enrollments/enrollmentSelectors';
import { landOn } from '@/core/navigation/landOn';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { WalletWelcomeBonus } from '@/domain/points/endpoints';
import { WALLET_LANDING } from '@/domain/wallet/walletLanding';
import type { WalletRoutes } from '../routes';
import { getPointsBonusExpirationText } from './bonusDetails';
import { useFollowBonusLink } from './useFollowBonusLink';
import { WelcomeBonusDetailsBulletPlatter } from './WelcomeBonusDetailsBulletPlatter';
import { WelcomeBonusDetailsDisclaimer } from './WelcomeBonusDetailsDisclaimer';
import './strings';

type Props = NativeStackScreenProps<WalletRoutes, 'WelcomeBonusDetails'> & {
  /**
   * Required beside the navigation props, so the navigator can't render this page by itself;
   * WelcomeBonusDetailsScreenGuard supplies it.
   */
  bonus: WalletWelcomeBonus;
};

const TEST_ID = 'welcome-bonus-details';

/** How a newcomer to the wallet earns the bonus, in the words of the back end. */
export function WelcomeBonusDetailsScreen({ navigation, route, bonus }: Props) {
  const { isEcom, toWallet } = route.params;
  // The interstitial may be missing. Then the title is empty, the details are an empty list, for
  // which the bullets draw nothing, and the header is undefined.
  const { header, title = '', subtitle, details = [], disclaimer } = bonus.interstitial ?? {};
  useLayoutEffect(() => navigation.setOptions({ title: header }), [navigation, header]);
  const { isFollowing, getWay } = useFollowBonusLink(route.params);
  const hasChecking = useAppSelector(selectIsBankingActiveUser);
  // Only toWallet without isEcom lands on the wallet. With both set, or with neither, the button
  // goes back, so a checkout in progress isn't left for the wallet.
  const leave = () =>
    toWallet && !isEcom ? landOn(navigation, WALLET_LANDING) : navigation.goBack();
  // An empty end time skips the expiration text instead of parsing an invalid date. The first
  // disclaimer is the app's own and is always shown; the second depends on the bonus.
  return (
    <ModularInterstitial
      product="Wallet"
      HeaderIllustration={<BonusPicture />}
      Header={
        <Headline
          size="small"
          eyebrow={bonus.end_time_utc && getPointsBonusExpirationText(bonus.end_time_utc)}
          title={title}
          subtitle={subtitle}
          testID={TEST_ID}
        />
      }
      Body={
        <WelcomeBonusDetailsBulletPlatter
          detailsItems={details}
          reader={{ hasChecking, isEcom }}
          getWay={getWay}
          testID={TEST_ID}
        />
      }
      Disclaimer={
        <>
          <Disclaimer variant="title-xs-bold" textAlign="left" testID={`${TEST_ID}-first`}>
            {templateTs1('tamloBankingServicesDisclaimer')}
          </Disclaimer>
          <WelcomeBonusDetailsDisclaimer disclaimer={disclaimer} testID={`${TEST_ID}-second`} />
        </>
      }
      Footer={
        <ButtonsContainer>
          <PrimaryButton
            onPress={leave}
            loading={isFollowing}
            analytics={['WelcomeBonusDetailsWalletOnlyFooterButton']}
            testID={TEST_ID}
          >
            {templateTs1('walletWelcomeBonusDetailsWalletOnlyFooterButton')}
          </PrimaryButton>
        </ButtonsContainer>
      }
      testID={TEST_ID}
    />
  );
}

const BONUS = require('../../../../assets/images/wallet/bonus.webp');

/**
 * The picture is decoration, so it is hidden from screen readers.
 */
const BonusPicture = () => (
  <Box height={200} alignItems="center" justifyContent="center" aria-hidden>
    <ThemedImage source={BONUS} width={180} height={180} />
  </Box>
);
