import { StackActions } from '@react-navigation/native';
import type { ColorKey } from 'vantu-ui/theme/colors';
import { useBooleanFlag } from '@/core/flags/booleanFlags';
import {
  createNavigationCloseButton,
  createNavigationCloseButtonForOnboarding,
} from '@/core/header/headerButtons';
import { type HeaderRendererProps, renderNavigationHeader } from '@/core/header/navigationHeader';
import { ProductLogos } from '@/core/header/ProductLogos';
import { selectProductIntent } from '@/core/onboarding/onboardingSelectors';
import { moveVisitedPagesPositionBack } from '@/core/onboarding/onboardingSlice';
import { Partner } from '@/core/products/partner';
import { PRODUCT_TYPES } from '@/core/products/productTypes';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useGetPartner } from '@/domain/onboarding/onboardingProducts';
import { useExitOnboarding } from '@/domain/onboarding/useExitOnboarding';
import { useOnboardingHeader } from './useOnboardingHeader';
import '../strings';

/**
 * - `signUp`: back and close at once, as nothing is lost yet.
 * - `start`: no way back while something is set up.
 * - `beforeFrontDoor`, `step`: a way back through the pages that were visited.
 * - `frontDoor`, `frontDoorV2`: the choice of a product, with and without a way back.
 * - `ending`: no way back from an outcome; `identityCheck` can be skipped by who has a card already.
 * - `accountOpen`: what is left to do for a new account can be skipped.
 * - `existingUser`: the visit ended with the account that the customer had.
 * - `none`: the screen draws over the one below.
 */
export type OnboardingHeader =
  | 'signUp'
  | 'start'
  | 'beforeFrontDoor'
  | 'step'
  | 'frontDoor'
  | 'frontDoorV2'
  | 'ending'
  | 'identityCheck'
  | 'accountOpen'
  | 'existingUser'
  | 'none';

export const IN_BANKING = { originatingSource: 'BANKING_ONBOARDING' };
/** What a partner's page hears. */
export const EXISTING_USER = { manualStatus: 'EXISTING_USER' };

/** Draws the header of each kind; it follows the partner and the product that the customer came for. */
export function useOnboardingHeaders(): Record<
  OnboardingHeader,
  (props: HeaderRendererProps) => React.ReactNode
