/*
 * Plays the mending of the console: five tools in a fixed order, the four inner parts, then lid,
 * plug and cartridge; the losing run differs only by dragging the cartridge in before it is
 * tapped.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-28660.scene.ts';

type Level = Play<typeof scene>;

const repair: Level = async player => {
  await player.drag('gaizi', 'ji'); // too early
  for (const tool of ['jiujing', 'mianpian', 'luosidao', 'fengtong', 'qiaobang'] as const)
    await player.drag(tool, 'ji');
  for (const part of ['chilun', 'jiaodai', 'xinpian', 'dianchi', 'gaizi', 'chatou'] as const)
    await player.drag(part, 'ji');
  await player.tap('kadai');
  await player.drag('kadai', 'ji');
};

export const win: Level = repair;
export const lose: Level = async player => {
  await player.drag('kadai', 'ji');
  await repair(player);
};
