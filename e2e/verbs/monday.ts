/** Walks start on a Monday morning, whenever they are run. The sample shops get their deliveries on Thursdays. */
const MONDAY = Date.parse('2026-06-08T10:00:00-06:00');

/** Starts a clock at that moment. */
export function fromMonday() {
  const shift = MONDAY - Date.now();
  return () => new Date(Date.now() + shift);
}

/** Moves the date by so many milliseconds and leaves the timers alone. Its source is also handed to the page. */
export function shiftDate(shift: number) {
  const Real = Date;
  const now = () => Real.now() + shift;
  globalThis.Date = new Proxy(Real, {
    construct: (_, given, target) => Reflect.construct(Real, given.length > 0 ? given : [now()], target),
    get: (_, name) => (name === 'now' ? now : Reflect.get(Real, name)),
  });
}
