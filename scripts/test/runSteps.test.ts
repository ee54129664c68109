import { setTimeout as sleep } from 'node:timers/promises';
import { chooseSteps, runSteps, type Step } from './runSteps.ts';

const stop = new AbortController().signal;

async function runAndRecord(steps: Step[], cores: number) {
  const events: string[] = [];
  const recorded = steps.map((step) => ({
    ...step,
    work: async () => {
      events.push(`${step.name} starts`);
      await sleep(5);
      events.push(`${step.name} ends`);
      await step.work(async () => {});
    },
  }));
  const failed = await runSteps(recorded, { cores, print: () => {}, stop });
  return { events, failed };
}

const fine = async () => {};
const broken = () => Promise.reject(new Error('broken'));

test('runs side by side what the cores allow, and the rest when they are free again', async () => {
  const { events, failed } = await runAndRecord(
    [
      { name: 'a', cores: 2, work: fine },
      { name: 'b', cores: 2, work: fine },
      { name: 'c', cores: 1, work: fine },
    ],
    3,
  );
  expect(events).toEqual(['a starts', 'c starts', 'a ends', 'b starts', 'c ends', 'b ends']);
  expect(failed).toEqual([]);
});

test('leaves out everything that builds on a failed step, and ends', async () => {
  const { events, failed } = await runAndRecord(
    [
      { name: 'tests', after: ['build'], cores: 1, work: fine },
      { name: 'report', after: ['tests'], cores: 1, work: fine },
      { name: 'build', cores: 1, work: broken },
    ],
    8,
  );
  expect(events).toEqual(['build starts', 'build ends']);
  expect(failed).toEqual(['tests', 'report', 'build']);
});

test('waits for what makes a step quicker only where that runs anyway, and goes on if it fails', async () => {
  const quick: Step = { name: 'quick', quickerAfter: ['build'], cores: 1, work: fine };
  const build: Step = { name: 'build', cores: 1, work: broken };
  expect(chooseSteps([quick, build], ['quick'])).toEqual([quick]);
  expect((await runAndRecord([quick], 8)).failed).toEqual([]);
  const { events, failed } = await runAndRecord([quick, build], 8);
  expect(events).toEqual(['build starts', 'build ends', 'quick starts', 'quick ends']);
  expect(failed).toEqual(['build']);
});

test('shows at once what a long step prints, and every report on a line of its own', async () => {
  const printed: string[] = [];
  let end = () => {};
  const isOtherDone = new Promise<void>((resolve) => {
    end = resolve;
  });
  const steps: Step[] = [
    {
      name: 'long',
      cores: 1,
      showsOutput: 'at once',
      work: async (run) => {
        await run('node', ['-e', 'process.stdout.write("..")']);
        end();
      },
    },
    { name: 'short', cores: 1, work: () => isOtherDone },
  ];
  await runSteps(steps, { cores: 2, print: (text) => printed.push(text), stop });
  expect(printed.join('').replace(/ +[\d.]+ s/g, '')).toMatch(
    /^\.\.\n✓ (short|long)\n✓ (short|long)\n$/,
  );
});
