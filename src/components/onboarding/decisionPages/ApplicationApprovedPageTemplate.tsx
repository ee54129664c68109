/*
 * Fills the shared footer template for an approved application and guards its button. A press runs
 * through useOneAtATime, shows the button as loading while onContinue is pending, and makes it
 * usable again afterwards, whether that succeeded or threw. Separately, the page reports itself
 * when it mounts and again if the partner changes.
 */
import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import type { TextProps } from 'vantu-ui/atoms/Text';
import { InformationWithFooterTemplate } from 'vantu-ui/templates/InformationWithFooterTemplate';
import { useAnalyticsTrack } from '@/core/analytics/useAnalyticsTrack';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import { Illustration } from './Illustration';
import { OnboardingValuePropRow, type ValueProp } from './OnboardingValuePropRow';

export interface ApplicationApprovedPageProps {
  /** Names the page in reports. */
  partner: string;
  title?: ReactNode;
  subtitle?: ReactNode;
  image?: ReactNode;
  valueProps?: ValueProp[];
  content?: ReactNode;
  continueText?: string;
  /**
   * May return a promise, and the button keeps loading until it settles. Without a callback a
   * press ends at once.
   */
  onContinue?: () => unknown;
  footerDisclaimer?: ReactNode;
  footerDisclaimerAlign?: TextProps['textAlign'];
  legalSubfooter?: ReactNode;
  hideFooterButton?: boolean;
  /** In place of the button, where there is more than one way on. */
  customFooter?: ReactNode;
}

/** Welcomes a customer whose application was approved, and leads on. */
export function ApplicationApprovedPageTemplate(props: ApplicationApprovedPageProps) {
  // What stays in page, such as title, customFooter and hideFooterButton, goes to the template
  // untouched.
  const { partner, image, valueProps, content, continueText, onContinue, ...page } = props;
  useReportPage(partner);
  const [isLeaving, setIsLeaving] = useState(false);
  const runOneAtATime = useOneAtATime();
  const leave = () =>
    runOneAtATime(async () => {
      setIsLeaving(true);
      try {
        await onContinue?.();
      } finally {
        // Whoever couldn't go on may try again.
        setIsLeaving(false);
      }
    });
  return (
    <InformationWithFooterTemplate
      {...page}
      image={image ?? <Illustration name="approved" />}
      content={
        <Box marginTop="l" gap="l">
          {valueProps ? <OnboardingValuePropRow valueProps={valueProps} /> : null}
          {content}
        </Box>
      }
      makeFooterSticky
      buttonText={continueText}
      buttonOnPress={leave}
      ctaLoading={isLeaving}
      testID={`${partner}-application-approved-screen`}
    />
  );
}

function useReportPage(partner: string) {
  const track = useAnalyticsTrack();
  // As an effect event this calls the latest track without being a dependency, so a new track
  // function doesn't report the page again.
  const report = useEffectEvent((name: string) => void track(name));
  useEffect(() => report(`${partner} ApplicationApprovedScreen loaded`), [partner]);
}
