import { STAND_IN_PATHS } from '@/core/api/constants/standInPaths';
import { standInUrl } from './standInUrl';

/** The back ends and outside services the app asks for data. */
export const serviceSettings = {
  VANTU_ZARROW_API_URL: process.env.EXPO_PUBLIC_ZARROW_API_URL ?? 'https://zarrow.vantu.example',
  VANTU_HALDEN_API_URL: process.env.EXPO_PUBLIC_HALDEN_API_URL ?? 'https://halden.vantu.example',
  VANTU_CREWLINE_API_URL:
    process.env.EXPO_PUBLIC_CREWLINE_API_URL ?? 'https://crewline.vantu.example',

  MAPS_API_URL:
    standInUrl(STAND_IN_PATHS.PLACES) ??
    process.env.EXPO_PUBLIC_MAPS_API_URL ??
    'https://maps.vantu.example/api',
  GOOGLE_API_KEY: process.env.EXPO_PUBLIC_GOOGLE_API_KEY ?? '',

  CONTENTFUL_BASE_URL:
    standInUrl(STAND_IN_PATHS.CONTENT) ??
    process.env.EXPO_PUBLIC_CONTENTFUL_BASE_URL ??
    'https://content.vantu.example',
  CONTENTFUL_SPACE_ID: process.env.EXPO_PUBLIC_CONTENTFUL_SPACE_ID ?? 'tamlo',
  CONTENTFUL_ENVIRONMENT: process.env.EXPO_PUBLIC_CONTENTFUL_ENVIRONMENT ?? 'master',
  CONTENTFUL_ACCESS_TOKEN: process.env.EXPO_PUBLIC_CONTENTFUL_ACCESS_TOKEN ?? '',

  AWS_S3_BUCKET_API_URL: process.env.EXPO_PUBLIC_ASSET_BUCKET_URL ?? 'https://assets.vantu.example',

  /** Host and path of the card vault without a scheme; `cardVaultUrl` gives whole addresses. */
  VGS_HALDEN_HOST_NAME:
    standInUrl(STAND_IN_PATHS.CARD_VAULT)?.replace('http://', '') ??
    process.env.EXPO_PUBLIC_CARD_VAULT_HOST ??
    'vault.vantu.example',
  VGS_ROUTE_ID: process.env.EXPO_PUBLIC_CARD_VAULT_ROUTE_ID ?? '',
  HALDEN_VGS_ROUTE_ID: process.env.EXPO_PUBLIC_HALDEN_CARD_VAULT_ROUTE_ID ?? '',
};
