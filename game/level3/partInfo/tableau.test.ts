import { expect, test } from 'vitest';
import { person } from '../../../art/index.ts';
import { Skeleton } from '../../../engine/skeleton.ts';
import { tryLevel } from '../../../player/trial.ts';
import { area, figure, picture } from '../../../workshop/kit/index.ts';
import { given, PartInfoLevelBase } from './PartInfoLevelBase.ts';
import { carried, partInfoScene } from './partInfo.scene.ts';

const scene = partInfoScene({
  id: 1,
  name: '',
  title: '',
  bubbles: { talk1: { at: [0, 200], who: '', voice: 'girl' } },
  lines: { lose: ['talk1', '烫'] },
  steps: [
    { id: 1, tips: '拖动伞给女孩', says: ['talk1', '下雨了'], next: ['talk1', '又停了'] },
    { id: 2, tips: '拖动帽子给女孩', says: ['talk1', '戴上了'] },
    { id: 3, says: ['talk1', '着火了'], errorTips: '不能拖动火给女孩' },
  ],
  game: {
    mainSk: figure(person('girl', { acts: { while_1: 'happy', while_3: 'scared', at_2: 'dance' } })),
    while_1: picture('rain', { hidden: true }),
    after_2: picture('icon:top-hat', { hidden: true }),
    mainNode: area([200, 300], { at: [0, 150] }),
  },
  boxes: {
    umbrellaBox: carried('icon:umbrella', { at: [-200, -300], size: 100 }),
    hatBox: carried('icon:top-hat', { at: [0, -300], size: 100 }),
    fireBox: carried('icon:fire', { at: [200, -300], size: 100 }),
  },
});

class Level extends PartInfoLevelBase<typeof scene> {
  protected override readonly boxes = { umbrellaBox: given(1), hatBox: given(2), fireBox: given(3) };
}

test('a part lasts as long as its line, what it changes stays, and a revive brings both back', async () => {
  const { player, level, leave } = await tryLevel(scene, Level);
  const girl = [...level.node.all()].find(({ name }) => name === 'mainSk')!.get(Skeleton)!;
  const doing = () => girl.current?.name;

  await player.drag('umbrellaBox', 'mainNode');
  expect([doing(), player.sees('while_1')]).toEqual(['while_1', true]);
  await player.until(() => level.takesTouches === true, 'the part never ends');
  expect([doing(), player.sees('while_1')]).toEqual(['animation', false]);

  await player.drag('fireBox', 'mainNode');
  expect(doing()).toBe('while_3');
  await player.revive();
  expect([doing(), player.sees('fireBox')]).toEqual(['animation', true]);

  await player.drag('hatBox', 'mainNode');
  await player.outcome();
  expect([doing(), player.sees('after_2')]).toEqual(['at_2', true]);
  leave();
});
