import { renderHook } from '@testing-library/react-native';
import { useIsScreenFocused } from '../hooks/useIsScreenFocused';
import { type LayerState, useLayerState } from './useLayerState';

jest.mock('../hooks/useIsScreenFocused');

type Step = [place: 'here' | 'elsewhere', isWanted: boolean, state: LayerState];

test.each<[string, Step[]]>([
  [
    'waits for the customer to come back',
    [
      ['here', true, 'open'],
      ['elsewhere', true, 'aside'],
      ['here', true, 'open'],
      ['here', false, 'leaving'],
    ],
  ],
  [
    'ends unseen where it isn’t wanted any more',
    [
      ['here', true, 'open'],
      ['elsewhere', true, 'aside'],
      ['elsewhere', false, 'aside'],
      ['here', false, 'leaving'],
    ],
  ],
  [
    'ends in sight where the press that closes it also leads on',
    [
      ['here', true, 'open'],
      ['elsewhere', false, 'leaving'],
    ],
  ],
  [
    'doesn’t come up over another page',
    [
      ['elsewhere', false, 'leaving'],
      ['elsewhere', true, 'aside'],
    ],
  ],
])('a layer %s', async (_, steps) => {
  const look = ([place]: Step) => jest.mocked(useIsScreenFocused).mockReturnValue(place === 'here');
  look(steps[0] as Step);
  const { result, rerender } = await renderHook(useLayerState, { initialProps: steps[0]?.[1] });
  const states = [result.current];
  for (const step of steps.slice(1)) {
    look(step);
    await rerender(step[1]);
    states.push(result.current);
  }
  expect(states).toEqual(steps.map(([, , state]) => state));
});
