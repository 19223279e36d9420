import { expect, test } from 'vitest';
import { visitLevel } from '../../../player/trial.ts';

test('the first sip is called the first, whatever made him look away', async () => {
  const { player, leave } = await visitLevel(29239);
  const tastes = (taste: string) => player.until(() => player.reads('talk2').includes(taste), `not "${taste}"`);
  await player.hold('phonographNode');
  await tastes('第一口');
  await player.tap('switchBox');
  await tastes('苦完了');
  expect(player.reads('progressLbl')).toBe('（2/10）');
  leave();
});
