// The names in a scene, for its level's code. A misspelt one does not compile.

/** A thing in a scene. Its parts, animations and slots are kept as types for the level's code. */
export interface Item<Parts = unknown, Acts extends string = never, Slots extends string = never> {
  readonly parts?: Parts;
  readonly acts?: Acts;
  readonly slots?: Slots;
}
export type Items = { readonly [name: string]: Item<unknown, string, string> };

/** Animations that every person and animal has besides: shake the head, and nod. */
export type Aside = 'aside:no' | 'aside:yes';

/** Something that a level says: who, what, and for how many seconds it is held. */
export interface Line {
  /** The talk bubble, or nothing for the message box. */
  readonly by?: string;
  readonly text: string;
  readonly seconds: number;
  /** What the speaker looks like meanwhile, if that isn't his usual face. */
  readonly face?: string;
}

export interface Scene<Game = Items, Lines extends string = string> {
  readonly id: number;
  readonly game: Game;
  readonly lines: Readonly<Record<Lines, Line>>;
}

/** Where nothing is said about the parts, any name would do: then there are none. */
type Named<P> = string extends keyof P ? never : P;
type PartsOf<T> = T extends { readonly parts?: infer P } ? Named<NonNullable<P>> : never;
type Inside<T, N extends string> = {
  [K in keyof T]:
    | (K extends N ? T[K] : never)
    | (PartsOf<T[K]> extends infer P ? ([keyof P] extends [never] ? never : Inside<P, N>) : never);
}[keyof T];
type NamesIn<T> = {
  [K in keyof T]: K | (PartsOf<T[K]> extends infer P ? ([keyof P] extends [never] ? never : NamesIn<P>) : never);
}[keyof T];

/** Every node of the scene. */
export type NodeName<S> = S extends Scene<infer G, string> ? Extract<NamesIn<G>, string> : never;
/** Names of the things in one of its groups. */
export type PartName<S, N extends string> =
  S extends Scene<infer G, string> ? Extract<keyof PartsOf<Inside<G, N>>, string> : never;
/** The animations of one of its figures. */
export type ActsOf<S, N extends string> =
  S extends Scene<infer G, string> ? (Inside<G, N> extends Item<unknown, infer A, string> ? A : never) : never;
/** Names of the things that one of its figures can wear, hold or show. */
export type SlotsOf<S, N extends string> =
  S extends Scene<infer G, string> ? (Inside<G, N> extends Item<unknown, string, infer L> ? L : never) : never;
/** The names of its spoken lines. */
export type LineName<S> = S extends Scene<infer _, infer L> ? L : never;
