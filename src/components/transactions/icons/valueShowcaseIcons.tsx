/*
 * Supplies the round reward icons that TransactionIcon picks from. Each exported component binds
 * one entry of LOOKS to the shared ShowcaseIcon, which draws the well and the glyph, so callers
 * choose only the variant and the glyph's test id.
 */
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import type { IconName } from 'vantu-ui/icons/icons';
import { CircleWell } from 'vantu-ui/molecules/CircleWell';
import type { ColorKey } from 'vantu-ui/theme/colors';

type ValueShowcaseIconProps = { variant?: 'cell' | 'filter'; iconTestId?: string };
type Look = { name: IconName; color: ColorKey; wellColor: ColorKey };

/**
 * Only the filter variant changes the well, to size l; cell and no variant at all both give the
 * default size. The glyph stays the same size in either.
 */
const ShowcaseIcon = ({ look, variant, iconTestId }: ValueShowcaseIconProps & { look: Look }) => (
  <CircleWell size={variant === 'filter' ? 'l' : 'default'} color={look.wellColor}>
    <VANTUIcon name={look.name} size="l" color={look.color} testID={iconTestId} />
  </CircleWell>
);

/**
 * Checked against Look while keeping the literal names, so a misspelt icon or colour key fails to
 * compile.
 */
const LOOKS = {
  cashback: { name: 'MoneyMovementCashBack', wellColor: 'green', color: 'greenDark' },
  interests: { name: 'GenericApy', wellColor: 'azure', color: 'azure2XDark' },
  bonuses: { name: 'GenericRewardsBadge', wellColor: 'orange', color: 'orangeDark' },
  roundups: { name: 'MoneyMovementRoundUp', wellColor: 'yellow', color: 'yellowDark' },
} as const satisfies Record<string, Look>;

/** What an account gave its customer, by kind. */
export const CashbackValueShowcaseIcon = (props: ValueShowcaseIconProps) => (
  <ShowcaseIcon look={LOOKS.cashback} {...props} />
);
/**
 * The very same component as for cashback: a change to that look changes both.
 */
export const DebitRewardsValueShowcaseIcon = CashbackValueShowcaseIcon;
export const InterestsValueShowcaseIcon = (props: ValueShowcaseIconProps) => (
  <ShowcaseIcon look={LOOKS.interests} {...props} />
);
export const BonusesValueShowcaseIcon = (props: ValueShowcaseIconProps) => (
  <ShowcaseIcon look={LOOKS.bonuses} {...props} />
);
export const RoundupsValueShowcaseIcon = (props: ValueShowcaseIconProps) => (
  <ShowcaseIcon look={LOOKS.roundups} {...props} />
);
