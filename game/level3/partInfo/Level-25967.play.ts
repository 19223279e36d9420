import type { Play } from '../../../player/player.ts';
import type scene from './Level-25967.scene.ts';

type Level = Play<typeof scene>;

const call: Level = async player => {
  if (!player.sees('phoneBox')) await player.swipe('pcketBox', 'up');
  await player.drag('phoneBox', 'headNode');
};
const LYING_ABOUT = [
  'plantBox',
  'dogBox',
  'toiletBox',
  'skateBoardingBox',
  'flowerBox',
  'broomBox',
  'photoBox',
] as const;

const train: Level = async player => {
  await player.swipe('doorBox', 'right');
  for (const thing of LYING_ABOUT) await player.drag(thing, 'mainNode');
  await player.tap('drawer1Box');
  await player.drag('dumbbellBox', 'mainNode');
  await player.tap('drawer2Box');
  await player.drag('hammerBox', 'gap');
  await player.drag('modeBox', 'mainNode');
  await call(player);
};

export const win: Level = async player => {
  await player.drag('toiletPaperBox', 'mainNode');
  await train(player);
};

/** He can't wait, and drops her once more. */
export const lose: Level = async player => {
  await player.drag('toiletPaperBox', 'mainNode');
  await call(player);
};
