/*
 * Wins by serving ten neighbours two gifts each from twenty mixed cards; losing misgives item3,
 * with five as the count.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-29109.scene.ts';
import { misgive, mixed, serve } from './rolePages.play.ts';

export const win: Play<typeof scene> = player => serve(player, Array(10).fill(2), { cards: mixed(20) });

/** No guitar player wears such shoes. */
export const lose: Play<typeof scene> = player => misgive(player, 'item3', 5, win);
