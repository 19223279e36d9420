import { expect, test } from 'vitest';
import { visitLevel } from '../../../player/trial.ts';
import type { TypoHuntLevelBase } from './TypoHuntLevelBase.ts';

test('a tap on a word that is right takes back none of the words found before', async () => {
  const { level, player, leave } = await visitLevel(29366);
  for (const thing of ['click_1', 'click_2', 'run0']) await player.tap(thing);
  expect((level as TypoHuntLevelBase).tipHelper!.progress).toMatchObject({ done: 2, wrong: 0 });
  leave();
});
