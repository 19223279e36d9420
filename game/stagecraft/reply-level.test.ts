import { describe, expect, test } from 'vitest';
import { person } from '../../art/index.ts';
import { boxesMeet } from '../../engine/geometry.ts';
import { Label } from '../../engine/label.ts';
import type { Node } from '../../engine/node.ts';
import { Skeleton } from '../../engine/skeleton.ts';
import { pass } from '../../player/play.ts';
import { tryLevel } from '../../player/trial.ts';
import { carried, touched } from '../../workshop/kit/boxes.ts';
import { CHAT, conversation, DUEL, QUARREL, STRUCK, type Step } from '../../workshop/kit/replies.ts';
import { area, figure, group } from '../../workshop/kit/scene.ts';
import { bar, hearts } from '../../workshop/kit/scores.ts';
import { levelEvents } from '../common/levelEvents.ts';
import type { Items } from '../common/scene.ts';
import { ReplyDuelLevel } from '../level/replyDuel/ReplyDuelLevel.ts';
import { DialogueChoiceLevelBase } from '../level4/dialogueChoice/DialogueChoiceLevelBase.ts';
import type { Losing } from './Losing.ts';
import { paperOf } from './talk.ts';

const BARS = {
  own: bar('progress1', 'primary', { at: [-150, 380] }),
  other: bar('progress2', 'primary', { at: [150, 380] }),
};
const speaker = person('man', { idle: 'daiji', acts: QUARREL, slots: STRUCK });

/** A talk in so many steps; in the last one a key may have to be brought. */
const talk = (
  steps: number,
  score: Items = {},
  key: boolean | Pick<Step<string>, 'saves' | 'trap'> = false,
  loses: Losing = { at: 'end', back: 'step' },
) =>
  conversation({
    loses,
    id: 1,
    name: '',
    title: '',
    bubbles: { role1_talk: { at: [0, 0], voice: 'man' } },
    asks: 'role1_talk',
    replies: '',
    lines: {},
    steps: Array.from({ length: steps }, (_, i) => ({
      asks: '几点了',
      replies: [`right${i + 1}`, 'wrong', 'worse'],
      ...(key && i === steps - 1 && { deed: '开了', ...(key === true ? {} : key) }),
    })),
    game: {
      ...score,
      role1: figure(speaker, { at: [0, -300] }),
      door: area([100, 100], { at: [-250, 200] }),
      imgNode: group({ key: carried(undefined, { at: [250, 200], size: [100, 100] }) }),
    },
  });

class Duel extends ReplyDuelLevel {
  protected override readonly acts = { idle: 'daiji', talk: 'shuohua', hit: 'leipi' };
}
class Choice extends DialogueChoiceLevelBase {
  protected override readonly boxes = { key: { id: 3, onto: 'door' } };
}
class Hinting extends Choice {
  readonly signs: string[] = [];
  protected override sign(thing: Node): void {
    this.signs.push(`${this.curStep} ${thing.name}`);
  }
}

/** "+" and "-" are right and wrong replies. */
async function answer(scene: ReturnType<typeof talk>, Level: typeof Duel | typeof Choice, replies: string) {
  const { player, level, leave } = await tryLevel(scene, Level);
  for (const reply of replies) await player.tap(reply === '+' ? 'c1' : 'c2');
  return { player, level: level as Choice, leave, outcome: await player.outcome() };
}

