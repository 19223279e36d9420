// How a scene is described: things with names, where they stand, and what they look like.
// Places are as in the game: (0, 0) is the middle of the screen, y grows upwards, a phone shows 750 × 1334.

import type { PropName } from '../../art/index.ts';
import type { MoodName, SoundRecipe, VoiceName } from '../../art/sound/index.ts';
import type { ComponentData } from '../../engine/prefab.ts';
import type { Item, Items, Line, Scene } from '../../game/common/scene.ts';
import type { Losing } from '../../game/stagecraft/Losing.ts';
import type { LevelTable } from '../../game/stagecraft/ZovivLevelBase.ts';
import type { LevelType } from '../kinds.ts';
import { type Art, artOf } from './art.ts';
import type { Actor } from './figure.ts';

type Pair = readonly [number, number];

export interface Place {
  /** The middle of the thing. A figure's is between its feet. */
  readonly at?: Pair;
  /** Where its foot touches the ground. */
  readonly stands?: Pair;
  /** Width and height, or the width alone; otherwise things have their true size beside people. */
  readonly size?: Pair | number;
  readonly scale?: number | Pair;
  /** Degrees, counter-clockwise. */
  readonly angle?: number;
  readonly anchor?: Pair;
  /** The place in the drawing order among its siblings, where that is not the order of the file. */
  readonly z?: number;
  readonly hidden?: boolean;
  /** 0 to 255. */
  readonly opacity?: number;
  readonly tint?: string;
  /** Touches reach what lies beneath it as well. */
  readonly through?: boolean;
  /** The node's name, where the key cannot be it: names of digits alone, or the same name in two places. */
  readonly name?: string;
  /** Further components. */
  readonly has?: readonly ComponentData[];
}

/** A thing as the workshop knows it, with more than the level sees of it. */
export interface Thing<Parts = unknown, Acts extends string = never, Slots extends string = never>
  extends Item<Parts, Acts, Slots> {
  readonly place: Place;
  readonly art?: Art;
  readonly figure?: { readonly recipe: Actor; readonly starts?: string; readonly loop?: boolean };
  readonly mask?: true;
  readonly parts?: Parts;
}
type None = Record<never, never>;

/** Things that belong together. It has no size unless its place gives one. */
export const group = <const P extends Items>(parts: P, place: Place = {}): Thing<P> => ({ parts, place });

/** A place to touch or to drop something on; nothing is drawn. */
export const area = <const P extends Items = None>(size: Pair, place: Place = {}, parts = {} as P): Thing<P> => ({
  parts,
  place: { ...place, size },
});

/** A picture: a prop or an icon by name, or any drawing. */
export const picture = <const P extends Items = None>(
  what: Art | PropName,
  place: Place = {},
  parts = {} as P,
): Thing<P> => ({
  art: artOf(what),
  parts,
  place,
});

/** Somebody who moves. `starts` names the first animation. */
export const figure = <A extends string, S extends string, const P extends Items = None>(
  recipe: Actor<A, S>,
  place: Place & { readonly starts?: NoInfer<A>; readonly loop?: boolean } = {},
  parts = {} as P,
): Thing<P, A, S> => {
  const { starts, loop, ...rest } = place;
  return { figure: { recipe: recipe as unknown as Actor, starts, loop }, parts, place: rest };
};

export interface Writing {
  readonly letters?: number;
  readonly color?: string;
  readonly rim?: string;
  readonly rimWidth?: number;
  readonly align?: 'left' | 'center' | 'right';
  readonly alignY?: 'top' | 'center' | 'bottom';
  readonly lineHeight?: number;
  /** `grow`: the node takes the text's size. `shrink`: the letters get smaller until the text fits. */
  readonly overflow?: 'grow' | 'growDown' | 'shrink' | 'clip';
}

/** Smaller letters aren't read on a phone. */
export const READABLE = 22;

/** Words on the screen. With a size they wrap and shrink to fit it, otherwise the node grows with them. */
export const words = (text: string, writing: Writing = {}, place: Place = {}): Thing<None> => {
  const { letters = 34, color = '#4a3558', rim, rimWidth = 6, align, alignY, lineHeight } = writing;
  const overflow = writing.overflow ?? (place.size ? 'shrink' : 'grow');
  const set = {
    overflow,
    fontSize: letters,
    ...(align && { align }),
    ...(alignY && { alignY }),
    ...(lineHeight && { lineHeight }),
    ...(rim && { outline: { color: rim, width: rimWidth } }),
    text,
  };
  return { parts: {}, place: { tint: color, ...place, has: [{ type: 'Label', set }, ...(place.has ?? [])] } };
};

/** Shows its parts only inside its own rectangle. */
export const window = <const P extends Items>(size: Pair, parts: P, place: Place = {}): Thing<P> => ({
  parts,
  place: { ...place, size, has: [{ type: 'Mask' }, ...(place.has ?? [])] },
});

/** A component of a thing. */
export const component = (type: string, set?: ComponentData['set']): ComponentData => ({ type, ...(set && { set }) });

