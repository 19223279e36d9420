import { expect, test } from 'vitest';
import { visitLevel } from '../../../player/trial.ts';
import type { EscapeLevelBase } from './EscapeLevelBase.ts';

const ZOMBIE = 30487;

test('the tip names what the scene lacks, and then the button', async () => {
  const { level, player, leave } = await visitLevel(ZOMBIE);
  const tip = () => (level as unknown as EscapeLevelBase).func_getTips();
  await player.drag('lampshadeBox', 'nv1');
  expect(tip()).toContain('双击睡着的猫');
  await player.doubleTap('cat1Box');
  await player.wait(1);
  expect(tip()).toBe('点击“躲好了”');
  leave();
});

test('a revive takes her out of her hiding place, also when the button was tapped while a thing flew home', async () => {
  const { player, leave } = await visitLevel(ZOMBIE);
  await player.drag('lampshadeBox', 'nv1');
  const home = player.looksAt('scene1').find(({ name }) => name === 'waterBox');
  await player.drag('waterBox', 'nv1');
  await player.tap('excapeBtnBox');
  await player.revive();
  expect(player.looksAt('scene1').find(({ name }) => name === 'waterBox')).toEqual(home);
  expect(player.sees('lampshadeBox')).toBe(true);
  leave();
});
