import type { Play } from '../../../player/player.ts';
import { doing } from '../../level/gestureStep/gestures.play.ts';
import type scene from './Level-25784.scene.ts';

type Level = Play<typeof scene>;

const divorce: Level = player => doing(player, 'click101', ['moveBi', 'zhi'], ['move101', 'area101']);
const hers: Level = player =>
  doing(
    player,
    ['moveQian8', 'ma'],
    ['moveQian9', 'hai'],
    ['moveQian10', 'hai'],
    ['moveQian11', 'hai'],
    ['moveQian12', 'fang'],
    ['moveQian13', 'ma'],
    'USlide14',
    ['move14', 'ma'],
  );
const his: Level = async player => {
  await doing(player, ['moveQian1', 'ying'], ['moveQian2', 'po2'], ['moveQian3', 'cai']);
  await player.until(() => player.sees('moveQian4'), 'he brings nothing more');
  await doing(player, ['moveQian4', 'di'], ['moveQian5', 'di'], ['moveQian6', 'di']);
};

export const win: Level = async player => {
  await divorce(player);
  await his(player);
  await hers(player);
};
/** Her family may be done first. */
export const winHersFirst: Level = async player => {
  await divorce(player);
  await hers(player);
  await his(player);
};

/** She works for all of them. */
export const lose: Level = async player => {
  await doing(player, 'click102', ['moveQian41', 'di4'], ['moveQian42', 'po4']);
  await doing(player, ['moveQian51', 'po5'], ['moveQian52', 'di5']);
};
/** The drawer is open, and she gives way all the same. */
export const loseByGivingWay: Level = player =>
  doing(player, 'click101', 'click103', ['moveQian81', 'di8'], ['moveQian82', 'po8']);
