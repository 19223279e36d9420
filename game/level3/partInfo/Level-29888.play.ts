import type { Play } from '../../../player/player.ts';
import type scene from './Level-29888.scene.ts';

type Level = Play<typeof scene>;

const hide: Level = async player => {
  await player.drag('ballBox', 'mainNode');
  await player.tap('lampBox');
  for (const thing of ['duckBox', 'paperBox', 'flowersBox', 'soapBox', 'plasticBagBox'] as const)
    await player.drag(thing, 'mainNode');
  await player.drag('cactusBox', 'ballBox');
  await player.drag('ballBox', 'mainNode');
  await player.drag('towelBox', 'nanSkNode');
  await player.hold('pufferNode');
  await player.drag('pufferBox', 'mainNode');
  await player.tap('geyserBox');
  await player.drag('showerHeadBox', 'nanSkNode');
};
const breakMirror: Level = async player => {
  await player.tap('cabinetBox');
  await player.drag('hammerBox', 'Mirror');
};

export const win: Level = async player => {
  await hide(player);
  await breakMirror(player);
};

/** Cold water wakes him up. */
export const lose: Level = async player => {
  await player.drag('showerHeadBox', 'nanSkNode');
  await player.revive();
  await win(player);
};

/** He comes back, and the mirror is still whole. */
export const loseLate: Level = hide;
