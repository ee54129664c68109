import { useWindowDimensions } from 'react-native';
import { Box, type BoxProps } from 'vantu-ui/atoms/Box';
import { Divider } from 'vantu-ui/atoms/Divider';
import { Text } from 'vantu-ui/atoms/Text';
import { useIsEnlarged } from 'vantu-ui/hooks/useIsEnlarged';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { formatCurrency } from 'vantu-ui/molecules/currency/formatCurrency';
import { Row, type RowData } from 'vantu-ui/molecules/Row';
import { SectionTitle } from 'vantu-ui/molecules/SectionTitle';
import type { ColorKey } from 'vantu-ui/theme/colors';
import type { TextVariant } from 'vantu-ui/theme/typography';
import { templateTs1 } from '@/core/strings/templateTs1';
import { PerformanceLabel } from '../PerformanceLabel';
import './strings';

interface AssetRibbonProps {
  valueLabel: string;
  /** Dollars. */
  value: number;
  valueSubLabel?: string;
  changeLabel: string;
  /** Dollars, where it is known. */
  change?: number;
  /** The same in percent, with its sign. */
  changeSubLabel?: number;
  labelColor?: ColorKey;
  testID?: string;
}

interface AssetPerformanceProps extends AssetRibbonProps, Omit<BoxProps, 'testID'> {
  sectionTitle: string;
  rowData: RowData[];
  isLoading?: boolean;
}

/** What the customer has of one asset, and what became of the money. */
export function AssetPerformance(props: AssetPerformanceProps) {
  const {
    sectionTitle,
    valueLabel,
    value,
    valueSubLabel,
    changeLabel,
    change,
    changeSubLabel,
    labelColor,
    rowData,
    isLoading = false,
    ...box
  } = props;
  return (
    <Box {...box}>
      <SectionTitle
        size="big"
        title={sectionTitle}
        skeleton={isLoading}
        testID="asset-perfomance-section-title"
      />
      <Card testID="asset-perfomance-card">
        <AssetRibbon
          valueLabel={valueLabel}
          value={value}
          valueSubLabel={valueSubLabel}
          changeLabel={changeLabel}
          change={change}
          changeSubLabel={changeSubLabel}
          labelColor={labelColor}
          testID="asset-perfomance-ribbon"
        />
        <Divider color="gray400" />
        <Box paddingTop="s" paddingBottom="m" testID="asset-perfomance-info">
          {rowData.map((row) => (
            <Row key={row.label} variant="secondary" skeleton={isLoading} {...row} />
          ))}
        </Box>
      </Card>
    </Box>
  );
}

/** Two figures side by side, or one below the other on an enlarged page: what is there, and what it has gained or lost. */
export function AssetRibbon(props: AssetRibbonProps) {
  const { labelColor = 'accentA', changeSubLabel, testID } = props;
  const value = toAmount(props.value);
  const isBareLoss = !changeSubLabel && Math.round((props.change ?? 0) * 100) < 0;
  const change = `${isBareLoss ? '-' : ''}${toAmount(props.change)}`;
  // Of one size, so that neither looks like more than it is.
  const longest = Math.max(value.length, change.length);
  const { width } = useWindowDimensions();
  const isEnlarged = useIsEnlarged();
  const look = { labelColor, variant: variantFor(longest, isEnlarged ? 2 * width : width) };
  return (
    <Box
      flexDirection={isEnlarged ? 'column' : 'row'}
      gap={isEnlarged ? 's' : undefined}
      paddingVertical="s"
      paddingHorizontal="m"
      testID={testID}
    >
      <RibbonFigure label={props.valueLabel} amount={value} {...look}>
        {props.valueSubLabel ? (
          <Text variant="title-s-medium" color="contentSecondary" textAlign="center">
            {props.valueSubLabel}
          </Text>
        ) : null}
      </RibbonFigure>
      {isEnlarged ? null : (
        <Box
          width={1}
          height={36}
          alignSelf="center"
          marginHorizontal="xs"
          backgroundColor="gray400"
        />
      )}
      <RibbonFigure label={props.changeLabel} amount={change} {...look}>
        {changeSubLabel ? (
          <PerformanceLabel
            performance={changeSubLabel}
            primaryTextVariant="title-s-bold"
            primaryColorPositive="green"
            primaryColorNegative="red"
            iconColorPositive="green"
            iconColorNegative="red"
            marginTop="none"
          />
        ) : null}
      </RibbonFigure>
    </Box>
  );
}

interface RibbonFigureProps {
  label: string;
  amount: string;
  labelColor: ColorKey;
  variant: TextVariant;
  children: React.ReactNode;
}

/** An amount bears no sign: whether it was gained or lost stands below it, where the percentage is known. */
const toAmount = (value?: number) =>
  value === undefined ? templateTs1('currencyDefaultValue') : `$${formatCurrency({ value })}`;

const RibbonFigure = (props: RibbonFigureProps) => (
  <Box flex={1} alignItems="center">
    <Text variant="eyebrow-micro-semibold" color={props.labelColor} textAlign="center">
      {props.label}
    </Text>
    <Text variant={props.variant} color="contentPrimary" numberOfLines={1} adjustsFontSizeToFit>
      {props.amount}
    </Text>
    {props.children}
  </Box>
);

/** How many characters of an amount find room in half a card on a phone of this width. */
const PHONE_WIDTH = 360;
const ROOM: [length: number, variant: TextVariant][] = [
  [6, 'title-3x-bold'],
  [7, 'title-xxl-bold'],
  [10, 'title-xl-bold'],
  [12, 'title-l-bold'],
];

/** An amount that is cut short is another one. */
const variantFor = (length: number, windowWidth: number): TextVariant =>
  ROOM.find(([room]) => length <= room * Math.min(1, windowWidth / PHONE_WIDTH))?.[1] ??
  'title-s-bold';
