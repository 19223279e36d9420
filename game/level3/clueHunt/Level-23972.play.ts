import type { Play } from '../../../player/player.ts';
import type scene from './Level-23972.scene.ts';

type Level = Play<typeof scene>;

const home: Level = async player => {
  await player.swipe('book', 'up');
  for (const clue of ['leaflet', 'clock', 'contract', 'fish'] as const) await player.tap(clue);
  await player.until(() => player.reads('lb_clue_count').includes('4/'), 'nothing more is to be found');
  await player.tap('visa');
  await player.tap('visa');
};

const road: Level = async player => {
  await player.drag('clothclose', [0, -300]);
  await player.drag('pingzi_close', [200, -330]);
  for (const clue of ['feet', 'map', 'passenger', 'drink', 'fare'] as const) await player.tap(clue);
};

const meadow: Level = async player => {
  for (const clue of ['sun', 'boss'] as const) await player.tap(clue);
  await player.until(() => player.sees('btnLayer'), 'nobody asks');
};

export const win: Level = async player => {
  await home(player);
  await road(player);
  await player.tap('btnConfirm');
  await meadow(player);
  await player.tap('naozhongBtn');
};

export const lose: Level = async player => {
  await home(player);
  await road(player);
  await player.tap('btnCancel');
  await player.revive();
  await player.tap('btnConfirm');
  await meadow(player);
  for (const answer of ['btnConfirm', 'btnCancel'] as const) {
    await player.tap(answer);
    await player.revive();
  }
  await player.tap('naozhongBtn');
};
