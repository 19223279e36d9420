import type { Play } from '../../../player/player.ts';
import type scene from './Level-23974.scene.ts';

type Level = Play<typeof scene>;

const up: Level = async player => {
  await player.swipe('daizi1', 'up');
  for (const clue of ['notice', 'spray', 'tenth', 'leak', 'piciure1', 'piciure1Window'] as const) {
    await player.tap(clue);
  }
  for (const clue of ['pingmu', 'pingmu', 'pingmuWindow'] as const) await player.tap(clue);
  for (const cover of ['daiziDrag2', 'shoutaoDrag'] as const) await player.swipe(cover, 'down');
  for (const clue of ['shoe', 'card', 'form', 'pen', 'cards', 'shoutao2', 'talk2'] as const) await player.tap(clue);
};
const eleventh: Level = async player => {
  for (const clue of ['lamp', 'first', 'slippers', 'comb'] as const) await player.tap(clue);
  await player.swipe('toufaDrag', 'left');
  for (const clue of ['flies', 'marks', 'soup', 'bag'] as const) await player.tap(clue);
};

export const win: Level = async player => {
  await up(player);
  await player.tap('btnConfirm');
  await eleventh(player);
  await player.tap('btnConfirm');
  await player.tap('rule');
};

export const lose: Level = async player => {
  for (const search of [up, eleventh]) {
    await search(player);
    await player.tap('btnCancel');
    await player.revive();
    await player.tap('btnConfirm');
  }
  await player.tap('rule');
};
