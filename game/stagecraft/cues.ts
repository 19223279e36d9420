import type { Node } from '../../engine/node.ts';
import { Skeleton } from '../../engine/skeleton.ts';

type Scenery = ReadonlyMap<string, Node>;

const figuresOf = (scenery: Scenery) => [...scenery.values()].flatMap(node => node.get(Skeleton) ?? []);

/** With step 3 "before_3" goes and "after_3" comes: things of the scene, and what people wear, hold or look like. */
export function changeScenery(scenery: Scenery, name: string): void {
  for (const [when, isShown] of [
    ['before', false],
    ['after', true],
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

/** Whoever has an animation "while_win" does it as long as the line "win" lasts. Call the answer when it has ended. */
export function actWhile(scenery: Scenery, line: string): () => void {
  const act = `while_${line}`;
  const actors = figuresOf(scenery).filter(figure => figure.animations.includes(act));
  for (const figure of actors) figure.play(act);
  return () => {
    for (const figure of actors) if (figure.current?.name === act) figure.play('animation');
  };
}
