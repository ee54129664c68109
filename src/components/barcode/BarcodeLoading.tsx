import { Box } from 'vantu-ui/atoms/Box';
import { Skeleton } from 'vantu-ui/atoms/Skeleton';
import { Text } from 'vantu-ui/atoms/Text';
import { addStrings } from '@/core/strings/stringTable';
import { templateTs1 } from '@/core/strings/templateTs1';

addStrings({
  barcodeNotDrawn: 'We can’t draw the barcode right now. The cashier can type in the number below.',
});

/** Holds a barcode's place: what draws them is large, and nobody needs it before there is one. */
export function BarcodeLoading({ hasFailed }: { hasFailed: boolean }) {
  if (!hasFailed) return <Skeleton width="100%" height={100} />;
  return (
    <Box padding="s" backgroundColor="backgroundPrimaryLight" borderRadius={8}>
      <Text variant="body-s-regular" color="backgroundPrimary" textAlign="center">
        {templateTs1('barcodeNotDrawn')}
      </Text>
    </Box>
  );
}
