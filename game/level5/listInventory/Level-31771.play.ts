/*
 * Plays the milk tea level to its end in three ways: straight to the win, through a straw put in
 * without pearls, and through too many mistakes. The runs share the first thirteen steps and part
 * at the cup. After a loss they revive and play on, so what was done before must still count.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-31771.scene.ts';

type Level = Play<typeof scene>;
type Player = Parameters<Level>[0];

/**
 * Follows the order of the steps up to the lid. The stirring can go up instead of left, and lose
 * carries on from it in the same way.
 */
async function cook(player: Player, stirs: 'left' | 'up' = 'left') {
  await player.drag('flowers', 'cowArea');
  await player.hold('holdCow');
  await player.drag('award', 'monkeyArea');
  await player.drag('kettle', 'teaPot');
  await player.tap('switch5');
  await player.drag('tea', 'teaPot');
  await player.drag('strainer', 'teaPot');
  await player.tap('switch8');
  for (const tool of ['sugar', 'pearls'] as const) await player.drag(tool, 'pearlPot');
  await player.swipe('stirrer', stirs);
  for (const tool of ['ice', 'lid'] as const) await player.drag(tool, 'pearlPot');
}

export const win: Level = async player => {
  await cook(player);
  await player.drag('bowl', 'cup');
  await player.drag('milk', 'cup');
  await player.drag('straw', 'cup');
};

/** The straw comes last. */
export const lose: Level = async player => {
  await cook(player, 'up');
  await player.drag('milk', 'cup');
  await player.drag('straw', 'cup');
  await player.revive();
  await player.drag('bowl', 'cup');
  await player.drag('straw', 'cup');
};

/** A cow that wants flowers is offered hay fifteen times. */
export const loseTries: Level = async player => {
  // Fifteen is the limit set in the scene's loses.
  for (let i = 0; i < 15; i++) await player.drag('hay', 'cowArea');
  await player.revive();
  await win(player);
};
