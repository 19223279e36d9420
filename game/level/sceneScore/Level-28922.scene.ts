// Three men have written poems to the shadow of a beauty behind a curtain. It is a dress, and it dries on a mop.

import { line, group as moved, oval, rect, repeat } from '../../../art/draw.ts';
import { drawCharacter, drawing, drawProp, person } from '../../../art/index.ts';
import { backdrop, figure, group, picture, window } from '../../../workshop/kit/index.ts';
import { carried, sceneScoreScene, touched } from './sceneScore.scene.ts';

const hidden = true;
const WIDTH = 350;
const HEIGHT = 610;
/** From the hem up. Whoever wants to see the face has to do everything. */
const PIECES = [46, 46, 50, 50, 50, 50, 50, 50, 56, 162] as const;
const TOP = 250;

const beauty = person('beauty', { hair: 'wavy' });
const whole = () => ({ x: -WIDTH / 2, y: -30, width: WIDTH, height: HEIGHT });
const shadow = '#8a2f5c';

const curtain = drawing(
  () =>
    rect(-WIDTH / 2, -30, WIDTH, HEIGHT, '#f48fb1') +
    repeat(9, i => rect(-WIDTH / 2 + 14 + i * 39, -30, 13, HEIGHT, '#ee7aa3')) +
    drawCharacter(beauty, { hide: ['face'] }).replace(/#([0-9a-f]{6}|[0-9a-f]{3})\b/g, shadow),
  whole,
);
/** What has her figure: the dress, and the hair. */
const truth = drawing(
  () =>
    rect(-WIDTH / 2, -30, WIDTH, HEIGHT, '#fff4e0') +
    line('0,70 0,560', '#c98a4b', 16) +
    line('-78,215 78,215', '#c98a4b', 12) +
    drawCharacter(beauty, { hide: ['body', 'head', 'face', 'hair', 'shoes'] }) +
    repeat(13, i =>
      line(
        [
          [-30 + i * 5, 64],
          [-78 + i * 13, 130 + (i % 3) * 14],
          [-82 + i * 13.6, 216 - Math.abs(i - 6) * 5],
        ],
        i % 2 ? '#dcd6ea' : '#f4f0fb',
        15,
      ),
    ) +
    moved('translate(0 56)', oval(0, 0, 44, 16, '#e8364f')),
  whole,
);

const acts = {
  chi: { motion: 'idle', mood: 'love' },
  kan: { motion: 'clap', mood: 'joy' },
  shang: { motion: 'cry', mood: 'cry' },
} as const;
const poet = person('scholar', { idle: 'chi', acts });
const fan = person('clerk', { idle: 'chi', acts });
const sleeper = person('boy', {
  mood: 'asleep',
  acts: { xing: { motion: 'pull', mood: 'happy' }, shang: { motion: 'cry', mood: 'cry' } },
});
const granny = person('oldWoman', { mood: 'bored', slots: { lanzi: { icon: 'basket', at: 'handLeft', size: 110 } } });
const dog = { stands: [150, -500], size: 150 } as const;

const pieces = PIECES.map((height, i) => {
  const below = PIECES.slice(0, i).reduce((sum, one) => sum + one, 0);
  const y = TOP - HEIGHT + below + height / 2;
  const middle = TOP - HEIGHT / 2;
  return [
    `bu${i + 1}`,
    window(
      [WIDTH, height],
      { [`bu${i + 1}_sp`]: picture(curtain, { at: [0, middle - y], size: [WIDTH, HEIGHT] }) },
      { at: [0, y] },
    ),
  ] as const;
});

export default sceneScoreScene({
  id: 28922,
  name: '帘子后的美人',
  title: '拉开帘子看美人',
  loses: {},
  levelType: '找茬',
  caption: false,
  view: { at: [0, -120], width: 740 },
  messageAt: [0, 330],
  bubbles: {
    nan1_talk: { at: [-262, 110], voice: 'man' },
    nan2_talk: { at: [262, 110], tail: 'right', voice: 'man' },
    nan3_talk: { at: [0, -330], voice: 'boy' },
    nv_talk: { at: [262, 110], tail: 'right', voice: 'oldWoman' },
  },
  vain: {
    buMask: ['nan1_talk', '别用手拉，太没礼貌了'],
    nan1: ['nan1_talk', '我给她写了三年诗'],
    nan2: ['nan2_talk', '她一动不动，真有气质'],
  },
  lines: {
    '10001': ['nan1_talk', '帘子后面，一定是位绝世美人'],
    win: ['nv_talk', '谁动我晾裙子的拖把'],
    win2: ['nan1_talk', '三年的诗，写给了拖把'],
    win3: ['nan2_talk', '难怪她从来不回信'],
  },
  steps: [
    { id: 1, tips: '拖动风扇到帘子', says: ['nan1_talk', '风再大点，裙角出来了'] },
    { id: 2, tips: '拖动剪刀到帘子', says: ['nan2_talk', '就剪一点，美人别怕'] },
    { id: 3, tips: '拖动骨头给狗', says: ['nan1_talk', '狗叼走一块，它也急'] },
    { id: 4, tips: '下滑墙上的开关', says: ['nan2_talk', '原来是电动的，我跪了一早上'] },
    { id: 5, tips: '拖动奶茶给右边的男人', says: ['nan2_talk', '喝饱了，有劲拉帘子了'] },
    { id: 6, tips: '拖动手机给左边的男人', says: ['nan1_talk', '闪光灯一照，腰真细'] },
    { id: 7, tips: '下滑墙上的喷头', says: ['nan2_talk', '帘子湿了，自己缩水了'] },
    { id: 8, tips: '拖动棍子到帘子', says: ['nan1_talk', '挑起来的，我可没用手'] },
    { id: 9, tips: '拖动蜂蜜到帘子', says: ['nan2_talk', '蜜蜂都来了，一定很香'] },
    { id: 10, tips: '长按睡着的小伙子', says: ['nan3_talk', '拉个帘子，要你们俩这么久'] },
  ],
  game: {
    room: picture(backdrop('room')),
    nv: picture(truth, { at: [0, TOP - HEIGHT / 2], size: [WIDTH, HEIGHT] }),
    buMask: group(Object.fromEntries(pieces)),
    gan: picture(
      drawing(() => rect(0, 0, 420, 18, '#b97a4a', 9)),
      { at: [0, TOP], size: [420, 18] },
    ),
    nan1: figure(poet, { at: [-272, -440], scale: 0.9 }),
    nan2: figure(fan, { at: [272, -440], scale: 0.9 }),
    nan3: figure(sleeper, { at: [0, -640], scale: 0.78 }),
    laotai: figure(granny, { at: [262, -470], scale: 0.95, hidden }),
    gou: picture(drawProp('dog'), dog),
  },
  boxes: {
    pentou: touched('shower', { at: [-265, 205], size: 96 }),
    kaiguan: touched('lightSwitch', { at: [262, 205], size: 84 }),
    nan3Box: touched([170, 230], { at: [0, -520] }),
    fengshan: carried('fan', { stands: [-165, -500], size: 90 }),
    jiandao: carried('icon:scissors', { stands: [-320, -645], size: 90 }),
    shouji: carried('icon:mobile-phone', { stands: [-230, -645], size: 84 }),
    naicha: carried('icon:bubble-tea', { stands: [-140, -645], size: 96 }),
    gutou: carried('icon:bone', { stands: [140, -645], size: 90 }),
    mifeng: carried('icon:honey-pot', { stands: [235, -645], size: 90 }),
    mugun_nv: carried('stick', { stands: [325, -645], size: 90 }),
  },
});
