import { expect, test } from 'vitest';
import { person } from '../../art/index.ts';
import type { Items } from '../../game/common/scene.ts';
import { carried } from './boxes.ts';
import { figure } from './scene.ts';
import { type Step, type Story, story } from './story.ts';

type Kitchen = Partial<Story<Items, string, string>> & { readonly steps?: readonly Step[] };
const MILK = 'icon:glass-of-milk';
const kitchen = ({ lines, openers, steps = [], ...more }: Kitchen, acts: Readonly<Record<string, 'wave'>> = {}) =>
  story<Items, string, string>({
    id: 7,
    name: '',
    title: '',
    bubbles: { talk: { at: [0, 0], who: 'girl', voice: 'girl' } },
    lines: { win: ['talk', '谢谢'], ...lines },
    openers: { fridge: { by: 'tap', was: 'fridge' }, ...openers },
    things: { milk: { what: MILK, behind: 'fridge' } },
    steps: [{ id: 3, tips: '拖动牛奶给女孩', takes: 'milk', onto: 'girl' }, ...steps],
    game: { milk: carried(MILK), fridge: carried('fridge'), girl: figure(person('girl', { acts })) },
    ...more,
  });
const step = (row: Partial<Step>): Kitchen => ({ steps: [{ id: 4, tips: '', ...row }] });
const line = (name: string): Kitchen => ({ lines: { [name]: ['talk', '嗯'] } });

test.each<[told: string, more: Kitchen, acts?: Readonly<Record<string, 'wave'>>]>([
  ['step 4 takes "milkk", but there is no such thing in the scene. Did you mean "milk"?', step({ takes: 'milkk' })],
  ['step 4 goes onto "gril"', step({ takes: 'milk', onto: 'gril' })],
  ['step 4 is done with a touch of "oven"', step({ by: 'tap', of: 'oven' })],
  ['step 4 comes after "5", but there is no such step or opener', step({ after: 5 })],
  ['step 4 loses unless "frigde"', step({ trap: true, unless: 'frigde' })],
  ['step 4 ends "coffe"', step({ ends: 'coffe' })],
  ['door is behind "5"', { openers: { door: { by: 'tap', behind: 5 } } }],
  [
    'the animation "at_wim" speaks of "wim", but there is no such line, step or thing. Did you mean "win"?',
    {},
    { at_wim: 'wave' },
  ],
  ['the line "wish_5" speaks of "5"', line('wish_5')],
  ['the line "whish_3". Did you mean "wish_3"?', line('whish_3')],
  ['the line "lift_milkk" speaks of "milkk"', line('lift_milkk')],
  ['the animation "aftr_win". Did you mean "after_win"?', {}, { aftr_win: 'wave' }],
  ['what is tried in vain before "5"', { vain: { before_5: { milk: ['talk', '嗯'] } } }],
  ['with "win" goes "gril"', { goes: { win: { gril: [0, 0] } } }],
])('told when the scene is built: %s', (told, more, acts) => {
  expect(() => kitchen(more, acts)).toThrow(told);
});

test('names of steps, lines and things are right, and so are those that only the level knows', () => {
  const right = { at_win: 'wave', after_3: 'wave', before_fridge: 'wave', at_dawn: 'wave', hat_3: 'wave' } as const;
  expect(() => kitchen({ ownCues: ['dawn'], ...line('no_3_girl') }, right)).not.toThrow();
});
