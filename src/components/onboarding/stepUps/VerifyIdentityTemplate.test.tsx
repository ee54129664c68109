import { screen } from '@testing-library/react-native';
import { renderInKit } from 'vantu-ui/testing/renderInKit';
import { standInUrl } from '@/core/settings/environment';
import { VerifyIdentityTemplate } from './VerifyIdentityTemplate';

jest.mock('@react-navigation/elements', () => ({ useHeaderHeight: () => 0 }));
jest.mock('@/platform/identityCheck/resumeInquiry', () =>
  jest.requireActual('@/platform/identityCheck/resumeInquiry.web'),
);
jest.mock('@/core/settings/environment', () => ({
  ...jest.requireActual('@/core/settings/environment'),
  standInUrl: jest.fn(),
}));

test.each([
  ['a real back end', undefined, 'Get the app'],
  ['the stand-in', 'http://localhost:8787/identity-check', 'Verify identity'],
])('in a browser with %s an applicant can press what leads on', async (_, address, button) => {
  jest.mocked(standInUrl).mockReturnValue(address);
  await renderInKit(
    <VerifyIdentityTemplate
      product="CreditCard"
      analytics="Verify"
      onButtonPress={() => {}}
      onLeave={() => {}}
      testID="verify"
    />,
  );
  expect(screen.getByRole('button', { name: button })).toBeTruthy();
});
