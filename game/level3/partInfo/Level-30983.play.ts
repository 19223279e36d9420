import type { Play } from '../../../player/player.ts';
import type scene from './Level-30983.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.drag('shuttlecockBox', 'mainNode');
  for (const thing of ['flexibleRulerBox', 'paperBox', 'mirrorBox', 'hammerBox', 'knifeBox', 'spearBox'] as const)
    await player.drag(thing, 'mainNode');
  await player.drag('shuttlecockBox', 'heroNode');
  await player.doubleTap('windowBox');
  await player.drag('masterBox', 'mainNode');
  await player.doubleTap('pocketBox');
  await player.drag('beadBox', 'mainNode');
};

/** The ruler sends two away. When only one is left of the queue, the vendor goes as well. */
export const rulerLast: Level = async player => {
  for (const thing of ['paperBox', 'mirrorBox', 'hammerBox', 'knifeBox', 'spearBox'] as const)
    await player.drag(thing, 'mainNode');
  await player.drag('shuttlecockBox', 'heroNode');
  await player.doubleTap('windowBox');
  await player.drag('masterBox', 'mainNode');
  await player.doubleTap('pocketBox');
  await player.drag('beadBox', 'mainNode');
  await player.drag('flexibleRulerBox', 'mainNode');
  await player.until(() => !player.sees('bossSk'), 'the vendor stays at his stall');
};
