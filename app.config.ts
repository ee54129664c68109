import type { ExpoConfig } from 'expo/config';

const LINK_HOSTS = ['link.tamlo.example', 'link.vantu.example', 'link.drovana.example'];

const config: ExpoConfig = {
  name: 'Tamlo',
  slug: 'tamlo',
  scheme: 'tamlo',
  version: '1.0.0',
  orientation: 'portrait',
  userInterfaceStyle: 'dark',
  backgroundColor: '#0b0b10',
  android: {
    package: 'com.drovana.tamlo',
    versionCode: 1,
    intentFilters: [
      {
        action: 'VIEW',
        autoVerify: true,
        data: LINK_HOSTS.map((host) => ({ scheme: 'https', host, pathPrefix: '/link/' })),
        category: ['BROWSABLE', 'DEFAULT'],
      },
    ],
  },
  ios: {
    bundleIdentifier: 'com.drovana.tamlo',
    associatedDomains: LINK_HOSTS.map((host) => `applinks:${host}`),
  },
  web: { bundler: 'metro', output: 'single' },
  experiments: { reactCompiler: true },
};

export default config;
