import { expect, test } from 'vitest';
import { visitLevel } from '../../../player/trial.ts';
import { levelEvents } from '../../common/levelEvents.ts';

const FATHERS = 27510;

test('the tip tells of the first of the mistakes, whichever was made first', async () => {
  const { player, leave } = await visitLevel(FATHERS);
  const told: string[] = [];
  levelEvents.on('level_setFailTips', text => void told.push(text), told);
  for (const mistakes of [1, 2]) {
    const come = () => ['item1Box', 'item2Box'].find(box => player.sees(box));
    await player.until(() => come() !== undefined, 'nothing comes down');
    await player.drag(come()!, come() === 'item1Box' ? 'man2Node' : 'man1Node');
    await player.until(() => told.length >= mistakes, 'nothing was wrong');
  }
  levelEvents.off('level_setFailTips', undefined, told);
  expect(told.at(-1)).toContain('香槟');
  leave();
});
