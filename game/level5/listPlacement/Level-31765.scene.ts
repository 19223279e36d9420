// New Year's dinner, and everybody is there but grandfather. He is rather deaf, unless somebody shuffles the tiles.
// What somebody shouts for is often there already: uncle has a microphone, the baby has its bottle.

import { dot, type Hex, line, oval, rect, shape } from '../../../art/draw.ts';
import { animal, byItself, drawing, drawProp, person } from '../../../art/index.ts';
import { backdrop, figure, group, picture } from '../../../workshop/kit/index.ts';
import { rolePagesScene } from './rolePages.scene.ts';

/**
 * The same fish for both sides, told apart by colour: pale in `raw_1`, dark brown in `new_1`,
 * where it is also turned by 180 degrees so that its head points the other way. The tail is drawn
 * first and starts at 52, inside the body that reaches 66, so the body hides the joint. The two
 * marks are white at 0x66 of 0xff, which is 40 per cent, and so show on either colour without a
 * shade of their own. The eye is a dark dot of 3 on a white one of 6 and must stay in that order.
 */
const friedFish = (colour: Hex) =>
  drawing(
    () =>
      shape('52,0 96,-28,0 88,0 96,28,0', colour) +
      oval(0, 0, 66, 27, colour) +
      line('-10,-20 -4,-2 -10,16', '#ffffff66', 5) +
      line('18,-18 24,0 18,16', '#ffffff66', 5) +
      dot(-42, -6, 6, '#ffffff') +
      dot(-42, -6, 3, '#3b3145'),
  );
/** Somebody has pulled the plug, and its lamps are out. */
const unplugged = drawing(
  () =>
    line('70,-12 104,2 92,34 20,30 -6,44', '#4a4f66', 8) +
    rect(-46, 28, 42, 32, '#4a4f66', 7) +
    line('-46,37 -62,37', '#c9cbd8', 6) +
    line('-46,51 -62,51', '#c9cbd8', 6) +
    drawProp('router').svg() +
    [-42, -16, 10, 36].map(x => dot(x, -30, 6, '#9a9fb5')).join(''),
  () => ({ x: -78, y: -118, width: 190, height: 180 }),
);
/** One strip on each side of the door. */
const stuckCouplet = drawing(() =>
  [-122, 122]
    .map(
      x =>
        rect(x - 20, -110, 40, 220, '#e0303f', 3) +
        [-78, -26, 26, 78]
          .map(y => shape(`${x},${y - 15},0 ${x + 15},${y},0 ${x},${y + 15},0 ${x - 15},${y},0`, '#ffd23f'))
          .join(''),
    )
    .join(''),
);
/** A case that can only have tiles in it. */
const tileCase = drawing(
  () =>
    line('-26,-62 -26,-84 26,-84 26,-62', '#7a4a2c', 11) +
    rect(-92, -62, 184, 124, '#2f8f6b', 14) +
    rect(-92, -4, 184, 9, '#1f6a4e') +
    rect(-14, -14, 28, 28, '#ffc83d', 5) +
    rect(-74, 14, 36, 40, '#ffffff', 6) +
    dot(-56, 34, 9, '#e8324a') +
    rect(38, 14, 36, 40, '#ffffff', 6) +
    dot(56, 25, 6, '#3f78e0') +
    dot(56, 43, 6, '#3f78e0'),
);

/** Over the window of the living room, where it is day. */
const nightWindow = drawing(
  () =>
    rect(-115, -141, 230, 282, '#34417f') +
    dot(50, -62, 17, '#ffefb0') +
    dot(-52, -40, 3, '#fff6d6') +
    dot(-24, 84, 3, '#fff6d6') +
    rect(-5, -141, 10, 282, '#fbe8d6') +
    rect(-115, 8, 230, 8, '#fbe8d6') +
    [-1, 1]
      .map(s =>
        shape(
          [
            [s * 55, -171, 0],
            [s * 167, -171, 0],
            [s * 169, 191, 0],
            [s * 121, 191, 0],
            [s * 113, 8],
          ],
          '#ebac94',
        ),
      )
      .join(''),
);

/** Four of them, a little way off. */
const litter = (mood: 'cry' | 'joy') =>
  group(
    Object.fromEntries(
      [60, 120, 180, 240].map((x, i) => [
        `pup${i}_${mood}`,
        figure(animal('dog', { mood }), { at: [x, -330 - (i % 2) * 14], scale: 0.36 }),
      ]),
    ),
  );

/**
 * Keys with numbers follow the page order from 1, and 109 in `no_9_109` is the tile case while it
 * is shut; `new_9` is said once grandfather has the tiles. Uncle declines 话筒 and the baby 奶瓶
 * because their pages already show one, so keep those props with the replies. The finale seats all
 * nine callers and grandmother: seven are listed before the table, and cousin, baby and dog after
 * it, at the front. The dishes in `before_win2` and the tiles in `after_win2` share the tabletop,
 * so the tiles start hidden. A change to either should leave the other's place alone.
 */
