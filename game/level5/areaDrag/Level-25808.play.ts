import type { Play } from '../../../player/player.ts';
import type scene from './Level-25808.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  for (const prop of ['fengtongDrag', 'huatongDrag', 'daqitongDrag', 'liulianDrag'] as const)
    await player.drag(prop, 'xinlangTarget');
  await player.tap('kaiguan');
  await player.drag('daoziDrag', 'dangao');
  await player.drag('dangaoDrag', 'xinlangTarget');
  await player.swipe('zhuoziDrag', 'right');
  await player.drag('zhanglangDrag', 'xinlangTarget');
};
