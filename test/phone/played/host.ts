import type { Host } from './engine.ts';

/** What the engine brings along; the phone itself has none of it. */
export const { device, ...host } = (globalThis as unknown as { host: Host }).host;

const toText = (value: unknown) =>
  typeof value === 'string' ? value : ((value as Error)?.stack ?? JSON.stringify(value));

/** Tells whoever plays the customer what happened out of sight. */
export const note = (...values: unknown[]) => host.send({ note: values.map(toText).join(' ') });

/** Remembers something when the app has ended, too. */
export function keep(place: 'storage' | 'secrets', name: string, value?: string) {
  if (value === undefined) delete device[place][name];
  else device[place][name] = value;
  host.send({ place, name, value });
}