export default rolePagesScene({
  id: 31765,
  name: '还有人没登场',
  title: '帮奶奶叫九口人吃饭',
  levelType: '暖心',
  larger: 1.8,
  bubbles: {
    grandma: { at: [-300, 75], who: 'grandmaSk' },
    grandpa: { at: [300, 75], who: 'grandpaSk', tail: 'right' },
    caller: { at: [320, 265], tail: 'right', voice: 'oldWoman', who: '' },
  },
  lines: {
    start: ['caller', '开饭啦，怎么一个都不来'],
    win: ['grandma', '人齐了，吃饭，菜都热三遍了'],
    win2: ['grandpa', '不急，先打八圈'],
    new_9: ['who9', '谁在洗牌，算我一个'],
    no_9_109: ['who9', '听不见，闷在盒子里谁听得见'],
  },
  pages: [
    {
      name: '妈妈',
      who: { role: 'mother', wears: 'apron', mood: 'worried' },
      place: backdrop('kitchen', 'festive'),
      asks: '鱼粘锅了，我走不开',
      refuses: '拿这个翻，鱼会碎',
      declines: { 话筒: '不用喊，我听得见', 热茶: '浇下去，就成鱼汤了', 浆糊: '它已经够黏了' },
      gifts: [
        {
          name: '锅铲',
          icon: 'spatula',
          says: '翻过来了，这面糊了，朝下摆',
          worn: { icon: 'draw:spatula', at: 'handRight', size: 170 },
        },
      ],
      things: {
        pan: picture('pan', { stands: [110, -32], size: 150 }),
        raw_1: picture(friedFish('#f2b36b'), { at: [85, -8], size: 92 }),
        new_1: picture(friedFish('#6b4230'), { at: [85, 2], size: 92, angle: 180 }),
      },
    },
    {
      name: '爸爸',
      who: { role: 'father', mood: 'worried' },
      at: [-235, -330],
      place: backdrop('hallway', 'festive'),
      asks: '春联贴上就掉，从早贴到开饭',
      refuses: '这个不黏，贴不了春联',
      declines: { 红包: '红的够了，缺的是黏的' },
      gifts: [
        {
          name: '浆糊',
          icon: 'glue',
          says: '粘上了，我的手也粘上了',
          worn: { icon: 'draw:glue', at: 'handLeft', size: 110 },
          insteadOf: { icon: 'draw:couplet', at: 'handRight', size: 150 },
        },
      ],
      cheers: { motion: 'holdUp', mood: 'shocked' },
      behind: { new_2: picture(stuckCouplet, { at: [0, 20] }) },
    },
    {
      name: '二姑',
      who: { role: 'woman', hair: 'curly', wears: 'modern', color: 'red', mood: 'angry' },
      place: backdrop('livingRoom', 'festive'),
      asks: '六个没结婚的全躲楼上，我催谁去',
      refuses: '这个传不到楼上',
      declines: {
        热茶: '嗓子好着呢，是他们不肯听',
        红包: '我不收，我要喝他们的喜酒',
        没网的路由器: '网断了，他们正好蒙头睡觉',
      },
      gifts: [
        {
          name: '话筒',
          icon: 'icon:microphone',
          says: '喂喂，小张，床底下也听得见',
          worn: { icon: 'microphone', at: 'handRight', size: 120 },
        },
      ],
    },
    {
      name: '堂妹',
      who: { role: 'girl', hair: 'buns', wears: 'palace', color: 'red', mood: 'shy' },
      place: backdrop('village', 'festive'),
      asks: '我不要，我不要，口袋在这边',
      refuses: '这个我是真不要',
      gifts: [
        {
          name: '红包',
          icon: 'icon:red-envelope',
          says: '哎呀太客气了，那边还有个口袋',
          worn: { icon: 'red-envelope', at: 'handRight', size: 100 },
        },
      ],
    },
    {
      name: '二叔',
      who: {
        role: 'boss',
        hair: 'balding',
        mood: 'worried',
        slots: { mic: { icon: 'microphone', at: 'handRight', size: 120 } },
      },
      place: backdrop('stage'),
      asks: '咳，我简单讲两句，咳，还差半句',
      refuses: '咳，拿着它，咳，还是讲不完',
      declines: { 话筒: '咳，我有一个了，咳，它也哑了' },
      gifts: [
        {
          name: '热茶',
          icon: 'icon:teacup-without-handle',
          says: '润好了，那我从头再讲一遍',
          worn: { icon: 'teacup-without-handle', at: 'handLeft', size: 100 },
        },
      ],
    },
    {
      name: '小宝宝',
      who: { role: 'baby', mood: 'cry' },
      place: backdrop('bedroom', 'night'),
      scale: 1.15,
      asks: '嗝，砰，哇哇',
      refuses: '砰，哇哇哇',
      declines: { 奶瓶: '嗝，嗝，砰，哇' },
      gifts: [
        {
          name: '耳罩',
          icon: byItself({ look: 'headphones' }),
          says: '不响了，再放一个',
          worn: { look: 'headphones' },
        },
      ],
      things: {
        bang: picture('firework', { at: [172, 262], size: 150 }),
        full: picture('icon:baby-bottle', { stands: [60, -335], size: 100 }),
      },
    },
    {
      name: '狗',
      who: { animal: 'dog', mood: 'worried' },
      voice: 'woman',
      place: backdrop('rooftop', 'night'),
      scale: 1.1,
      asks: '我走不开，家里刚添了四口',
      refuses: '这个，四张嘴都不要',
      declines: { 耳罩: '放炮我不怕，我怕家里哭' },
      gifts: [
        {
          name: '奶瓶',
          icon: 'icon:baby-bottle',
          says: '你们先喝着，妈去啃根骨头',
          lies: { stands: [300, -335], size: 90 },
        },
      ],
      things: {
        firework1: picture('firework', { at: [130, 180], size: 170 }),
        firework2: picture('firework', { at: [230, 40], size: 110 }),
        raw_7: litter('cry'),
        new_7: litter('joy'),
      },
    },
    {
      name: '哥哥',
      who: {
        role: 'man',
        hair: 'messy',
        wears: 'pyjamas',
        mood: 'bored',
        slots: { phone: { icon: 'video-game', at: 'handLeft', size: 100 } },
      },
      place: backdrop('bedroom', 'night'),
      asks: '打完这局就来，哎，又开了一局',
      refuses: '嗯，放那儿吧',
      declines: { 耳罩: '戴上了，更听不见开饭了' },
      gifts: [
        {
          name: '没网的路由器',
          icon: unplugged,
          says: '你把线拔了，行，我去端菜',
          worn: { icon: unplugged, at: 'handRight', size: 130 },
        },
      ],
    },
    {
      name: '爷爷',
      isAway: true,
      who: { role: 'oldMan', mood: 'asleep' },
      place: backdrop('park', 'night'),
      behind: {
        before_comes_9: figure(person('oldMan', { mood: 'asleep' }), { at: [-125, -250], scale: 0.4 }),
      },
      asks: '啥，炒饭，我不饿',
      refuses: '啥，这个响吗，我听不见',
      gifts: [
        {
          name: '麻将',
          icon: 'icon:mahjong-red-dragon',
          says: '我来了，三缺一是吧',
          worn: { icon: 'mahjong-red-dragon', at: 'handRight', size: 110 },
          was: { name: '麻将盒', icon: tileCase, tips: '双击麻将盒' },
        },
      ],
    },
  ],
  finale: {
    hall: picture(backdrop('livingRoom', 'festive')),
    evening: picture(nightWindow, { at: [-170, 276] }),
    brotherSk: figure(person('man', { hair: 'messy', wears: 'pyjamas', mood: 'sleepy' }), {
      at: [-214, -240],
      scale: 0.6,
    }),
    grandmaSk: figure(person('oldWoman', { mood: 'happy', acts: { at_win2: { motion: 'still', mood: 'angry' } } }), {
      at: [-318, -255],
      scale: 0.62,
    }),
    mumSk: figure(person('mother', { wears: 'apron', mood: 'happy' }), { at: [-106, -240], scale: 0.6 }),
    dadSk: figure(person('father', { mood: 'happy' }), { at: [0, -240], scale: 0.6 }),
    auntSk: figure(person('woman', { hair: 'curly', wears: 'modern', color: 'red', mood: 'happy' }), {
      at: [106, -240],
      scale: 0.6,
    }),
    uncleSk: figure(person('boss', { hair: 'balding', mood: 'happy' }), { at: [214, -240], scale: 0.6 }),
    grandpaSk: figure(
      person('oldMan', {
        mood: 'joy',
        slots: { tile: { icon: 'mahjong-red-dragon', at: 'handLeft', size: 90 } },
      }),
      { at: [318, -255], scale: 0.62 },
    ),
    feast: picture('roundTable', { stands: [0, -345], size: 330 }),
    before_win2: group({
      fish: picture('steamedFish', { at: [-55, -190], size: 120 }),
      hotpot: picture('icon:pot-of-food', { at: [65, -180], size: 100 }),
    }),
    after_win2: group(
      Object.fromEntries(
        [-96, -48, 0, 48, 96].map((x, i) => [
          `tile${i}`,
          picture('icon:mahjong-red-dragon', { at: [x, i % 2 === 0 ? -184 : -196], size: 50 }),
        ]),
      ),
      { hidden: true },
    ),
    cousinSk: figure(person('girl', { hair: 'buns', wears: 'palace', color: 'red', mood: 'joy' }), {
      at: [-245, -350],
      scale: 0.55,
    }),
    babySk: figure(person('baby', { mood: 'joy' }), { at: [205, -350], scale: 0.6 }),
    dogSk: figure(animal('dog', { mood: 'hungry' }), { at: [295, -350], scale: 0.55 }),
  },
});
