import { expect, test, vi } from 'vitest';
import { win as pinOut } from '../game/level/propBox/Level-30146.play.ts';
import { win as seatAll } from '../game/level5/timedList/Level-29949.play.ts';
import { ListPictureLevelBase } from '../game/level5/timedList/ListPictureLevelBase.ts';
import type { Use } from '../game/stagecraft/uses.ts';
import { ZovivLevelBase } from '../game/stagecraft/ZovivLevelBase.ts';
import { touchAnywhere } from './otherPlaces.ts';
import type { Play } from './player.ts';

/** A hairpin is drawn on somebody's head, and guests are let go on their tables. */
const [HAIRPIN, BANQUET] = [30146, 29949];

test('a thing that is drawn beside the place that takes its touches is found out', async () => {
  expect((await touchAnywhere(HAIRPIN, pinOut as Play)).problem).toBeUndefined();
  const { onLoad } = ZovivLevelBase.prototype;
  vi.spyOn(ZovivLevelBase.prototype, 'onLoad').mockImplementation(function (this: ZovivLevelBase) {
    onLoad.call(this);
    this.named('fazan').x += 70;
  });
  const { problem } = await touchAnywhere(HAIRPIN, pinOut as Play);
  expect(problem).toContain('"fazan" is deaf where it is seen: ladySk/fazan');
});

test('so is a place that takes things only in its middle', async () => {
  expect((await touchAnywhere(BANQUET, seatAll as Play)).problem).toBeUndefined();
  const strict = ListPictureLevelBase.prototype as unknown as { usesOf(row: object): readonly Use[] };
  const { usesOf } = strict;
  vi.spyOn(strict, 'usesOf').mockImplementation(function (this: unknown, row) {
    return usesOf.call(this, row).map(use => ({ ...use, within: 10 }));
  });
  const { problem } = await touchAnywhere(BANQUET, seatAll as Play);
  expect(problem).toContain(`"place1" doesn't take "item1"`);
});
