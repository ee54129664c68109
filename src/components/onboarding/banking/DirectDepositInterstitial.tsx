import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef } from 'react';
import type { IconName } from 'vantu-ui/icons/icons';
import { FrontDoorSimpleInterstitial } from 'vantu-ui/templates/interstitials/FrontDoorSimpleInterstitial';
import { useLatestRef } from '@/core/hooks/useLatestRef';
import { useOpener } from '@/core/navigation/useOpenRoute';
import { useAppDispatch } from '@/core/store/hooks';
import { disableAppFeatureExperience } from '@/core/store/slices/appSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { BankingDisclosure } from './BankingDisclosure';
import './strings';

interface Props {
  /** The customer hasn't seen the app yet, so there is nothing to go back to. */
  isPostBankingOnboarding?: boolean;
  /** The tab to which the customer returns in the end, where it isn't home. */
  goHomeTab?: 'Discover';
  /** Where the page leads without the set-up, and after it. */
  onDone: () => void;
}

const TEST_ID = 'direct-deposit-interstitial-cross-sell';

const REASONS: [key: string, icon: IconName][] = [
  ['directDepositInterstitialEarly', 'GenericCalendar'],
  ['directDepositInterstitialSafe', 'GenericMoney'],
  ['directDepositInterstitialEasy', 'CashControlDirectDeposit'],
];

/** Tells new customers, once, what it brings to have their pay sent to the account. */
export function DirectDepositInterstitial({ onDone, ...origin }: Props) {
  const openSetUp = useOpenSetUp({ onDone, ...origin });
  useOfferOnce();
  return (
    <FrontDoorSimpleInterstitial
      product="Cash"
      backgroundColor="backgroundPrimary"
      topImageSource={require('../../../../assets/images/crossSell/checkingAccount.webp')}
      topImageHeight={180}
      title={templateTs1('directDepositInterstitialTitle')}
      bulletPlatterItems={REASONS.map(([key, name]) => ({
        id: key,
        testID: `${TEST_ID}-${key}`,
        icon: { name, color: 'productCashPrimary' },
        title: templateTs1(`${key}Title`),
        subtitle: templateTs1(`${key}Subtitle`),
      }))}
      bodyDisclaimer={
        <BankingDisclosure text={templateTs1('directDepositInterstitialDisclosure')} />
      }
      primaryButtonText={templateTs1(openSetUp ? 'directDepositInterstitialButton' : 'continue')}
      primaryButtonAnalytics={['DirectDepositInterstitialCrossSellButton']}
      onPrimaryButtonPress={openSetUp ?? onDone}
      testID={TEST_ID}
    />
  );
}

/** Gives what opens the set-up, which a partner's checkout lacks. Whoever comes back from there is done here. */
function useOpenSetUp({ onDone, isPostBankingOnboarding = false, goHomeTab }: Props) {
  const hasOpened = useRef(false);
  const finish = useLatestRef(onDone);
  const open = useOpener()([
    'MoveMoney',
    {
      screen: 'DirectDeposit',
      params: { isChildFlow: true, isPostBankingOnboarding, goHomeTab },
    },
  ]);
  useFocusEffect(
    useCallback(() => {
      if (hasOpened.current) finish.current();
    }, [finish]),
  );
  return (
    open &&
    (() => {
      hasOpened.current = true;
      open();
    })
  );
}

/** However the customer leaves the page, home needn't show it again. */
function useOfferOnce() {
  const dispatch = useAppDispatch();
  useEffect(() => {
    dispatch(disableAppFeatureExperience({ name: 'ONBOARDING_DD_INTERSTITIAL_CROSS_SELL' }));
  }, [dispatch]);
}
