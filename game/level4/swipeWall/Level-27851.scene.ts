// A rich girl has woken up poor, and a poor one rich. Each gets back what is hers. The poor one has learnt one
// thing in a day: it is hard to find somebody who lets you sleep. Each lives the other one's life for a day.

import { dot } from '../../../art/draw.ts';
import { drawing, drawProp, outfit, person } from '../../../art/index.ts';
import { backdrop, figure, group, picture } from '../../../workshop/kit/index.ts';
import { pairStoryScene } from './pairStory.scene.ts';

const hidden = true;
const held = (icon: string, size = 100) => ({ icon, at: 'handRight', size }) as const;
const shining = drawing(
  () =>
    dot(0, 0, 60, '#ffe98a', 'opacity=".45"') +
    dot(0, 0, 46, '#fff3b8') +
    dot(0, 0, 36, '#fffdf0') +
    dot(-12, -12, 8, '#ffffff'),
);
const bearer = person('scholar', { color: 'teal', mood: 'happy' });
const SILK = { color: 'pink', trim: 'gold' } as const;
const ROUGH = { color: 'brown', trim: 'cream' } as const;
/** Under the quilt that the other one has put down. */
const napping = { pose: 'lie', motion: 'still', mood: 'asleep', shows: ['before_next_6_3'] } as const;
const lady = { hair: 'tangled', hairColor: 'black' } as const;
const maid = { hair: 'palace', hairColor: 'black' } as const;

