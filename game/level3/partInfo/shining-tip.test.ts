import { expect, test } from 'vitest';
import { tryLevel } from '../../../player/trial.ts';
import scene from './Level-28810.scene.ts';
import Level28810 from './Level-28810.ts';

test('a tip lets what belongs there shine through, until it is put right', async () => {
  const { player, level, leave } = await tryLevel(scene, Level28810);
  await player.wait(8);
  const sun = () => (level as Level28810).dict.get('after_1')!;
  (level as Level28810).func_getTips();
  await player.wait(1);
  expect(sun().opacity).toBeGreaterThan(200);
  await player.wait(1);
  expect(sun().opacity).toBeLessThan(50);
  await player.tap('cuo1');
  await player.wait(1.2);
  expect([sun().active, sun().opacity]).toEqual([true, 255]);
  leave();
});
