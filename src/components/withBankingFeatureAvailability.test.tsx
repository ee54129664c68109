/*
 * Checks that the gate shows its piece exactly when the state of the features equals
 * showWhenAvailable. The hook is mocked, while its flags are built by
 * getBankingFeatureFlagsAvailability from an outage code, so each case also covers how an outage
 * turns into a flag.
 */
import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { getBankingFeatureFlagsAvailability } from '@/domain/banking/availability/availabilityFlags';
import { useBankingFeaturesAvailability } from '@/domain/banking/availability/useBankingFeaturesAvailability';
import { withBankingFeatureAvailability } from './withBankingFeatureAvailability';

jest.mock('@/domain/banking/availability/useBankingFeaturesAvailability');

test.each([
  ['all work', [], true, true],
  ['one is out of service', ['BILL_PAY'], true, false],
  ['one is out of service, and the piece says so', ['BILL_PAY'], false, true],
  ['all work, and the piece would say otherwise', [], false, false],
])('where %s', async (_, broken, showWhenAvailable, isShown) => {
  jest.mocked(useBankingFeaturesAvailability).mockReturnValue({
    flags: getBankingFeatureFlagsAvailability(
      broken.map((feature) => ({
        feature,
        availability: { applied_codes: ['VENDOR_OUTAGE'] },
      })),
    ),
    isBankingUserFeatureAvailabilityLoading: false,
    isMoneyMovementUIFeaturesBlocked: false,
  });
  // Only BILL_PAY is ever reported broken, so the middle cases show that one missing feature
  // closes the gate for the whole list.
  const gate = withBankingFeatureAvailability({
    availabilityFlags: ['BILL_PAY', 'MAIL_A_CHECK'],
    showWhenAvailable,
  });
  await render(gate(<Text>Pay a bill</Text>));
  expect(screen.queryByText('Pay a bill') !== null).toBe(isShown);
});
