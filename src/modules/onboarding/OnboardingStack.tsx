import { StackActions } from '@react-navigation/native';
import type { ComponentType } from 'react';
import { ApplicationStack, type Place } from '@/components/onboarding/ApplicationStack';
import { ProductLogos } from '@/core/header/ProductLogos';
import { CreditScoreTitle } from '@/core/header/productTitles';
import { setStackScreens } from '@/core/navigation/hasRoute';
import { selectProductIntent } from '@/core/onboarding/onboardingSelectors';
import { isPosLoanInStoreFlow, Partner } from '@/core/products/partner';
import { PRODUCT_TYPES } from '@/core/products/productTypes';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useGetPartner } from '@/domain/onboarding/onboardingProducts';
import { useExitOnboarding } from '@/domain/onboarding/useExitOnboarding';
import { activateCardScreens } from './activateCard/screens';
import { existingAccountScreens } from './existingAccount/screens';
import { frontDoorScreens } from './frontDoor/screens';
import { kycScreens } from './kyc/screens';
import { outcomeScreens } from './outcomes/screens';
import { quilletScreens } from './quillet/screens';
import { signUpScreens } from './signUp/screens';
import type { OnboardingScreens } from './stack/screens';
import { useOnboardingClearWebSessionOnUnload } from './stack/useOnboardingClearWebSessionOnUnload';
import { useOnboardingGoBack } from './stack/useOnboardingGoBack';
import {
  useIsNewFrontDoorPresentationEnabled,
  useOnboardingHeader,
} from './stack/useOnboardingHeader';
import { walletScreens } from './wallet/screens';
import '@/components/onboarding/strings';
import './strings';

/** The first one is where an onboarding begins that no link leads further. */
const screens: OnboardingScreens = {
  ...signUpScreens,
  ...frontDoorScreens,
  ...kycScreens,
  ...outcomeScreens,
  ...activateCardScreens,
  ...quilletScreens,
  ...existingAccountScreens,
  ...walletScreens,
};

/** The stacks of products that have an onboarding of their own, by their route names. */
type ProductStacks = Record<string, ComponentType>;

/** From the phone number to the outcome of an application, with the products' own onboardings. */
export function makeOnboardingStack(products: ProductStacks, productPages: OnboardingScreens = {}) {
  const stacks = Object.entries(products).map(([name, component]) => [
    name,
    { component, header: 'own' },
  ]);
  const pages: OnboardingScreens = {
    ...screens,
    ...productPages,
    ...Object.fromEntries(stacks),
  };
  for (const stack of ['Onboarding', 'InAppOnboarding']) setStackScreens(stack, Object.keys(pages));
  return () => <OnboardingStack pages={pages} />;
}

/** Its headers follow the partner and the product that the customer came for. */
function OnboardingStack({ pages }: { pages: OnboardingScreens }) {
  const { partner } = useGetPartner();
  const productIntent = useAppSelector(selectProductIntent);
  const { onboardingHeaderTitle: Title, beforeFrontdoorHeaderTitle: EarlyTitle } =
    useOnboardingHeader();
  const { exitOnboarding, showOnboardingExitSpeedbump } = useExitOnboarding();
  const isNewFrontDoor = useIsNewFrontDoorPresentationEnabled();
  const { goBack } = useOnboardingGoBack();
  useOnboardingClearWebSessionOnUnload();

  const isFromDesk = partner === Partner.GROVANE_MONEY_SERVICES;
  const leave = () => exitOnboarding();
  const ask = ({ navigation }: Place) => {
    if (isFromDesk) navigation.navigate('QuilletOnboardingExitModal');
    else showOnboardingExitSpeedbump({ originatingSource: 'BANKING_ONBOARDING' });
  };
  // Onboarding at a shop's till is left through the shop.
  const hasNoClose = isPosLoanInStoreFlow(partner);
  const early = { title: <EarlyTitle />, hasNoClose };
  const brandMark = <ProductLogos.Vantu testID="vantu-onboarding-header" />;
  const frontDoorColor = isNewFrontDoor ? 'productBrand2ExtraDark' : undefined;
  return (
    <ApplicationStack
      pages={pages}
      title={<Title />}
      backgroundColor="backgroundPrimary"
      goBack={goBack}
      leave={leave}
      ask={ask}
      headers={{
        signUp: {
          ...early,
          backgroundColor: 'backgroundSecondary',
          ...(isFromDesk || productIntent === PRODUCT_TYPES.VANTU_POS_LOAN ? { ask } : { leave }),
        },
        waiting: early,
        beforeProduct: early,
        step: { hasNoClose },
        frontDoor: { title: brandMark, backgroundColor: frontDoorColor },
        frontDoorV2: {
          title: isNewFrontDoor ? templateTs1('frontPorchHeaderTitle') : brandMark,
          backgroundColor: frontDoorColor,
        },
        identityCheck: {
          ask(place) {
            if (partner !== Partner.GROVANE_RETAIL) ask(place);
            else place.navigation.navigate('OnboardingRetailActivateCardSkipIDVModal');
          },
        },
        creditScore: {
          title: <CreditScoreTitle />,
          ask: () =>
            showOnboardingExitSpeedbump({
              product: 'CreditScore',
              subheader: templateTs1('onboardingExitSpeedbumpSubheader'),
            }),
        },
        accountOpen: {
          leave: ({ navigation }) =>
            navigation.dispatch(StackActions.replace('QuilletOnboardingSuccessfulScreen')),
        },
        existingUser: { leave: () => exitOnboarding({ manualStatus: 'EXISTING_USER' }) },
      }}
    />
  );
}
