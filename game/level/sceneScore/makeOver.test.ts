/*
 * Plays a short make-over of three steps in trial levels: choosing a card, joining two halves into
 * the right card, and doing something in the scene. Most tests enter the same scene with another
 * rule for losing and then look at the step, the choices so far, the worn slots or the lines
 * heard. Some steer the cards with raw touches, where the time or the length of a movement
 * matters. The last one has a scene of its own for the order in which looks lie over each other.
 */
import { expect, test } from 'vitest';
import { moving, person } from '../../../art/index.ts';
import { quickHands } from '../../../player/play.ts';
import { tryLevel } from '../../../player/trial.ts';
import { figure } from '../../../workshop/kit/index.ts';
import { AUDIO_URL } from '../../common/LevelConstant.ts';
import type { Losing } from '../../stagecraft/Losing.ts';
import { MakeOverLevelBase } from './MakeOverLevelBase.ts';
import { carried, makeOverScene } from './makeOver.scene.ts';

/**
 * The first card is right unless the step has a `made` card or a `deed`, which go before it. So
 * the way to win is wig, then salt and egg joined into saltyEgg, then the lamp on her; in the
 * third step all three cards are wrong.
 */
const scene = makeOverScene({
  id: 1,
  name: '',
  title: '',
  who: 'her',
  speaks: 'talk1',
  bubbles: { talk1: { at: [0, 200], who: '', voice: 'woman' } },
  lines: { lose: ['talk1', 'lost'], spoilt: ['talk1', 'too late'], not_3: ['talk1', 'not yet'] },
  steps: [
    {
      asks: 'hair?',
      hides: ['hair'],
      cards: {
        wig: ['wig', 'wig', 'good', { hair: 'long' }],
        mop: ['mop', 'mop', 'bad', { hair: 'messy' }],
        pan: ['pan', 'pan', 'bad'],
      },
    },
    {
      asks: 'both?',
      cards: { salt: ['salt', 'icon:salt', 'half'], egg: ['egg', 'icon:egg', 'half'], bin: ['bin', 'bin', 'bad'] },
      of: ['salt', 'egg'],
      made: { saltyEgg: ['salty egg', 'icon:egg', 'whole'] },
    },
    {
      asks: 'light?',
      cards: { sun: ['sun', 'icon:sun', 'bad'], moon: ['moon', 'moon', 'bad'], fire: ['fire', 'fire', 'bad'] },
      deed: ['bright', { look: 'glasses' }],
    },
  ],
  game: { her: figure(person('woman'), { at: [0, -390] }) },
  boxes: { lamp: carried('lamp', { at: [250, 0], size: 100 }) },
});

class Level extends MakeOverLevelBase<typeof scene> {
  /**
   * The id is the number of the step whose deed the lamp does, so it has to stay 3 as long as the
   * deed is in the third step.
   */
  protected override readonly boxes = { lamp: { id: 3, onto: 'her' } } as const;
  heard: string[] = [];
  /**
   * Notes the name of the line, not its words, so tests can count how often it came up.
   */
  protected override hear(line: string) {
    this.heard.push(line);
    super.hear(line);
  }
  wears = (slot: string) => this.figure('her').slotAlpha(slot) === 1;
  /**
   * Cards are 232 wide with a gap of 8, so neighbours at rest are 240 apart. The order in which
   * they were dealt does not matter, as the distance has no sign.
   */
  get apart() {
    return Math.abs(this.at('salt').worldPosition.x - this.at('egg').worldPosition.x);
  }
  /**
   * A bubble that is still fading in or out does not count as asking.
   */
  get asked() {
    return this.named('talk1').active && this.named('talk1').opacity === 255;
  }
}
const enter = async (loses?: Losing) => {
  const trial = await tryLevel({ ...scene, ...(loses && { loses }) }, Level);
  return { ...trial, level: trial.level as Level };
};

test('what was chosen is worn at once, in place of what was there', async () => {
  const { player, level, leave } = await enter();
  expect(level.wears('hair')).toBe(true);
  await player.tap('mop');
  await player.wait(1);
  expect([level.wears('hair'), level.wears('mop'), level.wears('wig')]).toEqual([false, true, false]);
  leave();
});

