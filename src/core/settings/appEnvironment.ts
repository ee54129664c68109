export type AppEnvironment = 'production' | 'production-experiment' | 'staging' | 'development';

/** A build that doesn't say what it is counts as production, where nothing can be steered from outside. */
export const appEnvironment: AppEnvironment = environmentFrom(process.env.EXPO_PUBLIC_APP_ENV);

function environmentFrom(name: string | undefined): AppEnvironment {
  switch (name) {
    case 'staging':
    case 'development':
    case 'production-experiment':
      return name;
    default:
      return __DEV__ ? 'development' : 'production';
  }
}
