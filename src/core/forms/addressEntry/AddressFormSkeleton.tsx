import { Box } from 'vantu-ui/atoms/Box';
import { TextInputSkeleton } from './TextInputSkeleton';

export const AddressFormSkeleton = () => (
  <Box gap="m">
    {['line1', 'line2', 'city', 'state', 'postal-code'].map((field) => (
      <TextInputSkeleton key={field} testID={`address-form-skeleton-${field}`} />
    ))}
  </Box>
);
