// Servers of real life: slow, down, or out of their minds.

/** Each kind of trouble comes with a part of the addresses that it befalls; '' befalls all. */
export interface Trouble {
  readonly slow?: string;
  readonly fail?: string;
  readonly nonsense?: string;
  /** How long a slow answer takes. */
  readonly seconds?: number;
}

const SLOW_SECONDS = 3;

/** A page asks for trouble in its own address: ?slow=audio&fail=common/config */
export function troubleOf(page: string | undefined): Trouble {
  if (!page || !URL.canParse(page)) return {};
  const { seconds, ...wishes } = Object.fromEntries(new URL(page).searchParams);
  return { ...wishes, ...(Number(seconds) > 0 && { seconds: Number(seconds) }) };
}

/** The trouble that a request meets. A slow server may fail as well. */
export function meet(path: string, troubles: readonly Trouble[]) {
  const hits = (kind: 'slow' | 'fail' | 'nonsense') =>
    troubles.find(trouble => trouble[kind] !== undefined && path.includes(trouble[kind]));
  const slow = hits('slow');
  return {
    seconds: slow ? (slow.seconds ?? SLOW_SECONDS) : 0,
    fails: hits('fail') !== undefined,
    talksNonsense: hits('nonsense') !== undefined,
  };
}
