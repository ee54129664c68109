import { screen } from '@testing-library/react-native';
import { renderInKit } from '../testing/renderInKit';
import { InformationWithFooterTemplate } from './InformationWithFooterTemplate';

const FOOTER = {
  buttonText: 'Go on',
  footerDisclaimer: 'Above',
  legalSubfooter: 'Below',
  testID: 'page',
};

test.each([
  ['all of it once, at the end', {}, ['Above', 'Go on', 'Below']],
  ['all of it once, in place', { makeFooterSticky: true }, ['Above', 'Go on', 'Below']],
  ['no button', { hideFooterButton: true }, ['Above', 'Below']],
  ['nothing', { customFooter: <></> }, []],
])('the footer shows %s', async (_, props, expected) => {
  await renderInKit(<InformationWithFooterTemplate {...FOOTER} {...props} />);
  const shown = screen.queryAllByText(/Above|Go on|Below/).map(({ props }) => props.children);
  expect(shown).toEqual(expected);
});
