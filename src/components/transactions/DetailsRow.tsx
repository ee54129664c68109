import type { AnalyticsPair } from 'vantu-ui/analytics/AnalyticsContext';
import { DetailsCell } from 'vantu-ui/molecules/cells/DetailsCell';

export type DetailsRowItem = {
  title: string;
  subtitle: string;
  onPress?: () => void;
  analytics?: AnalyticsPair;
  testID: string;
};

type DetailsRowProps = DetailsRowItem & { borderBottom?: boolean };

/** A label over its value, which is never cut short. */
export const DetailsRow = ({ title, subtitle, ...cell }: DetailsRowProps) => (
  <DetailsCell
    leftColumnPrimaryLabel={title}
    leftColumnSecondaryLabel={subtitle}
    multilineSecondaryLabel
    chevron={cell.onPress !== undefined}
    {...cell}
  />
);

/** A value that is missing makes no row. */
export const rowOf = (name: string, title: string, subtitle?: string): DetailsRowItem[] =>
  subtitle ? [{ title, subtitle, testID: `transaction-details-${name}` }] : [];
