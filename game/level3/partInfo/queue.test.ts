import { expect, test } from 'vitest';
import { person } from '../../../art/index.ts';
import { Skeleton } from '../../../engine/skeleton.ts';
import { tryLevel } from '../../../player/trial.ts';
import { area, figure, queue } from '../../../workshop/kit/index.ts';
import type { WayTo } from '../../stagecraft/ZovivLevelBase.ts';
import { carried, partInfoScene, touched } from './partInfo.scene.ts';
import { QueueLevelBase } from './QueueLevelBase.ts';

const girl = person('girl', {
  slots: { has_1: { icon: 'umbrella', at: 'handRight', hidden: true } },
  acts: { gets_1: 'happy', leaves: 'walk' },
});
const scene = partInfoScene({
  id: 1,
  name: '',
  title: '',
  bubbles: { talk1: { at: [0, 200], who: '', voice: 'girl' }, talk2: { at: [-200, 200], who: '', voice: 'man' } },
  lines: {},
  steps: [
    { id: 1, tips: '拖动伞给女孩', says: ['talk1', '下雨了'], next: ['talk2', '走吧'] },
    { id: 2, tips: '上滑包，拖动帽子给女孩', says: ['talk1', '戴上了'] },
    { id: 3, says: ['talk1', '着火了'], errorTips: '不能拖动火给女孩' },
  ],
  game: {
    roleLayer: queue([girl, girl], i => ({ at: [i * 100, 0], scale: i === 0 ? 1 : 0.5 })),
    movePos0: area([10, 10], { at: [-300, 0], scale: 0.6 }),
    badManSk: figure(person('man', { acts: { at_1_2: 'no' } }), { at: [-200, 0] }),
    mainNode: area([200, 300], { at: [0, 150] }),
  },
  boxes: {
    umbrellaBox: carried('icon:umbrella', { at: [-200, -300], size: 100 }),
    bagBox: touched('icon:handbag', { at: [250, -100], size: 100 }),
    nearBox: touched('icon:backpack', { at: [100, -300], size: 100 }),
    hatBox: carried('icon:top-hat', { at: [0, -300], size: 100, hidden: true }),
    fireBox: carried('icon:fire', { at: [200, -300], size: 100 }),
  },
});

class Level extends QueueLevelBase<typeof scene> {
  protected override readonly loses = { at: 1 };
  readonly shown: string[] = [];
  protected override readonly boxes = {
    umbrellaBox: { id: 1, onto: 'mainNode' },
    bagBox: { swipe: 'up', brings: ['hatBox'] },
    nearBox: { swipe: 'up' },
    hatBox: { id: 2, onto: 'mainNode' },
    fireBox: { id: 3, onto: 'mainNode', unchecked: true },
  } as const;
  protected override guide({ thing }: WayTo) {
    this.shown.push(thing.name);
  }
}

test('whoever got something goes with it, the next one takes her place, and the last word is final', async () => {
  const { player, level, leave } = await tryLevel(scene, Level);
  const named = (name: string) => [...level.node.all()].find(node => node.name === name)!;
  const keeper = named('badManSk').get(Skeleton)!;

  await player.drag('umbrellaBox', 'mainNode');
  await player.until(() => keeper.current?.name === 'at_1_2', 'he has no answer');
  expect(named('role1').get(Skeleton)!.shownAlpha('has_1')).toBe(1);
  await player.until(() => level.takesTouches === true, 'nobody moves up');
  expect([player.sees('role1'), named('role2').x, named('role2').scaleX]).toEqual([false, 0, 1]);
  expect(keeper.current?.name).toBe('animation');

  await player.drag('fireBox', 'mainNode');
  expect(await player.outcome()).toBe('lost');
  leave();
});

test('a tip shows where a thing is hidden, though something else is nearer', async () => {
  const { player, level, leave } = await tryLevel(scene, Level);
  await player.drag('umbrellaBox', 'mainNode');
  await player.until(() => level.takesTouches === true, 'nobody moves up');
  const { shown } = level as Level;
  (level as Level).func_getTips();
  expect(shown).toEqual(['bagBox']);
  leave();
});
