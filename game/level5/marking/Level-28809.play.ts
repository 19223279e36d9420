import type { Play } from '../../../player/player.ts';
import type scene from './Level-28809.scene.ts';
import { mark } from './marking.play.ts';

type Level = Play<typeof scene>;

export const win: Level = player => mark(player, '×√√√×√√√√×√××√×√×');

/** The first answer is no better than the others. */
export const lose: Level = player => mark(player, '√√√√×√√√√×√××√×√×');
