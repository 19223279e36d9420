/*
 * Builds the winning order and the trap order from the same two halves, so that they differ only
 * in whether the phone, 12, or the girl, 10, comes first.
 */
import type { Play } from '../../../player/player.ts';
import { finalDoorPlays } from './doorCheck.play.ts';
import type scene from './Level-28707.scene.ts';

/**
 * LAST opens the wardrobe before it drags the ribbon, because both the ribbon and the suitcase are
 * behind its doors.
 */
const [FIRST, LAST] = [
  [1, 2, 3, 4, 5, 6, 7, 8, 9],
  [(p: Parameters<Play<typeof scene>>[0]) => p.doubleTap('guimen'), ['sidai', 11], 13],
] as const;

/**
 * Step 12 comes before 10 here, as the scene's `unless: 12` demands.
 */
export const { win, lose, loseAtOnce } = finalDoorPlays<typeof scene>(...FIRST, 12, 10, ...LAST);
/** Her phone rings, and the dummy answers it. */
export const loseTrap = finalDoorPlays<typeof scene>(...FIRST, 10, 12, ...LAST).win;
