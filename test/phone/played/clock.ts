import { device, host } from './host.ts';

const now = () => RealDate.now() + device.clockOffsetMs;
const RealDate = Date;

globalThis.Date = new Proxy(RealDate, {
  // Texts are read by `parse`, which on phones knows fewer forms.
  construct: (Real, [first = now(), ...others]: [number | string]) =>
    Reflect.construct(Real, [typeof first === 'string' ? Real.parse(first) : first, ...others]),
  get: (Real, key) => (key === 'now' ? now : Reflect.get(Real, key)),
});
RealDate.prototype.constructor = Date;

let isInFront = true;
let lastTimer = 0;
const timers = new Map<number, () => void>();
const late: (() => void)[] = [];

/** Android calls no timer of an app that isn't in front. */
export function setInFront(isNow: boolean) {
  isInFront = isNow;
  if (isNow) for (const call of late.splice(0)) call();
}

function start(
  run: (...values: unknown[]) => void,
  ms = 0,
  isRepeated: boolean,
  values: unknown[],
) {
  const id = ++lastTimer;
  const wait = () => {
    const timer = host.setTimeout(call, ms);
    timers.set(id, () => host.clearTimeout(timer));
  };
  const call = () => {
    if (!timers.has(id)) return;
    if (!isInFront) return void late.push(call);
    if (isRepeated) wait();
    else timers.delete(id);
    try {
      run(...values);
    } catch (error) {
      host.report(error);
    }
  };
  wait();
  return id;
}

function stop(id: number) {
  timers.get(id)?.();
  timers.delete(id);
}

Object.assign(globalThis, {
  setTimeout: (run: () => void, ms?: number, ...values: unknown[]) => start(run, ms, false, values),
  setInterval: (run: () => void, ms?: number, ...values: unknown[]) => start(run, ms, true, values),
  requestAnimationFrame: (draw: (time: number) => void) =>
    start(() => draw(host.now()), 16, false, []),
  clearTimeout: stop,
  clearInterval: stop,
  cancelAnimationFrame: stop,
});
