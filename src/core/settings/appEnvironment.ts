export type AppEnvironment = 'production' | 'production-experiment' | 'staging' | 'development';

/** A build that doesn't say what it is counts as production, where nothing can be steered from outside. */
export const appEnvironment: AppEnvironment = environmentFrom(process.env.EXPO_PUBLIC_APP_ENV);

/** Whether real customers use this build. */
export const isCustomerBuild =
  appEnvironment === 'production' || appEnvironment === 'production-experiment';

function environmentFrom(name: string | undefined): AppEnvironment {
  switch (name) {
    case 'production':
    case 'production-experiment':
    case 'staging':
    case 'development':
      return name;
    default:
      return __DEV__ ? 'development' : 'production';
  }
}