test('the face belongs to the line', async () => {
  const actors = (mood: 'angry' | 'neutral') =>
    person('man', { mood, idle: 'daiji', acts: { ...CHAT, while_right: { motion: 'happy', mood: 'joy' } } });
  const scene = conversation({
    id: 7,
    name: '',
    title: '',
    bubbles: { ta_talk: { at: [0, 0], voice: 'man' }, wo_talk: { at: [200, 0], voice: 'man' } },
    asks: 'ta_talk',
    replies: 'wo_talk',
    lines: { win: ['wo_talk', '那走吧'] },
    faces: { win: 'love' },
    steps: [{ asks: '几点了', replies: [['八点', '那，那就八点', '这还差不多'], '不知道'] }],
    game: { ta: figure(actors('angry'), { at: [0, -300] }), wo: figure(actors('neutral'), { at: [200, -300] }) },
  });
  const { player, level, leave } = await tryLevel(scene, Duel);
  const faceOf = (name: string) => {
    const figure = (level as Duel).dict.get(name)!.get(Skeleton)!;
    return figure.slots.filter(slot => /face/.test(slot) && figure.shownAlpha(slot) > 0);
  };
  const seen: Record<string, readonly string[]> = {};
  const look = (bubble: 'ta' | 'wo') => {
    const words = player.reads(`${bubble}_talk`);
    if (words) seen[words] ??= faceOf(bubble);
  };
  await player.until(() => {
    look('ta');
    return player.sees('c1');
  }, 'nothing is asked');
  await player.tap('c1');
  await player.until(() => {
    look('ta');
    look('wo');
    return '那走吧' in seen;
  }, 'it does not end');
  expect(seen).toEqual({
    几点了: ['face:angry'],
    '那，那就八点': ['face:worried'],
    这还差不多: ['face:joy'],
    那走吧: ['face:love'],
  });
  leave();
});

describe('who has won', () => {
  test.each([
    ['in a duel the bar with more left', Duel, BARS, { at: 'score' }, '++-', 'won'],
    ['and nobody wins with equal bars', Duel, BARS, { at: 'score' }, '+-', 'lost'],
    [
      'elsewhere it takes three right replies',
      Choice,
      BARS,
      { at: 'score', back: 'first' },
      '++--',
      'offered a revive',
    ],
    ['and a fourth does no harm', Choice, BARS, { at: 'score', back: 'first' }, '++++', 'won'],
    ['a heart is left', Choice, {}, { at: 2, back: 'step' }, '-++', 'won'],
    ['no heart is left', Choice, {}, { at: 2, back: 'step' }, '--', 'offered a revive'],
    ['without a way back it is lost for good', Choice, {}, { at: 2 }, '--', 'lost'],
    ['the last heart may be missed only in the end', Choice, {}, { at: 2, inTheEnd: true }, '--++', 'lost'],
    ['where no mistake loses, the last word is asked for again', Choice, {}, {}, '---+', 'won'],
    [
      'where the end tells, every reply must be right',
      Choice,
      {},
      { at: 'end', back: 'step' },
      '+-+',
      'offered a revive',
    ],
  ] as const)('%s', async (_what, Level, score, loses, replies, outcome) => {
    const result = await answer(talk(replies.length, score, false, loses), Level, replies);
    expect(result.outcome).toBe(outcome);
    result.leave();
  });
});

test('no counter rises with a wrong reply, not even while it is answered', async () => {
  const { player, level, leave } = await tryLevel(talk(3), Choice);
  const counts: number[] = [];
  const count = () => void counts.push((level as Choice).tipHelper!.progress.done);
  levelEvents.on('zc_tips_delete', count);
  for (const reply of ['c1', 'c2', 'c1']) await player.tap(reply);
  levelEvents.off('zc_tips_delete', count);
  expect(counts).toEqual([1, 1, 2]);
  leave();
});

test('a revive goes back to the first wrong reply, and its tip is wanted again', async () => {
  const { player, level, leave } = await answer(talk(4), Choice, '+--+');
  expect(level.func_getTips()).toBe('您的操作已失误，正确操作为【选“right2”】');
  await player.revive();
  await player.until(() => player.sees('c1'), 'the replies do not come back');
  expect([player.reads('c1'), level.func_getTips()]).toEqual(['right2', '选“right2”']);
  for (let step = 2; step <= 4; step++) await player.tap('c1');
  expect(await player.outcome()).toBe('won');
  leave();
});

test('what somebody holds only at one step is gone with the next one, and a revive brings it back', async () => {
  const umbrella = { icon: 'umbrella', at: 'handRight', hidden: true } as const;
  const guest = figure(person('girl', { slots: { while_2: umbrella } }), { at: [200, -300] });
  const { player, level, leave } = await tryLevel(talk(3, { guest }), Duel);
  const held: boolean[] = [];
  const reply = async (button: 'c1' | 'c2') => {
    await player.until(() => player.sees('c1'), 'nothing is asked');
    held.push((level as Duel).dict.get('guest')!.get(Skeleton)!.shownAlpha('while_2') > 0);
    await player.tap(button);
  };
  for (const button of ['c1', 'c2', 'c1'] as const) await reply(button);
  await player.revive();
  for (const button of ['c1', 'c1'] as const) await reply(button);
  expect(held).toEqual([false, true, false, true, false]);
  expect(await player.outcome()).toBe('won');
  leave();
});

