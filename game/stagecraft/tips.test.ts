import { expect, test } from 'vitest';
import { tryLevel } from '../../player/trial.ts';
import { carried, touched } from '../../workshop/kit/boxes.ts';
import { area, group } from '../../workshop/kit/scene.ts';
import { story } from '../../workshop/kit/story.ts';
import type { Items } from '../common/scene.ts';
import type { Losing } from './Losing.ts';
import { NamedGestureLevelBase } from './NamedGestureLevelBase.ts';
import { StepLevel } from './StepLevel.ts';
import { corrected, inTurn, namesIn, toDrag, toGive, toPress, wordsFrom } from './tipWords.ts';
import type { Handling } from './uses.ts';
import type { TipId } from './ZcTipHelper.ts';
import type { WayTo } from './ZovivLevelBase.ts';

test.each<[first: number | undefined, words: string]>([
  [undefined, '左滑桌子，出现鞋，拖动鞋给狗，随后点击门'],
  [1, '拖动鞋给狗，随后点击门'],
  [-1, '点击门'],
  [-4, '左滑桌子，出现鞋，拖动鞋给狗，随后点击门'], // more is to be done than the tip tells
  [3, '点击门'],
])('from deed %s on a tip says "%s"', (first, words) => {
  expect(wordsFrom('左滑桌子，出现鞋，|拖动鞋给狗，随后|点击门', first)).toBe(words);
});

test('what is read has marks, and what is seen has none', () => {
  expect(inTurn('', toDrag('苹果', '桌子'), toGive(['裙子', '鞋'], '女孩'), toPress('开\n船'))).toBe(
    '拖动苹果到桌子，|拖动裙子、鞋给女孩，|点击“开船”',
  );
  expect(corrected('点击“开船”')).toBe('您的操作已失误，正确操作为【点击“开船”】');
  expect(corrected('【双击梦】')).toBe('您的操作已失误，正确操作为【双击梦】'); // no brackets in brackets
});

test.each([
  ['拖动“给岳母的手”给左边核桃', true, ['给岳母的手', '左边核桃']],
  ['双击打开衣柜', false, ['衣柜']],
] as const)('the names in %s', (deed, isCarried, names) => {
  expect(namesIn(deed, isCarried)).toEqual(names);
});

class Level extends StepLevel {
  hand = '';
  protected override readonly boxes: { readonly [thing: string]: Handling } = {
    pear: { id: 1, onto: 'cat', needs: ['bowl'], behind: ['fly'] },
    shelf: { swipe: 'left', brings: ['bowl'] },
    fly: { tap: 50 },
    key: { onto: 'dog', for: 2, does: () => void (this.isOpen = true) },
    door: { id: 2, tap: 50, when: () => this.isOpen },
  };
  isOpen = false;
  override onLevelReady(): void {
    this.initNodeEvent(this.named('things'));
    this.hide('bowl');
    this.setTips([
      { id: 1, tips: '左滑架子，|点击苍蝇，|拖动梨给猫' },
      { id: 2, tips: '拖动钥匙给狗，|点击门' },
      { id: 3, tips: '等水开' },
    ]);
    this.state = 'waitTouch';
  }
  protected override takeStep(id: number): void {
    this.tipHelper!.delete(id);
    this.state = 'waitTouch';
  }
  protected override wayTo(step: TipId): WayTo | undefined {
    const isFed = this.tipHelper!.idList[0] === 3;
    return isFed ? { thing: this.named('bowl'), gesture: 'tap', waits: '水快开了' } : super.wayTo(step);
  }
  protected override guide(way: WayTo): void {
    super.guide(way);
    this.hand = `${way.gesture} ${way.thing.name}`;
  }
  get tip() {
    this.hand = '';
    return [this.func_getTips(), this.hand];
  }
}

class Wronged extends Level {
  protected override readonly boxes: { readonly [thing: string]: Handling } = { fly: { id: 1, tap: 50 } };
  errs(tip: string) {
    this.saveDeed();
    return this.mistake(tip);
  }
}

const sceneOf = (game: Items) => story({ id: 1, name: '', title: '', bubbles: {}, lines: {}, game });

