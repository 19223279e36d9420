// Part of a physics engine that is meant to be whole, whatever the game calls of it.

type Fields = Record<string, unknown>;

const isRecord = (value: unknown): value is Fields =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

function write(target: object, source: object, takesNew: boolean): void {
  const fields = target as Fields;
  for (const [key, value] of Object.entries(source)) {
    const old = Object.hasOwn(fields, key) ? fields[key] : undefined;
    if (isRecord(value) && old !== undefined && old !== null) {
      if (isRecord(old)) write(old, value, takesNew);
    } else if (takesNew || Object.hasOwn(fields, key)) fields[key] = value;
  }
}

export const Util = {
  _id: 0,

  /** A number that nobody else has. */
  id: (): number => Util._id++,
  /** The name of a pair, whoever comes first. */
  compositeId: (a: number, b: number): string => (a < b ? `${a}.${b}` : `${b}.${a}`),

  /** Takes over the settings that the target knows. Records are merged field by field. */
  merge: (target: object, source: object): void => write(target, source, false),
  /** The same, with settings that are new to the target. */
  extend: (target: object, source: object): void => write(target, source, true),

  remove(list: { readonly id: number }[], item: { readonly id: number }): void {
    const index = list.findIndex(({ id }) => id === item.id);
    if (index >= 0) list.splice(index, 1);
  },
  /** Cheap for a list that is nearly in order. Equals keep theirs. */
  insertSort<T>(list: T[], compare: (a: T, b: T) => number): void {
    for (let i = 1; i < list.length; i++) {
      const item = list[i]!;
      let place = i;
      for (; place > 0 && compare(list[place - 1]!, item) > 0; place--) list[place] = list[place - 1]!;
      list[place] = item;
    }
  },

  angle2Radian: (degrees: number): number => (degrees / 180) * Math.PI,
  radian2Angle: (radians: number): number => (radians / Math.PI) * 180,
  clamp: (value: number, low: number, high: number): number => (value < low ? low : Math.min(value, high)),
  sign: (value: number): 1 | -1 => (value < 0 ? -1 : 1),
  /** Milliseconds, finely divided: to measure with, not to play by. */
  now: (): number => performance.now(),
};
