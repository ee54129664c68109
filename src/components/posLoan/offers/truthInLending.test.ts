/*
 * Checks that fillDocument escapes values, keeps "$&" literal and fills repeated placeholders.
 */
import { fillDocument } from './truthInLending';

test('figures stand in the document as text, whatever they hold', () => {
  const template = '<h1>{{NAME}}</h1><p>{{APR}}, {{APR}}</p>';
  // The first value itself holds {{APR}}, which the next entry fills, as entries apply in order.
  const filled = fillDocument(template, [
    { variable_name: '{{NAME}}', value: `<img src=x onerror="alert('O’Neil & Co')"> $& {{APR}}` },
    { variable_name: '{{APR}}', value: '12.99%' },
    { variable_name: '', value: 'everywhere' },
  ]);
  expect(filled).toBe(
    '<h1>&lt;img src=x onerror=&quot;alert(&#39;O’Neil &amp; Co&#39;)&quot;&gt; $&amp; 12.99%</h1><p>12.99%, 12.99%</p>',
  );
});