test.each([
  ['what is done in the end comes too late after too many mistakes', {}, 'lost'],
  ['unless it saves all', { saves: true }, 'won'],
] as const)('%s', async (_what, last, outcome) => {
  const { player, leave } = await tryLevel(talk(3, {}, last, { at: 2, inTheEnd: true }), Choice);
  for (let step = 1; step <= 2; step++) await player.tap('c2');
  await player.drag('key', 'door');
  expect(await player.outcome()).toBe(outcome);
  leave();
});

test('a last word can lose by itself, however many hearts are left', async () => {
  const scene = talk(3, {}, { trap: true }, { at: 3, inTheEnd: true });
  const { outcome, leave } = await answer(scene, Choice, '+++');
  expect(outcome).toBe('lost');
  leave();
});

test('where something must be done, no reply is right, and it cannot be done before', async () => {
  const scene = talk(3, {}, true);
  const wrong = await answer(scene, Choice, '+++');
  expect(wrong.outcome).toBe('offered a revive');
  wrong.leave();

  const { player, leave } = await tryLevel(scene, Choice);
  await player.drag('key', 'door'); // too early: it flies home
  for (let step = 1; step <= 2; step++) await player.tap('c1');
  await player.drag('key', 'door');
  expect(await player.outcome()).toBe('won');
  leave();
});

test('what is brought before its question is told so, and then the question stands there again', async () => {
  const scene = talk(3, {}, true);
  const lines = { ...scene.lines, not_3: { by: 'role1_talk', text: '门还没关呢', seconds: 2 } };
  const { player, level, leave } = await tryLevel({ ...scene, lines }, Hinting);
  const said = () => player.reads('role1_talk');
  await player.until(() => player.sees('c1'), 'nothing is asked');
  await player.drag('key', 'door');
  await player.until(() => said() === '门还没关呢', 'nobody says so');
  await player.until(() => said() === '几点了', 'the question does not come back');
  await player.drag('key', 'door');
  await player.wait(0.5);
  await player.tap('c1'); // while it is told
  await player.until(() => player.reads('c1') === 'right2', 'the talk does not go on');
  expect([said(), (level as Hinting).signs]).toEqual(['几点了', []]); // a sign would be the right reply's
  leave();
});

test('a thing that takes time to do a step leaves no reply to tap, and what is said then is its own line', async () => {
  class Slow extends Duel {
    protected override readonly boxes = { key: { id: 1, onto: 'door', does: () => this.wait(1) } };
  }
  const scene = talk(1, {}, true);
  const lines = { ...scene.lines, key: { by: 'role1_talk', text: '钥匙开的', seconds: 2 } };
  const { player, leave } = await tryLevel({ ...scene, lines }, Slow);
  await player.drag('key', 'door');
  expect(player.sees('c1')).toBe(false);
  await player.wait(1.5);
  expect(player.reads('role1_talk')).toBe('钥匙开的');
  expect(await player.outcome()).toBe('won');
  leave();
});

test.each([
  ['a heart, and with others left what should have been done happens by itself', Choice, '+++', 'won', true],
  ['the last heart', Choice, '-++', 'lost', false],
  ['no more than a step of the bar', Duel, '+++', 'won', false],
  ['half of the bar', Duel, '+-++', 'lost', false],
] as const)(
  'where something must be done at last, a reply costs %s',
  async (_what, Level, replies, outcome, happens) => {
    const [score, loses] = Level === Duel ? [BARS, { at: 'score' } as const] : [{}, { at: 2 }];
    const played = await answer(talk(replies.length, score, true, loses), Level, replies);
    expect([played.outcome, !played.player.sees('key')]).toEqual([outcome, happens]);
    played.leave();
  },
);

