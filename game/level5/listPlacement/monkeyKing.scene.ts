// He is wanted in two bathhouses.

import type { RolePage } from './rolePages.scene.ts';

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
    { name: '金箍棒', icon: 'magicStaff', worn: { icon: 'draw:magicStaff', at: 'handRight', size: 190 } },
    {
      name: '虎皮裙',
      icon: 'tigerSkirt',
      worn: { icon: 'draw:tigerSkirt', at: 'chest', size: 120, dy: 46 },
      says: '老虎说它不急着要',
    },
    {
      name: '一撮猴毛',
      icon: 'icon:feather',
      worn: { icon: 'feather', at: 'handLeft', size: 70 },
      says: '少一根我都知道',
    },
  ],
};
