import { expect, test } from 'vitest';
import { findKinds, type Kind, kindsFor } from './kinds.ts';

const kind = (builder: string, played: string, ...stories: readonly string[]): Kind => ({
  builder,
  played,
  file: '',
  base: '',
  baseDoes: '',
  levels: stories.map((story, i) => ({ id: i + 1, lines: 100 + i, story, with: [] })),
});
const KINDS = [
  kind('replies', 'Somebody asks, and the player answers.', 'Two neighbours quarrel.', 'His mother-in-law is coming.'),
  kind('asking', 'Somebody asks for one thing after another.', 'Grandmother has lost her glasses.'),
  kind('door', 'A room is made ready before somebody comes in.', 'A bride waits for her dress.'),
];

test.each([
  ['somebody asks for things one by one', 'asking', 1],
  ['getting rooms ready', 'door', 1],
  ['a quarrel with the mother-in-law', 'replies', 2],
  ['fishing', undefined, undefined],
])('"%s" leads to %s, and to its level %s', (question, builder, level) => {
  const [likeliest] = kindsFor(question, KINDS);
  expect([likeliest?.builder, likeliest?.levels[0]?.id]).toEqual([builder, level]);
});

const REAL = findKinds();

test('every builder file says first what is played', () => {
  const mute = REAL.filter(({ played }) => played === '');
  expect(mute.map(({ file }) => file)).toEqual([]);
});

test.each([
  ['visitors come to the door to borrow things', 'VisitorLevelBase'],
  ['who of the two is the fake twin', 'PairTestLevelBase'],
  ['tidy up the flat before mother comes home', 'DoorCheckLevelBase'],
  ['a detective looks for evidence', 'ClueHuntLevelBase'],
  ['a jigsaw', 'PiecesLevelBase'],
  ['correct the typos in a letter', 'TypoHuntLevelBase'],
])('people who say "%s" mean %s', (question, base) => {
  expect(kindsFor(question, REAL)[0]?.base).toBe(base);
});