/** A shape for drops and touches, as points around the thing's anchor. */
export const shape = (...points: readonly Pair[]): ComponentData =>
  component('PolygonCollider', { points: points.map(([x, y]) => ({ x, y })) });

/** The row of the level in the game's tables. */
export interface LevelRecord {
  /** The kind of fun, two characters: 真假, 变美 … */
  readonly levelType?: LevelType;
  /** Tips are texts, or 3: the level plays them itself. A level with a `tip` shows that picture. */
  readonly TipsType?: 1 | 3;
  /** Seconds; 0 for no countdown. */
  readonly TimerNum?: number;
  /** The words of the popup after a win: the line that ends the joke, unless you say more. */
  readonly PassText?: string;
  /** The name of that line, where it isn't the last one called "win", "won", "end" or "last". */
  readonly closes?: string;
}

export interface View {
  readonly at: Pair;
  readonly width: number;
  /** Things to show instead of the scene, for one that starts dark or empty. */
  readonly of?: Items;
}

export interface LevelScene<G extends Items = Items, L extends string = string> extends Scene<G, L>, LevelRecord {
  /** The level's name in the list. */
  readonly name: string;
  /** The task, shown above the scene. */
  readonly title: string;
  /** How it is lost, where that is not as usual in its family. */
  readonly loses?: Losing;
  /**
   * People and things badly seen on purpose: hidden, cut off by the screen's edge, under what is said, or pointing away from
   * everybody. `npm run play` complains of all others.
   */
  readonly badlySeen?: readonly string[];
  /**
   * Things that are touched, and places that take something, only on a part of what is seen of them, as the riddle wants it. `npm run
   * play` complains of all others.
   */
  readonly touchedInPart?: readonly string[];
  /** The view of the level's picture in the list, where the middle of the scene does not tell. */
  readonly view?: View;
  /** A picture of what to do, for a player who asks for a tip. It is as large as `TIP_SIZE`, and can be zoomed. */
  readonly tip?: Items;
  /** The voices that babble in the bubbles; '' is the message box, where a line may have its own, by its name. */
  readonly voices?: Readonly<Record<string, Voice>>;
  /**
   * The level's own effects: "once_3" is heard with the line or the step 3, "once_lost" at a loss, "lifts" when a thing is lifted,
   * "works" in place of the click, and "bgm" goes on all the time, or until "bgm_3" takes its place. What is spoken has its sound
   * already, but a line of that name is heard as this.
   */
  readonly sounds?: Readonly<Record<string, SoundRecipe>>;
  /** Rows for the level's own class alone, in its `table`. */
  readonly data?: LevelTable & Readonly<Record<string, unknown>>;
  /** Nodes that the level copies; its art is never fetched by name. */
  readonly temp?: Items;
  /** The class that plays it, where it has none of its own beside the scene. The builder names the usual one. */
  readonly component?: string;
  /** Fields of that class. */
  readonly set?: Readonly<Record<string, unknown>>;
}
/** The fields of a class that its scenes may `set`. */
export type FieldsOf<Level> = {
  readonly [Field in keyof Level as Level[Field] extends (...given: never[]) => unknown ? never : Field]?: Level[Field];
};

/** Rows for a family's code, in the words of its class, beside the level's own `data`. */
export const dataFor = <Table extends LevelTable>(
  table: Partial<Table>,
  own: LevelScene['data'] = {},
): NonNullable<LevelScene['data']> => ({ ...own, ...table });

export const TIP_SIZE = [524, 400] as const;
/** A part of a scene around that place, as large as fits into a tip. */
export const tipOf = ({ at: [x, y], size: [width, height] }: Part, scenery: Items): Items => {
  const scale = Math.min(TIP_SIZE[0] / width, TIP_SIZE[1] / height);
  const part = group(scenery, { at: [-x * scale, -y * scale], scale });
  return { seen: window([width * scale, height * scale], { part }) };
};
export interface Part {
  readonly at: Pair;
  readonly size: Pair;
}

export interface Voice {
  readonly voice: VoiceName;
  readonly mood?: MoodName;
  /** Those of people who share the bubble: whoever of them speaks has his own. */
  readonly others?: readonly VoiceName[];
}

/** Whoever reads aloud takes a breath, and so long for each letter. */
const [BREATH_SECONDS, LETTER_SECONDS] = [0.6, 0.145];
/** Seconds that a line is held: read aloud, rounded to the half second. */
export const holdOf = (text: string) =>
  Math.max(1.5, Math.round((BREATH_SECONDS + LETTER_SECONDS * [...text].length) * 2) / 2);
/** How many letters are read aloud in that time. */
export const lettersIn = (seconds: number) => Math.round((seconds - BREATH_SECONDS) / LETTER_SECONDS);

/** A spoken line; without a time it is held as long as it takes to read. */
export const line = (by: string | undefined, text: string, seconds = holdOf(text)): Line => ({
  ...(by && { by }),
  text,
  seconds,
});
