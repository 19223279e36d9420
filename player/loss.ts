// How a level is lost, held against the row `loses` of its scene or family.

import { levelEvents } from '../game/common/levelEvents.ts';
import type { Losing } from '../game/stagecraft/Losing.ts';
import type { Room } from './room.ts';

/** A level's own account of its mistakes. */
interface Judged {
  readonly mistakes: { readonly rule: Losing; readonly made: number };
  readonly clock?: { readonly seconds: number; change(seconds: number): void };
}
export const judged = ({ component }: Room) => component as unknown as Judged;
export const isLate = ({ clock }: Judged) => clock !== undefined && clock.seconds <= 0;

/** Whether the level was lost at the mistake that its row names. Some deeds lose whatever the row says. */
function isByRule({ mistakes: { rule, made } }: Judged): boolean {
  if (typeof rule.at !== 'number') return rule.at !== 'end' || made > 0;
  return rule.inTheEnd ? made >= rule.at : Math.max(1, made) === rule.at;
}

/**
 * Listens to a level until it is lost for the first time. The answer tells whether that was by the rule, or the time was over.
 */
export function watchLoss(room: Room): () => boolean {
  const level = judged(room);
  const ear = {};
  let found: boolean | undefined;
  levelEvents.on('levelFailEvent', () => void (found ??= isLate(level) || isByRule(level)), ear);
  return () => {
    levelEvents.off('levelFailEvent', undefined, ear);
    return found ?? false;
  };
}
