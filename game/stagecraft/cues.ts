// Shows what belongs to a cue: the name of a line, the number of a step, or the name of an opener. Things, clothes and animations
// of the scene have names such as "after_3" and "at_win", and need no code.

import type { Node } from '../../engine/node.ts';
import { Skeleton } from '../../engine/skeleton.ts';

type Scenery = ReadonlyMap<string, Node>;

/** All nodes, also those that share a name: the map knows only the first of them. */
const nodesOf = (scenery: Scenery) => [...new Set([...scenery.values(), ...(scenery.get('game')?.all() ?? [])])];
const past = new WeakMap<Scenery, Set<string>>();
/** All cues so far: lines that were said, steps that were done, and what `actMeanwhile` has shown. */
export function followed(scenery: Scenery): Set<string> {
  const cues = past.get(scenery) ?? new Set();
  past.set(scenery, cues);
  return cues;
}

const figuresIn = (nodes: readonly Node[]) => nodes.flatMap(node => node.get(Skeleton) ?? []);

/**
 * Hides what is called "before_3" or "old_3" and shows "after_3" and "new_3", for the cue "3": things of the scene, and what people
 * wear, hold or look like.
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

/** The same, and plays the animations of that name: "at_win" from then on, or "once_win" once, for the line "win". */
export function followLine(scenery: Scenery, line: string): void {
  const nodes = nodesOf(scenery);
  changeScenery(scenery, line, nodes);
  for (const figure of figuresIn(nodes))
    for (const when of ['at', 'once'])
      if (figure.animations.includes(`${when}_${line}`)) figure.play(`${when}_${line}`, when === 'at');
}

/**
 * Shows what has one of these names, such as "while_3", also on people and in their hands, and plays the first of them that a figure
 * has as an animation. Returns a function that ends all of it. What was there before stays.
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
