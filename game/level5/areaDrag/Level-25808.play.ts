import type { Play } from '../../../player/player.ts';
import type scene from './Level-25808.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.tap('kaiguan'); // nobody is in bed yet
  for (const prop of ['fengtongDrag', 'huatongDrag', 'daqitongDrag', 'liulianDrag', 'daoziDrag'] as const)
    await player.drag(prop, 'xinlangTarget');
  await player.tap('kaiguan');
  await player.drag('daoziDrag', 'dangao');
  await player.drag('dangaoDrag', 'xinlangTarget');
  await player.swipe('zhuoziDrag', 'right');
  await player.drag('zhanglangDrag', 'xinlangTarget');
};

/** With a knife in his hand he takes nothing but the durian. */
export const winKnifeFirst: Level = async player => {
  await player.drag('daqitongDrag', 'xinlangTarget');
  await player.drag('daoziDrag', 'xinlangTarget');
  await player.drag('fengtongDrag', 'xinlangTarget');
  for (const prop of ['liulianDrag', 'fengtongDrag', 'huatongDrag'] as const) await player.drag(prop, 'xinlangTarget');
  await player.tap('kaiguan');
  await player.drag('daoziDrag', 'dangao');
  await player.drag('dangaoDrag', 'xinlangTarget');
  await player.swipe('zhuoziDrag', 'right');
  await player.drag('zhanglangDrag', 'xinlangTarget');
};
