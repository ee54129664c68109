/**
 * How dates are written, by a key that names the parts in their order: l(ong) or s(hort), t(ext) or
 * n(umber), and the unit. "lex" makes the day before it ordinal.
 */
export const DATE_PATTERNS = {
  ln_year_ln_month_ln_day: 'yyyy-MM-dd',
  st_month_sn_day: 'MMM d',
  st_month_sn_day_ln_year: 'MMM d, yyyy',
  st_month_sn_day_lex: 'MMM do',
  lt_month_sn_day: 'MMMM d',
  lt_month_sn_day_ln_year: 'MMMM d, yyyy',
  lt_month_sn_day_lex: 'MMMM do',
  lt_month_sn_day_lex_ln_year: 'MMMM do, yyyy',
  sn_day_lex: 'do',
  sn_day_ln_year: 'd, yyyy',
  lt_day: 'EEEE',
  lt_day_lt_month_sn_day_ln_year: 'EEEE, MMMM d, yyyy',
  st_day_st_month_sn_day: 'EEE, MMM d',
  st_day_lt_month_sn_day: 'EEE, MMMM d',
  st_month: 'MMM',
  st_month_ln_year: 'MMM yyyy',
  lt_month_ln_year: 'MMMM yyyy',
  ln_month_ln_day_sn_year: 'MM/dd/yy',
  ln_month_ln_day_ln_year: 'MM/dd/yyyy',
  ln_month_ln_day_ln_year_dashes: 'MM-dd-yyyy',
  l_time: 'h:mm a',
  iso_with_timezone: "yyyy-MM-dd'T'HH:mm:ssXXX",
} as const;

export type DatePatternKey = keyof typeof DATE_PATTERNS;
