/*
 * Plays the pastry recipe as two strands, dough and filling, which may follow one another or be
 * mixed. Each must be finished before `bake` joins them, and the ribbon comes last because it ends
 * the game.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-28216.scene.ts';

type Level = Play<typeof scene>;

type Tool = Parameters<Parameters<Level>[0]['drag']>[0];

const use =
  (...tools: readonly Tool[]): Level =>
  async player => {
    for (const tool of tools) await player.drag(tool, 'board');
  };

const knead = use('basin', 'egg', 'sugar', 'soda', 'honey', 'oil', 'beater', 'flour', 'spoon', 'film', 'knife');
const fill = use('plate', 'beans', 'walnut', 'raisins', 'chestnut', 'peanut', 'coconut', 'rice', 'hand');
const bake: Level = async player => {
  // The one drag that does not go to the board: basin and plate become things of their own after
  // the knife and the hand.
  await player.drag('fullPlate', 'fullBasin');
  await use('steamer', 'cherry', 'ribbon')(player);
};

export const win: Level = async player => {
  await knead(player);
  await fill(player);
  await bake(player);
};

/** The plate comes first, and the basin before it is full. */
export const winPlateFirst: Level = async player => {
  // Mixing works because the ingredients wait just for their own vessel.
  await use('plate', 'beans', 'basin', 'egg', 'walnut', 'raisins', 'chestnut', 'peanut', 'coconut', 'rice')(player);
  await use('sugar', 'soda', 'honey', 'oil', 'beater', 'flour', 'spoon', 'film', 'knife', 'hand')(player);
  await bake(player);
};

/** A plate is wrapped as a present. */
export const lose: Level = async player => {
  await knead(player);
  await player.drag('ribbon', 'board');
};
