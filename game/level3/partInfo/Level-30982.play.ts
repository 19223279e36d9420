import type { Play } from '../../../player/player.ts';
import type scene from './Level-30982.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  for (const thing of ['streetLampBox', 'woodBox', 'phoneBox', 'moonBox', 'coffeeBox'] as const)
    await player.drag(thing, 'mainNode');
  await player.tap('pictureBox');
  await player.doubleTap('windowBox');
  await player.drag('snowDriftBox', 'mainNode');
  await player.doubleTap('treeBox');
  await player.drag('leavesBox', 'mainNode');
  await player.doubleTap('doorBox');
  await player.drag('wineJarBox', 'mainNode');
};

/** Either makes her sleepy. */
export const lose: Level = async player => {
  await player.drag('kettleBox', 'mainNode');
  await player.revive();
  await player.drag('colaBox', 'mainNode');
  await player.revive();
  await win(player);
};
