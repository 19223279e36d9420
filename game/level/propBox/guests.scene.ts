// Guests who come one after the other, each with a wish that one of the things on the shelves fulfils.

import type { Act, Layer, PropName, Recipe } from '../../../art/index.ts';
import type { VoiceName } from '../../../art/sound/index.ts';
import { type Art, area, figure, type LevelScene, onTwoShelves, type Thing } from '../../../workshop/kit/index.ts';
import type { Item } from '../../common/scene.ts';
import { propBoxScene } from './propBox.scene.ts';

const hidden = true;
const GROUND = -325;
const SIZE = 0.95;

interface Guest {
  readonly who: Recipe;
  readonly asks: string;
  /** The thing on the shelves that he wants. */
  readonly gets: readonly [what: Art | PropName, name: string];
  readonly tips: string;
  /** Said when he has it. */
  readonly says: string;
  /** What he does with it, and has on him from then on. */
  readonly act?: Act;
  readonly has?: Layer;
}

interface Reception {
  readonly id: number;
  readonly name: string;
  readonly title: string;
  readonly levelType: NonNullable<LevelScene['levelType']>;
  readonly loses?: LevelScene['loses'];
  readonly place: Thing;
  /** Stands on the left. While a wish is fulfilled he does what he calls "while". */
  readonly host: Recipe;
  readonly voices: { readonly host: VoiceName; readonly guests: VoiceName };
  readonly guests: readonly Guest[];
  /** One thing more, which nobody should get: what the guest says who gets it, or what the host says, who takes it back. */
  readonly trap: { readonly gets: Guest['gets'] } & (
    | { readonly says: string; readonly errorTips: string }
    | { readonly refused: string }
  );
  /** By whom: "host" or "guest". "start", "win" and "lose", and those that follow them. */
  readonly lines: { readonly [line: string]: readonly [by: 'host' | 'guest', text: string] };
  /** Said by a guest who gets what nobody wants, and by the host when he gets something. */
  readonly vain: { readonly guest: string; readonly host: string };
  readonly game?: { readonly [name: string]: Item };
}

/** Whoever has a guest's thing on him. */
const served = ({ who, act = {}, has }: Guest, id: number): Recipe => ({
  body: who.body,
  slots: { ...who.slots, ...(has && { gift: { ...has, hidden } }) },
  animations: {
    walk: { motion: 'walk' },
    ...who.animations,
    [`while_${id}`]: { motion: 'happy', mood: 'joy', ...act, ...(has && { shows: ['gift', ...(act.shows ?? [])] }) },
  },
});

/** In the order of the shelves, so that the first thing isn't for the first guest. */
const mixed = <T>(all: readonly T[]): T[] => all.map((_, i) => all[(i * 5 + 3) % all.length]!);

export function guestsScene({ guests, host, place, trap, voices, lines, vain, game, ...rest }: Reception) {
  const last = guests.length + 1;
  const goods = [...guests.map(({ gets }) => gets), trap.gets].map((gets, i) => [`propBox_${i + 1}`, gets] as const);
  const order = goods.length % 5 === 0 ? [...goods].reverse() : mixed(goods);
  const bubble = { host: 'talk2', guest: 'talk1' } as const;
  const told = Object.entries(lines).map(([name, [by, text]]) => [name, [bubble[by], text]] as const);
  const asked = guests.map(({ asks }, i) => [`ask_${i + 1}`, ['talk1', asks]] as const);
  return propBoxScene({
    ...rest,
    counts: true,
    view: {
      at: [0, 25],
      width: 740,
      of: {
        place,
        host: figure(host, { at: [-225, GROUND], scale: SIZE }),
        first: figure(guests[0]!.who, { at: [170, GROUND], scale: SIZE }),
      },
    },
    bubbles: {
      talk1: { at: [165, 205], tail: 'right', voice: voices.guests },
      talk2: { at: [-200, 195], voice: voices.host },
    },
    lines: Object.fromEntries([...told, ...asked]),
    vain: {
      area_host: ['talk2', vain.host],
      ...('refused' in trap && { [`propBox_${last}`]: ['talk2', trap.refused] as const }),
      else: ['talk1', vain.guest],
    },
    steps: [
      ...guests.map(({ tips, says }, i) => ({ id: i + 1, tips, says: ['talk1', says] as const })),
      ...('says' in trap
        ? [{ id: last, trap: true as const, errorTips: trap.errorTips, says: ['talk1', trap.says] as const }]
        : []),
    ],
    game: {
      place,
      hostSk: figure(host, { at: [-225, GROUND], scale: SIZE }),
      area_host: area([190, 430], { at: [-230, -110] }),
      ...(game as Record<never, never>),
      ...Object.fromEntries(
        guests.map((guest, i) => [
          `guest${i + 1}`,
          figure(served(guest, i + 1), { at: [170, GROUND], scale: SIZE, hidden }),
        ]),
      ),
      area_role: area([230, 430], { at: [165, -110] }),
      list: onTwoShelves(Object.fromEntries(order)),
    },
  });
}
