import { useState } from 'react';
import { InlineLink } from 'vantu-ui/atoms/InlineLink';
import { openUrlInBrowser } from 'vantu-ui/browser/openUrlInBrowser';
import {
  ApplicationDeniedPageTemplate,
  DecisionText,
} from '@/components/onboarding/decisionPages/ApplicationDeniedPageTemplate';
import {
  type PresentationConfig,
  presentationOf,
} from '@/components/onboarding/decisionPages/presentation';
import { Partner } from '@/core/products/partner';
import { config } from '@/core/settings/config';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useGetPartner } from '@/domain/onboarding/onboardingProducts';
import { useExitOnboarding } from '@/domain/onboarding/useExitOnboarding';
import { useEnterApp } from '../useEnterApp';
import '../strings';

/** What a denied applicant is told, which is the same for all but the buyers of a card. */
export function useApplicationDeniedPresentationConfig(): PresentationConfig {
  const { partner } = useGetPartner();
  const retail = useRetailDenial();
  const standard = useStandardDenial(partner);
  return partner === Partner.GROVANE_RETAIL ? retail : standard;
}

function useStandardDenial(partner = 'NO_PARTNER') {
  const { exitOnboarding } = useExitOnboarding();
  const [isLeaving, setIsLeaving] = useState(false);
  return presentationOf(ApplicationDeniedPageTemplate, {
    partner,
    title: templateTs1('onboardingApplicationDeniedTitle'),
    subtitle: (
      <>
        <DecisionText testID="onboarding-application-denied-subtitle">
          {templateTs1('onboardingApplicationDeniedSubtitle1')}
        </DecisionText>
        <DecisionText>
          {templateTs1('onboardingApplicationDeniedSubtitle2')}
          <InlineLink
            underline={false}
            accessibilityRole="link"
            onPress={() => openUrlInBrowser(config.HELP_CENTER_APPLICATION_DENIED_URL)}
            testID="application-denied-help-center"
          >
            {templateTs1('helpCenter')}
          </InlineLink>
          {templateTs1('onboardingApplicationDeniedSubtitle3')}
        </DecisionText>
      </>
    ),
    continueText: templateTs1('done'),
    onContinue: () => {
      exitOnboarding();
      // A partner's page may take a moment to close the app.
      setIsLeaving(true);
    },
    ctaLoading: isLeaving,
  });
}

/** The card that was bought works all the same, and so does what the app shows of it. */
function useRetailDenial() {
  const { enterApp, isEntering } = useEnterApp({
    product: 'vantu_banking_lite',
    flow: 'retail',
  });
  return presentationOf(ApplicationDeniedPageTemplate, {
    partner: Partner.GROVANE_RETAIL,
    title: templateTs1('jhookDeniedTitle'),
    subtitle: templateTs1('jhookDeniedSubtitle'),
    continueText: templateTs1('continue'),
    onContinue: enterApp,
    ctaLoading: isEntering,
  });
}
