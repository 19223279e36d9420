import type { Node } from '../../engine/node.ts';
import { Skeleton } from '../../engine/skeleton.ts';

type Scenery = ReadonlyMap<string, Node>;

/** Twins too: of two things with the same name the scenery knows only the first. */
const nodesOf = (scenery: Scenery) => [...new Set([...scenery.values(), ...(scenery.get('game')?.all() ?? [])])];
const past = new WeakMap<Scenery, Set<string>>();
/** Lines that were said, steps that were done and what has lasted, as far as the scene has followed them. */
export function followed(scenery: Scenery): Set<string> {
  const cues = past.get(scenery) ?? new Set();
  past.set(scenery, cues);
  return cues;
}

const figuresIn = (nodes: readonly Node[]) => nodes.flatMap(node => node.get(Skeleton) ?? []);

/**
 * With step 3 "before_3" goes and "after_3" comes: things of the scene, and
 * what people wear, hold or look like. The thing "old_3" gives way to "new_3".
 */
export function changeScenery(scenery: Scenery, name: string, nodes = nodesOf(scenery)): void {
  followed(scenery).add(name);
  const figures = figuresIn(nodes);
  for (const [when, isShown] of [
    ['before', false],
    ['old', false],
    ['after', true],
    ['new', true],
  ] as const) {
    const cue = `${when}_${name}`;
    for (const thing of nodes) if (thing.name === cue) thing.active = isShown;
    for (const figure of figures) if (figure.slots.includes(cue)) figure.setSlot(cue, isShown ? 1 : 0);
  }
}

/** With the line "win" that happens too, and whoever has an animation "at_win" does it from then on, or "once_win" once. */
export function followLine(scenery: Scenery, line: string): void {
  const nodes = nodesOf(scenery);
  changeScenery(scenery, line, nodes);
  for (const figure of figuresIn(nodes))
    for (const when of ['at', 'once'])
      if (figure.animations.includes(`${when}_${line}`)) figure.play(`${when}_${line}`, when === 'at');
}

/**
 * While something lasts, what is called so is there, also on people and in their hands, and they do the first of these that
 * they can. Call the answer when it has ended: what was there before stays.
 */
export function actMeanwhile(scenery: Scenery, ...names: readonly string[]): () => void {
  for (const name of names) followed(scenery).add(name);
  const nodes = nodesOf(scenery);
  const figures = figuresIn(nodes);
  const actors = figures.flatMap(figure => {
    const act = names.find(name => figure.animations.includes(name));
    return act ? [{ figure, act, before: figure.current && { ...figure.current } }] : [];
  });
  // What is there already belongs to something that lasts longer.
  const things = nodes.filter(({ name, active }) => !active && names.includes(name));
  const worn = figures.flatMap(figure =>
    figure.slots.flatMap(slot => (names.includes(slot) && figure.slotAlpha(slot) === 0 ? [{ figure, slot }] : [])),
  );
  for (const { figure, act } of actors) figure.play(act, true);
  for (const thing of things) thing.active = true;
  for (const { figure, slot } of worn) figure.setSlot(slot, 1);
  return () => {
    for (const thing of things) thing.active = false;
    for (const { figure, slot } of worn) figure.setSlot(slot, 0);
    for (const { figure, act, before } of actors)
      if (before && figure.current?.name === act) figure.play(before.name, before.loop);
  };
}
