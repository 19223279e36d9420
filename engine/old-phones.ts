// Polyfills: methods of the language that phones of 2021 lack, for what the game does with them. Import this first.

type List = readonly unknown[];

/** Counts from the end where the place is negative. */
const placeIn = (list: { readonly length: number }, place: number) => (place < 0 ? list.length + place : place);

/**
 * Fractions are cut off before the sign is looked at: in a list of five, -1.5 becomes -1 and reads
 * place 4. A place outside the list gives undefined.
 */
function at(this: List, place = 0): unknown {
  return this[placeIn(this, Math.trunc(place))];
}

const OF_LISTS = {
  at,
  // Walks from the back and stops at the first fit; with none, or in an empty list, place runs
  // down to -1.
  findLastIndex(this: List, fits: (value: unknown, place: number, list: List) => unknown): number {
    let place = this.length - 1;
    while (place >= 0 && !fits(this[place], place, this)) place--;
    return place;
  },
  findLast(this: List, fits: (value: unknown, place: number, list: List) => unknown): unknown {
    // When nothing fits the index is -1, where a list holds no element, so the answer is
    // undefined.
    return this[OF_LISTS.findLastIndex.call(this, fits)];
  },
  toReversed(this: List): unknown[] {
    return [...this].reverse();
  },
  toSorted(this: List, order?: (a: unknown, b: unknown) => number): unknown[] {
    // Sorts a copy, because sort reorders the very list it is called on.
    return [...this].sort(order);
  },
  toSpliced(this: List, ...where: [start: number, removed: number, ...added: unknown[]]): unknown[] {
    const list = [...this];
    list.splice(...where);
    return list;
  },
  with(this: List, place: number, value: unknown): unknown[] {
    const list = [...this];
    list[placeIn(list, place)] = value;
    return list;
  },
};

const OF_TEXTS = {
  at(this: string, place = 0): string | undefined {
    return this[placeIn(this, Math.trunc(place))];
  },
  replaceAll(this: string, old: string | RegExp, next: string | ((...found: string[]) => string)): string {
    if (old instanceof RegExp) return this.replace(old, next as string);
    const put = (place: number) => (typeof next === 'string' ? next : next(old, String(place), String(this)));
    let [text, from] = ['', 0];
    // Replacing '.' by '$' in 'a.b.c' finds places 1 and 3: text grows to 'a$', then 'a$b$', and
    // the return adds the remaining 'c'.
    for (let place = this.indexOf(old); place >= 0; place = this.indexOf(old, from)) {
      text += this.slice(from, place) + put(place);
      from = place + old.length;
    }
    return text + this.slice(from);
  },
};

const OF_RECORDS = {
  hasOwn: (record: object, name: PropertyKey): boolean => Object.getOwnPropertyDescriptor(record, name) !== undefined,
};

/** Fills in what is missing, unseen by loops over all names. */
export function teach(pupil: object, methods: object): void {
  for (const [name, value] of Object.entries(methods)) {
    // The check follows the prototype chain, so a typed array that inherits its at keeps it, and a
    // second call changes nothing. Being configurable, the method can be deleted or defined anew
    // later.
    if (!(name in pupil)) Object.defineProperty(pupil, name, { value, configurable: true, writable: true });
  }
}

export function teachAll(): void {
  teach(Array.prototype, OF_LISTS);
  teach(String.prototype, OF_TEXTS);
  teach(Object, OF_RECORDS);
  for (const { prototype } of [Uint8Array, Float32Array]) teach(prototype, { at });
}
teachAll();
