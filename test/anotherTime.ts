const readClock = Date.now;
const ahead = Date.parse(process.env.TEST_TIME ?? '') - readClock();

// From another time on, the clock runs as the machine's does.
Date.now = () => readClock() + ahead;
globalThis.Date = new Proxy(Date, {
  construct: (RealDate, parts, made) =>
    Reflect.construct(RealDate, parts.length > 0 ? parts : [Date.now()], made),
});
