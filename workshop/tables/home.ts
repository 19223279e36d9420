// The furniture of the family's home, what is said when a thing is new, and the food that love is made of.

import type { MoodName, SoundRecipe, VoiceName } from '../../art/sound/index.ts';
import { holdOf } from '../kit/scene.ts';

/** In the order in which levels bring them within reach: what it is, who has something to say about it, and what. */
const THINGS = [
  ['吊灯', 'mother', '终于亮了，原来我女儿长这样'],
  ['窗户', 'baby', '玻璃擦得真干净，我刚撞了两回'],
  ['妈妈的新衣', 'mother', '这裙子真显瘦，今晚多吃一碗'],
  ['灶台', 'mother', '有灶台了，今晚还是点外卖吧'],
  ['宝宝的新衣', 'baby', '新衣服真好看，我去泥坑里转一圈'],
  ['壁炉', 'mother', '壁炉真暖和，面膜都烤成饼干了'],
  ['床', 'mother', '床刚铺好，猫先睡上了'],
  ['屋顶', 'baby', '终于不漏雨了，以后在哪洗澡呀'],
  ['沙发', 'mother', '刚坐下，遥控器就没了'],
  ['地毯', 'baby', '有地毯了，扫地再也不用簸箕了'],
  ['冰箱', 'mother', '冰箱真大，剩菜能放到明年了'],
  ['餐桌', 'baby', '终于有餐桌了，我在下面吃行吗'],
  ['书架', 'mother', '书架真气派，就差有人看书了'],
  ['洗手台', 'baby', '我洗过手了，就是没用水'],
  ['小狗', 'dog', '这个家归我管，你们随便住'],
  ['浴缸', 'mother', '水刚放好，鸭子先进去了'],
  ['衣柜', 'mother', '衣柜都满了，我还是没衣服穿'],
  ['挂画', 'baby', '我画的是爸爸，哪里像山了'],
  ['花园', 'mother', '都修好了，邻居问你明天有空吗'],
] as const;

const VOICES: Readonly<Record<(typeof THINGS)[number][1], readonly [VoiceName, MoodName] | undefined>> = {
  mother: ['woman', 'joy'],
  baby: ['girl', 'joy'],
  dog: undefined, // what he means can be read
};

/** Name, price in gold, and the love that it brings, in percent. The last two cost a video instead. */
const FOOD = [
  ['红苹果', 20, 3],
  ['热牛奶', 40, 7],
  ['大面包', 60, 11],
  ['香鸡腿', 100, 20],
  ['草莓蛋糕', 150, 32],
  ['豪华便当', 200, 45],
  ['冰淇淋', 0, 30],
  ['火锅', 0, 60],
] as const;

/** A longer main line makes the home no slower than this. */
const MOST_LEVELS = 100;
/** The first things come quickly: each takes a little longer than the one before. */
const PATIENCE = 1.3;

/** The first thing comes with the first level, the last with the last one that there is. */
function unlockOf(index: number, levels: number): number {
  const last = Math.min(levels, MOST_LEVELS);
  return Math.round(1 + (last - 1) * (index / (THINGS.length - 1)) ** PATIENCE);
}

const numbered = <Row>(rows: readonly Row[]) => Object.fromEntries(rows.map((row, i) => [`${i + 1}`, row]));

/** `levels`: how long the main line is. */
export const homeTables = (levels: number) => ({
  build: numbered(
    THINGS.map(([goalitem, aperson, atext], i) => ({
      unlock: unlockOf(i, levels),
      goalitem,
      aperson,
      atext,
      atime: holdOf(atext),
    })),
  ),
  store: numbered(FOOD.map(([Name, Price, Heart]) => ({ Name, Price, Heart }))),
});

/** The words about each thing, by its path in the bundle "local" without its ending. */
export const HOME_SOUNDS: ReadonlyMap<string, SoundRecipe> = new Map(
  THINGS.map(([, who, says], i) => {
    const [voice, mood] = VOICES[who] ?? [];
    const sound: SoundRecipe = voice ? { says, voice, mood, seconds: holdOf(says) } : { sound: 'dog' };
    return [`/audio/furniture/${i + 1}`, sound];
  }),
);
