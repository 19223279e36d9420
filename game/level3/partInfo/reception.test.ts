import { expect, test } from 'vitest';
import { person } from '../../../art/index.ts';
import { tryLevel } from '../../../player/trial.ts';
import { area, figure } from '../../../workshop/kit/index.ts';
import { given } from './PartInfoLevelBase.ts';
import { carried, partInfoScene } from './partInfo.scene.ts';
import { ReceptionLevelBase } from './ReceptionLevelBase.ts';

const guest = person('man');
const scene = partInfoScene({
  id: 1,
  name: '',
  title: '',
  bubbles: {},
  lines: {},
  steps: [
    { id: 1, tips: '拖动苹果给他' },
    { id: 2, tips: '拖动鸭子给他' },
  ],
  game: {
    sk2: figure(guest, { at: [-200, 100], scale: 0.4 }),
    sk1: figure(guest, { at: [200, -300], scale: 0.8 }),
    mainNode: area([200, 400], { at: [200, -100] }),
  },
  boxes: {
    apple: carried('icon:red-apple', { at: [-200, -550], size: 90 }),
    duck: carried('icon:duck', { at: [0, -550], size: 90 }),
  },
});

class Level extends ReceptionLevelBase<typeof scene> {
  protected override readonly boxes = { apple: given(1), duck: given(2) };
  placeOf(name: 'sk1' | 'sk2') {
    const { x, y, scaleX } = this.at(name);
    return [x, y, scaleX].map(Math.fround);
  }
}

test('whoever was served goes, and the next one takes his place', async () => {
  const { player, level, leave } = await tryLevel(scene, Level);
  const inFront = (level as Level).placeOf('sk1');
  await player.until(() => level.takesTouches === true, 'it does not begin');
  await player.drag('apple', 'mainNode');
  await player.until(() => level.takesTouches === true, 'nobody moves up');
  expect(player.sees('sk1')).toBe(false);
  expect((level as Level).placeOf('sk2')).toEqual(inFront);

  await player.drag('duck', 'mainNode');
  expect(await player.outcome()).toBe('won');
  expect(player.sees('sk2')).toBe(true);
  leave();
});
