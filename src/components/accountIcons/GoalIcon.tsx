/*
 * Turns the icon and colour ids stored with a savings goal into a drawn icon, and holds the tables
 * behind those ids. The four colour tables share the keys colorA to colorF, so one stored id picks
 * matching icon, confetti, well and border colours. The look-ups give the default for a missing id
 * and undefined for an unknown one; GoalIcon then falls back to the target picture but passes an
 * undefined colour on. IconData and ColorData list the same tables as choices, and
 * findDataIndexOrDefault finds an id's position in such a list, or 0.
 */
import { VANTUIcon, type VANTUIconProps } from 'vantu-ui/atoms/VANTUIcon';
import type { IconName } from 'vantu-ui/icons/icons';
import type { ConfettiType } from 'vantu-ui/molecules/confetti/confettiAssets';
import type { ColorKey } from 'vantu-ui/theme/colors';
import type { PocketIconConfig } from '@/domain/banking/endpoints';

interface GoalIconProps extends Omit<VANTUIconProps, 'name' | 'color'> {
  config: PocketIconConfig;
}

/** The icon that a customer chose for a savings goal. */
export const GoalIcon = ({ config, ...icon }: GoalIconProps) => (
  <VANTUIcon
    name={getIconFromId(config.icon) ?? iconMapping[defaultIconId]}
    color={getIconColorFromId(config.color)}
    {...icon}
  />
);

/** The pictures for savings goals, in the order in which customers choose from them. */
export const iconMapping = {
  Target: 'GoalsTarget',
  School: 'GoalsSchool',
  Gift: 'GoalsGift',
  Shopping: 'GoalsShopping',
  Car: 'TransactionAutoTransport',
  Home: 'GoalsHome',
  RainyDay: 'GoalsRainyDay',
  Celebrate: 'GoalsCelebrate',
  Repair: 'GoalsServices',
  Dinner: 'GoalsDinner',
  Electronics: 'GoalsElectronics',
  Vacation: 'GoalsVacation',
} as const satisfies Record<string, IconName>;

/** The colours for savings goals: each is a set that goes together. */
export const colorMapping = {
  colorA: 'azure',
  colorB: 'pink',
  colorC: 'yellow',
  colorD: 'mint',
  colorE: 'purple',
  colorF: 'red',
} as const satisfies Record<string, ColorKey>;
/**
 * Differs from colorMapping only in colorD, which is 'green' here and 'mint' there; the override
 * has to follow the spread to win.
 */
export const confettiMapping = {
  ...colorMapping,
  colorD: 'green',
} as const satisfies Record<string, ConfettiType>;
export const circleWellMapping = {
  colorA: 'accentA2XDark',
  colorB: 'accentFDark',
  colorC: 'accentCDark',
  colorD: 'accentBDark',
  colorE: 'accentDDark',
  colorF: 'accentEDark',
} as const satisfies Record<string, ColorKey>;
export const borderMapping = {
  colorA: 'accentALight',
  colorB: 'accentFLight',
  colorC: 'accentCLight',
  colorD: 'accentBLight',
  colorE: 'accentDLight',
  colorF: 'accentELight',
} as const satisfies Record<string, ColorKey>;

/**
 * Both defaults must stay keys of their tables: GoalIcon indexes iconMapping with the first, and
 * the look-ups use them when no id is given.
 */
export const defaultIconId = 'Target';
export const defaultIconColorId = 'colorA';

/**
 * Keeps the order in which the table is written, so the first entry is { id: 'Target', name:
 * 'GoalsTarget', accessibilityLabel: 'Target icon' }.
 */
export const IconData = Object.entries(iconMapping).map(([id, name]) => ({
  id,
  name,
  accessibilityLabel: `${id} icon`,
}));
export const ColorData = Object.entries(colorMapping).map(([id, color]) => ({ id, color }));

/** Ids come from the back end, which may know more of them. */
const makeLookUp =
  <Value,>(mapping: Record<string, Value>, defaultId: string) =>
  (id = defaultId): Value | undefined =>
    Object.hasOwn(mapping, id) ? mapping[id] : undefined;

export const getIconFromId = makeLookUp<IconName>(iconMapping, defaultIconId);
/**
 * No id gives 'azure', by way of colorA, but an unknown id such as 'colorZ' gives undefined.
 */
export const getIconColorFromId = makeLookUp<ColorKey>(colorMapping, defaultIconColorId);
export const getConfettiColorFromId = makeLookUp<ConfettiType>(confettiMapping, defaultIconColorId);
export const getCircleWellColorFromId = makeLookUp<ColorKey>(circleWellMapping, defaultIconColorId);
export const getBorderColorFromId = makeLookUp<ColorKey>(borderMapping, defaultIconColorId);

/** Where a list of choices stands when it opens. */
export const findDataIndexOrDefault = (data: { id: string }[], id?: string): number =>
  Math.max(
    data.findIndex((each) => each.id === id),
    0,
  );
