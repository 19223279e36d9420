// An evening for lonely hearts: whoever snores needs somebody with headphones. When all have gone home in twos the matchmaker is left, and the man with the broom.

import { drawProp, drawUi, moving, person } from '../../../art/index.ts';
import {
  type Actor,
  backdrop,
  carried,
  figure,
  group,
  picture,
  portrait,
  story,
  withParts,
  words,
} from '../../../workshop/kit/index.ts';

const [WIDTH, HEIGHT] = [180, 210] as const;
/** Somebody on a card, with what he says of himself. Cards lie in four rows. */
const card = (who: Actor, name: string, about: string, place: number) =>
  carried(
    undefined,
    { at: [((place % 4) - 1.5) * 184, 230 - Math.floor(place / 4) * 216], size: [WIDTH, HEIGHT] },
    {
      paper: picture(drawUi('card', WIDTH, HEIGHT)),
      face: picture(portrait(who), { at: [0, 32], size: 112 }),
      name: words(name, { letters: 25, color: '#d8506f' }, { at: [0, -42], size: [WIDTH - 16, 30] }),
      about: words(about, { letters: 23 }, { at: [0, -74], size: [WIDTH - 16, 30] }),
    },
  );

const guests = {
  nv1: card(person('mermaid'), '美人鱼', '老被人钓', 3),
  nan1: card(person('farmer', { mood: 'happy' }), '渔夫', '钓了十年没收获', 12),
  nv2: card(person('policewoman'), '女警', '专抓小偷', 10),
  nan2: card(person('thief', { mood: 'love' }), '小偷', '只想偷颗心', 7),
  nv3: card(person('nurse', { mood: 'sleepy' }), '护士', '天天上夜班', 6),
  nan3: card(person('vampire'), '吸血鬼', '晚上才起床', 1),
  nv4: card(person('woman', { mood: 'happy', slots: { phones: { look: 'headphones' } } }), '小美', '耳机从不摘', 13),
  nan4: card(person('man', { mood: 'asleep' }), '大壮', '呼噜像打雷', 11),
  nv5: card(person('maid', { mood: 'hungry' }), '小芳', '什么都爱吃', 0),
  nan5: card(person('chef', { mood: 'worried' }), '厨师', '菜做多没人吃', 5),
  nv6: card(person('schoolgirl', { wears: 'casual', hair: 'bob', mood: 'cold' }), '小雪', '手脚冰凉', 9),
  nan6: card(person('boss', { color: 'red', mood: 'sick' }), '老王', '一年四季冒汗', 14),
  nv7: card(person('oldWoman', { mood: 'joy' }), '刘奶奶', '话多，停不下来', 15),
  nan7: card(person('oldMan', { mood: 'bored' }), '赵爷爷', '助听器没电', 2),
  nv8: card(person('ghost'), '女鬼', '半夜没人敢陪', 4),
  nan8: card(person('detective', { mood: 'smug' }), '侦探', '不信世上有鬼', 8),
};
const PAIRS = [
  ['渔夫', '美人鱼', '以后别用钩，发消息就行'],
  ['小偷', '女警', '人赃并获，判一辈子'],
  ['吸血鬼', '护士', '终于有人一起吃早饭了'],
  ['大壮', '小美', '一个响，一个听不见，绝配'],
  ['厨师', '小芳', '他俩先去吃，不等大家了'],
  ['老王', '小雪', '夏天他抱她，冬天她抱他'],
  ['赵爷爷', '刘奶奶', '聊得真好，他一句没听见'],
  ['侦探', '女鬼', '他到现在还以为她脸白'],
] as const;

const matchmaker = person('mother', {
  wears: 'evening',
  color: 'red',
  hair: 'bun',
  mood: 'sad',
  acts: { glad: { motion: 'still', mood: 'shy' } },
});
const cleaner = person('worker', {
  mood: 'shy',
  slots: { broom: { icon: 'broom', at: 'handLeft', size: 170 } },
});

export default withParts(
  story({
    id: 28663,
    name: '把情侣配成对',
    title: '给八对单身牵红线',
    levelType: '搞笑',
    view: { at: [0, 228], width: 450 },
    teller: 'woman',
    messageAt: [0, 368],
    bubbles: {
      talk1: { at: [-150, 60], voice: 'woman', mood: 'sad' },
      talk2: { at: [170, 60], tail: 'right', voice: 'man', mood: 'shy' },
    },
    lines: {
      start: ['', '今晚必须全牵走，场地只租到九点'],
      ...Object.fromEntries(PAIRS.map(([, , says], i) => [`${i + 1}`, ['', says] as const])),
      win: ['talk1', '都成了，就剩我自己还单着'],
      win2: ['talk2', '那个，我扫完这块也下班'],
    } as { readonly [line in 'start' | 'win' | 'win2' | `${number}`]: readonly ['' | 'talk1' | 'talk2', string] },
    vain: {
      else: [
        ['', '他俩聊了一句，开始看手机了'],
        ['', '看看牌子上写的，缺啥补啥'],
        ['', '一个说有事，一个说也有事'],
      ],
    },
    data: { rows: PAIRS.map(([he, she], i) => ({ id: i + 1, tips: `拖动${he}给${she}` })) },
    game: {
      hall: picture(backdrop('restaurant', 'evening')),
      matchmaker: figure(matchmaker, { at: [-150, -460], hidden: true }),
      cleaner: figure(cleaner, { at: [170, -460], hidden: true }),
      imgNode: group(guests),
      heart: figure(moving({ heart: drawProp('hearts') }, { animation: 'pop' }), { hidden: true }),
    },
  }),
);
