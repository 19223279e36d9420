import { expect, test } from 'vitest';
import { person } from '../../../art/index.ts';
import { pass, playThrough, quickHands } from '../../../player/play.ts';
import type { Player } from '../../../player/player.ts';
import { tryLevel } from '../../../player/trial.ts';
import { figure } from '../../../workshop/kit/scene.ts';
import { ListInventoryLevelBase } from './ListInventoryLevelBase.ts';
import { listInventoryScene } from './listInventory.scene.ts';

const EAR = 26791;
const use = async (player: Player, ...parts: number[]) => {
  for (const part of parts) await player.drag(`item${part}`, `area_${part}`);
};

test.each([
  ['a tool before the one that must come first', [5]],
  ['a part without the one that it needs', [1, 7]],
  ['the last part while another is open', [1, 10, 11]],
])('%s loses the level', async (_what, parts) => {
  const play = (player: Player) => use(player, ...parts);
  expect((await playThrough(EAR, 'lose', play)).problem).toBeUndefined();
});

test('what is refused costs nothing: in another place, or before its time', async () => {
  const play = async (player: Player) => {
    await use(player, 1, 3);
    await player.drag('item2', 'area_4');
    await player.wait(1);
    expect(['item2', 'item3'].map(card => player.sees(card))).toEqual([true, true]);
    await use(player, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11);
  };
  expect((await playThrough(EAR, 'refused', play)).problem).toBeUndefined();
});

const ware = (id: number) => ({ id, name: `${id}`, icon: 'icon:egg', tips: '' }) as const;
const PLACE = [200, 200, { at: [0, 100] }] as const;
const kitchen = listInventoryScene({
  id: 1,
  name: '',
  title: '',
  bubbles: {},
  lines: { '1_14': ['', '好了'] },
  tools: [ware(1), ware(2), ware(3)],
  areas: { 1: PLACE, 2: PLACE, 3: PLACE },
  page0: { jiesuan: figure(person('man', { acts: { animation2: 'happy' } })) },
  body1: {},
});

/** 1 and 2 make 3. */
class Kitchen extends ListInventoryLevelBase<typeof kitchen> {
  protected override readonly partInfo = { 3: {} } as const;
  protected override readonly compound = { of: [1, 2], makes: 3 } as const;
  protected override showPage() {
    return this.playGame();
  }
  get items() {
    return this.named('content').children.filter(card => card.valid);
  }
  async carry(name: string, to: { x: number; y: number }) {
    quickHands.down(this.items.find(card => card.name === name)!.worldPosition);
    quickHands.move({ x: to.x, y: to.y + 50 });
    quickHands.move(to);
    quickHands.up();
    await pass(1);
    return this.items.map(card => card.name).sort();
  }
}

test('two things make a third', async () => {
  const { level, leave } = await tryLevel(kitchen, Kitchen);
  const play = level as unknown as Kitchen;
  await pass(3);
  expect(play.items.map(card => card.name).sort()).toEqual(['item1', 'item2']);
  expect(await play.carry('item1', play.items.find(card => card.name === 'item2')!.worldPosition)).toEqual(['item2']);
  await play.carry('item2', play.named('area_1').worldPosition); // it is 3 now, the last part
  expect(play.state).toBe('over');
  leave();
});
