// Two cooks praise their pancakes on opposite corners of a street. All customers go to the
// old man between them, who says nothing. Each boast has to be topped, and to make hungry.

import { oval } from '../../../art/draw.ts';
import { drawing, person } from '../../../art/index.ts';
import { backdrop, conversation, DUEL, figure, group, hearts, picture, STRUCK } from '../../../workshop/kit/index.ts';
import { leftTalk, ON_LEFT, ON_RIGHT, PAIR, rightTalk } from './replyDuel.scene.ts';

/** A customer of somebody else. */
const eats = (role: 'woman' | 'man') =>
  person(role, {
    mood: 'joy',
    slots: { cake: { icon: 'flatbread', at: 'handLeft', size: 100 } },
    acts: { animation: { motion: 'eat', mood: 'joy' } },
  });

const griddle = drawing(
  () => oval(0, 0, 92, 20, '#3b3540') + oval(0, -5, 78, 15, '#f2c879') + oval(12, -7, 30, 6, '#e39a3c'),
  () => ({ x: -92, y: -20, width: 184, height: 40 }),
);
const stall = (x: number) =>
  group({
    zhuo: picture('counter', { stands: [x, -515], size: 290 }),
    bing: picture(griddle, { at: [x, -398], size: 150 }),
  });

export default conversation({
  id: 30795,
  name: '嘴上功夫见真章',
  title: '吆喝赢对面的煎饼摊',
  loses: { at: 3, back: 'step' },
  levelType: '搞笑',
  view: PAIR,
  bubbles: {
    zuo_talk: { ...leftTalk('man'), who: 'zuo' },
    you_talk: { ...rightTalk('man'), who: 'you' },
    ye_talk: { at: [0, 200], voice: 'oldMan' },
  },
  goes: { '10003_2': { zuo: [-300, -465], you: [300, -465] } },
  asks: 'you_talk',
  replies: 'zuo_talk',
  lines: {
    '10001': ['you_talk', '煎饼，祖传三代的煎饼'],
    '10002': ['you_talk', '客人都来我这了，你收摊吧'],
    '10003': ['zuo_talk', '我赢了，咦，客人呢'],
    '10003_2': ['ye_talk', '都在我这儿，我没空喊，光顾着摊了'],
  },
  steps: [
    {
      asks: '我家煎饼，放两个蛋',
      replies: [
        ['鸡也来了', '我家放两个蛋，鸡还在旁边看着', '鸡，鸡看着，那得多新鲜'],
        ['放三个', '我放三个', '三个蛋，饼呢'],
        ['我没放', '我家不放蛋', '那叫纸'],
      ],
    },
    {
      asks: '我家祖传三代',
      replies: [
        ['传到孙子', '我家传到孙子了，他两岁，先吃上了', '两岁就接班，后生可畏'],
        ['我家四代', '我家祖传四代', '我数数，我家五代'],
        ['我刚学的', '我上礼拜刚学的', '听见没，他刚学的'],
      ],
    },
    {
      asks: '我家酱料，秘方',
      replies: [
        ['我妈骂出来的', '我家酱是我妈骂着熬的，一勺都不敢糊', '怪不得，闻着有股严厉'],
        ['我买的', '我超市买的', '这你也敢喊'],
        ['我也是秘方', '我也是秘方', '那你说说是啥'],
      ],
    },
    {
      asks: '咔嚓咔嚓，谁咬饼这么响',
      replies: [
        ['没咬就响', '我家的，没咬就响，它等不及了', '怪了，我还以为在中间响'],
        ['不是我家', '不是我家的', '那就是我家的，多脆'],
        ['是老鼠', '是老鼠吧', '听见没，他家有老鼠'],
      ],
    },
    {
      asks: '怪了，客人都绕着走，我买一送一',
      replies: [
        ['送你回家', '买一个，送顺口溜，再送您到车站', '还，还管送人'],
        ['我也送', '我也买一送一', '我买一送二'],
        ['我涨价', '我今天涨价', '谢谢你替我拉客'],
      ],
    },
  ],
  game: {
    street: picture(backdrop('street')),
    after_10003_2: group(
      {
        ke1: figure(eats('woman'), { at: [-125, -330], scale: 0.8 }),
        ke2: figure(eats('man'), { at: [125, -330], scale: 0.8 }),
        ye: figure(
          person('oldMan', {
            wears: 'casual',
            slots: { apron: { wear: 'apron' }, cake: { icon: 'flatbread', at: 'handRight', size: 110 } },
            acts: { animation1: { motion: 'talk', mood: 'happy' } },
          }),
          { at: [0, -365] },
        ),
      },
      { hidden: true },
    ),
    zuo: figure(
      person('chef', { slots: { ...STRUCK, pan: { icon: 'draw:pan', at: 'handLeft', size: 140 } }, acts: DUEL }),
      { ...ON_LEFT, scale: 1 },
    ),
    you: figure(
      person('chef', {
        color: 'red',
        hair: 'short',
        slots: {
          ...STRUCK,
          spatula: { icon: 'draw:spatula', at: 'handRight', size: 150 },
          beard: { look: 'moustache' },
        },
        acts: DUEL,
      }),
      { ...ON_RIGHT, scale: [-1, 1] },
    ),
    tan1: stall(-185),
    tan2: stall(185),
    hearts: hearts(3, [0, 395]),
  },
});