test('a tap on a card that nobody can have read chooses nothing, and the next one does', async () => {
  const { player, level, leave } = await enter();
  const salt = level.named('salt');
  // A press of 0.06 seconds, then a pause of 0.8. The first tap comes as soon as the card is live
  // and is ignored; the second starts about 0.86 seconds later and counts.
  const tap = async () => {
    quickHands.down(salt.worldMiddle);
    await player.wait(0.06);
    quickHands.up();
    await player.wait(0.8);
  };
  await player.tap('wig');
  await player.until(() => salt.live, 'nothing more is asked');
  await tap();
  expect(level.myChoose).toEqual(['wig']);
  await tap();
  expect(level.myChoose).toEqual(['wig', 'salt']);
  leave();
});

test('whoever pulls a card up to somebody has chosen it, and a half that was only pushed has chosen nothing', async () => {
  const { player, level, leave } = await enter();
  // Moves in two halves with a pause before each, so (30, 90) goes through (15, 45) first and the
  // card is seen to be dragged.
  const pull = async (card: 'wig' | 'salt' | 'bin', x: number, y: number) => {
    const from = level.named(card).worldMiddle;
    quickHands.down(from);
    for (const share of [0.5, 1]) {
      await player.wait(0.03);
      quickHands.move({ x: from.x + share * x, y: from.y + share * y });
    }
    quickHands.up();
    await player.wait(1);
  };
  await player.until(() => level.takesTouches, 'nothing is asked');
  // This pull is about 95 long and the card is not chosen; the next one, of (-150, 200), is 250
  // long and chooses it.
  await pull('wig', 30, 90);
  expect(level.myChoose).toEqual([]);
  await pull('wig', -150, 200);
  expect(level.myChoose).toEqual(['wig']);
  await player.until(() => level.named('salt').live && level.takesTouches, 'nothing more is asked');
  await pull('salt', 0, 40);
  await pull('bin', 0, 200); // where others can be joined
  expect(level.myChoose).toEqual(['wig']);
  leave();
});

test('what is only held for an answer is put down before the next question', async () => {
  class Holding extends Level {
    protected override readonly onlyHeld = ['wig'];
  }
  const trial = await tryLevel(scene, Holding);
  const level = trial.level as Holding;
  await trial.player.tap('wig');
  await trial.player.wait(1);
  // While the answer lasts the step is still 1 and the wig is worn. It has to be gone by the time
  // the second step has begun.
  expect([level.curStep, level.wears('wig')]).toEqual([1, true]);
  await trial.player.wait(6);
  expect([level.curStep, level.wears('wig')]).toEqual([2, false]);
  trial.leave();
});

test('where only the end judges, the first mistake is said at once to be past mending', async () => {
  const { player, level, leave } = await enter({ at: 'end' });
  const warnings = () => level.heard.filter(line => line === 'spoilt').length;
  await player.tap('wig');
  expect(warnings()).toBe(0);
  // The right card here is saltyEgg, so a half chosen alone is the first mistake and brings the
  // warning. The moon is a second mistake and must not bring another.
  await player.tap('salt'); // without the egg
  await player.wait(5);
  expect(warnings()).toBe(1);
  await player.tap('moon');
  await player.wait(5);
  expect(warnings()).toBe(1);
  leave();
});

test('where nothing tells right from wrong, any card is answered in the same way', async () => {
  const answers: string[][] = [];
  class Silent extends Level {
    answer: string[] = [];
    override playRemoteSound(path: string) {
      this.answer.push(path);
      return super.playRemoteSound(path);
    }
    /**
     * Does not call super, so the tick is noted but not played. It would show up in the list if a
     * right card were still answered by it.
     */
    override playRightOnce() {
      this.answer.push('a tick');
    }
  }
  // Both cards belong to the first step, so each needs a fresh level.
  for (const card of ['wig', 'mop']) {
    const { player, level, leave } = await tryLevel({ ...scene, loses: { at: 'end', silent: true } }, Silent);
    await player.tap(card);
    await player.wait(1);
    answers.push((level as Silent).answer);
    leave();
  }
  expect(answers).toEqual([[AUDIO_URL.SUC], [AUDIO_URL.SUC]]);
});

test('a wrong choice is remembered to the end, and the way back leads to the first one', async () => {
  const { player, level, leave } = await enter({ at: 'end', back: 'first' });
  await player.tap('wig');
  await player.tap('salt'); // without the egg
  await player.wait(1);
  expect(level.func_getTips()).toContain('正确操作');
  await player.tap('moon');
  // The first mistake was the salt in step 2, so the revive goes back there: the salt and the moon
  // are forgotten, while the wig stays chosen and worn.
  await player.revive();
  expect(level.myChoose).toEqual(['wig']);
  expect(level.wears('wig')).toBe(true);
  await player.drag('egg', 'salt');
  // Joining the halves only brings the whole card into sight; it still has to be chosen.
  await player.tap('saltyEgg');
  await player.drag('lamp', 'her');
  expect(await player.outcome()).toBe('won');
  leave();
});

