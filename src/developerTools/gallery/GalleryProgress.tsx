/*
 * Draws progress rings, gauge bars, segmented rings and timelines from fixed sample data, so their
 * looks can be compared on one page. One piece of state, isHalved, runs through shown() into the
 * single-colour rings and the two enabled gauge bars, which makes their values move when "Halve"
 * is pressed. The segmented rings and the timelines do not go through it. A second state unfolds
 * the last timeline. The measured ring prints the numbers behind its arcs next to the drawn arcs,
 * using the same geometry for both.
 */
import { useState } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { Link } from 'vantu-ui/atoms/Link';
import { Text } from 'vantu-ui/atoms/Text';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { CircularProgress } from 'vantu-ui/molecules/progress/CircularProgress';
import {
  CircularSegmentProgress,
  RingArcView,
} from 'vantu-ui/molecules/progress/CircularSegmentProgress';
import { GradientGaugeBar } from 'vantu-ui/molecules/progress/GradientGaugeBar';
import {
  type RingArc,
  type RingGeometry,
  ringArcs,
  ringGeometry,
} from 'vantu-ui/molecules/progress/ringArcs';
import { Timeline, TimelineExpandable } from 'vantu-ui/molecules/timeline/Timeline';
import { GallerySample } from './GallerySample';

/**
 * Turns two shares into three segments that add up to a full ring, with the last one taking what
 * is left. For example split(0.3, 0.3) leaves about 0.4 for the background colour, and split(0.75,
 * 0.25) leaves 0. The two arguments must not add up to more than 1, or the last share becomes
 * negative.
 */
const split = (spend: number, save: number) =>
  [
    { color: 'productCashPrimary', progress: spend },
    { color: 'productCashExtraLight', progress: save },
    { color: 'backgroundQuaternary', progress: 1 - spend - save },
  ] as const;

/**
 * Covers a full ring with no rest, a very thin first segment, a ring with a visible rest, and an
 * empty one where the rest is 1. The joined shares serve as React keys below, so two entries with
 * equal numbers would clash.
 */
const SPLITS = [split(0.75, 0.25), split(0.01, 0.99), split(0.3, 0.3), split(0, 0)] as const;
/**
 * Computed once, because the measured sample needs the same geometry twice: to derive the arcs and
 * to draw them. Arcs derived from another size would not fit the ring they are drawn on.
 */
const RING = ringGeometry(56);
/**
 * Runs from almost nothing to past full: 1.5 shows how a ring handles a share above 1, and halving
 * brings it back to 0.75. The values also serve as keys and test IDs, so they must stay distinct.
 */
const SHARES = [0.0001, 0.12, 0.5, 0.78, 1, 1.5];

/**
 * Mixes the cases a timeline item can have: with an icon, without icon or subheader but with a
 * header that may wrap, and pending. The const assertion keeps icon names as literals instead of
 * widening them to string.
 */
const STEPS = [
  { header: 'Ordered', subheader: 'October 2', icon: 'GenericCheck' },
  { header: 'Shipped', subheader: 'October 4', icon: 'GenericCheck' },
  { header: 'On its way to a very long address in a town far away', isHeaderMultiLine: true },
  { header: 'Delivered', subheader: 'Expected on October 9', isPending: true },
] as const;

/**
 * The items carry no press handler here; one is added to each copy when the timeline is rendered.
 * The second item overrides the icon and well colours, while the others leave both to the
 * component.
 */
const ACTIVITY = [
  { header: 'October 1', subheader: 'Payment of $25.00', icon: 'GenericCheck', chevron: true },
  {
    header: 'September 1',
    subheader: 'Payment declined',
    icon: 'GenericClose',
    iconColor: 'white',
    wellColor: 'accentEDark',
  },
  { header: 'August 1', subheader: 'Payment of $25.00', icon: 'GenericCheck' },
  { header: 'July 1', subheader: 'Loan started', icon: 'GenericCheck' },
] as const;

