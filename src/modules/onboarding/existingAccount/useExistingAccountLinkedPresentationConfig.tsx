/*
 * Picks the page that a customer sees once the accounts are connected. The two Grovane partners
 * have their own texts on a template declared below; any other partner, or none, gets the standard
 * confirmation. Both kinds of page leave through useLeaveWithAccount, so the partner changes the
 * words and the layout but not what the button does.
 */
import { Box } from 'vantu-ui/atoms/Box';
import { InformationWithFooterTemplate } from 'vantu-ui/templates/InformationWithFooterTemplate';
import { Illustration } from '@/components/onboarding/decisionPages/Illustration';
import {
  OnboardingValuePropRow,
  type ValueProp,
  valuePropOf,
} from '@/components/onboarding/decisionPages/OnboardingValuePropRow';
import {
  type PresentationConfig,
  presentationOf,
} from '@/components/onboarding/decisionPages/presentation';
import { Partner } from '@/core/products/partner';
import { useGetProfileUserQuery } from '@/core/profile/profileQueries';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useGetPartner } from '@/domain/onboarding/onboardingProducts';
import { useStepTask } from '@/domain/onboarding/useStepTask';
import { ExistingAccountPage, useLeaveWithAccount } from './ExistingAccountPage';
import '../outcomes/strings';
import './strings';

/** What customers are told whom a partner sent, and who had an account: by some partners in words of their own. */
export function useExistingAccountLinkedPresentationConfig(): PresentationConfig {
  const { partner } = useGetPartner();
  const { data: profile } = useGetProfileUserQuery();
  // Undefined until the profile has loaded, so an associate may first see the general title, which
  // gives way to the one with the name when it arrives.
  const firstName = profile?.first_name;
  const pages: Partial<Record<Partner, PresentationConfig>> = {
    [Partner.GROVANE_SHOPPER]: presentationOf(ExistingAccountLinkedPageTemplate, {
      partner: Partner.GROVANE_SHOPPER,
      title: templateTs1('shopperExistingAccountLinkedTitle'),
      continueText: templateTs1('shopperExistingAccountLinkedContinueText'),
    }),
    [Partner.GROVANE_ASSOCIATE]: presentationOf(ExistingAccountLinkedPageTemplate, {
      partner: Partner.GROVANE_ASSOCIATE,
      title: firstName
        ? templateTs1('associateExistingAccountLinkedTitle', { firstName })
        : templateTs1('existingAccountLinkedTitle'),
      subtitle: templateTs1('associateExistingAccountLinkedSubtitle'),
      valueProps: [
        valuePropOf('GenericDownload', templateTs1('associateOnboardingSuccessValueProp1')),
        valuePropOf('GenericCalendar', templateTs1('associateOnboardingSuccessValueProp2')),
        valuePropOf('GenericNoFees', templateTs1('noMonthlyFeesValueProp')),
      ],
      continueText: templateTs1('associateExistingAccountLinkedContinueText'),
    }),
  };
  const standard = presentationOf(ExistingAccountPage, {
    icon: 'GenericCheck',
    title: templateTs1('existingAccountLinkedTitle'),
    subtitle: templateTs1('existingAccountLinkedSubtitle'),
  });
  // Two cases end in the standard page: no partner is known, or the partner has no entry in pages.
  return (partner && pages[partner]) ?? standard;
}

interface Props {
  /** Names the page in tests. */
  partner: Partner;
  title: string;
  subtitle?: string;
  /**
   * Shoppers have none, and the template then gets no content at all instead of an empty box with
   * a margin.
   */
  valueProps?: ValueProp[];
  continueText: string;
}

/**
 * Only title and subtitle remain in page and are spread onto the template. The partner goes into
 * the testID, which keeps the pages of the two partners apart.
 */
function ExistingAccountLinkedPageTemplate({ partner, valueProps, continueText, ...page }: Props) {
  // Called in the page, so its loading flag belongs to this button and not to the skip button of
  // the surrounding screen.
  const [leave, isLeaving] = useStepTask(useLeaveWithAccount());
  return (
    <InformationWithFooterTemplate
      {...page}
      image={<Illustration name="approved" />}
      content={
        valueProps ? (
          <Box marginTop="l">
            <OnboardingValuePropRow valueProps={valueProps} />
          </Box>
        ) : undefined
      }
      makeFooterSticky
      buttonText={continueText}
      buttonOnPress={leave}
      ctaLoading={isLeaving}
      testID={`${partner}-existing-account-linked`}
    />
  );
}
