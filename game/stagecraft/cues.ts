import type { Node } from '../../engine/node.ts';
import { Skeleton } from '../../engine/skeleton.ts';

type Scenery = ReadonlyMap<string, Node>;

const figuresOf = (scenery: Scenery) => [...scenery.values()].flatMap(node => node.get(Skeleton) ?? []);

/**
 * With step 3 "before_3" goes and "after_3" comes: things of the scene, and
 * what people wear, hold or look like. The thing "old_3" gives way to "new_3".
 */
export function changeScenery(scenery: Scenery, name: string): void {
  for (const [when, isShown] of [
    ['before', false],
    ['old', false],
    ['after', true],
    ['new', true],
  ] as const) {
    const cue = `${when}_${name}`;
    const thing = scenery.get(cue);
    if (thing) thing.active = isShown;
    for (const figure of figuresOf(scenery)) if (figure.slots.includes(cue)) figure.setSlot(cue, isShown ? 1 : 0);
  }
}

/** With the line "win" that happens too, and whoever has an animation "at_win" does it from then on, or "once_win" once. */
export function followLine(scenery: Scenery, line: string): void {
  changeScenery(scenery, line);
  for (const figure of figuresOf(scenery))
    for (const when of ['at', 'once'])
      if (figure.animations.includes(`${when}_${line}`)) figure.play(`${when}_${line}`, when === 'at');
}

/**
 * While something lasts, what is called so is there, and people do the first of these that they can. Call the answer when it
 * has ended: what was there before stays.
 */
export function actMeanwhile(scenery: Scenery, ...names: readonly string[]): () => void {
  const actors = figuresOf(scenery).flatMap(figure => {
    const act = names.find(name => figure.animations.includes(name));
    return act ? [{ figure, act, before: figure.current && { ...figure.current } }] : [];
  });
  const things = names.flatMap(name => scenery.get(name) ?? []).filter(({ active }) => !active); // something else may last longer
  for (const { figure, act } of actors) figure.play(act, true);
  for (const thing of things) thing.active = true;
  return () => {
    for (const thing of things) thing.active = false;
    for (const { figure, act, before } of actors)
      if (before && figure.current?.name === act) figure.play(before.name, before.loop);
  };
}