test('what must be done in place of a reply gives a sign at once and to whoever hesitates, and nothing else does', async () => {
  const { player, level, leave } = await tryLevel(talk(3, {}, true), Hinting);
  for (let step = 1; step <= 2; step++) {
    await player.wait(30);
    await player.tap('c1');
  }
  await player.until(() => player.sees('c1'), 'no replies come');
  await player.wait(2);
  expect((level as Hinting).signs).toEqual(['3 key']);
  await player.wait(30);
  await player.drag('key', 'door');
  await player.wait(30);
  expect(new Set((level as Hinting).signs)).toEqual(new Set(['3 key']));
  leave();
});

/** What is wanted lies in the drawer. */
const DRAWER = {
  asks: '门呢',
  replies: ['开着', '关着'],
  deed: '开了',
  takes: 'key',
  onto: 'door',
  tips: '下滑抽屉，拖动钥匙到门',
} as const;
/** Three wait for a bath. In the second step a key lies in a drawer; in the third the plug can be pulled at any time. */
const queue = (more: Partial<Parameters<typeof conversation>[0]> = {}, step = {}) =>
  conversation({
    id: 1,
    name: '',
    title: '',
    loses: { at: 1 },
    bubbles: { ke_talk: { at: [0, 0], voice: 'man', who: 'visitors' } },
    asks: 'ke_talk',
    replies: '',
    lines: {},
    openers: { drawer: { by: 'down', was: 'icon:backpack', at: [-250, 0], size: 100, after: 1 } },
    things: { key: { what: 'icon:key', at: [-250, -150], behind: 'drawer' } },
    steps: [
      { asks: '谁先', replies: ['我', '你'], ...step },
      DRAWER,
      { asks: '水呢', deed: '没了', by: 'double', of: 'plug', anytime: true },
    ],
    room: { door: touched([100, 100], { at: [-250, 200] }), plug: touched([100, 100], { at: [250, 200] }) },
    game: {
      visitors: group({
        v1: figure(speaker, { at: [100, -300] }),
        v2: figure(speaker, { at: [200, -300] }),
        v3: figure(speaker, { at: [300, -300] }),
      }),
    },
    ...more,
  });

describe('a conversation in rows', () => {
  const begin = async (scene: ReturnType<typeof queue>) => {
    const visit = await tryLevel(scene, Duel);
    await visit.player.until(() => visit.player.sees('c1'), 'nobody asks');
    return visit;
  };

  test('is answered by what is found, and the queue moves up', async () => {
    const { player, level, leave } = await begin(queue());
    await player.swipe('drawer' as never, 'down'); // not yet
    expect(player.sees('key' as never)).toBe(false);
    await player.tap('c1');
    await player.until(() => player.sees('c1'), 'nobody asks');
    const [gone, next] = (level as unknown as { dict: Map<string, Node> }).dict.get('visitors')!.children;
    expect([gone!.active, next!.x]).toEqual([false, 100]);
    const hand = () => (level as unknown as { wayTo(step: number): { thing: Node } }).wayTo(2).thing.name;
    expect(hand()).toBe('drawer');
    await player.swipe('drawer' as never, 'down');
    expect(hand()).toBe('key');
    await player.drag('key' as never, 'door');
    await player.doubleTap('plug');
    expect(await player.outcome()).toBe('won');
    leave();
  });

  test('may be ended at any time, where the step says so', async () => {
    const { player, leave } = await begin(queue());
    await player.doubleTap('plug');
    expect(await player.outcome()).toBe('won');
    leave();
  });

  test('ends with the last deed all the same where hearts are left, and what hides its thing opens', async () => {
    const { player, leave } = await begin(
      queue({ loses: { at: 2 }, steps: [{ asks: '谁先', replies: ['我', '你'] }, DRAWER] }),
    );
    for (const reply of ['c1', 'c2'] as const) await player.tap(reply);
    await player.until(() => player.sees('key' as never), 'the drawer stays shut');
    expect(await player.outcome()).toBe('won');
    expect(player.sees('key' as never)).toBe(false);
    leave();
  });

  test('may be cut short: the next question is only written', async () => {
    const { player, leave } = await begin(queue({}, { by: 'double', of: 'door', leads: true }));
    await player.doubleTap('door');
    await player.until(() => player.reads('c1') === '开着', 'no replies come');
    expect(player.reads('ke_talk')).toBe('门呢');
    leave();
  });
});