test('what is done in the scene has its time, and the question comes back after any answer', async () => {
  const { player, level, leave } = await enter();
  await player.wait(4);
  expect(level.asked).toBe(true);
  // The lamp belongs to step 3, so in step 1 it is answered with "not_3" and the step does not
  // move on. Afterwards the first question has to stand in the bubble again.
  await player.drag('lamp', 'her');
  await player.wait(1);
  expect([level.curStep, player.reads('talk1')]).toEqual([1, 'not yet']);
  await player.wait(5);
  expect([level.asked, player.reads('talk1')]).toEqual([true, 'hair?']);
  leave();
});

test('where the scene says so, the first wrong choice loses', async () => {
  const { player, leave } = await enter({ at: 1, back: 'mistake' });
  await player.tap('pan');
  expect(await player.outcome()).toBe('offered a revive');
  leave();
});

test('halves of a whole lie side by side and lean towards each other, also after a revive, until they are joined', async () => {
  const { player, level, leave } = await enter({ at: 1, back: 'step' });
  await player.tap('wig');
  // Looks 30 times, 0.1 seconds apart. Within these three seconds the halves must come closer than
  // 220 and also be seen at their resting distance of 240.
  const meetAndPart = async () => {
    const seen: number[] = [];
    for (let i = 0; i < 30; i++) {
      await player.wait(0.1);
      seen.push(level.apart);
    }
    expect(Math.min(...seen)).toBeLessThan(220);
    expect(seen.map(Math.round)).toContain(240);
  };
  await meetAndPart();
  // The lost step is set up again by the revive, and the leaning has to start anew with it.
  await player.tap('bin');
  await player.revive();
  await meetAndPart();
  await player.drag('egg', 'salt');
  expect(player.sees('saltyEgg')).toBe(true);
  leave();
});

test('a hand pushes the first halves together for whoever only looks', async () => {
  const { player, level, leave } = await enter();
  await player.tap('wig');
  await player.until(() => level.node.all().some(({ name }) => name === 'tipHand'), 'no hand comes');
  await player.drag('egg', 'salt');
  expect(level.node.all().some(({ name }) => name === 'tipHand')).toBe(false);
  leave();
});

test('a step that begins again has all its cards as they were', async () => {
  const { player, level, leave } = await enter({ at: 1, back: 'step' });
  await player.tap('wig');
  await player.drag('egg', 'salt');
  expect(player.sees('saltyEgg')).toBe(true);
  await player.tap('bin');
  await player.revive();
  // The joined halves are two cards again and the whole is hidden, but the choice of the step
  // before is kept.
  expect(['salt', 'egg', 'saltyEgg'].map(card => player.sees(card))).toEqual([true, true, false]);
  expect([level.curStep, level.myChoose]).toEqual([2, ['wig']]);
  leave();
});

test('a wrong look stays in sight, whatever is right after it', async () => {
  // "red" shows two looks, in the slots "red" and "red_2", the second bound to those who chose
  // "head", and it hides "head". The pot is marked as `front`, so its slot is sorted behind all
  // the others and drawn over them.
  const robot = makeOverScene({
    id: 1,
    name: '',
    title: '',
    who: 'her',
    speaks: '',
    bubbles: {},
    lines: {},
    steps: [
      { cards: { head: ['head', '', '', { what: 'vase' }], pot: ['pot', '', '', { what: 'pan', front: true }] } },
      {
        cards: {
          red: ['red', '', '', [{ what: 'lamp' }, { what: 'vase', on: ['head'] }], ['head']],
          blue: ['blue', '', ''],
        },
      },
    ],
    game: { her: figure(moving({ body: 'bin' }), { at: [0, -390] }) },
  });
  class Robot extends MakeOverLevelBase<typeof robot> {
    get worn() {
      const figure = this.figure('her');
      return figure.slots.filter(slot => figure.slotAlpha(slot) === 1);
    }
  }
  // After "head", red takes its place and "red_2" is seen too. After "pot", "red_2" stays hidden
  // and the pot remains, listed after red although it was chosen earlier.
  for (const [card, seen] of [
    ['head', ['red', 'red_2']],
    ['pot', ['red', 'pot']],
  ] as const) {
    const { player, level, leave } = await tryLevel(robot, Robot);
    for (const one of [card, 'red'] as const) await player.tap(one);
    await player.wait(1);
    expect((level as Robot).worn).toEqual(['body', ...seen]);
    leave();
  }
});
