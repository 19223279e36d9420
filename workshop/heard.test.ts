import { expect, test } from 'vitest';
import type { Items } from '../game/common/scene.ts';
import { unheardIn } from './heard.ts';
import { story } from './kit/story.ts';

const toldOf = (lines: readonly string[], sounds: readonly string[] = [], component = 'PropBoxLevelBase') =>
  unheardIn(
    story<Items, string, string>({
      id: 7,
      name: '',
      title: '',
      component,
      bubbles: {},
      lines: Object.fromEntries(lines.map(line => [line, ['', '嗯']] as const)),
      sounds: Object.fromEntries(sounds.map(sound => [sound, { sound: 'pop' }] as const)),
      vain: { else: ['', '不对'] },
      steps: [{ id: 3, tips: '', says: ['', '好'] }],
      game: {},
    }),
  );

test('a misspelt line or sound is told, with what was perhaps meant', () => {
  expect(toldOf(['wni', 'wrnog_2'], ['bmg', 'once_wni'])).toEqual([
    'level 7: nobody ever says the line "wni". Did you mean "win"?',
    'level 7: nobody ever says the line "wrnog_2". Did you mean "wrong_2"?',
    'level 7: nothing ever plays the sound "bmg". Did you mean "bgm"?',
    'level 7: nothing ever plays the sound "once_wni"',
  ]);
});

test('so is a class that nobody wrote', () => {
  expect(toldOf(['win'], [], 'PropBoxLevelBsae')).toEqual([
    'level 7: there is no class "PropBoxLevelBsae". Did you mean "PropBoxLevelBase"?',
  ]);
});

test('names that the house or the scene knows are right', () => {
  expect(toldOf(['start', 'win', 'win2', 'wish_3', 'not_3'], ['bgm', 'works', 'once_3', 'once_win', 'lifts'])).toEqual(
    [],
  );
});
