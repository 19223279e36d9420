import type { Play } from '../../../player/player.ts';
import type scene from './Level-29041.scene.ts';

type Level = Play<typeof scene>;

const read: Level = async player => {
  for (let piece = 1; piece <= 6; piece++) await player.drag(`pian${piece}`, `kong${piece}`);
  await player.wait(2);
};
const rescue: Level = async player => {
  const long = ['liangyi', 'bianzi', 'yaodai', 'dacong', 'she', 'miantiao', 'weijin', 'niusheng'] as const;
  for (const thing of long) await player.drag(thing, 'lanzi');
};

export const win: Level = async player => {
  await read(player);
  await rescue(player);
};

/** Firecrackers are long, too. */
export const lose: Level = async player => {
  await read(player);
  await player.drag('jiba', 'lanzi');
  await player.revive();
  await rescue(player);
};
