// Two people quarrel. Here is what quarrels share: where the two stand, where their bubbles are, and what is left of what
// each has to say.

import type { VoiceName } from '../../../art/sound/index.ts';
import { bar, group, type Thing, words } from '../../../workshop/kit/index.ts';

/** The player's side is on the left, and the other side turns to it. Children are drawn larger. */
export const ON_LEFT = { at: [-185, -465], scale: 1.12 } as const;
export const ON_RIGHT = { at: [185, -465], scale: [-1.12, 1.12] } as const;
export const CHILD_ON_LEFT = { at: [-190, -465], scale: 1.36 } as const;
/** The list shows both, from their heads down to their belts. */
export const PAIR = { at: [0, -72], width: 750 } as const;
/** Where somebody comes in who has the last word. */
export const BETWEEN = { at: [0, -365], scale: 1, hidden: true } as const;

export const leftTalk = (voice: VoiceName, y = 150) => ({ at: [-185, y], voice }) as const;
export const rightTalk = (voice: VoiceName, y = 150) => ({ at: [185, y], tail: 'right', voice }) as const;

/** Visitors stand where the other side stands, one at a time; a right reply sends them away. */
export const VISITING = { at: [185, -465], scale: [-1, 1], hidden: true } as const;
export const VISITOR = {
  animation1: { motion: 'talk', mood: 'happy' },
  animation2: { motion: 'shake', mood: 'shocked' },
  animation4: { motion: 'handsOnHips', mood: 'smug' },
} as const;

/** Both bars with their names. Each right reply drains that of the other side. */
export function quarrelBars(mine: string, theirs: string, y = 395): Thing {
  const name = (text: string, x: number) =>
    words(text, { letters: 24, color: '#ffffff', rim: '#4a3558' }, { at: [x, y + 2] });
  return group({
    mine: bar('progress2', 'rose', { at: [-130, y] }),
    theirs: bar('progress1', 'secondary', { at: [130, y] }),
    myName: name(mine, -130),
    theirName: name(theirs, 130),
  });
}
