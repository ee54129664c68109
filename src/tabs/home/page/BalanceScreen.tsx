import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { HeadingBox } from 'vantu-ui/atoms/HeadingBox';
import { TamloLogo } from 'vantu-ui/atoms/logos';
import { useSafeInsets } from 'vantu-ui/hooks/useSafeInsets';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { LayoutTabBarPaddingBox } from '@/components/tabBar';
import { Extras } from '@/core/boundary/Boundary';
import { useRefetchOrDelay } from '@/core/hooks/useRefetchOrDelay';
import { useScreenFocusTimer } from '@/core/monitoring/useScreenFocusTimer';
import { clearApplication } from '@/core/onboarding/onboardingSlice';
import { useAppDispatch } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { refreshHome } from '@/domain/home/refreshHome';
import { HomeSections } from './HomeSections';
import { useHandleAllLoansCanceled } from './useHandleAllLoansCanceled';
import './strings';

/** The home tab: one card for each product, and what needs the customer's attention. */
export function BalanceScreen() {
  useScreenFocusTimer('Balance');
  useForgetApplication();
  const refresh = useRefetchOrDelay(refreshHome);
  return (
    <ScrollLayout
      header={<HomeHeader />}
      enableRefresh
      onRefresh={refresh}
      safeAreaEdges={['left', 'right']}
      testID="balance-screen"
    >
      <Extras>
        <CanceledLoans />
      </Extras>
      <HomeSections />
      <LayoutTabBarPaddingBox />
    </ScrollLayout>
  );
}

function CanceledLoans() {
  useHandleAllLoansCanceled();
  return null;
}

/** Whoever is at home is through with applying, and an application holds the whole tax id. */
function useForgetApplication() {
  const dispatch = useAppDispatch();
  useFocusEffect(useCallback(() => void dispatch(clearApplication()), [dispatch]));
}

const HomeHeader = () => (
  <HeadingBox
    justifyContent="center"
    height={56}
    paddingHorizontal="gutter"
    style={{ marginTop: useSafeInsets().top }}
    accessibilityLabel={templateTs1('homeTitle')}
  >
    <TamloLogo color="contentPrimary" height={24} />
  </HeadingBox>
);
