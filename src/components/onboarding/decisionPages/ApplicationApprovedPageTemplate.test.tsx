/*
 * Holds the continue callback open by hand to check that presses made in the meantime are dropped,
 * that a press counts again once it has ended, and that the page reports itself once through all
 * of this.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { renderInKit } from 'vantu-ui/testing/renderInKit';
import { ApplicationApprovedPageTemplate } from './ApplicationApprovedPageTemplate';

const mockTrack = jest.fn();
jest.mock('@/core/analytics/useAnalyticsTrack', () => ({ useAnalyticsTrack: () => mockTrack }));

test('one press leads on once, and whoever couldn’t go on may press again', async () => {
  // Each call of goOn leaves its resolver here, so ends[0] finishes the first press.
  const ends: (() => void)[] = [];
  const goOn = jest.fn(() => new Promise<void>((end) => ends.push(end)));
  await renderInKit(
    <ApplicationApprovedPageTemplate partner="ORRIN" continueText="Go on" onContinue={goOn} />,
  );
  const press = () => fireEvent.press(screen.getByTestId(/-button$/));
  await press();
  await press();
  expect(goOn).toHaveBeenCalledTimes(1);

  await act(async () => ends[0]?.());
  await press();
  expect(goOn).toHaveBeenCalledTimes(2);
  expect(mockTrack.mock.calls).toEqual([['ORRIN ApplicationApprovedScreen loaded']]);
});
