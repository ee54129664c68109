import { Box } from 'vantu-ui/atoms/Box';
import { Skeleton } from 'vantu-ui/atoms/Skeleton';

export const AddressFormSkeleton = () => (
  <Box gap="m">
    {['line1', 'line2', 'city', 'state', 'postal-code'].map((field) => (
      <TextInputSkeleton key={field} testID={`address-form-skeleton-${field}`} />
    ))}
  </Box>
);

/** Holds the place of a text field that is still loading. */
export const TextInputSkeleton = ({ testID }: { testID?: string }) => (
  <Box
    borderRadius={8}
    borderWidth={1}
    borderColor="borderSecondary"
    padding="s"
    gap="xs"
    testID={testID}
  >
    <Skeleton width="25%" height={12} borderRadius={4} />
    <Skeleton width="50%" height={16} borderRadius={4} />
  </Box>
);
