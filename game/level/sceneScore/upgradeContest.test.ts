import { expect, test } from 'vitest';
import { tryLevel, visitLevel } from '../../../player/trial.ts';
import { UpgradeContestLevelBase } from './UpgradeContestLevelBase.ts';
import { looks, upgradeContest } from './upgradeContest.scene.ts';

const side = { who: '', button: '', errorTips: 'too much' };
const scene = upgradeContest({
  id: 1,
  name: '',
  title: '',
  wants: 2,
  props: { what: 'icon:coin', found: true },
  sides: { left: side, right: side },
  bubbles: {},
  lines: {
    short: ['', 'one is missing', 2],
    not_3: ['', 'not yet', 2],
    won_left: ['', 'the left one is glad', 2],
    won_right: ['', 'the right one is glad', 2],
    wish_4: ['', 'a larger house', 1],
  },
  steps: [
    { id: 1, side: 'left', betters: 'bed' },
    { id: 2, side: 'left', betters: 'hat' },
    { id: 3, side: 'right', betters: 'house' },
    { id: 4, tips: '拖动硬币到房子', side: 'right', betters: 'house' },
  ],
  game: {},
  left: { bed: looks(100, [-120, 100], 'stool', 'sofa'), hat: looks(100, [-40, 100], 'cup', 'kettle') },
  right: { house: looks(100, [200, 100], 'tent', 'icon:house', 'icon:houses') },
  ends: { win_left: {}, win_right: {}, fail_left: {}, fail_right: {} },
});

class Level extends UpgradeContestLevelBase<typeof scene> {
  protected override readonly waits = { 3: () => this.isDone(1) };
  find() {
    this.show('pre_item');
  }
  /** Somebody would still say so after a step. */
  get wishes() {
    this.timesSaid.clear();
    return this.wishNow();
  }
}

test('the nearest thing takes it, and one that has to wait refuses', async () => {
  const { player, leave } = await tryLevel(scene, Level);
  await player.drag('moneyLayer1', 'house');
  expect(player.reads('score_right')).toBe('0/20');
  await player.drag('moneyLayer1', [-70, 100]); // on both, a little nearer to the second
  expect(player.looksAt('hat').map(({ name }) => name)).toEqual(['look1']);
  expect(player.looksAt('bed').map(({ name }) => name)).toEqual(['look0']);
  leave();
});

const NOODLES = 27470;

test('what is let go on somebody who has enough is not for the pot behind him', async () => {
  const { player, leave } = await visitLevel(NOODLES);
  for (const egg of [1, 2, 3, 4, 5]) await player.drag(`moneyLayer${egg}`, 'zuo');
  await player.wait(1);
  expect([player.reads('score_left'), player.sees('moneyLayer5')]).toEqual(['40/60', true]);
  leave();
});

test('a thing takes one too many, the buttons judge each side, and a tip names the mistake', async () => {
  const { level, player, leave } = await tryLevel(scene, Level);
  const told = () => (level as Level).tipHelper!.show(1);
  for (const [i, thing] of (['bed', 'bed', 'hat'] as const).entries()) await player.drag(`moneyLayer${i + 1}`, thing);
  expect([player.reads('score_left'), player.reads('score_right'), told()]).toEqual(['30/20', '0/20', 'too much']);
  (level as Level).find();
  await player.drag('pre_item', [-165, 100]); // it is full
  expect([player.sees('pre_item'), (level as Level).wishes]).toEqual([true, ['wish_4']]);
  await player.drag('pre_item', 'house');
  expect((level as Level).wishes).toEqual([]); // nothing is left to spend
  await player.tap('btnRight');
  expect(player.isOver).toBe(false);
  await player.tap('btnLeft');
  expect([await player.outcome(), player.sees('fail_left'), player.sees('mask_right')]).toEqual(['lost', true, true]);
  leave();
});

test('the buttons come when the last thing has been found and spent, and both together win', async () => {
  const { level, player, leave } = await tryLevel(scene, Level);
  for (const [i, thing] of (['bed', 'hat', 'house'] as const).entries()) await player.drag(`moneyLayer${i + 1}`, thing);
  await player.until(() => player.reads('msg') === 'one is missing', 'nobody says what is missing');
  expect(player.sees('btnLeft')).toBe(false);
  (level as Level).find();
  await player.drag('pre_item', 'house');
  await player.tap('btnRight');
  expect(player.isOver).toBe(false);
  await player.tap('btnLeft');
  for (const side of ['right', 'left'])
    await player.until(() => player.reads('msg') === `the ${side} one is glad`, `nothing is said of the ${side} one`);
  expect(await player.outcome()).toBe('won');
  leave();
});
