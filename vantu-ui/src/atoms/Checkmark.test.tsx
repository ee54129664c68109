import { fireEvent, screen } from '@testing-library/react-native';
import * as device from 'expo-haptics';
import { renderInKit } from '../testing/renderInKit';
import Checkmark from './Checkmark';

const impact = jest.spyOn(device, 'impactAsync').mockResolvedValue();

test.each([
  ['radio', 'radio', false, 'Enabled'],
  ['box', 'checkbox', true, 'Disabled'],
  ['isolated', 'checkbox', false, 'Enabled'],
] as const)('a %s hands the other choice to its owner', async (variant, role, selected, Status) => {
  impact.mockClear();
  const onChange = jest.fn();
  const { events } = await renderInKit(
    <Checkmark
      variant={variant}
      selected={selected}
      onChange={onChange}
      analytics={['Consent']}
      hapticFeedback={variant !== 'isolated'}
    />,
  );
  const mark = screen.getByRole(role, { checked: selected });
  await fireEvent.press(mark);
  expect(onChange).toHaveBeenCalledWith(!selected);
  expect(events).toEqual([['Consent: Clicked', { Status }]]);
  expect(impact).toHaveBeenCalledTimes(variant === 'isolated' ? 0 : 1);
});
