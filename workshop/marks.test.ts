import { expect, test } from 'vitest';
import type { Items } from '../game/common/scene.ts';
import { story } from './kit/story.ts';
import { unmarkedIn } from './marks.ts';

test.each([
  ['双击柜子，|下滑抽屉，|拖动斧头到树', []],
  [
    '双击柜子，下滑抽屉，|拖动斧头到树',
    ['level 7: step 3 takes 3 deeds, and its tip marks 2: 双击柜子，下滑抽屉，|拖动斧头到树'],
  ],
  [
    '双击柜子，||下滑抽屉，|拖动斧头到树',
    ['level 7: the tip of step 3 has a mark too many: 双击柜子，||下滑抽屉，|拖动斧头到树'],
  ],
  ['拖动斧头到树', []],
])('the tip "%s" is right, or its fault is told', (tips, faults) => {
  const data = {
    rows: [{ id: 3, tips, takes: ['axe'], onto: ['tree'] }],
    openers: [
      { name: 'cupboard', by: 'double' },
      { name: 'drawer', by: 'down', behind: ['cupboard'] },
    ],
    finds: [{ name: 'axe', behind: ['drawer'] }],
  };
  const scene = story<Items, string, string>({ id: 7, name: '', title: '', bubbles: {}, lines: {}, game: {} });
  expect(unmarkedIn({ ...scene, data })).toEqual(faults);
});
