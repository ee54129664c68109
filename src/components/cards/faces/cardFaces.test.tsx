import { screen } from '@testing-library/react-native';
import { renderInKit } from 'vantu-ui/testing/renderInKit';
import { CardBack, CardFront, CardFrozen } from './cardFaces';

const SIZE = { width: 343, height: 217 };

test.each([
  ['vantu_retail_winter_2022', 'retail-card-front', 'blue-card-frozen'],
  ['vantu_retail_spring_2025_v9', 'retail-card-front', 'blue-card-frozen'],
  ['vantu_classic', 'tamlo-blue-squiggle-card-front', 'tamlo-blue-card-frozen'],
])(
  '%s has its own faces, and says that it is frozen only when it is',
  async (token, front, frozen) => {
    const { rerender } = await renderInKit(<CardFront {...SIZE} cardProductToken={token} />);
    expect(screen.getByTestId(`${front}-container`)).toBeTruthy();
    expect(screen.queryByText('Frozen')).toBeNull();
    await rerender(<CardFrozen {...SIZE} cardProductToken={token} />);
    expect(screen.getByTestId(`${frozen}-status-tag`)).toBeTruthy();
    expect(screen.getByText('Frozen')).toBeTruthy();
  },
);

test('nothing is drawn before the design is known', async () => {
  await renderInKit(
    <>
      <CardFront {...SIZE} />
      <CardBack {...SIZE} />
      <CardFrozen {...SIZE} cardProductToken="" />
    </>,
  );
  expect(screen.queryByTestId(/card/)).toBeNull();
});
