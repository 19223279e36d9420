import type { Play } from '../../../player/player.ts';
import type scene from './Level-27030.scene.ts';

type Level = Play<typeof scene>;

const toSeventhFloor: Level = async player => {
  await player.drag('beizi', 'nv'); // too short
  for (const thing of ['lingdai', 'wanou', 'cezhi', 'yifu', 'jiuzhuandachang'] as const) {
    await player.until(() => player.sees(thing), `no ${thing}`);
    await player.drag(thing, 'nv');
  }
  await player.swipe('yigui_box', 'left');
  await player.drag('xizhuang', 'nv');
};
const withDog: Level = async player => {
  await player.drag('juzi', 'longzi_close');
  await player.drag('moveDog', 'nv');
  await player.drag('chuanglian', 'nv');
};

export const win: Level = async player => {
  await toSeventhFloor(player);
  await withDog(player);
};

/** The dog is out of its cage, and left behind. */
export const loseFreed: Level = async player => {
  await toSeventhFloor(player);
  await player.drag('juzi', 'longzi_close');
  await player.drag('chuanglian', 'nv');
  await player.until(() => !player.sees('moveDog'), 'the dog can still be taken');
};

/** Down without the dog, although she has seen its picture. */
export const lose: Level = async player => {
  await toSeventhFloor(player);
  await player.drag('chuanglian', 'nv');
};
