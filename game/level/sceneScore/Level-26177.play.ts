import type { Play } from '../../../player/player.ts';
import type scene from './Level-26177.scene.ts';

type Level = Play<typeof scene>;

const eat: Level = async player => {
  await player.swipe('drawer_box', 'down');
  await player.drag('protein_powder', 'nan');
};

export const win: Level = async player => {
  await player.drag('book', 'nan'); // too light
  await player.drag('chijitui', 'nan');
  await player.drag('plant', 'nan');
  await eat(player);
  for (const thing of ['bin', 'monitor', 'chair', 'iron'] as const) await player.drag(thing, 'nan');
  await player.doubleTap('door_toilet');
  await player.drag('toilet', 'nan');
  await player.doubleTap('door1');
  await player.drag('barrel', 'nan');
  await player.drag('nanhai', 'nan');
  await player.swipe('boyFace', 'down');
};

/** A fifth thing for somebody who has not eaten. */
export const lose: Level = async player => {
  for (const thing of ['plant', 'bin', 'monitor', 'chair'] as const) await player.drag(thing, 'nan');
  await player.drag('iron', 'nan');
};
