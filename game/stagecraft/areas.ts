// Areas of a scene that take things: "area_3" is where the thing for number 3 belongs. Things in the tray "gold" are all alike.

import type { Node } from '../../engine/node.ts';
import { type Handling, type Use, usesOf } from './uses.ts';

/** What happens with a thing on an area. */
interface Goal<Name extends string = string> extends Pick<Use<Name>, 'needs' | 'behind' | 'when'> {
  /** Which things of the scene it takes. The tray's are "new"; they alone are taken where nothing is said. */
  readonly takes?: readonly (Name | 'new')[];
  /** Follow-up areas and further things, and what makes way for them. */
  readonly brings?: readonly Name[];
  readonly hides?: readonly Name[];
  /** Does the rest. `thing` is what was dropped. */
  readonly does?: (thing?: Name) => void | Promise<void>;
}
export type Goals<Name extends string = string> = { readonly [area: number]: Goal<Name> };

const areaNumber = (area: Node) => Number(/^area_(\d+)/.exec(area.name)?.[1]);

/**
 * The box of a thing that can be dropped on areas, besides its `own` uses. Of two areas that lie on each other, the one in front
 * takes it. Hidden areas take nothing, but tips tell how those that are `isToDo` come to light.
 */
export function boxForAreas<Name extends string>(
  own: Handling<Name>,
  thing: Node,
  root: Node,
  goals: Goals<Name>,
  isToDo: (area: number) => boolean,
): Handling<Name> {
  const isPlain = thing.parent?.name === 'gold';
  const drops = [...root.children].reverse().flatMap((area): Use<Name>[] => {
    const id = areaNumber(area);
    const { takes = ['new'], does: _does, hides: _hides, brings = [], ...more } = goals[id] ?? {};
    const fits = takes.some(name => name === thing.name || (name === 'new' && isPlain));
    return (area.active || isToDo(id)) && fits ? [{ id, onto: area.name as Name, ...more, brings }] : [];
  });
  return { ...own, uses: [...drops, ...usesOf(own)] };
}
