import { CircleWell, type CircleWellProps } from './CircleWell';

export const RoundSkeleton = ({ size, testID }: Pick<CircleWellProps, 'size' | 'testID'>) => (
  <CircleWell size={size} skeleton testID={testID} />
);
