import type { Play } from '../../../player/player.ts';
import type scene from './Level-24804.scene.ts';

export const win: Play<typeof scene> = async player => {
  await player.drag('qian9', 'taiyang');
  const goods = ['moto', 'gou', 'nainai', 'shulin', 'nvhai', 'lu', 'lunzi', 'laoshu', 'taiyang'] as const;
  for (const [i, good] of goods.entries()) await player.drag(`qian${(9 - i) as 9}`, good);
  await player.drag('yaodai', 'yeye');
  await player.drag('nainai', 'moto');
};