export function GalleryProgress() {
  // Halving is a toggle over the constants and never changes them, so a second press brings back
  // the exact starting values.
  const [isHalved, setIsHalved] = useState(false);
  // Only ever set to true, so once unfolded the activity stays open until this component is
  // unmounted.
  const [isExpanded, setIsExpanded] = useState(false);
  // Maps a sample share to the one on display: 0.9 becomes 0.45 while halved, and 1.5 becomes
  // 0.75. The texts beside the gauges are fixed and do not follow it.
  const shown = (share: number) => (isHalved ? share / 2 : share);
  // Ring keys and test IDs use the original share, not the halved one. React therefore keeps the
  // same ring mounted and only passes it a new progress; a key made from shown(share) would
  // remount the ring instead and lose any transition between the two values.
  return (
    <>
      <Link label="Halve" onPress={() => setIsHalved(!isHalved)} testID="halve" />
      <GallerySample label="Rings">
        <Box flexDirection="row" alignItems="center" gap="s">
          {SHARES.map((share) => (
            <CircularProgress key={share} progress={shown(share)} testID={`ring-${share}`} />
          ))}
        </Box>
        <Box flexDirection="row" alignItems="center" gap="s">
          <CircularProgress
            progress={shown(0.6)}
            size="withoutContainer"
            color="productCashPrimary"
            showShadow
          >
            <VANTUIcon name="GenericCheck" size="l" />
          </CircularProgress>
          <CircularProgress progress={shown(0.66)} size="huge" color="productLoansPrimary" />
        </Box>
      </GallerySample>
      <GallerySample label="Scales with a mark">
        <GradientGaugeBar
          colors="creditScorePaymentHistory"
          indicatorPosition={shown(0.9)}
          headerText="98%"
          subheaderText="paid on time"
          testID="gauge-bar"
        />
        <GradientGaugeBar
          variant="small"
          colors="creditScoreUsage"
          indicatorPosition={shown(0.3)}
          headerText="30%"
          testID="small-gauge-bar"
        />
        <GradientGaugeBar
          colors="creditScoreAge"
          indicatorPosition={0}
          disabled
          testID="disabled-gauge-bar"
        />
      </GallerySample>
      <GallerySample label="Rings of several colours">
        <Box flexDirection="row" alignItems="center" gap="s">
          {SPLITS.map((segments) => (
            <CircularSegmentProgress
              key={segments.map(({ progress }) => progress).join()}
              segments={segments}
              size="xxl"
            />
          ))}
          <CircularSegmentProgress segments={SPLITS[0]} radius={18} />
        </Box>
      </GallerySample>
      <GallerySample label="A ring of several colours, measured">
        <CircularSegmentProgressTestModule {...RING} segments={ringArcs(SPLITS[0], RING)} />
      </GallerySample>
      <GallerySample label="Timeline">
        <Timeline items={STEPS} completeColor="productCreditCardPrimary" testID="steps" />
        <Timeline items={STEPS} timelineHeight="m" />
      </GallerySample>
      <GallerySample label="Timeline that unfolds">
        <TimelineExpandable
          items={ACTIVITY.map((item) => ({ ...item, onPress: () => {} }))}
          linkText="Show all activity"
          isExpanded={isExpanded}
          onShowToggle={() => setIsExpanded(true)}
          completeColor="productLoansPrimary"
          product="Loans"
          testID="activity"
        />
      </GallerySample>
    </>
  );
}

/**
 * Joins the ring's geometry and its arcs in one flat set of props, which lets the caller spread
 * RING straight into it.
 */
type TestModuleProps = RingGeometry & { segments: RingArc[] };

/** The measures of a ring of several colours, and each of its arcs by itself. */
function CircularSegmentProgressTestModule({ segments, ...ring }: TestModuleProps) {
  // The rest pattern has already gathered everything but the segments into ring, so the same
  // object supplies the printed numbers and is handed whole to RingArcView.
  const { halfCircle, radius, circleCircumference, rotation } = ring;
  // Arc ids are keys in two separate lists, so they must be unique within segments. The total
  // starts from 0 and would read 0 for an empty list. The printed portion is the circumference
  // minus the arc's offset, so an offset equal to the circumference gives 0, and the printed
  // rotation adds the arc's own turn to that of the ring.
  return (
    <Box>
      <Measure name="halfCircle" value={halfCircle} />
      <Measure name="radius" value={radius} />
      <Measure name="circleCircumference" value={circleCircumference} />
      {segments.map(({ id, progress }) => (
        <Text key={id} variant="body-xs-regular">
          {progress}
        </Text>
      ))}
      <Measure
        name="total progress"
        value={segments.reduce((total, { progress }) => total + progress, 0)}
      />
      {segments.map((arc) => (
        <Box key={arc.id}>
          <Measure name="progress" value={arc.progress} />
          <Measure name="offset" value={arc.offset} />
          <Measure name="portion of circumference" value={circleCircumference - arc.offset} />
          <Measure name="rotation" value={rotation + arc.rotation} />
          <RingArcView arc={arc} ring={ring} />
        </Box>
      ))}
    </Box>
  );
}

/**
 * Name and value go into one template string, so each measure is a single text such as "radius:
 * 20", with the number printed unrounded.
 */
const Measure = ({ name, value }: { name: string; value: number }) => (
  <Text variant="body-xs-regular">{`${name}: ${value}`}</Text>
);
