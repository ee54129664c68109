import type { AnalyticsPair } from 'vantu-ui/analytics/AnalyticsContext';
import { DetailsCell } from 'vantu-ui/molecules/cells/DetailsCell';

export type DetailsRowItem = {
  title: string;
  subtitle: string | undefined;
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
