/** Where the maker's own pages stand. */
export const VANTU_WEBSITE = process.env.EXPO_PUBLIC_WEBSITE_URL ?? 'https://www.vantu.example';
export const TAMLO_WEBSITE =
  process.env.EXPO_PUBLIC_PRODUCT_WEBSITE_URL ?? 'https://www.tamlo.example';
export const HELP_CENTER = process.env.EXPO_PUBLIC_HELP_CENTER_URL ?? 'https://help.vantu.example';
