/*
 * Plays level 26256 through with findAll alone, since none of its targets lies under a cover.
 */
import type { Play } from '../../../player/player.ts';
import { findAll } from './findTargets.play.ts';
import type scene from './Level-26256.scene.ts';

export const win: Play<typeof scene> = findAll;
