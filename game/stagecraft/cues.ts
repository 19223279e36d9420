import type { Node } from '../../engine/node.ts';
import { Skeleton } from '../../engine/skeleton.ts';

type Scenery = ReadonlyMap<string, Node>;

/** With step 3 "before_3" goes and "after_3" comes. */
export function changeScenery(scenery: Scenery, name: string): void {
  for (const [when, isShown] of [
    ['before', false],
    ['after', true],
  ] as const) {
    const thing = scenery.get(`${when}_${name}`);
    if (thing) thing.active = isShown;
  }
}

/** With the line "win" that happens too, and whoever has an animation "at_win" does it from then on, or "once_win" once. */
export function followLine(scenery: Scenery, line: string): void {
  changeScenery(scenery, line);
  for (const figure of [...scenery.values()].flatMap(node => node.get(Skeleton) ?? []))
    for (const when of ['at', 'once'])
      if (figure.animations.includes(`${when}_${line}`)) figure.play(`${when}_${line}`, when === 'at');
}
