import { useIsEnlarged } from 'vantu-ui/hooks/useIsEnlarged';
import { Line } from 'vantu-ui/molecules/charts/line/Line';
import { SectionTitle } from 'vantu-ui/molecules/SectionTitle';
import { COLORS } from 'vantu-ui/theme/colors';
import { toDateFormatInLocalTimezone } from '@/core/dates/formatDate';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { ScoreHistory } from '@/domain/creditInsights/endpoints';
import {
  calculateMinMax,
  getModifiedScoreArray,
  getScoreHistoryDateArray,
} from '@/domain/creditInsights/scoreHistory';
import '../strings';

const NO_SCORES: ScoreHistory['scores'] = [];

/** How the score went, with each score under the name of its month. */
export function CreditInsightsChart({ scoreHistory = NO_SCORES }) {
  const isEnlarged = useIsEnlarged();
  const dates = getScoreHistoryDateArray(scoreHistory);
  const scores = getModifiedScoreArray(scoreHistory);
  const scoreOf = new Map(dates.map((date, index) => [date, scores[index]]));
  return (
    <>
      <SectionTitle title={templateTs1('creditHistory')} testID="credit-history" />
      <Line
        color="productCreditScorePrimary"
        smooth={false}
        showSymbol
        connectNulls
        animation={false}
        areaStyle={AREA}
        xAxis={{
          data: dates,
          interval: isEnlarged ? 2 : 0,
          labelMargin: 12,
          rich: LABEL_LOOKS,
          spokenFormatter: (date) => toDateFormatInLocalTimezone(date, 'lt_month_ln_year'),
          // By its day, since the engine counts from the first one in sight.
          formatter: (date) =>
            `{value|${toDateFormatInLocalTimezone(date, 'st_month')}}\n{yValue|${scoreOf.get(date) ?? '–'}}`,
        }}
        yAxis={{ data: scores, labelMargin: 18, ...calculateMinMax(scores) }}
        showYAxisOnXAxis
        showChartXLabels={false}
        showCustomXLabels
        dataZoom={LATEST}
        customGridConfig={GRID}
        chartAccessibilityLabel={templateTs1('creditInsightsChartAccessibilityLabel')}
        testID="credit-insights-chart"
      />
    </>
  );
}

const AREA = {
  color: {
    type: 'linear',
    x: 0,
    y: 0,
    x2: 0,
    y2: 1.1,
    colorStops: [
      { offset: 0, color: COLORS.colors.productCreditBuilderPrimary },
      { offset: 1, color: 'rgba(193, 87, 235, 0)' },
    ],
  },
};

const LABEL_LOOKS = {
  value: { color: 'contentTertiary', textVariant: 'title-xs-medium', fontWeight: '500' },
  yValue: { color: 'contentPrimary', textVariant: 'title-xs-bold', fontWeight: '700' },
} as const;

const LATEST = {
  type: 'inside',
  show: true,
  start: 20,
  end: 100,
  filterMode: 'none',
  zoomLock: true,
  moveOnMouseMove: false,
};

const GRID = { containLabel: true, top: '0', bottom: '0', left: '32', right: '12' };
