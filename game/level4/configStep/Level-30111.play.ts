import { doorPlays } from './doorCheck.play.ts';
import type scene from './Level-30111.scene.ts';

export const { win, lose } = doorPlays<typeof scene>(
  p => p.swipe('bei', 'down'),
  async p => {
    for (let times = 0; times < 2; times++) await p.swipe('huaping', 'down');
    for (const thing of ['shouji', 'naozhong', 'penzai', 'kouhong', 'cunqian', 'jiangbei'] as const)
      await p.swipe(thing, 'down');
  },
  9,
);
