import { getStaticResourceUrl, isValidAssetName } from './staticAssets';

test.each([
  ['featured-surge', '/resources/featured/featured-surge.png'],
  ['grovane', '/resources/invest-ftux-carousel/grovane.png'],
  ['Featured-Surge', '/resources/placeholder/gray-placeholder.png'],
])('the image %s lies at %s', (name, path) => {
  expect(getStaticResourceUrl(name)).toBe(`https://link.tamlo.example${path}`);
});

test('a group is no asset', () => {
  expect(isValidAssetName('featured')).toBe(false);
});
