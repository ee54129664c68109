import { screen } from '@testing-library/react-native';
import { renderInKit } from 'vantu-ui/testing/renderInKit';
import { VerifyIdentityTemplate } from './VerifyIdentityTemplate';

jest.mock('@/platform/identityCheck/resumeInquiry', () =>
  jest.requireActual('@/platform/identityCheck/resumeInquiry.web'),
);

test.each([
  ['can film', {}, 'Verify identity'],
  ['can’t', undefined, 'Get the app'],
])('in a browser that %s an applicant can press what leads on', async (_, mediaDevices, button) => {
  Object.assign(navigator, { mediaDevices });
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
