// Hidden people or things are found in a picture full of them. Whatever hides is grey, or looks like something else, or lies
// about in full view among other things; when it is found it gets its colours, shows what it is, or is ringed.

import { group as moved, rect } from '../../../art/draw.ts';
import { drawCharacter, drawing, type PropName, standing } from '../../../art/index.ts';
import { VOICES, type VoiceName } from '../../../art/sound/voice.ts';
import {
  type Art,
  area,
  artOf,
  type Bubble,
  collage,
  counter,
  dataFor,
  type Frame,
  fitted,
  foundRing,
  foundShelf,
  group,
  type Known,
  type LevelScene,
  type Piece,
  type Place,
  picture,
  type Said,
  type Standee,
  type Story,
  story,
  type Thing,
  timeLabel,
  triesLeft,
  type Vain,
  withParts,
} from '../../../workshop/kit/index.ts';
import type { Item, Items } from '../../common/scene.ts';
import type { Gesture } from '../../stagecraft/gestures.ts';
import type { TargetTable } from './FindTargetsLevelBase.ts';

/** The speaker whose bubble says it, or the voice in which it is said over whoever has just been found. */
export type Says = readonly [by: string, text: string, seconds?: number];

/** The cover over a target, and the gesture that takes it away. */
interface Cover {
  /** A `touched` or `carried` thing. */
  readonly what: Thing;
  readonly gesture: Gesture;
  /** Said of it while others are still to be found: only then it opens. Without it, it opens at any time. */
  readonly early?: Says;
  /** It opens only when that has been done so often. */
  readonly times?: number;
  /** No hand shows the gesture while others are still to be found: it is the player's own find. */
  readonly quiet?: true;
  /** Opening it finds what is below. */
  readonly finds?: true;
  /** It stays in the picture, and lies there afterwards, where it hides nothing else. */
  readonly lies?: readonly [x: number, y: number];
}

export interface Hideout {
  readonly what: Art | PropName;
  readonly place: Place;
  /** The thing that it turns out to be. */
  readonly found?: Art | PropName;
  readonly foundAt?: Place;
  /** It is ringed as well when it shows what it turns out to be. */
  readonly ringed?: true;
  /** The part of it that a finger may hit, if not all. */
  readonly size?: readonly [width: number, height: number];
  readonly tip: string;
  readonly says?: Says;
  /** Its name on a card of the list, and its picture if that is another one. */
  readonly card?: string;
  readonly icon?: Art | PropName;
  /** Its counterpart: either of them may be tapped, and both are ringed, or show what they are. */
  readonly twin?: { readonly what: Art | PropName; readonly place: Place; readonly found?: Art | PropName };
  /** A second part of it that a finger may hit: where its middle is, and how large it is. */
  readonly also?: { readonly at: readonly [number, number]; readonly size: readonly [number, number] };
  /** Hidden until the level uncovers it. */
  readonly hidden?: true;
  /** The lines "last" and "last_2" ask for it, when all others are found. */
  readonly asked?: true;
  readonly cover?: Cover;
  /** Drawn before it and hiding a part of it. */
  readonly behind?: Items;
}
type Hideouts = Readonly<Record<string, Hideout>>;

/** Nothing to look at: a place that is found, or a thing that shows only later. */
export const unseen = (width: number, height: number): Art =>
  drawing(
    () => '',
    () => ({ x: -width / 2, y: -height, width, height }),
  );

/** Targets of a whole crowd, each with the tip that leads to it. */
export const inCrowd = <Names extends string>(
  people: { readonly [N in Names]: Standee },
  tips: { readonly [N in Names]: string | readonly [tip: string, ...says: Says] },
) =>
  Object.fromEntries(
    (Object.entries(people) as [Names, Standee][]).map(([name, { who, at, size }]): [Names, Hideout] => {
      const [tip, ...says] = typeof tips[name] === 'string' ? [tips[name]] : (tips[name] as readonly [string, ...Says]);
      const told = says.length > 0 && { says: says as unknown as Says };
      return [name, { what: who, place: { stands: at }, size, tip: tip as string, ...told }];
    }),
  ) as { readonly [N in Names]: Hideout };

interface FindStory<
  T extends Hideouts,
  G extends Items,
  B extends Items,
  F extends Items,
  P extends string,
  L extends string,
