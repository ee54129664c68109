/*
 * Offers a button for each test flow, and a press hands a ready-made pair of check photos to the
 * parent as if they had been taken. The photos are built by photosOf from mock images, and the
 * link at the top asks the parent to hide the card.
 */
import { Box } from 'vantu-ui/atoms/Box';
import { Link } from 'vantu-ui/atoms/Link';
import { Text } from 'vantu-ui/atoms/Text';
import { Button } from 'vantu-ui/molecules/button/Button';
import { Card } from 'vantu-ui/molecules/cards/Card';
import type { CheckPhotos } from './useCheckPhotos';

interface CheckDepositTestModuleProps {
  onPress: (photos: CheckPhotos) => void;
  onHide: () => void;
}

/**
 * These names are the button labels, part of the test ids and the type that photosOf accepts, so a
 * new flow also needs its photos there, or it gets those of fixable-error.
 */
const FLOWS = ['success', 'unfixable-error', 'fixable-error'] as const;

/** Fills in both photos, for who tries the app without a check. No customer's build shows it. */
export function CheckDepositTestModule({ onPress, onHide }: CheckDepositTestModuleProps) {
  return (
    <Card padding="m">
      <Box flexDirection="row" flexWrap="wrap" alignItems="center">
        <Text variant="title-s-bold">{'Check Deposit Test Module - '}</Text>
        <Link
          label="tap to hide this module"
          variant="title-s-medium"
          product="Cash"
          onPress={onHide}
          testID="check-deposit-test-module-hide"
        />
      </Box>
      <Text variant="title-s-regular" marginVertical="xs">
        {'Select a flow to test'}
      </Text>
      <Box gap="xs">
        {FLOWS.map((flow) => (
          <Button
            key={flow}
            variant="secondary"
            color="productCash"
            onPress={async () => onPress(await photosOf(flow))}
            analytics={['CheckDepositDebug', { flow }]}
            testID={`check-deposit-test-${flow}`}
          >
            {flow}
          </Button>
        ))}
      </Box>
    </Card>
  );
}

/** The stand-in back end accepts, refuses or looks again at a check by these photos. */
async function photosOf(flow: (typeof FLOWS)[number]): Promise<CheckPhotos> {
  // Imported on demand, so the mock images are loaded only once somebody presses a flow.
  const { checkDepositMocks: mocks } = await import('@/platform/checkCamera/checkDepositMocks');
  // Only this flow carries warnings, so both rows of the photo sheet show the error state.
  if (flow === 'unfixable-error') {
    const warnings = ['Glare', 'Sharpness', 'Four corner confidence'];
    return {
      front: { image: mocks.frontCheckRejectable, warnings },
      back: { image: mocks.backCheckRejectable, warnings },
    };
  }
  // In fixable-error just the back is a rejectable image. Its warnings are empty all the same, so
  // the row looks complete and the problem shows only after sending.
  const back = flow === 'success' ? mocks.backCheckAcceptable : mocks.backCheckRejectable;
  return {
    front: { image: mocks.frontCheckAcceptable, warnings: [] },
    back: { image: back, warnings: [] },
  };
}
