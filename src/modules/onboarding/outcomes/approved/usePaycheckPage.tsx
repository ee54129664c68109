import { InlineLink } from 'vantu-ui/atoms/InlineLink';
import { Text } from 'vantu-ui/atoms/Text';
import { openUrlInBrowser } from 'vantu-ui/browser/openUrlInBrowser';
import { ApplicationApprovedPageTemplate } from '@/components/onboarding/decisionPages/ApplicationApprovedPageTemplate';
import { valuePropOf } from '@/components/onboarding/decisionPages/OnboardingValuePropRow';
import { presentationOf } from '@/components/onboarding/decisionPages/presentation';
import type { Partner } from '@/core/products/partner';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useTextWithPasscode } from './useTextWithPasscode';
import { useWelcomeTitle } from './useWelcomeTitle';
import '../strings';

interface Page {
  partner: Partner;
  subtitle: string;
  earlyPay: string;
  /** Tells how the partner's people get their pay into the account. */
  directDepositUrl: string;
  onContinue: () => void;
}

/** Welcomes those whom a partner pays, which the account is for. */
export function usePaycheckPage(page: Page) {
  return presentationOf(ApplicationApprovedPageTemplate, {
    partner: page.partner,
    title: useWelcomeTitle('onboardingApprovedTitle'),
    subtitle: useTextWithPasscode(page.subtitle),
    valueProps: [
      valuePropOf('GenericCalendar', page.earlyPay),
      valuePropOf('GenericNoFees', templateTs1('noMonthlyFeesValueProp')),
    ],
    content: (
      <Text variant="title-s-regular" textAlign="center">
        <InlineLink
          accessibilityRole="link"
          onPress={() => openUrlInBrowser(page.directDepositUrl)}
          testID="direct-deposit-help"
        >
          {templateTs1('getPaidHereLink')}
        </InlineLink>
      </Text>
    ),
    continueText: templateTs1('continue'),
    onContinue: page.onContinue,
  });
}
