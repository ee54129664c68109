/*
 * Lays out a scrolling page on the credit score: title and description, a bullet for each band,
 * and a footer. Its words come from the string table, which the import of './strings' fills first.
 */
import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { PageTitle } from 'vantu-ui/molecules/CopyHeader';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

/**
 * Looked up once, when the module loads, so the strings must be registered by then. The order here
 * is the order on screen, and each text is also the key of its row, so no two may be equal.
 */
const BANDS = [
  templateTs1('vantageScore4RangeBelowAverage'),
  templateTs1('vantageScore4RangeAverage'),
  templateTs1('vantageScore4RangeGood'),
  templateTs1('vantageScore4RangeExcellent'),
];

const PLAIN = { variant: 'body-s-regular', color: 'contentSecondary' } as const;

/** What kind of score the app shows, and what it counts as good. */
export const VantageScoreInfoScreen = () => (
  <ScrollLayout testID="credit-insights-vantage-score-info">
    <PageTitle
      title={templateTs1('vantageScore4About')}
      subtitle={templateTs1('vantageScore4Description')}
      testID="credit-insights-vantage-score-info-header"
    />
    <Box gap="m" paddingHorizontal="s">
      <Text {...PLAIN}>{templateTs1('vantageScoreBulletHeader')}</Text>
      <Box gap="xs" testID="vantage-score-bullets">
        {BANDS.map((band, index) => (
          <Box key={band} flexDirection="row" gap="xs" testID={`bullet-${index + 1}`}>
            <Text {...PLAIN}>•</Text>
            <Text {...PLAIN}>{band}</Text>
          </Box>
        ))}
      </Box>
      <Text {...PLAIN} testID="vantage-score-footer">
        {templateTs1('vantageScoreFooter')}
      </Text>
    </Box>
  </ScrollLayout>
);
