// Two cooks praise their pancakes on opposite corners of a street. All customers go to the
// old man between them, who says nothing, and needs them. What a boast is worth can be seen at his stall, and heard behind it.

import { oval, rect } from '../../../art/draw.ts';
import { animal, drawing, person } from '../../../art/index.ts';
import { written } from '../../../art/lettering.ts';
import { backdrop, conversation, DUEL, figure, group, hearts, picture, STRUCK } from '../../../workshop/kit/index.ts';
import { leftTalk, ON_LEFT, ON_RIGHT, PAIR, rightTalk } from './replyDuel.scene.ts';

/** A customer of somebody else. */
const eats = (role: 'woman' | 'man') =>
  person(role, {
    mood: 'joy',
    slots: { cake: { icon: 'flatbread', at: 'handLeft', size: 100 } },
    acts: { animation: { motion: 'eat', mood: 'joy' } },
  });

/**
 * The second function gives the bounds by hand, and they are those of the black plate: from -92, 2
 * * 92 = 184 wide and 2 * 20 = 40 high. The pancake reaches from -20 to 10, so it just fits.
 * Whoever changes the plate's radii has to change these numbers too.
 */
const griddle = drawing(
  () => oval(0, 0, 92, 20, '#3b3540') + oval(0, -5, 78, 15, '#f2c879') + oval(12, -7, 30, 6, '#e39a3c'),
  () => ({ x: -92, y: -20, width: 184, height: 40 }),
);
/**
 * Reads "opening today" and hangs at the stall of you, who boasts of three generations in the
 * second step. The first reply there quotes it, so both texts must agree.
 */
const sign = drawing(() => rect(0, 0, 200, 64, '#fff3c4', 8) + written('今日开张', 14, 8, 172, 48, '#c63a3a'));
/**
 * The label of 9.9 yuan gives away the secret sauce in the third step. It shares the group jiang
 * with the bottle, so that goes.win2 moves the two together and the label stays on its bottle.
 */
const price = drawing(() => rect(0, 0, 96, 52, '#ffe14d', 8) + written('9.9元', 8, 8, 80, 36, '#c63a3a'));
/**
 * Counter and griddle share x, so a stall moves as one by a single number. The heights are fixed:
 * the counter stands at -515 and the griddle lies at -398, which has to follow if the counter's
 * size of 290 changes.
 */
const stall = (x: number) =>
  group({
    zhuo: picture('counter', { stands: [x, -515], size: 290 }),
    bing: picture(griddle, { at: [x, -398], size: 150 }),
  });

/**
 * Keys in faces are made of step, reply and line: '201_1' is the first line after reply 01 of step
 * 2, where the boaster turns worried. The customers wait hidden in after_win2, behind the joke
 * that somebody is heard eating in the fourth step. With the line win2 the cooks move out to -300
 * and 300, which clears the middle for the old man at 0 and his customers at -125 and 125.
 */
export default conversation({
  id: 30795,
  name: '嘴上功夫见真章',
  title: '吆喝赢对面的煎饼摊',
  loses: { at: 3, back: 'step' },
  levelType: '搞笑',
  view: PAIR,
  bubbles: {
    zuo_talk: { ...leftTalk(), who: 'zuo' },
    you_talk: { ...rightTalk(), who: 'you' },
    ye_talk: { at: [0, 200] },
  },
  goes: { win2: { zuo: [-300, -465], you: [300, -465], jiang: [-232, 0] } },
  asks: 'you_talk',
  replies: 'zuo_talk',
  faces: { '101_1': 'worried', '201_1': 'worried', '301_1': 'worried', '501_1': 'worried' },
  lines: {
    start: ['you_talk', '煎饼，祖传三代的煎饼'],
    lose: ['you_talk', '没词了吧，收摊吧'],
    win: ['zuo_talk', '我赢了，咦，客人呢'],
    win2: ['ye_talk', '别停呀，你俩吵架最下饭'],
  },
  steps: [
    {
      asks: '我家煎饼，现打两个蛋',
      replies: [
        ['鸡都在现场', '我家的鸡，就在现场', '你家鸡还得打卡呀'],
        ['放三个', '我放三个', '三个蛋，那饼往哪放'],
        ['放恐龙蛋', '我放恐龙蛋', '那得等它孵出来'],
      ],
    },
    {
      asks: '我家祖传三代，牌子刚挂上',
      replies: [
        ['今天开张', '三代，您牌子写着，今天开张', '三代人，今天一起开的'],
        ['我家四代', '我家祖传四代', '我数数，我家五代'],
        ['传到孙子', '我家传到孙子了，他两岁', '两岁，够得着锅吗'],
      ],
    },
    {
      asks: '我家酱料，秘方，瓶上都写着',
      replies: [
        ['九块九的', '您那秘方瓶上，贴着九块九', '秘方，也得花钱买'],
        ['我也是秘方', '我也是秘方', '那你说说是啥'],
        ['我妈骂出来的', '我家酱，是我妈骂着熬的', '怪不得，吃着委屈'],
      ],
    },
    {
      asks: '咔嚓咔嚓，没人咬都这么脆',
      replies: [
        ['谁在吃呀', '你没客人，我没客人，谁在吃呀', '对呀，那谁在吃'],
        ['是我家的', '是我家的，没咬就响', '没客人，那是你牙响'],
        ['是老鼠', '是老鼠吧', '听见没，他家有老鼠'],
      ],
    },
    {
      asks: '怪了，客人都绕到后头去，我买一送一',
      replies: [
        ['送给谁呀', '一个人没有，您送给谁呀', '那送给你，行吗'],
        ['我送两个', '我买一送二', '那我买你的，再卖给你'],
        ['送您到家', '买一个，送您到家', '我家就在这，送吧'],
      ],
    },
  ],
  game: {
    street: picture(backdrop('street')),
    after_win2: group(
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
    ji: figure(animal('chicken'), { at: [-318, -535], scale: 0.42 }),
    dan: picture('icon:egg', { stands: [-262, -545], size: 40 }),
    pai: picture(sign, { at: [185, -470], size: 170 }),
    jiang: group({
      ping: picture('sauceBottle', { stands: [300, -402], size: 110 }),
      jia: picture(price, { at: [300, -368], size: 62 }),
    }),
    hearts: hearts(3, [0, 395]),
  },
});