export default pairStoryScene({
  id: 27851,
  name: '千金一觉成了穷丫头',
  title: '把两人的命换回来',
  levelType: '搞笑',
  view: {
    at: [0, -160],
    width: 700,
    of: {
      yard0: picture(backdrop('ancientStreet')),
      a0: figure(
        person('consort', { ...lady, wears: 'nothing', slots: { yi: { wear: 'palace', ...ROUGH } }, mood: 'shocked' }),
        { at: [-140, -560] },
      ),
      b0: figure(person('consort', { ...maid, wears: 'palace', color: 'pink', mood: 'smug' }), { at: [140, -560] }),
    },
  },
  calls: '原先穿破衣裳的千金',
  inHand: true,
  takesOff: true,
  lostWith: { swapped: ['3'] },
  caption: '第二天早上',
  people: [
    person('consort', {
      ...lady,
      wears: 'nothing',
      shoes: 'flats',
      shoeColor: 'brown',
      slots: { yi: { wear: 'palace', ...ROUGH }, zang: { look: 'dirty' } },
      acts: {
        at_start: { motion: 'still', mood: 'shocked' },
        at_over: { motion: 'clap', mood: 'joy' },
        at_won: { motion: 'wave', mood: 'joy' },
        at_won_2: { motion: 'still', mood: 'shocked' },
        at_lost_2: { motion: 'still', mood: 'cry' },
      },
    }),
    person('consort', {
      ...maid,
      wears: 'nothing',
      shoes: 'flats',
      shoeColor: 'red',
      slots: { yi: { wear: 'palace', ...SILK }, before_next_6_3: { look: 'blanket', color: 'red', hidden } },
      acts: {
        at_start2: { motion: 'dance', mood: 'joy' },
        at_6_2: napping,
        at_next_6: napping,
        at_next_6_2: napping,
        at_next_6_3: { motion: 'still', mood: 'sleepy' },
        at_next_6_4: { motion: 'talk', mood: 'sleepy' },
        at_over: { motion: 'clap', mood: 'joy' },
        at_won_2: { motion: 'talk', mood: 'sleepy' },
        at_lost: { motion: 'handsOnHips', mood: 'smug' },
      },
    }),
  ],
  bubbles: {
    talk1: { at: [-160, 10], who: ['a1', 'end1', 'nv1'] },
    talk2: { at: [160, 10], who: ['b1', 'end2', 'nv2'], tail: 'right', voice: 'girl' },
    guan_talk: { at: [10, 110], voice: 'man' },
  },
  goes: {
    // She is carried off in her quilt, and comes back on her own feet.
    '6_2': { role2: [110, -630] },
    next_6: { role2: [110, -520], tai: [110, -580] },
    next_6_2: { role2: [740, -520], tai: [740, -580] },
    next_6_3: { role2: [150, -540] },
  },
  lines: {
    begin: ['talk1', '天天燕窝，谁跟我换换'],
    begin_2: ['talk2', '天天刷碗，谁跟我换换'],
    start: ['talk1', '我的床呢，怎么睡在大街上'],
    start2: ['talk2', '我的碗呢，手怎么这么白'],
    over: ['talk1', '换回来了，还是自己的命合身'],
    won: ['guan_talk', '小姐，今天的活谁干'],
    won_2: ['talk2', '我干，可我先睡到中午'],
    won_3: ['guan_talk', '她怎么学会当小姐了'],
    lost: ['guan_talk', '小姐，碗怎么是您在刷'],
    lost_2: ['talk1', '没刷，我光摔了'],
    swapped: ['guan_talk', '小姐用膳，那丫头去刷碗'],
    swapped_2: ['talk1', '我才是小姐，碗我只会摔'],
  },
  steps: [
    {
      asks: '先梳个头，各梳各的',
      hides: ['hair'],
      left: ['双丫髻', 'head', { hair: 'buns', color: 'black' }],
      right: ['飞云髻', 'head', { hair: 'palace', color: 'black' }],
      first: 'right',
      says: ['头一沉，身份就回来了', '两边一扎，干活不碍事'],
      wrong: ['扎这个，管家让我去喂猪', '头太重，低头捡不了柴'],
    },
    {
      asks: '脸上那点灰，是谁的',
      left: [
        '珍珠粉',
        'compact',
        { first: { shows: { look: 'makeup' }, hides: ['zang'] }, second: { shows: { look: 'makeup' } } },
      ],
      right: ['锅底灰', 'pot', { look: 'dirty' }],
      first: 'left',
      says: ['擦完一照，是我本人', '灰一抹，灶王爷都认得我'],
      wrong: ['又来一层，眉毛都找不着了', '这么香，猪都不理我'],
    },
    {
      asks: '衣裳换过来，别舍不得',
      left: [
        '粗布衣',
        outfit('palace', ROUGH),
        {
          first: {},
          second: {
            shows: [
              { wear: 'palace', ...ROUGH },
              { shoes: 'flats', color: 'brown' },
            ],
            hides: ['yi', 'shoes'],
          },
        },
      ],
      right: [
        '绸缎衣',
        outfit('palace', SILK),
        {
          first: {
            shows: [
              { wear: 'palace', ...SILK },
              { shoes: 'flats', color: 'red' },
            ],
            hides: ['yi', 'shoes'],
          },
          second: {},
        },
      ],
      first: 'right',
      says: ['滑溜溜的，坐下就出溜', '还是这件好，蹲得下去'],
      wrong: ['扎得我一上午没坐下', '又来一件，我拿啥擦桌子'],
    },
    {
      asks: '早饭，各吃各的',
      left: ['燕窝', 'icon:bowl-with-spoon', held('bowl-with-spoon')],
      right: ['大馒头', 'steamedBun', held('draw:steamedBun')],
      first: 'left',
      says: ['就一口，吃的是个意思', '这个顶饱，来仨'],
      wrong: ['咬了半天，牙先饱了', '鸟的口水，你们自己喝'],
    },
    {
      asks: '上午一个弹琴，一个打水',
      left: ['水桶', 'icon:bucket', held('bucket', 120)],
      right: ['琵琶', 'pipa', held('draw:pipa', 170)],
      first: 'right',
      says: ['一弹，客人都想起有急事', '满满一桶，滴水不洒'],
      wrong: ['半桶水，一半在鞋里', '弦断了三根，拿来捆柴正好'],
    },
    {
      asks: '锦被和扫帚，谁该歇着',
      left: [
        '锦被',
        drawProp('quilt', { color: 'red' }),
        { icon: 'draw:quilt', color: 'red', at: 'handRight', size: 130 },
      ],
      right: ['扫帚', 'icon:broom', held('broom', 190)],
      first: 'left',
      says: ['还是我的被子，有我的口水', '我也眯一会，就一会'],
      wrong: ['扫了三遍，叶子又回来了', '盖上它，梦里还在刷碗'],
      next: [
        ['talk2', '哎，谁抬我'],
        ['', '', 0.8],
        ['', '', 0.8],
        ['talk2', '抬错人了，我自己走回来的'],
      ],
    },
    {
      asks: '下午的功课，各做各的',
      left: ['诗集', 'icon:open-book', held('open-book')],
      right: ['劈柴斧', 'icon:axe', held('axe', 130)],
      first: 'left',
      says: ['床前明月光，我背到天光', '一斧两半，树桩都服了'],
      wrong: ['柴没开，鞋开了', '这字认识我，我不认识它'],
    },
    {
      asks: '走路的样子也得换回来',
      left: ['一路小跑', 'icon:dashing-away', held('basket', 120)],
      right: ['小碎步', 'icon:lotus', held('folding-hand-fan')],
      first: 'right',
      says: ['走了一个时辰，还没出门', '风一吹，鞋在后面喊我'],
      wrong: ['跑两步，步摇打着后脑勺', '走这么慢，锅都糊了'],
    },
    {
      asks: '天黑了，各回各屋',
      left: ['油灯', 'icon:diya-lamp', held('diya-lamp')],
      right: ['夜明珠', shining, { icon: shining, at: 'handRight', size: 90 }],
      first: 'right',
      says: ['亮堂堂的，床还是那张床', '吹一口就黑，睡得快'],
      wrong: ['灯快没油了，我也是', '太亮了，一晚上没睡着'],
    },
  ],
  map1: {
    street: picture(backdrop('ancientStreet', 'night')),
    a1: figure(
      person('consort', {
        hair: 'palace',
        hairColor: 'black',
        wears: 'palace',
        color: 'pink',
        acts: { at_begin: { motion: 'stomp', mood: 'bored' } },
      }),
      { at: [-160, -540] },
    ),
    b1: figure(
      person('consort', {
        hair: 'buns',
        hairColor: 'black',
        wears: 'nothing',
        shoes: 'flats',
        shoeColor: 'brown',
        slots: { yi: { wear: 'palace', ...ROUGH } },
        acts: { at_begin_2: { motion: 'wipe', mood: 'sleepy' } },
      }),
      { at: [160, -540] },
    ),
  },
  map2: {
    yard: picture(backdrop('ancientStreet')),
    after_hint_9: picture(backdrop('ancientStreet', 'night'), { hidden }),
    tai: group(
      {
        tai1: figure(bearer, { at: [-90, 0], scale: 0.8 }),
        tai2: figure(bearer, { at: [150, 0], scale: 0.8 }),
      },
      { at: [740, -580] },
    ),
  },
  map3: {
    yard2: picture(backdrop('ancientStreet')),
    guan: figure(
      person('oldMan', {
        hair: 'topknot',
        hairColor: 'grey',
        wears: 'scholar',
        color: 'teal',
        acts: {
          at_won: { motion: 'bow', mood: 'happy' },
          at_won_3: { motion: 'still', mood: 'shocked' },
          at_lost: { motion: 'talk', mood: 'shocked' },
          at_swapped: { motion: 'point', mood: 'bored' },
        },
      }),
      { at: [0, -400], scale: 0.92 },
    ),
  },
  ends: [
    { at: [-200, -590], scale: 0.92 },
    { at: [200, -590], scale: 0.92 },
  ],
});
