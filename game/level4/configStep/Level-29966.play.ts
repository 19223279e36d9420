import { doorPlays, finalDoorPlays } from './doorCheck.play.ts';
import type scene from './Level-29966.scene.ts';

export const { win, lose, loseAtOnce } = finalDoorPlays<typeof scene>(
  1,
  2,
  3,
  4,
  5,
  6,
  7,
  8,
  p => p.doubleTap('shouji'),
  ['dianhua', 9],
  10,
  11,
  ['xing', 12],
  13,
  15,
  14,
);

/** A moustache on her who is allergic to it, and all the rest doesn't help. */
export const { win: loseTrap } = doorPlays<typeof scene>(
  19,
  1,
  2,
  3,
  4,
  5,
  6,
  7,
  8,
  p => p.doubleTap('shouji'),
  ['dianhua', 9],
  10,
  11,
  15,
  14,
);
