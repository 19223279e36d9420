import type { Play } from '../../../player/player.ts';
import { handOut } from './handOut.ts';
import type scene from './Level-27560.scene.ts';

type Level = Play<typeof scene>;

const SIDES = '1212121212';
const ready = {
  2: player => player.doubleTap('item2Box'),
  8: player => player.hold('item8Box'),
} satisfies Record<number, Level>;

const standUp: Level = async player => {
  await player.doubleTap('menBox');
  await player.drag('flowerBox', 'zao2');
  await player.doubleTap('chuangBox');
  await player.drag('sunBox', 'zao1');
};

export const win: Level = async player => {
  await standUp(player);
  await handOut(player, SIDES, { ready });
};

export const lose: Level = async player => {
  await standUp(player);
  await handOut(player, SIDES, { ready, swapped: [3, 4] });
};

/** The long box is worn as it is. */
export const loseUnopened: Level = async player => {
  await standUp(player);
  await handOut(player, SIDES, { ready: { 2: ready[2] } });
};
