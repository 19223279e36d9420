// Tips whose marks don't fit the deeds of their step, as far as the scene tells these.

import type { Cue } from '../game/stagecraft/deeds.ts';
import type { StepTable } from '../game/stagecraft/StepLevel.ts';
import { deedsIn } from '../game/stagecraft/tipWords.ts';
import type { LevelScene } from './kit/scene.ts';

/** One message for each. What has to be opened for a step is a deed of its own, unless the tip tells only the last one. */
export function unmarkedIn({ id: level, data }: LevelScene): string[] {
  const { rows = [], openers = [], finds = [] } = (data ?? {}) as Partial<StepTable>;
  const hidden = (name: Cue) => [...openers, ...finds].find(one => one.name === name)?.behind ?? [];
  const opened = (cues: readonly Cue[]): readonly Cue[] =>
    cues.filter(cue => openers.some(({ name }) => name === cue)).flatMap(cue => [cue, ...opened(hidden(cue))]);
  return rows.flatMap(({ id, tips = '', takes = [], of = [], behind = [] }) => {
    if (!tips.includes('，')) return [];
    const marked = deedsIn(tips);
    if (marked.includes('')) return [`level ${level}: the tip of step ${id} has a mark too many: ${tips}`];
    const things = [...takes, ...of];
    const deeds = 1 + new Set(opened([...behind, ...(things.length === 1 ? hidden(things[0]!) : [])])).size;
    if (marked.length >= deeds) return [];
    return [`level ${level}: step ${id} takes ${deeds} deeds, and its tip marks ${marked.length}: ${tips}`];
  });
}
