import type { Play } from '../../../player/player.ts';
import type scene from './Level-30487.scene.ts';

type Level = Play<typeof scene>;
type Player = Parameters<Level>[0];

async function hideAtHome(player: Player) {
  await player.doubleTap('cat1Box');
  await player.drag('lampshadeBox', 'nv1');
  await player.tap('excapeBtnBox');
}
async function takeWindow(player: Player) {
  await player.doubleTap('toolBox');
  await player.drag('screwdriverBox', 'windowBox');
  await player.drag('window2Box', 'nv2');
  await player.tap('excapeBtnBox');
}

export const win: Level = async player => {
  await hideAtHome(player);
  await takeWindow(player);
  await player.swipe('nv3', 'up');
  await player.drag('faceBox', 'nv3');
  await player.tap('excapeBtnBox');
};

/** A lamp with hiccups, a hammer in the night, and a zombie whose hands hang down. */
export const lose: Level = async player => {
  await player.tap('cat1Box');
  await player.drag('waterBox', 'nv1');
  await player.drag('lampshadeBox', 'nv1');
  await player.tap('excapeBtnBox');
  await player.revive();
  await player.doubleTap('cat1Box');
  await player.drag('curtainBox', 'nv1'); // as good as a lamp
  await player.drag('lampshadeBox', 'nv1');
  await player.tap('excapeBtnBox');
  await player.tap('toolBox');
  await player.drag('hammerBox', 'windowBox');
  await player.tap('excapeBtnBox');
  await player.revive();
  await takeWindow(player);
  await player.drag('perfumeBox', 'nv3');
  await player.drag('faceBox', 'nv3');
  await player.tap('excapeBtnBox');
  await player.revive();
  await player.swipe('nv3', 'up');
  await player.drag('faceBox', 'nv3');
  await player.tap('excapeBtnBox');
};
