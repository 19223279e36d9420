// Tells whether a level was lost as the row `loses` of its scene or family says.

import { levelEvents } from '../game/common/levelEvents.ts';
import type { Level, Room } from './room.ts';

export const isLate = ({ clock }: Level) => clock !== undefined && clock.seconds <= 0;

/** Whether a level that was lost has as many mistakes as its row names. Some deeds lose whatever the row says. */
function isByRule({ mistakes: { rule, made } }: Level): boolean {
  if (typeof rule.at !== 'number') return rule.at !== 'end' || made > 0;
  return rule.inTheEnd ? made >= rule.at : Math.max(1, made) === rule.at;
}

/**
 * Listens to a level until it is lost for the first time. Returns a function that tells whether that was by the rule, or because the
 * time was over.
 */
export function watchLoss({ component: level }: Room): () => boolean {
  const ear = {};
  let found: boolean | undefined;
  levelEvents.on('levelFailEvent', () => void (found ??= isLate(level) || isByRule(level)), ear);
  return () => {
    levelEvents.off('levelFailEvent', undefined, ear);
    return found ?? false;
  };
}
