/*
 * Lays out list rows, dividers, circle wells, headers, a card title and a loading section with
 * fixed content. Nothing here holds state, and the press handlers do nothing. One set of loan rows
 * is passed to three row lists, so their normal, secondary and skeleton forms can be compared on
 * equal data, and one icon element is reused in the wells and a header.
 */
import { Box } from 'vantu-ui/atoms/Box';
import { Divider } from 'vantu-ui/atoms/Divider';
import { Link } from 'vantu-ui/atoms/Link';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { CircleWell, RoundSkeleton } from 'vantu-ui/molecules/CircleWell';
import { CardTitle } from 'vantu-ui/molecules/cards/CardTitle';
import { Header } from 'vantu-ui/molecules/Header';
import { RowList } from 'vantu-ui/molecules/Row';
import { CardSectionSkeleton } from 'vantu-ui/templates/CardSectionSkeleton';
import { GallerySample } from './GallerySample';

/**
 * Each row tries another case: a plain value, a label too long for its line, a highlight in the
 * default colour, a highlight with its own text colour, and a node in place of a value. A change
 * here shows up in all three row lists.
 */
const LOAN = [
  { label: 'Amount', value: '$1,250.00' },
  { label: 'A label much too long for the line it has to share with its value', value: '24.99%' },
  { label: 'Status', value: 'On time', highlight: true },
  { label: 'Offer', value: 'New', highlight: true, highlightTextColor: 'accentG' },
  { label: 'Documents', RightNode: <Link label="View" onPress={() => {}} /> },
] as const;

/**
 * A React element is only a description, so one constant can be placed in several parents at once,
 * and each place gets its own mounted icon.
 */
const icon = <VANTUIcon name="GenericCheck" size="m" color="contentPrimary" />;

/**
 * Some samples leave parts out on purpose: the smallest well has no icon, the cancelled header has
 * no eyebrow or subheader, and the skeleton header has no title. Giving them content would lose
 * those cases.
 */
export const GalleryRows = () => (
  <>
    <GallerySample label="Rows">
      <RowList data={LOAN} />
      <Divider />
      <RowList data={LOAN} variant="secondary" />
      <Divider color="contentDisabled" />
      <RowList data={LOAN} skeleton />
    </GallerySample>
    <GallerySample label="Dividers">
      <Box flexDirection="row" alignItems="center" gap="m">
        <Divider length={36} color="gray400" />
        <Divider horizontal={false} length={36} color="gray400" />
      </Box>
    </GallerySample>
    <GallerySample label="Circle wells">
      <Box flexDirection="row" alignItems="center" gap="s">
        <CircleWell color="productLoansDark">{icon}</CircleWell>
        <CircleWell
          color="backgroundTertiary"
          border={{ borderColor: 'primaryA' }}
          borderWidth={1}
          size="xxl"
        >
          {icon}
        </CircleWell>
        <CircleWell color={{ colors: ['accentA', 'productInvestDark'] }} size="huge">
          {icon}
        </CircleWell>
        <CircleWell color="accentE" size="xxs" />
        <RoundSkeleton size="huge" />
      </Box>
    </GallerySample>
    <GallerySample label="Headers">
      <Header
        eyebrow="Corner Grocery"
        title="$1,234,567.89"
        subheader="October 12, 2:14 PM"
        rightNode={<CircleWell color="productCashDark">{icon}</CircleWell>}
        border
      />
      <Header italic eyebrow="Pending" title="$4.50" subheader="Arrives tomorrow" border />
      <Header titleVariant="corvel" titleLineThrough title="Cancelled transfer" border />
      <Header skeleton rightNode={<RoundSkeleton />} />
    </GallerySample>
    <GallerySample label="Card title">
      <CardTitle title="Accounts" link="See all" itemCount={3} onPress={() => {}} />
    </GallerySample>
    <GallerySample label="Loading section">
      <CardSectionSkeleton numberOfCells={3} marginBottom="s" testID="loading" />
    </GallerySample>
  </>
);
