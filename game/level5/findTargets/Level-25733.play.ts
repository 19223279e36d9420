/*
 * The shared findAll is the whole walkthrough here.
 */
import type { Play } from '../../../player/player.ts';
import { findAll } from './findTargets.play.ts';
import type scene from './Level-25733.scene.ts';

export const win: Play<typeof scene> = findAll;
