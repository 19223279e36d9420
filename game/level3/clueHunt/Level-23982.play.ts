import type { Play } from '../../../player/player.ts';
import type scene from './Level-23982.scene.ts';

type Level = Play<typeof scene>;

const search: Level = async player => {
  await player.tap('znz');
  for (const clue of ['flag', 'needle', 'rice', 'shoes', 'coins'] as const) await player.tap(clue);
  for (const clue of ['pages', 'photo1'] as const) {
    await player.tap(clue);
    await player.tap(`${clue}Window`);
  }
  await player.tap('btnCancel');
  for (const clue of [
    'bracelet',
    'pan',
    'dishes',
    'wall',
    'bag',
    'broom',
    'medicine',
    'calendar',
    'note',
    'rooster',
  ] as const) {
    await player.tap(clue);
  }
};

const wake: Level = async player => {
  await player.tap('body_click');
  for (const clue of ['will', 'drool', 'nail', 'breath', 'candle', 'chicken', 'toes', 'clock', 'wreath'] as const) {
    await player.tap(clue);
  }
};

export const win: Level = async player => {
  await search(player);
  await player.tap('btnConfirm');
  await wake(player);
  await player.until(() => player.sees('er_duo_click'), 'the ear is not to be seen'); // nobody has asked yet
  await player.hold('er_duo_click', 2.2);
};

export const lose: Level = async player => {
  await search(player);
  await player.tap('btnCancel');
  await player.revive();
  await player.tap('btnConfirm');
  await wake(player);
  await player.until(() => player.sees('btnLayer'), 'nobody asks');
  await player.tap('btnConfirm');
  await player.revive();
  await player.hold('er_duo_click', 2.2);
};
