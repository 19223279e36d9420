// Somebody who is not what he seems: one figure with several looks, each of them a whole person, animal or thing.

import { group } from '../../art/draw.ts';
import { drawing, moving, type ThingRecipe } from '../../art/index.ts';
import type { ThingMotionName } from '../../art/things/moving.ts';
import { type Actor, drawActor } from './figure.ts';

type Look = Actor | readonly [who: Actor, moves: ThingMotionName];

/** `disguise({ animation: consort, animation2: fox })`: each animation shows one look. */
export function disguise<const Looks extends string>(
  looks: {
    readonly [L in Looks]: Look;
  },
): ThingRecipe<Looks, Looks> {
  const names = Object.keys(looks) as Looks[];
  const whoOf = (name: Looks) =>
    (Array.isArray(looks[name]) ? looks[name] : [looks[name], 'sway']) as [Actor, ThingMotionName];
  const pictures = names.map((name, i) => {
    const what = drawing(() => group('translate(0 -560)', drawActor(whoOf(name)[0]))); // figures stand at 560
    return [name, { what, hidden: i > 0 }];
  });
  const acts = names.map(name => [
    name,
    { motion: whoOf(name)[1], shows: [name], hides: names.filter(other => other !== name) },
  ]);
  return moving(Object.fromEntries(pictures), Object.fromEntries(acts));
}
