// A rabbit can't sleep for noises. The last one that goes "bang bang" is his own heart, and there is a reason for it.

import { dot, rect, repeat } from '../../../art/draw.ts';
import { animal, drawing } from '../../../art/index.ts';
import { backdrop, collage, figure, headOf, picture } from '../../../workshop/kit/index.ts';
import { eventScene } from './eventScene.scene.ts';
import { inTiles, type Picked, sayAgain } from './pickTiles.scene.ts';

/** What looks like a noise and makes none. */
const QUIET: readonly Picked[] = [
  ['piggyBank', '存钱罐'],
  ['icon:honey-pot', '蜂蜜'],
  ['snackBag', '没拆的薯片'],
];
const QUIET_TOO: readonly Picked[] = [
  ['icon:cloud-with-snow', '下雪'],
  ['slippers', '棉拖鞋'],
  ['pillow', '枕头'],
];
/** He doesn't suspect himself. */
const inMirror = collage(
  [drawing(() => dot(0, 0, 50, '#d9a441') + dot(0, 0, 42, '#bfe9f7')), 0, 0, 100],
  [headOf(animal('rabbit', { mood: 'bored' })), 0, 0, 76],
);
const { tiles, ...asked } = inTiles(
  [
    {
      says: ['rabbit', '这一屋子，谁也别想睡'],
      rounds: [
        {
          asks: ['rabbit', '呼噜呼噜，有一个还没睡'],
          tiles: [
            ['cat', '猫'],
            ['pig', '猪'],
            ['noodles', '吃面'],
          ],
          miss: ['rabbit', '它不呼噜，你再听听'],
          says: ['rabbit', '谁大半夜吃面，不叫我'],
        },
        {
          asks: ['rabbit', '嗡嗡嗡，有一个说好不出声的'],
          tiles: [
            ['icon:honeybee', '蜜蜂'],
            ['phone', '静音手机'],
            ['fan', '风扇'],
          ],
          miss: ['rabbit', '嗡一声给我听听，不会吧'],
          says: ['rabbit', '风扇停了，就是有点热'],
        },
        {
          asks: ['rabbit', '咔嚓咔嚓，有一个越响越小'],
          tiles: [
            ['icon:camera', '相机'],
            ['icon:scissors', '剪刀'],
            ['icon:cookie', '吃饼干'],
          ],
          miss: ['rabbit', '这个咔嚓不起来'],
          says: ['rabbit', '谁拍我睡觉，还吃我饼干'],
        },
      ],
      others: QUIET,
    },
    {
      says: ['rabbit', '屋里静了，楼上又来了'],
      rounds: [
        {
          asks: ['rabbit', '哗啦哗啦，有一个越响越有钱'],
          tiles: [
            ['icon:mahjong-red-dragon', '搓麻将'],
            ['banknotes', '数钱'],
            ['icon:cloud-with-rain', '下雨'],
          ],
          miss: ['rabbit', '这个不哗啦，你再听'],
          says: ['rabbit', '数完借我两张，买耳塞'],
        },
        {
          asks: ['rabbit', '咚咚咚，有一个捂上耳朵更响'],
          tiles: [
            ['icon:drum', '打鼓'],
            [inMirror, '镜子里那位'],
          ],
          miss: ['rabbit', '这个一点声音也没有'],
        },
      ],
      others: QUIET_TOO,
    },
  ],
  {
    start: ['rabbit', '耳朵长，什么都听得见'],
    lose: ['rabbit', '羊都数完了，我还没闭眼'],
    win: ['rabbit', '是我的心，她一下楼就乱敲'],
    win2: ['rabbit', '你一来，它更响了'],
  },
  [0, -374],
);

const quilt = drawing(
  () =>
    rect(-400, -700, 800, 700, '#7d8fe0', 40) +
    repeat(9, i => dot(-360 + i * 90, -60 - (i % 2) * 30, 12, '#a9b6f2')) +
    rect(-400, -36, 800, 36, '#f4f2ff', 18),
);

/** Each noise makes him cross, until it has stopped. */
const hears = Object.fromEntries(
  [1, 2, 3, 4, 5].flatMap(round => [
    [`once_ask${round}`, { motion: 'talk', mood: 'angry' } as const],
    ...(round < 5 ? [[`at_done${round}`, { motion: 'idle', mood: 'bored' } as const]] : []),
  ]),
);

export default eventScene({
  ...asked,
  id: 31049,
  component: 'PickTilesLevelBase',
  name: '耳朵竖起来',
  title: '把吵的声音都找出来',
  loses: { at: 5, back: 'mistake' },
  levelType: '动脑',
  view: { at: [0, 60], width: 740 },
  sounds: { bgm: { music: 'home' } },
  bubbles: {
    rabbit: { at: [-105, 90], who: 'rabbitSk', voice: 'boy' },
  },
  game: {
    bedroom: picture(backdrop('bedroom', 'night')),
    after_win: figure(
      animal('rabbit', {
        mood: 'angry',
        slots: { bow: { icon: 'ribbon', at: 'head', size: 90, dy: 20 } },
        acts: { at_win2: { motion: 'still', mood: 'love' } },
      }),
      {
        at: [235, -225],
        scale: 0.9,
        hidden: true,
      },
    ),
    pillow: picture('pillow', { at: [-110, 0], size: 300 }),
    rabbitSk: figure(
      animal('rabbit', {
        mood: 'bored',
        acts: { ...hears, at_win: { motion: 'still', mood: 'shy' }, at_win2: { motion: 'still', mood: 'love' } },
      }),
      { at: [-110, -260], scale: 1 },
    ),
    quilt: picture(quilt, { at: [0, -100], anchor: [0.5, 1] }),
    tiles,
    shuo: sayAgain([-310, 60]),
  },
});
