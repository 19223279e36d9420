/*
 * Builds a photo scene of two people from the faults that a test hands in and plays it in a trial
 * level, to check how faults wait for one another. Drags and taps go through the player, and the
 * result is read from the slots of the figures, the spoken lines or the outcome. One test needs no
 * level, since building its scene already has to throw.
 */
import { expect, test } from 'vitest';
import { person } from '../../../art/index.ts';
import { Skeleton } from '../../../engine/skeleton.ts';
import { tryLevel } from '../../../player/trial.ts';
import { figure } from '../../../workshop/kit/index.ts';
import { GroupPhotoLevelBase } from './GroupPhotoLevelBase.ts';
import { type Fault, groupPhotoScene } from './groupPhoto.scene.ts';

const hat = { icon: 'crown', at: 'head' } as const;
/**
 * The gift is the crown a second time in the same place, but hidden, so giving shows as a slot
 * that becomes visible.
 */
const somebody = person('man', { slots: { crown: hat, gift: { ...hat, hidden: true }, bag: { icon: 'handbag' } } });

const photoOf = (faults: Readonly<Record<string, Fault<'one' | 'two'>>>) =>
  groupPhotoScene({
    id: 1,
    name: '',
    title: '',
    photo: '',
    voices: { one: 'man', two: 'man' },
    lines: { not_1: ['one_talk', '先把包放下'], wish_1: ['two_talk', '我也想戴'] },
    people: { one: figure(somebody, { at: [-200, -500] }), two: figure(somebody, { at: [200, -500] }) },
    faults,
    game: {},
  });
/**
 * Both people are the same figure, so "two" wears a crown from the start. Whether he was given
 * this one is therefore read from his "gift" slot.
 */
const crown = {
  on: ['one', 'hat'],
  onto: 'two',
  hides: 'crown',
  gives: { two: 'gift' },
  tips: '1',
} as const;
const bag = { on: ['one', 'handRight'], hides: 'bag', tips: '2' } as const;

class Photo extends GroupPhotoLevelBase {}

test('what is taken off somebody comes back to him until it is given, and waits for what comes first', async () => {
  const { level, player, leave } = await tryLevel(photoOf({ crown: { ...crown, after: 'bag' }, bag }), Photo);
  // A slot that is half faded counts as not worn, since its alpha has to be exactly 1.
  const wears = (who: string, slot: string) =>
    [...level.node.all()]
      .find(({ name }) => name === who)!
      .get(Skeleton)!
      .slotAlpha(slot) === 1;
  await player.drag('crown', [0, 300]);
  await player.wait(0.2);
  expect(wears('one', 'crown')).toBe(true);
  await player.drag('crown', 'two');
  await player.until(() => player.reads('one_talk') !== '', 'nobody says what comes first');
  expect([wears('one', 'crown'), wears('two', 'gift'), player.reads('one_talk')]).toEqual([true, false, '先把包放下']);
  await player.tap('bag');
  await player.drag('crown', 'two');
  expect([wears('one', 'crown'), wears('two', 'gift')]).toEqual([false, true]);
  expect(await player.outcome()).toBe('won');
  leave();
});

test('nobody wishes for what has to wait for something else', async () => {
  // Tapping the cup does not free the crown, which waits for the bag, so the wish must still be
  // unsaid two seconds later.
  const cup = { on: ['two', 'handRight'], hides: 'bag', tips: '3' } as const;
  const { player, leave } = await tryLevel(photoOf({ crown: { ...crown, after: 'bag' }, bag, cup }), Photo);
  await player.tap('cup');
  await player.wait(2);
  expect(player.reads('two_talk')).toBe('');
  await player.tap('bag');
  await player.until(() => player.reads('two_talk') === '我也想戴', 'nobody wishes for what can be done now');
  leave();
});

test('a fault of something that nobody wears is a mistake in the scene', () => {
  expect(() => photoOf({ bag: { ...bag, hides: 'bags' } })).toThrow('"one" has no slot "bags"');
});

test('two things that change places are one fault, whichever is carried', async () => {
  // With `clears` on the crown, carrying this one back is enough to win, though the crown itself
  // was not dragged.
  const back = { on: ['two', 'hat'], like: 'crown', onto: 'one', hides: 'crown' } as const;
  const { player, leave } = await tryLevel(photoOf({ crown: { ...crown, clears: 'back' }, back }), Photo);
  await player.drag('back', 'one');
  expect(await player.outcome()).toBe('won');
  leave();
});