> {
  const { partner } = useGetPartner();
  const productIntent = useAppSelector(selectProductIntent);
  const { onboardingHeaderTitle, beforeFrontdoorHeaderTitle } = useOnboardingHeader();
  const { exitOnboarding, showOnboardingExitSpeedbump } = useExitOnboarding();
  const { goBack } = useOnboardingGoBack();
  const isNewFrontDoor = useIsNewFrontDoorPresentationEnabled();

  const isFromDesk = partner === Partner.GROVANE_MONEY_SERVICES;
  const askBeforeExit =
    ({ navigation }: Pick<HeaderRendererProps, 'navigation'>) =>
    () => {
      if (isFromDesk) navigation.navigate('QuilletOnboardingExitModal');
      else showOnboardingExitSpeedbump(IN_BANKING);
    };
  const close = (onPress: () => void) =>
    createNavigationCloseButtonForOnboarding({ partner, onPress });
  const base = { hideVantuLogo: true };
  const withBack = ({ navigation, route }: HeaderRendererProps) => ({
    canGoBack: !isAfterCode({ navigation, route }),
    goBack: () => goBack({ navigation, route }),
  });
  const frontDoor = (props: HeaderRendererProps) => ({
    ...base,
    backgroundColor: (isNewFrontDoor ? 'productBrand2ExtraDark' : undefined) as
      | ColorKey
      | undefined,
    headerRight: createNavigationCloseButton({ onPress: askBeforeExit(props) }),
  });
  const brandMark = () => <ProductLogos.Vantu testID="vantu-onboarding-header" />;

  return {
    signUp: (props) =>
      renderNavigationHeader({
        ...base,
        headerTitle: beforeFrontdoorHeaderTitle,
        canGoBack: true,
        goBack: props.navigation.goBack,
        headerRight: close(
          isFromDesk || productIntent === PRODUCT_TYPES.VANTU_POS_LOAN
            ? askBeforeExit(props)
            : () => exitOnboarding(),
        ),
        backgroundColor: 'backgroundSecondary',
      }),
    start: (props) =>
      renderNavigationHeader({
        ...base,
        headerTitle: beforeFrontdoorHeaderTitle,
        canGoBack: false,
        headerRight: close(askBeforeExit(props)),
      }),
    beforeFrontDoor: (props) =>
      renderNavigationHeader({
        ...base,
        ...withBack(props),
        headerTitle: beforeFrontdoorHeaderTitle,
        headerRight: close(askBeforeExit(props)),
      }),
    step: (props) =>
      renderNavigationHeader({
        ...base,
        ...withBack(props),
        headerTitle: onboardingHeaderTitle,
        headerRight: close(askBeforeExit(props)),
      }),
    frontDoor: (props) =>
      renderNavigationHeader({ ...frontDoor(props), ...withBack(props), headerTitle: brandMark }),
    frontDoorV2: (props) =>
      renderNavigationHeader({
        ...frontDoor(props),
        canGoBack: false,
        ...(isNewFrontDoor
          ? { title: templateTs1('frontPorchHeaderTitle') }
          : { headerTitle: brandMark }),
      }),
    ending: () =>
      renderNavigationHeader({
        ...base,
        canGoBack: false,
        headerTitle: onboardingHeaderTitle,
        headerRight: createNavigationCloseButton({ onPress: () => exitOnboarding() }),
      }),
    identityCheck: (props) =>
      renderNavigationHeader({
        ...base,
        canGoBack: false,
        headerRight: createNavigationCloseButton({
          onPress:
            partner === 'GROVANE_RETAIL'
              ? () => props.navigation.navigate('OnboardingRetailActivateCardSkipIDVModal')
              : askBeforeExit(props),
        }),
      }),
    accountOpen: ({ navigation }) =>
      renderNavigationHeader({
        ...base,
        canGoBack: false,
        headerTitle: onboardingHeaderTitle,
        headerRight: createNavigationCloseButton({
          onPress: () =>
            navigation.dispatch(StackActions.replace('QuilletOnboardingSuccessfulScreen')),
        }),
      }),
    existingUser: () =>
      renderNavigationHeader({
        ...base,
        canGoBack: false,
        headerTitle: onboardingHeaderTitle,
        headerRight: createNavigationCloseButton({ onPress: () => exitOnboarding(EXISTING_USER) }),
      }),
    none: () => null,
  };
}

export type Place = Pick<HeaderRendererProps, 'navigation' | 'route'>;

/** A code works once: there is nothing to go back to. */
export function isAfterCode({ navigation, route }: Place) {
  const { routes } = navigation.getState();
  const index = routes.findIndex(({ key }) => key === route.key);
  return routes[index - 1]?.name === 'CompletePhonePasswordlessOnboardingScreen';
}

const REVIEWS = [
  'OrganicApplicationReviewScreen',
  'PartnerApplicationReviewScreen',
  'QuilletOnboardingReviewScreen',
  'CreditBuilderReviewScreen',
  'CreditScoreOnboardingReviewScreen',
];

/** The way back from a step: one page, or to the review from which the step was opened. */
export function useOnboardingGoBack() {
  const dispatch = useAppDispatch();
  const goBack = ({ navigation, route }: Place) => {
    const isEdit = (route.params as { editMode?: boolean } | undefined)?.editMode;
    if (!isEdit) {
      dispatch(moveVisitedPagesPositionBack());
      navigation.goBack();
      return;
    }
    const { routes } = navigation.getState();
    const review = REVIEWS.find((name) => routes.some((below) => below.name.includes(name)));
    if (review) navigation.popTo(review);
  };
  return { goBack };
}

export const useIsNewFrontDoorPresentationEnabled = (): boolean =>
  useBooleanFlag('new-front-door-presentation') ?? false;
