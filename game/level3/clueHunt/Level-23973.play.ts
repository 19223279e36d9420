import type { Play } from '../../../player/player.ts';
import type scene from './Level-23973.scene.ts';

type Level = Play<typeof scene>;

const home: Level = async player => {
  for (const clue of ['nan_top_box', 'nv_top_box', 'rod', 'suitcase', 'letter'] as const) await player.tap(clue);
};

const ship: Level = async player => {
  const clues = ['chick', 'fan', 'speaker', 'socks', 'takeaway', 'ship_top_box'] as const;
  for (const clue of clues) await player.tap(clue);
};

const hold: Level = async player => {
  for (const clue of ['sea', 'qiaozi', 'bucket', 'fishTank', 'chart'] as const) await player.tap(clue);
  await player.drag('qiaozi', 'xiangzi_close');
  await player.tap('pills');
};

export const win: Level = async player => {
  await home(player);
  await ship(player);
  await player.tap('btnConfirm');
  await hold(player);
  await player.tap('btnConfirm');
};

/** Both questions are answered wrong, and then right. */
export const lose: Level = async player => {
  await home(player);
  await ship(player);
  await player.tap('btnCancel');
  await player.revive();
  await player.tap('btnConfirm');
  await hold(player);
  await player.tap('btnCancel');
  await player.revive();
  await player.tap('btnConfirm');
};