test('words and hand are about one step, and tell the next deed for it', async () => {
  const things = {
    pear: carried('icon:pear', { at: [-200, -300], size: 100 }),
    shelf: touched([150, 100], { at: [0, -300] }),
    fly: touched([100, 100], { at: [200, -300] }),
    key: carried('icon:key', { at: [-200, -100], size: 100 }),
    door: touched([100, 100], { at: [200, -100] }),
  };
  const places = { cat: area([200, 200], { at: [-150, 200] }), dog: area([200, 200], { at: [150, 200] }) };
  const { player, level, leave } = await tryLevel(
    sceneOf({ ...places, bowl: area([50, 50]), things: group(things) }),
    Level,
  );
  const next = () => (level as Level).tip;
  await player.wait(0.1);
  expect(next()).toEqual(['拖动钥匙给狗，点击门', 'carry key']); // the nearest one
  await player.drag('key', 'dog');
  expect(next()).toEqual(['点击门', 'tap door']);
  await player.tap('door');
  expect(next()).toEqual(['左滑架子，点击苍蝇，拖动梨给猫', 'left shelf']);
  await player.swipe('shelf', 'left');
  expect(next()).toEqual(['点击苍蝇，拖动梨给猫', 'tap fly']);
  await player.drag('pear', 'cat');
  expect(next()).toEqual(['点击苍蝇，拖动梨给猫', 'tap fly']); // it was in the way
  await player.tap('fly');
  expect(next()).toEqual(['拖动梨给猫', 'carry pear']);
  await player.drag('pear', 'cat');
  expect(next()).toEqual(['水快开了', '']);
  leave();
});

test.each<[words: string, back: Losing['back'], hand: string]>([
  ['梨不能给狗', undefined, 'tap fly'],
  ['梨不能给狗，请重新开始游戏', undefined, ''],
  ['梨不能给狗，请重新开始游戏', 'mistake', 'tap fly'],
])('after a mistake told with "%s", and a revive to %s, the hand shows "%s"', async (words, back, hand) => {
  const things = { bowl: area([50, 50]), things: group({ fly: touched([100, 100]) }) };
  const { player, level, leave } = await tryLevel(
    { ...sceneOf(things), loses: { at: 'end', ...(back && { back }) } },
    Wronged,
  );
  await player.wait(0.1);
  await (level as Wronged).errs(words);
  expect((level as Wronged).tip).toEqual([words, hand]);
  leave();
});

class Piled extends Level {
  protected override readonly boxes: { readonly [thing: string]: Handling } = {
    pear: { id: 1, onto: 'cat' },
    ball: { id: 2, onto: 'cat' },
  };
  override onLevelReady(): void {
    super.onLevelReady();
    this.setTips([
      { id: 1, tips: '拖动梨给猫' },
      { id: 2, tips: '拖动球给猫' },
    ]);
  }
}

test('what lies under another thing waits until that is gone', async () => {
  const things = { pear: carried('icon:pear', { size: 90 }), ball: carried('icon:basketball', { size: 150 }) };
  const places = { cat: area([200, 200], { at: [-150, 200] }), bowl: area([50, 50]) };
  const { player, level, leave } = await tryLevel(sceneOf({ ...places, things: group(things) }), Piled);
  const next = () => (level as Piled).tip;
  await player.wait(0.1);
  expect(next()).toEqual(['拖动球给猫', 'carry ball']);
  await player.drag('ball', 'cat');
  expect(next()).toEqual(['拖动梨给猫', 'carry pear']);
  leave();
});

class Dressed extends NamedGestureLevelBase {
  protected override readonly boxes: { readonly [thing: string]: Handling & { readonly of: number } } = {
    move1: { id: 1, of: 2, onto: 'cat' },
    move12: { id: 1, of: 2, onto: 'cat' },
  };
  protected override get rows() {
    return [{ id: 1, tips: '拖动帽子给猫，|拖动眼镜给猫' }];
  }
  protected startGame(): void {
    this.state = 'waitTouch';
  }
}

test('of two things for one and the same, the tip leaves out the one that he has', async () => {
  const things = {
    move1: area([100, 100], { at: [-200, -300] }),
    move12: area([100, 100], { at: [200, -300] }),
  };
  const scene = sceneOf({ cat: area([200, 200], { at: [0, 200] }), scene: group(things) });
  const { player, level, leave } = await tryLevel(scene, Dressed);
  const tip = () => (level as Dressed).func_getTips();
  await player.wait(0.1);
  expect(tip()).toBe('拖动帽子给猫，拖动眼镜给猫');
  await player.drag('move1', 'cat');
  await player.wait(0.5);
  expect(tip()).toBe('拖动眼镜给猫');
  leave();
});