> extends Omit<Story<G, P, L>, 'game' | 'bubbles' | 'lines'>,
    Pick<TargetTable, 'fliesOut'> {
  readonly lines: { readonly [line in L]: Says };
  /** Below everybody. */
  readonly picture: G;
  /** From the back to the front. */
  readonly targets: T;
  /** Until they are found, things have no colour, are as they are, or have only this colour. */
  readonly unseen?: 'grey' | 'plain' | `#${string}`;
  /** Things that players move out of the way: `touched` and `carried` ones. */
  readonly boxes?: B;
  /** Before everybody. */
  readonly front?: F;
  readonly bubbles?: { readonly [bubble in P]: Bubble };
}
type FindParts<T, B, P extends string> = Frame<P> & { readonly [N in keyof T]: Item } & {
  readonly imgNode: Item<B & { readonly [N in keyof T & string as `${N}Cover`]: Item }>;
  readonly touchArea: Item;
  readonly clickArea: Item<{ readonly [N in keyof T & string as `${N}Area`]: Item }>;
};

/** Over the grey of those who are not found yet. */
const DULL = '#d5cdea';

/** The part of a thing that a finger may hit: where its middle is, and how large it is. */
function reachOf({ what, place, size: given }: Pick<Hideout, 'what' | 'place' | 'size'>): {
  at: readonly [number, number];
  size: readonly [number, number];
} {
  const { at, stands, size, scale = 1, angle = 0 } = place;
  const box = artOf(what).box();
  const [kx, ky] = typeof scale === 'number' ? [scale, scale] : scale;
  const wide = (typeof size === 'number' ? size : (size?.[0] ?? box.width)) * kx;
  const high = (typeof size === 'number' ? (size * box.height) / box.width : (size?.[1] ?? box.height)) * ky;
  if (!stands) return { at: at ?? [0, 0], size: given ?? [wide, high] };
  // Whoever leans turns about his middle, so his head is not above the feet.
  const leans = -Math.sin((angle * Math.PI) / 180) * 0.3;
  if (given) return { at: [stands[0] + leans * given[1], stands[1] + given[1] / 2], size: given };
  const [x, y] = [((box.x + box.width / 2) * wide) / box.width, ((box.y + box.height / 2) * high) / box.height];
  return { at: [stands[0] + x, stands[1] - y], size: [wide, high] };
}

const ringOf = (target: Pick<Hideout, 'what' | 'place' | 'size'>) =>
  Math.min(190, Math.max(...reachOf(target).size, 60) + 30);

export function findTargets<
  const T extends Hideouts,
  const G extends Items,
  const B extends Items = Record<never, never>,
  const F extends Items = Record<never, never>,
  const P extends string = never,
  const L extends string = never,
