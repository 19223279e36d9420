// A wall with two things on it that comes towards the player, and sometimes a third one behind them.

import { drawUi } from '../art/index.ts';
import type { Item } from '../game/common/scene.ts';
import { card } from './cards.ts';
import { area, component, group, type Place, picture, type Thing } from './scene.ts';

const CARD = [230, 250] as const;
const APART = 122;

type Card = Item<{ readonly icon: Item; readonly name: Item }>;
type Handle = 'glimmer' | 'LSlideWall' | 'RSlideWall' | 'LSlideWall2' | 'doubleClickWall';
export type WallParts = { readonly [item in 'item0' | 'item1' | 'item2']: Card } & {
  readonly [handle in Handle]: Item;
};

const beats = component('NodeAnimation', { motion: 'beat', size: 15, seconds: 1 });

/** Its handles lie where a finger looks for them: on the two things, on the seam between them, on the first one's name. */
export const wall = (place: Place): Thing<WallParts> =>
  group(
    {
      board: picture(drawUi('panel', 520, 300)),
      item0: card(CARD, { hidden: true }, { chosen: true }),
      item1: card(CARD, { at: [-APART, 0] }),
      item2: card(CARD, { at: [APART, 0] }),
      // Whatever is behind the things shines through the seam.
      glimmer: picture('sparkles', { size: [120, 230], hidden: true, has: [beats] }),
      LSlideWall: area(CARD, { at: [-APART, 0], hidden: true }),
      RSlideWall: area(CARD, { at: [APART, 0], hidden: true }),
      LSlideWall2: area([190, 270], { hidden: true }),
      doubleClickWall: area([210, 90], { at: [-APART, -80], hidden: true }),
    },
    place,
  );
