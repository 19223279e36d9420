// One sofa, one moon: a backdrop is without what its scene brings itself.

import { type Fixture, fixturesOf } from '../art/index.ts';
import type { Items } from '../game/common/scene.ts';
import { backdrop, placeAt } from './kit/art.ts';
import type { Thing } from './kit/scene.ts';

/** Props and icons by the part of a backdrop that they take the place of. */
const STAND_FOR: readonly (readonly [Fixture, RegExp])[] = [
  ['fridge', /^fridge$/],
  ['clock', /^(wallClock|icon:mantelpiece-clock)$/],
  ['sofa', /^(sofa|icon:couch-and-lamp)$/],
  ['throne', /^throne$/],
  ['bed', /^(bed|icon:bed)$/],
  ['bathtub', /^(bathtub|icon:bathtub)$/],
  ['lamp', /^(lamp|floorLamp|ceilingLamp|lampshade)$/],
  ['sun', /^icon:sun(-with-face|-behind-.*)?$/],
  ['moon', /^(moon|icon:(crescent|full|new)-moon.*|icon:(first|last)-quarter-moon.*)$/],
];
/** What is smaller lies on a card. */
const CARD = 100;

function namesIn({ art, figure, parts = {}, place }: Thing): string[] {
  const size = Math.max(...[place.size ?? CARD].flat());
  const layers = figure && 'things' in figure.recipe ? Object.values(figure.recipe.things) : [];
  const drawn = [art, ...layers.map(layer => (typeof layer === 'object' && 'what' in layer ? layer.what : layer))];
  const own = size < CARD ? [] : drawn.flatMap(what => (typeof what === 'string' ? what : (what?.shows ?? [])));
  return [...own, ...(Object.values(parts as Items) as Thing[]).flatMap(namesIn)];
}

/** The same things, with backdrops that leave out what stands beside them. */
export function withoutDoubles<T extends Items>(items: T): T {
  const things = Object.entries(items) as [string, Thing][];
  let brought: readonly Fixture[] | undefined;
  const change = (thing: Thing): Thing => {
    const parts = thing.parts && withoutDoubles(thing.parts as Items);
    const place = thing.art?.shared && placeAt(thing.art.shared);
    if (!place) return { ...thing, parts };
    const names = things.flatMap(([, one]) => namesIn(one));
    brought ??= STAND_FOR.filter(([, stands]) => names.some(name => stands.test(name))).map(([fixture]) => fixture);
    const [name, palette, without = []] = place;
    const doubles = fixturesOf(name, palette).filter(fixture => brought!.includes(fixture));
    return { ...thing, parts, art: backdrop(name, palette, [...new Set([...without, ...doubles])]) };
  };
  return Object.fromEntries(things.map(([name, thing]) => [name, change(thing)])) as unknown as T;
}
