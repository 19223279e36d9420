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
