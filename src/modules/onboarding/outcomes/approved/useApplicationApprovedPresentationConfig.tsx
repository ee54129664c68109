import { useEffect } from 'react';
import { ApplicationApprovedPageTemplate } from '@/components/onboarding/decisionPages/ApplicationApprovedPageTemplate';
import { valuePropOf } from '@/components/onboarding/decisionPages/OnboardingValuePropRow';
import {
  type PresentationConfig,
  presentationOf,
} from '@/components/onboarding/decisionPages/presentation';
import { selectSavingPocketApyMaxConstant } from '@/core/api/sharedConstants/sharedConstantsApi';
import { noteProductToCome } from '@/core/enrollments/productsToCome';
import { selectApplicationProductType } from '@/core/onboarding/onboardingSelectors';
import { Partner } from '@/core/products/partner';
import { config } from '@/core/settings/config';
import { useAppSelector } from '@/core/store/hooks';
import { selectSessionUserId } from '@/core/store/slices/sessionSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useGetPartner } from '@/domain/onboarding/onboardingProducts';
import { useExitOnboarding } from '@/domain/onboarding/useExitOnboarding';
import { useEnterApp } from '../useEnterApp';
import { useApplicationApprovedPartnerOrrinPresentationConfig } from './useApplicationApprovedPartnerOrrinPresentationConfig';
import { useApplicationApprovedPartnerShopperPresentationConfig } from './useApplicationApprovedPartnerShopperPresentationConfig';
import { useApplicationApprovedRetailPresentationConfig } from './useApplicationApprovedRetailPresentationConfig';
import { usePaycheckPage } from './usePaycheckPage';
import { useTextWithPasscode } from './useTextWithPasscode';
import { useWelcomeTitle } from './useWelcomeTitle';
import '../strings';

/** How an approved customer is welcomed; those whose partner has no page of its own, like all others. */
export function useApplicationApprovedPresentationConfig(): PresentationConfig {
  const { partner } = useGetPartner();
  const { exitOnboarding } = useExitOnboarding({ partner });
  const product = useIsForCreditBuilder() ? 'vantu_credit_builder' : 'vantu_banking';
  const { enterApp } = useEnterApp({ product, flow: 'organic' });
  const userId = useAppSelector(selectSessionUserId);
  // Whoever leaves and signs in later may get a token that doesn't tell of it yet.
  useEffect(() => {
    if (userId) void noteProductToCome(userId, { product });
  }, [userId, product]);
  const standard = useStandardPage({
    partner,
    onContinue: partner ? () => exitOnboarding() : enterApp,
  });
  const pages: Partial<Record<Partner, PresentationConfig>> = {
    [Partner.GROVANE_RETAIL]: useApplicationApprovedRetailPresentationConfig(),
    [Partner.GROVANE_SHOPPER]: useApplicationApprovedPartnerShopperPresentationConfig(),
    [Partner.GROVANE_ASSOCIATE]: useAssociatePage(() => exitOnboarding()),
    [Partner.GROVANE_TESSEL]: useDriverPage(() => exitOnboarding()),
    [Partner.ORRIN]: useApplicationApprovedPartnerOrrinPresentationConfig(() => exitOnboarding()),
  };
  return (partner && pages[partner]) ?? standard;
}

const useIsForCreditBuilder = () =>
  useAppSelector(selectApplicationProductType) === 'vantu_credit_builder';

type Page = { partner?: Partner; onContinue: () => unknown };

function useStandardPage({ partner, onContinue }: Page) {
  const apy = useAppSelector(selectSavingPocketApyMaxConstant);
  const isForCreditBuilder = useIsForCreditBuilder();
  const subtitle = templateTs1('onboardingApprovedSubtitle');
  const subtitleOnLeaving = useTextWithPasscode(subtitle);
  return presentationOf(ApplicationApprovedPageTemplate, {
    partner: partner ?? 'NO_PARTNER',
    title: useWelcomeTitle('onboardingApprovedTitle'),
    subtitle: partner ? subtitleOnLeaving : subtitle,
    valueProps: isForCreditBuilder
      ? undefined
      : [
          valuePropOf('GenericCalendar', templateTs1('onboardingApprovedEarlyPayValueProp')),
          valuePropOf('GenericNoFees', templateTs1('noMonthlyFeesValueProp')),
          ...(apy
            ? [
                valuePropOf(
                  'MoneyMovementCashBack',
                  templateTs1('onboardingApprovedSavingsValueProp', { apy }),
                ),
              ]
            : []),
        ],
    continueText: templateTs1('continue'),
    onContinue,
  });
}

function useAssociatePage(onContinue: () => void) {
  return presentationOf(ApplicationApprovedPageTemplate, {
    partner: Partner.GROVANE_ASSOCIATE,
    title: useWelcomeTitle('associateOnboardingSuccessTitle'),
    subtitle: useTextWithPasscode(templateTs1('associateOnboardingSuccessSubtitle')),
    valueProps: [
      valuePropOf('GenericDownload', templateTs1('associateOnboardingSuccessValueProp1')),
      valuePropOf('GenericCalendar', templateTs1('associateOnboardingSuccessValueProp2')),
      valuePropOf('GenericNoFees', templateTs1('noMonthlyFeesValueProp')),
    ],
    continueText: templateTs1('associateOnboardingSuccessContinueText'),
    onContinue,
  });
}

const useDriverPage = (onContinue: () => void) =>
  usePaycheckPage({
    partner: Partner.GROVANE_TESSEL,
    subtitle: templateTs1('tesselOnboardingSuccessSubtitle'),
    earlyPay: templateTs1('onboardingApprovedEarlyPayValueProp'),
    directDepositUrl: config.DIRECT_DEPOSIT_GROVANE_TESSEL,
    onContinue,
  });
