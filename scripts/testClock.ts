/**
 * The scenarios and the walk through the phone app live on one day, whenever they run: on a Monday morning in Taipei,
 * while UTC still has Sunday. A day taken from the wrong clock shows at once. VEZA_NOW="2028-02-29T23:30+08:00" looks at
 * another moment.
 */
export const clockShift = Date.parse(process.env.VEZA_NOW ?? '2027-03-01T07:30+08:00') - Date.now();

/** Sets the clock of this process, of a page or of a sandbox. A page takes the function's text: it stands alone. */
export function moveClock(shift: number, realm: { Date: DateConstructor } = globalThis) {
  const { now } = realm.Date;
  realm.Date.now = () => now() + shift;
  realm.Date = new Proxy(realm.Date, {
    construct: (Real, parts, made) => Reflect.construct(Real, parts.length > 0 ? parts : [now() + shift], made),
  });
}
