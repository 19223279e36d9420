import type { Play } from '../../../player/player.ts';
import type { matchGirl } from './matchGirl.scene.ts';

type Level = Play<ReturnType<typeof matchGirl>>;

export const win: Level = async player => {
  for (const thing of ['streetLampBox', 'moonBox', 'woodBox', 'snowDriftBox'] as const)
    await player.drag(thing, 'mainNode');
  await player.tap('pictureBox');
  await player.doubleTap('windowBox');
  await player.drag('phoneBox', 'mainNode');
  await player.drag('coffeeBox', 'mainNode');
  await player.doubleTap('treeBox');
  await player.drag('leavesBox', 'mainNode');
  await player.doubleTap('doorBox');
  await player.drag('wineJarBox', 'mainNode');
};

/** Neither drink is warm. */
export const lose: Level = async player => {
  await player.drag('kettleBox', 'mainNode');
  await player.revive();
  await player.drag('colaBox', 'mainNode');
  await player.revive();
  await win(player);
};
