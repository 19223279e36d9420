// He is wanted in two bathhouses.

import { line } from '../../../art/draw.ts';
import { drawing } from '../../../art/index.ts';
import type { RolePage } from './rolePages.scene.ts';

const tuft = drawing(() =>
  [-46, -30, -14, 0, 14, 30, 46]
    .map((x, i) =>
      line(
        [
          [x * 0.25, 40],
          [x * 0.6, -4],
          [x * 1.1 + 8, -56 + Math.abs(i - 3) * 7],
        ],
        i % 2 ? '#b5713c' : '#8a4d28',
        10,
      ),
    )
    .join(''),
);

export const MONKEY_KING: Pick<RolePage, 'name' | 'who' | 'voice' | 'gifts'> = {
  name: '孙悟空',
  who: { animal: 'monkey', mood: 'angry' },
  voice: 'man',
  gifts: [
    {
      name: '金箍',
      icon: 'goldBand',
      worn: { icon: 'draw:goldBand', at: 'head', size: 120, dy: 44 },
      says: '这个可以不还的',
    },
    {
      name: '金箍棒',
      icon: 'magicStaff',
      worn: { icon: 'draw:magicStaff', at: 'handRight', size: 190, grip: [0.25, 0.75] },
    },
    {
      name: '虎皮裙',
      icon: 'tigerSkirt',
      worn: { icon: 'draw:tigerSkirt', at: 'chest', size: 120, dy: 46 },
      says: '老虎说它不急着要',
    },
    {
      name: '一撮猴毛',
      icon: tuft,
      worn: { icon: tuft, at: 'handLeft', size: 70 },
      says: '少一根我都知道',
    },
  ],
};
