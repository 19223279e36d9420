import type { Play } from '../../../player/player.ts';
import type scene from './Level-29582.scene.ts';

type Level = Play<typeof scene>;

const melt: Level = async player => {
  await player.drag('hairDryerBox', 'mainNode');
  await player.tap('switchBox');
  await player.drag('planerToolBox', 'mainNode');
  await player.drag('saltBox', 'mainNode');
  await player.drag('workerBox', 'mainNode');
  await player.tap('windowBox');
  await player.drag('lighterBox', 'huo');
  await player.drag('pepperBox', 'mainNode');
  await player.drag('kettle1Box', 'huo');
  await player.drag('kettle2Box', 'mainNode');
};

export const win: Level = async player => {
  await player.drag('hammerBox', 'mainNode');
  await melt(player);
};

/** Things that keep people warm keep ice cold, and cold water becomes more of it. */
export const lose: Level = async player => {
  await player.drag('hammerBox', 'mainNode');
  for (const thing of ['quiltBox', 'kettle1Box'] as const) {
    await player.drag(thing, 'mainNode');
    await player.revive();
  }
  await melt(player);
};
