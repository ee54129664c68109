import { useEffect } from 'react';
import { ApplicationStack } from '@/components/onboarding/ApplicationStack';
import { checkingName } from '@/components/onboarding/banking/checkingName';
import { CreditScoreTitle } from '@/core/header/productTitles';
import { HOME_LANDING, landOn } from '@/core/navigation/landOn';
import { selectOnboardingState } from '@/core/onboarding/onboardingSelectors';
import { resetMailingAddress } from '@/core/onboarding/onboardingSlice';
import { useAppDispatch, useAppSelector, useLazySelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { selectCrossSellEntryPoint } from '@/domain/crossSell/entryPoint';
import { REAPPLY_FLOW_TOTAL_STEPS } from '@/domain/crossSell/useStartDDACrossSell';
import {
  exitFromCrossSell,
  exitFromCrossSellDiscover,
  exitFromCrossSellEcom,
  useExitOnboarding,
} from '@/domain/onboarding/useExitOnboarding';
import { NAME_STEP } from './application/screens';
import { crossSellScreens } from './screens';
import { useDDACrossSellExitCleanup } from './stack/useDDACrossSellExitCleanup';
import '@/components/onboarding/strings';
import '@/core/products/productStrings';

/** Offers customers of another product a checking account, and opens it. */
export function CrossSellStack() {
  const dispatch = useAppDispatch();
  const getEntryPoint = useLazySelector(selectCrossSellEntryPoint);
  const { totalSteps } = useAppSelector(selectOnboardingState);
  const { exitOnboarding, showOnboardingExitSpeedbump } = useExitOnboarding();
  const endOffer = useDDACrossSellExitCleanup();
  useEffect(() => endOffer, [endOffer]);
  const backgroundColor = 'backgroundPrimary';
  return (
    <ApplicationStack
      pages={crossSellScreens}
      name={checkingName({
        skippedSteps: totalSteps === REAPPLY_FLOW_TOTAL_STEPS ? [] : [NAME_STEP],
        totalSteps,
        testID: 'banking-crosssell-progress-bar',
      })}
      goBack={({ navigation }) => {
        // Another one may be chosen on the way back.
        dispatch(resetMailingAddress());
        navigation.goBack();
      }}
      leave={() => exitOnboarding()}
      ask={(_, { keepsNothing }) =>
        showOnboardingExitSpeedbump({
          product: 'Cash',
          header: templateTs1('onboardingExitSpeedbumpHeader'),
          subheader: templateTs1(
            keepsNothing
              ? 'onboardingExitSpeedbumpPreAuthSubheader'
              : 'onboardingExitSpeedbumpPostAuthSubheader',
          ),
        })
      }
      headers={{
        offer: {
          backgroundColor,
          leave({ navigation }) {
            const entryPoint = getEntryPoint();
            if (entryPoint?.trigger === 'TAMLO_ECOM') exitFromCrossSellEcom(navigation);
            else exitFromCrossSell(navigation, entryPoint);
          },
        },
        creditBuilder: {
          title: templateTs1('creditBuilder'),
          backgroundColor,
          leave({ navigation, route }) {
            const params = route.params as { returnToScreen?: string } | undefined;
            if (params?.returnToScreen === 'CreditInsights') navigation.goBack();
            else exitFromCrossSellDiscover(navigation);
          },
        },
        creditScore: {
          title: <CreditScoreTitle />,
          backgroundColor,
          hasNoClose: true,
        },
        nextOffer: {
          backgroundColor,
          leave: ({ navigation }) => landOn(navigation, HOME_LANDING),
        },
      }}
      closeEvent={(page) => `${page}X`}
    />
  );
}
