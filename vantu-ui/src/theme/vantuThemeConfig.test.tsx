/*
 * Checks the assembled theme, partly as plain data and partly through restyle's own variant
 * lookup. The first test walks the tables, notes each string with its path and field, and looks up
 * those that should name a color or a spacing. The others resolve single variants and compare the
 * styles that come out. The last one expects Android's values, so it rests on the platform the
 * test run believes in.
 */
import { createVariant } from '@shopify/restyle';
import { STYLES } from './styles';
import { type Theme, VANTU_THEME_CONFIG as theme } from './vantuThemeConfig';

const dimensions = { width: 412, height: 915 };

/** The style a component gets from a variant table. */
function resolve(themeKey: keyof Theme, variant?: string): Record<string, unknown> {
  const { func } = createVariant({ themeKey, property: 'variant' } as never);
  return func({ variant } as never, { theme, dimensions } as never);
}

/**
 * These hold values or names of their own rather than variant styles, so the walk passes them by.
 */
const NOT_VARIANTS = new Set(['colors', 'gradients', 'colorAccessibilityNames', 'fontFamily']);

function collectTokens(value: unknown, path: string, tokens: [string, string, string][]) {
  if (typeof value !== 'object' || value === null || Array.isArray(value)) return;
  for (const [field, entry] of Object.entries(value)) {
    if (typeof entry === 'string') tokens.push([`${path}.${field}`, field, entry]);
    else collectTokens(entry, `${path}.${field}`, tokens);
  }
}

test('every colour and spacing named in a table exists', () => {
  const tokens: [string, string, string][] = [];
  for (const [key, table] of Object.entries(theme)) {
    if (!NOT_VARIANTS.has(key)) collectTokens(table, key, tokens);
  }
  const unknown = tokens.filter(([, field, token]) => {
    // Must come before the next check, whose pattern ignores case and would match this field too.
    if (/^buttonColor$/.test(field)) return false;
    if (/color$/i.test(field)) return !(token in theme.colors);
    // Only strings get this far, so numeric paddings such as 12 are never looked up.
    return /^(margin|padding|gap|boxGap)/.test(field) && !(token in theme.spacing);
  });
  // Guards against a walk that finds nothing, which would leave `unknown` empty and pass.
  expect(tokens.length).toBeGreaterThan(500);
  expect(unknown).toEqual([]);
});

test('a variant can clear what its defaults set', () => {
  expect(resolve('showcaseSingleCardMiniVariants', 'v2')).not.toHaveProperty('height');
  // `toEqual` treats an undefined key as absent; the `toHaveProperty` check above is the stricter
  // one.
  expect(resolve('columnBox', 'singleCell')).toEqual({ width: 70, justifyContent: 'center' });
  expect(resolve('cellBox', 'centered')).toEqual({
    height: 72,
    justifyContent: 'center',
    alignItems: 'center',
  });
});

test('without a selection the defaults apply', () => {
  expect(resolve('columnLabelsBox')).toEqual({
    height: 50,
    marginTop: 8,
    flexDirection: 'row',
    justifyContent: 'flex-end',
  });
});

test('on Android shadows are an elevation and emoji are small', () => {
  expect(STYLES.styles.shadow).toEqual({ elevation: 20 });
  expect(theme.emojiTextSizes).toEqual({
    big: { fontSize: 26 },
    small: { fontSize: 22, lineHeight: 24 },
  });
  expect(theme.interstitials).toEqual({});
});
