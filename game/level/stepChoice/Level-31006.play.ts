import type { Play } from '../../../player/player.ts';
import type scene from './Level-31006.scene.ts';

type Level = Play<typeof scene>;
type Player = Parameters<Level>[0];

async function hideInBasket(player: Player) {
  await player.drag('nv1Box', 'treeBox');
  await player.drag('treePeep', 'bambooBasket');
  await player.tap('excapeBtnBox');
}
async function digIn(player: Player) {
  for (let i = 0; i < 3; i++) await player.drag('shovelBox', 'ground');
  await player.drag('nv2Box', 'ground');
  await player.tap('excapeBtnBox');
}

export const win: Level = async player => {
  await hideInBasket(player);
  await digIn(player);
  await player.drag('nv3Box', 'melonsBox');
  await player.tap('excapeBtnBox');
};
export const winInTheHay: Level = async player => {
  await hideInBasket(player);
  await digIn(player);
  await player.drag('nv3Box', 'hayBox');
  await player.tap('excapeBtnBox');
};

/** In the open, behind a tree, in a shallow hole, and as both hay and a melon. */
export const lose: Level = async player => {
  await player.tap('excapeBtnBox');
  await player.revive();
  await player.drag('nv1Box', 'treeBox');
  await player.tap('excapeBtnBox');
  await player.revive();
  await hideInBasket(player);
  await player.drag('shovelBox', 'ground');
  await player.drag('nv2Box', 'ground');
  await player.tap('excapeBtnBox');
  await player.revive();
  await digIn(player);
  await player.drag('nv3Box', 'melonsBox');
  await player.drag('melonsPeep', 'hayBox');
  await player.tap('excapeBtnBox');
  await player.revive();
  await player.drag('nv3Box', 'hayBox');
  await player.tap('excapeBtnBox');
};
