import { beforeEach, expect, test } from 'vitest';
import { Node } from '../../../engine/node.ts';
import { stage } from '../../../engine/stage.ts';
import { EdgeAlign } from '../../../engine/widgets/index.ts';
import { longScreenUiCtl } from './longScreenUiCtl.ts';

beforeEach(() => stage.reset());

test.each([
  [1080, 1920, 10],
  [1080, 2000, 10],
  [1080, 2340, 50],
])(
  'on a screen of %i × %i a head hangs %i below the upper edge, and the lower one does not count',
  (width, height, top) => {
    stage.fit(width, height);
    const head = new Node('head');
    head.put(new EdgeAlign(), { top: 10, to: 'stage' });
    head.put(new longScreenUiCtl(), { longScreenTop: 50, longScreenBottom: 70 });
    stage.root.add(head);
    stage.step(1 / 60);
    const { y } = head.worldPosition;
    expect([Math.round(stage.height - y), head.get(EdgeAlign)!.bottom]).toEqual([top, undefined]);
    for (const [size, now, isHidden] of [
      [[height, width], 10, false],
      [[width, height], top, false],
      [[height, width], 10, true],
      [[width, height], top, true],
    ] as const) {
      head.active = !isHidden;
      stage.fit(...size); // the phone is turned, and back
      head.active = true;
      expect(Math.round(stage.height - head.worldPosition.y)).toBe(now);
    }
  },
);
