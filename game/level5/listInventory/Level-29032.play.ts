import type { Play } from '../../../player/player.ts';
import type scene from './Level-29032.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  for (const thing of ['bone', 'quilt', 'song'] as const) await player.drag(thing, 'dogArea');
  for (const thing of ['broom', 'sack', 'socks', 'oil'] as const) await player.drag(thing, 'floor');
  for (const thing of ['cotton', 'scissors'] as const) await player.drag(thing, 'bells');
  for (const thing of ['cloth', 'photo'] as const) await player.drag(thing, 'owl');
  for (const thing of ['stool', 'books', 'pot'] as const) await player.drag(thing, 'step');
  await player.drag('fan', 'top');
  for (const thing of ['hairpin', 'birthday', 'magnet'] as const) await player.drag(thing, 'locks');
  for (const thing of ['cheese', 'stick', 'glove', 'feather', 'spoon'] as const) await player.drag(thing, 'top');
};

export const lose: Level = async player => {
  await player.drag('whistle', 'dogArea');
  await player.revive();
  await win(player);
};

/** The dog wants a bone, and no oil. */
export const loseTries: Level = async player => {
  for (let i = 0; i < 5; i++) await player.drag('oil', 'dogArea');
  await player.revive();
  await win(player);
};
