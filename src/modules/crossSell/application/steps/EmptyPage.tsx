import { Box } from 'vantu-ui/atoms/Box';

/** Stands below the loader until a question can be asked. */
export const EmptyPage = () => <Box flex={1} backgroundColor="backgroundSecondary" />;
