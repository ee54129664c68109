import type { AnalyticsPair } from 'vantu-ui/analytics/AnalyticsContext';
import { InlineLink } from 'vantu-ui/atoms/InlineLink';

interface FooterLinkProps {
  text: string;
  onPress: () => void;
  analytics?: AnalyticsPair;
  weight?: 'bold' | 'regular';
}

/** A link within the small print. */
export const FooterLink = ({ text, weight = 'regular', ...link }: FooterLinkProps) => (
  <InlineLink color="contentTertiary" weight={weight} {...link}>
    {text}
  </InlineLink>
);