>({
  picture: below,
  targets,
  boxes,
  front = {} as F,
  unseen = 'grey',
  fliesOut,
  bubbles = {} as { readonly [bubble in P]: Bubble },
  lines,
  vain = {},
  data,
  teller = 'woman',
  ...rest
}: FindStory<T & Known<T, Hideout>, G, B, F, P, L>): LevelScene<G & F & FindParts<T, B, P>, L> {
  const all = Object.entries(targets as Hideouts);
  const tries = rest.loses?.at;
  const twice = all.find(([name]) => name in bubbles);
  if (twice) throw new Error(`level ${rest.id} calls a target and a bubble "${twice[0]}"`);
  const each = (make: (name: string, target: Hideout) => Items) =>
    Object.assign({}, ...all.map(([name, target]) => make(name, target))) as Items;

  // People who have been found speak in bubbles of their own voices, which come to them.
  const voices: Record<string, Bubble> = {};
  const bubbleOf = (voice: VoiceName) => {
    const name = `${voice}Says`;
    voices[name] = { at: [0, 0], voice, who: 'anybody' };
    return name;
  };
  const said = ([by, ...text]: Says): Said => {
    if (by in bubbles || by === '') return [by, ...text];
    if (!(by in VOICES)) throw new Error(`level ${rest.id} has no bubble or voice "${by}"`);
    return [bubbleOf(by as VoiceName), ...text];
  };
  const spoken = Object.fromEntries(all.flatMap(([name, { says }]) => (says ? [[name, said(says)]] : [])));
  const sayings = Object.fromEntries(Object.entries<Says>(lines).map(([name, says]) => [name, said(says)]));
  const retorts = (tries: Vain): Vain =>
    Object.fromEntries(
      Object.entries(tries).map(([name, says]) => {
        if (typeof says === 'string') return [name, says];
        if (!Array.isArray(says)) return [name, retorts(says as Vain)];
        return [name, typeof says[0] === 'string' ? said(says as never) : says.map(one => said(one as never))];
      }),
    );
  const [asked] = all.find(([, target]) => target.asked) ?? [];
  const covers = all.flatMap(([name, { cover }]) => (cover ? [[`${name}Cover`, name, cover] as const] : []));
  const early = covers.flatMap(([box, , cover]) => (cover.early ? [[box, said(cover.early)] as const] : []));
  const told = { ...retorts(vain), ...Object.fromEntries(early) };
  const cards = all.flatMap(([name, { card, found, what, icon = found ?? what }]) =>
    card ? [{ id: name, name: card, icon }] : [],
  );

  const isRinged = ({ found }: Hideout) => unseen === 'plain' && !found;
  const look = (
    name: string,
    target: Pick<Hideout, 'what' | 'place' | 'found' | 'foundAt' | 'ringed' | 'size'>,
  ): Thing => {
    const { what, place, found, foundAt = place, ringed } = target;
    const ring = { [`${name}Ring`]: picture(foundRing, { size: ringOf(target) }) };
    if (found) return picture(found, { ...foundAt, opacity: 0 }, ringed ? ring : {});
    if (unseen !== 'plain') return picture(what, { ...place, opacity: 0 });
    const { at, size } = reachOf(target);
    return group(fliesOut ? {} : ring, {
      at,
      size,
      opacity: 0,
    });
  };
  const found = all.flatMap(([name, { what, found = what }]) => {
    const { voice } = artOf(found);
    return voice ? [[name, voice] as const] : [];
  });
  const scene = story({
    component: 'FindTargetsLevelBase',
    ...rest,
    teller: typeof teller === 'string' ? { ...Object.fromEntries(found), '': teller } : teller,
    bubbles: { ...voices, ...bubbles },
    lines: { ...sayings, ...spoken },
    ...(Object.keys(told).length > 0 && { vain: told }),
    data: dataFor<TargetTable>(
      {
        targets: all.map(([name, { tip }]) => ({ name, tips: tip })),
        isGrey: unseen === 'grey',
        fliesOut,
        asked,
        covers: Object.fromEntries(
          covers.map(([box, of, { gesture, early, finds, lies, times, quiet }]) => [
            box,
            { of, gesture, isLast: early !== undefined, finds: finds === true, lies, times, quiet },
          ]),
        ),
      },
      data,
    ),
    game: {
      touchArea: area(
        [750, 1334],
        {},
        {
          root: group({
            ...below,
            peoples: group(
              each((name, target) => ({
                [`${name}Dull`]: picture(
                  target.what,
                  {
                    ...target.place,
                    ...(unseen !== 'plain' && !target.found && { tint: unseen === 'grey' ? DULL : unseen }),
                    ...(target.hidden && { hidden: true }),
                  },
                  fliesOut ? { [`${name}Ring`]: picture(foundRing, { size: ringOf(target), hidden: true }) } : {},
                ),
                ...(isRinged(target) && target.behind), // or it would hide the ring as well
                [name]: look(name, target),
                ...(target.twin && {
                  [`${name}TwinDull`]: picture(target.twin.what, target.twin.place),
                  [`${name}Twin`]: look(`${name}Twin`, target.twin),
                }),
                ...(!isRinged(target) && target.behind),
              })),
            ),
            ...front,
            clickArea: group(
              each((name, target) => ({
                [`${name}Area`]: area(reachOf(target).size, {
                  at: reachOf(target).at,
                  ...((target.hidden || target.cover) && { hidden: true }),
                }),
                ...(target.twin && {
                  [`${name}TwinArea`]: area(reachOf(target.twin).size, { at: reachOf(target.twin).at }),
                }),
                ...(target.also && { [`${name}TwinArea`]: area(target.also.size, { at: target.also.at }) }),
              })),
            ),
            clue_tips: group(each((name, target) => ({ [`${name}Tip`]: group({}, { at: reachOf(target).at }) }))),
          }),
        },
      ),
      imgNode: group({ ...Object.fromEntries(covers.map(([box, , { what }]) => [box, what])), ...boxes }),
      lblCount: counter([0, 405]),
      ...(typeof tries === 'number' && { remaining: triesLeft(tries, [0, 358], '剩余错误次数:') }),
      lblTime: timeLabel([0, 365]),
      ...(cards.length > 0 && foundShelf(cards)),
    },
  } as unknown as Story<Items, string, L>);
  return withParts(scene);
}

const paper = drawing(
  () => rect(-210, -170, 420, 340, '#fffdf6', 12) + rect(-194, -154, 388, 308, '#bfe3f5', 6),
  () => ({ x: -210, y: -170, width: 420, height: 340 }),
);
/** A photo of how it all ended, for the scene's `front`. */
export const closingPhoto = (...pieces: readonly Piece[]) => ({
  closing: picture(collage([paper, 0, 0], ...pieces), { at: [0, -60], hidden: true }),
});

/** A person in the middle of a motion, on its shadow. */
export const amid = (
  moment: Parameters<typeof drawCharacter>[1],
  who: Parameters<typeof drawCharacter>[0],
  scale = 1,
): Art => drawing(() => moved(`scale(${scale}) translate(0 -560)`, standing(drawCharacter(who, moment))));

/** As large as a square of that size allows: for `what` in a place. */
export const sized = (what: Art | PropName, size: number, place: Place): Place => ({
  ...place,
  size: fitted(what, size),
});
