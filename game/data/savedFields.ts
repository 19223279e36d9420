// Everything that the game remembers of a player, field by field. A new field is a row here.
// A field that cannot be read has its first value again; what is wrong inside a list or record is left out.

/** Gives the value if it is one, else nothing. */
type Check<T> = (value: unknown) => T | undefined;

interface Field<T> {
  readonly first: () => T;
  readonly check: Check<T>;
  /** Texts are stored as they are, everything else as JSON. */
  readonly isText?: true;
}

const isRecord = (value: unknown): value is Readonly<Record<string, unknown>> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

const aNumber: Check<number> = value => (typeof value === 'number' && Number.isFinite(value) ? value : undefined);
/** Settings may have been stored as true and false. */
const aSwitch: Check<number> = value => (typeof value === 'boolean' ? Number(value) : aNumber(value));
const aRecord: Check<Readonly<Record<string, unknown>>> = value => (isRecord(value) ? value : undefined);

const number = (first = 0): Field<number> => ({ first: () => first, check: aNumber });
const flag = (first: 0 | 1 = 0): Field<number> => ({ first: () => first, check: aSwitch });
const text = (): Field<string> => ({
  first: () => '',
  check: value => (typeof value === 'string' ? value : undefined),
  isText: true,
});

const listOf = <T>(check: Check<T>): Field<readonly T[]> => ({
  first: () => [],
  check: value =>
    Array.isArray(value) ? value.map(check).filter((item): item is T & {} => item !== undefined) : undefined,
});

const mapOf = <T>(check: Check<T>): Field<Readonly<Record<string, T>>> => ({
  first: () => ({}),
  check(value) {
    if (!isRecord(value)) return undefined;
    const entries = Object.entries(value).map(([key, item]) => [key, check(item)] as const);
    return Object.fromEntries(entries.filter((entry): entry is [string, T & {}] => entry[1] !== undefined));
  },
});

type Members = Readonly<Record<string, Field<unknown>>>;
type RecordOf<M extends Members> = { readonly [K in keyof M]: M[K] extends Field<infer T> ? T : never };

/** A record whose damaged or missing members have their first values. */
const record = <const M extends Members>(members: M): Field<RecordOf<M>> => {
  const entries = Object.entries(members);
  return {
    first: () => Object.fromEntries(entries.map(([name, { first }]) => [name, first()])) as RecordOf<M>,
    check: value =>
      isRecord(value)
        ? (Object.fromEntries(
            entries.map(([name, { check, first }]) => [name, check(value[name]) ?? first()]),
          ) as RecordOf<M>)
        : undefined,
  };
};

const unlockAllInfo: Field<readonly [count: number, startedAt: number]> = {
  first: () => [0, -1],
  check: value =>
    Array.isArray(value) && aNumber(value[0]) !== undefined && aNumber(value[1]) !== undefined
      ? [value[0], value[1]]
      : undefined,
};

/** The challenges that were won in a month. */
const MONTH = {
  done: flag(),
  doneCount: number(),
  getAward: listOf(aNumber),
  lastDay: number(-1),
  lastMonth: number(-1),
  lastYear: number(-1),
};

export const FIELDS = {
  soundSwitch: flag(1),
  musicSwitch: flag(1),
  /** BaseIDs. */
  unlockLvArr: listOf(aNumber),
  /** Steps towards all levels, and when they were opened, in milliseconds; -1 for not now. */
  unlockAllInfo,
  getFreeKey: flag(),
  openGameCount: number(),
  lastLoginDate: number(-1),
  loginDay: number(),
  passLvList: mapOf(aNumber),
  alwaysReplay: flag(),
  showPath: flag(1),
  openLoseView: flag(),
  ErrorToEnd: flag(),
  resetLvFlag: flag(),
  /** Levels that are played again and again. */
  resetLvArr2: listOf(record({ devLv: number(-1), modeId: number(1), levelId: number(1) }).check),
  flagData: mapOf(aRecord),
  lastType1Name: text(),
  freeUnlockCount: number(),
  freeUnlockLvTime: number(-1),
  inviteCount: number(),
  inviteIndex: number(),
  /** Things of the home: may they be built, are they built. */
  buildInfoList: mapOf(record({ wait: flag(), done: flag() }).check),
  getFreeUnlockW: flag(),
  getFreeUnlockInGameKS: flag(),
  getFreeUnlockH: flag(),
  modeUnlockList: mapOf(record({ unlock: flag(), count: number() }).check),
  limitedTimePack: record({ day: number(), get: flag() }),
  limitedTimePackLoginDay: number(),
  useLocTimeFlag: flag(),
  curVPassLvInfo: record({ v: number(194), pass: number() }),
  /** `offline`: since when the player is away from home, in seconds; -1 for not away. */
  loveInfo: record({ count: number(), offline: number(-1) }),
  gold: number(),
  /** `others`: the last months, by "2026-1". A clock that is wrong for one visit costs nothing. */
  dailyChallengeList: record({ ...MONTH, others: mapOf(record(MONTH).check) }),
  /** By kind and id, as in "2_5". */
  taskList: mapOf(record({ done: flag(), award: flag() }).check),
  mainPassLvCount: number(),
  dayData: mapOf(aRecord),
  plotData: mapOf(record({ passLv: number() }).check),
  signInInfo: record({ done: flag(), index: number(1), round: number(1) }),
  propList: mapOf(aNumber),
  canShowRatingView: flag(1),
  showGameWinViewCount: number(),
} satisfies Members;

export type FieldName = keyof typeof FIELDS;
export type Saved = { -readonly [K in FieldName]: (typeof FIELDS)[K] extends Field<infer T> ? T : never };

const fieldOf = (name: FieldName) => FIELDS[name] as Field<unknown>;

export const firstValues = (): Saved =>
  Object.fromEntries(Object.keys(FIELDS).map(name => [name, fieldOf(name as FieldName).first()])) as unknown as Saved;

/** The value in a stored text, or nothing if there is none in it. */
export function readField<K extends FieldName>(name: K, stored: string): Saved[K] | undefined {
  const { check, isText } = fieldOf(name);
  try {
    return check(isText ? stored : JSON.parse(stored)) as Saved[K] | undefined;
  } catch {
    return undefined; // half a text, or none of ours
  }
}

export const checkField = <K extends FieldName>(name: K, value: unknown): Saved[K] | undefined =>
  fieldOf(name).check(value) as Saved[K] | undefined;

export const writeField = <K extends FieldName>(name: K, value: Saved[K]): string =>
  fieldOf(name).isText ? String(value) : JSON.stringify(value);
