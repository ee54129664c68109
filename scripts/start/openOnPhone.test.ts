import { execFileSync } from 'node:child_process';
import type { Run } from '../support/run.ts';
import { openOnPhone } from './openOnPhone.ts';

jest.mock('expo/config', () => ({ getConfig: () => ({ exp: {} }) }));

test('launch arguments reach an Android phone whole, through its shell', async () => {
  const messageLink = "https://link.example/pay?to=Ann's&amount=5 $HOME";
  let received = '';
  const run: Run = async (_, [command, ...words]) => {
    if (command !== 'shell') return;
    received = execFileSync('sh', ['-c', `printf '%s\\n' ${words.join(' ')}`], {
      encoding: 'utf8',
    });
  };
  await openOnPhone('android', run, { wiremockPort: '8090', messageLink });
  expect(received).toContain(`\n--es\nwiremockPort\n8090\n--es\nmessageLink\n${messageLink}\n`);
});