test('two questions leave each other and the hearts free', async () => {
  const scene = conversation({
    id: 1,
    name: '',
    title: '',
    loses: { at: 3 },
    bubbles: { one: { at: [0, 200], who: '', voice: 'man' }, other: { at: [60, 220], who: '', voice: 'man' } },
    asks: 'one',
    replies: '',
    lines: {},
    steps: [{ asks: '几点了，你说', also: ['other', '对，几点了'], replies: ['right', 'wrong'] }],
    game: { hearts: hearts(3) },
  });
  const { player, level, leave } = await tryLevel(scene, Choice);
  await player.until(() => player.sees('c1'), 'no replies come');
  await pass(1);
  const named = (name: string) => (level as Choice).dict.get(name)!;
  const [one, other, row] = [paperOf(named('one')), paperOf(named('other')), named('hearts').worldBox()];
  expect(boxesMeet(one, other)).toBe(false);
  for (const paper of [one, other]) expect(boxesMeet(paper, row)).toBe(false);
  leave();
});

test('the loser faints when he has no more to say, and the last one comes in with his own words', async () => {
  const duellist = person('man', { acts: DUEL, slots: STRUCK });
  const scene = conversation({
    id: 1,
    name: '',
    title: '',
    bubbles: {
      one_talk: { at: [180, 0], voice: 'man', who: 'one' },
      last_talk: { at: [0, 200], voice: 'man', who: 'last' },
    },
    asks: 'one_talk',
    replies: '',
    lines: { win: ['one_talk', '好吧，你赢了'], win2: ['last_talk', '你俩太吵了'] },
    steps: [{ asks: '几点了', replies: ['right', 'wrong', 'worse'] }],
    game: {
      one: figure(duellist, { at: [180, -300] }),
      last: figure(duellist, { at: [0, -300], hidden: true }),
    },
  });
  const seen: unknown[] = [];
  class Watched extends ReplyDuelLevel {
    protected override hear(line: string): void {
      const [one, last] = [this.dict.get('one')!, this.dict.get('last')!];
      if (line.startsWith('win')) seen.push([line, one.get(Skeleton)!.current!.name === this.acts.loses, last.active]);
      super.hear(line);
    }
  }
  const { player, leave } = await tryLevel(scene, Watched);
  await player.tap('c1');
  expect(await player.outcome()).toBe('won');
  expect(seen).toEqual([
    ['win', false, false],
    ['win2', true, true],
  ]);
  leave();
});

test('each button says what is written on it, though a later question has more replies', async () => {
  const replies = [1, 2, 3, 4].map(n => `words ${n}`);
  const scene = conversation({
    id: 1,
    name: '',
    title: '',
    loses: { at: 9, back: 'step' },
    bubbles: { ta_talk: { at: [0, 0], voice: 'man' }, wo_talk: { at: [200, 0], voice: 'man' } },
    asks: 'ta_talk',
    replies: 'wo_talk',
    lines: {},
    steps: [3, 3, 4].map(count => ({ asks: '几点了', replies: replies.slice(0, count) })),
    game: { ta: figure(speaker, { at: [0, -300] }), wo: figure(speaker, { at: [200, -300] }) },
  });
  const said: string[] = [];
  class Heard extends Duel {
    protected override async reply(index: number): Promise<void> {
      said.push(this.table.options[this.replyId(index)]!);
      await super.reply(index);
    }
  }
  const { player, level, leave } = await tryLevel(scene, Heard);
  const written: string[] = [];
  for (const button of ['c2', 'c3', 'c4']) {
    await player.until(() => player.sees(button), 'nothing is asked');
    written.push((level as Heard).dict.get(button)!.children[0]!.get(Label)!.text);
    await player.tap(button);
  }
  expect(written).toEqual(['words 2', 'words 3', 'words 4']);
  expect(said).toEqual(written);
  leave();
});
