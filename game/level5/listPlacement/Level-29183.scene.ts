// The cast of 《隔墙饭香》, a romance of old in which ten people fall in love over the smell of next
// door's dinner. Its wardrobe has been mixed up. Everybody wears a piece of somebody else.

import { line, oval, shape } from '../../../art/draw.ts';
import { byItself, drawing, drawProp, outfit, person } from '../../../art/index.ts';
import { backdrop, figure, fitted, fullLength, picture } from '../../../workshop/kit/index.ts';
import { onCloth, rolePagesScene } from './rolePages.scene.ts';

const wokLadle = drawing(
  () =>
    line('26,-34 84,-104', '#8a5a34', 15) +
    line('0,0 34,-44', '#aab2c8', 10) +
    shape('-54,-4,0 54,-4,0 38,32 0,44 -38,32', '#aab2c8') +
    oval(0, -4, 54, 12, '#6b7488'),
);
/** Dinner for the last scene. From page to page there is less of it, and the director's megaphone always lies beside it. */
const dinner = (rice: number) => ({
  [`rice${rice}`]: picture(
    drawing(() => oval(0, 0, 33, 4 + rice * 10, '#ffffff')),
    { at: [-5, -291] },
  ),
  [`bowl${rice}`]: picture('bowl', { stands: [-5, -338], size: 88 }),
  [`horn${rice}`]: picture('icon:megaphone', { stands: [60, -338], size: 62 }),
});
const grains = drawing(() =>
  [
    [-32, -8],
    [-25, 10],
    [27, -10],
    [34, 6],
    [14, 22],
  ]
    .map(([x, y]) => oval(x!, y!, 7, 5, '#ffffff', 'stroke="#a08a6a" stroke-width="1.5"'))
    .join(''),
);
const potHelmet = { icon: drawProp('pot', { open: 1 }), at: 'head', size: 180, turn: 180, dy: -96 } as const;
const redFlower = { icon: 'draw:silkFlower', at: 'chest', size: 150 } as const;
const apron = { icon: 'draw:apron', at: 'chest', size: 190, dy: 70 } as const;
/** Everybody in what he plays in. */
const cast = [
  person('man', { wears: 'scholar', color: 'red', mood: 'happy', slots: { potHelmet } }),
  person('man', { wears: 'scholar', color: 'navy', mood: 'sleepy' }),
  person('man', { hair: 'topknot', wears: 'scholar', color: 'wine', mood: 'smug', slots: { redFlower } }),
  person('man', { hair: 'long', hairColor: 'white', wears: 'scholar', color: 'green' }),
  person('boss', { wears: 'emperor', color: 'yellow', mood: 'happy' }),
  person('woman', { hair: 'bun', hairColor: 'black', wears: 'palace', color: 'pink', mood: 'shy' }),
  person('woman', { hair: 'braid', hairColor: 'black', wears: 'scholar', color: 'teal', mood: 'joy' }),
  person('woman', {
    hair: 'buns',
    hairColor: 'black',
    wears: 'palace',
    color: 'orange',
    mood: 'happy',
    slots: { apron },
  }),
  person('woman', {
    hair: 'ponytail',
    hairColor: 'black',
    wears: 'scholar',
    color: 'black',
    mood: 'smug',
    slots: { mask: { look: 'mask', color: 'black' }, cape: { look: 'cape', color: 'black' } },
  }),
  person('woman', {
    hair: 'topknot',
    hairColor: 'black',
    wears: 'palace',
    color: 'sky',
    mood: 'joy',
    slots: { hat: { look: 'chefHat' }, spoon: { icon: 'chopsticks', at: 'handRight', size: 100 } },
  }),
].map((who, i) => {
  const [width, height] = fitted(fullLength(who), i === 0 || i === 9 ? 275 : 250);
  const x = [-325, -232, -139, 182, 276, -311, -218, -125, 322, 229][i]!;
  const at = [x, (i < 5 ? -235 : -345) + height / 2] as const;
  return [`actor${i}`, picture(fullLength(who), { at, size: [width, height] })] as const;
});

export default rolePagesScene({
  id: 29183,
  name: '戏服穿串了',
  title: '给十位演员换回戏服',
  levelType: '变美',
  loses: { at: 5, back: 'mistake' },
  inPairs: true,
  bubbles: {
    director: { at: [30, 160], voice: 'man' },
    taster: { who: 'actor9', at: [215, 75], tail: 'right', voice: 'woman' },
  },
  lines: {
    start: ['who1', '戏服一锅洗的，全串了'],
    lose: ['who1', '导演，要不今天演睡衣版'],
    win: ['director', '《隔墙饭香》，最后一场，开拍'],
    win2: ['director', '饭呢，准是尝菜的偷吃了'],
    win3: ['taster', '导演，擦擦嘴'],
  },
  pages: [
    {
      name: '顾半斤',
      who: { role: 'man', wears: 'pyjamas', mood: 'angry' },
      voice: 'man',
      place: backdrop('ancientStreet'),
      card: { 平时: '一天喊三遍杀', 良缘: '苏八两' },
      refuses: '拿它上阵，敌人先笑倒一大片',
      declines: { 墨水袍子: '红是红，一股墨味，读书人的', 挂墙头上的: '披上它，我只敢半夜打仗' },
      things: dinner(4),
      thanks: '道具组说是铁盔，里头有饭粒',
      gifts: [
        {
          name: '有饭粒的盔',
          icon: 'pot',
          worn: potHelmet,
        },
        { name: '战袍', icon: onCloth(outfit('scholar', { color: 'red' })), worn: { wear: 'scholar', color: 'red' } },
      ],
    },
    {
      name: '苏八两',
      who: { role: 'woman', hair: 'bun', hairColor: 'black', wears: 'pyjamas', mood: 'shy' },
      voice: 'woman',
      place: backdrop('ancientStreet'),
      card: { 平时: '手帕全是鸳鸯', 良缘: '顾半斤' },
      refuses: '拿它绣花，鸳鸯全绣成了鸭子',
      declines: { 骑马才戴的: '这花不是绣的，是考来的' },
      thanks: '这根针我认得，它也认得我手指',
      gifts: [
        { name: '扎手的', icon: 'icon:sewing-needle', worn: { icon: 'sewing-needle', at: 'handRight', size: 90 } },
        {
          name: '拖线头的裙',
          icon: onCloth(outfit('palace', { color: 'pink' })),
          worn: { wear: 'palace', color: 'pink' },
        },
      ],
    },
    {
      name: '沈三更',
      who: { role: 'man', wears: 'pyjamas', mood: 'sleepy' },
      voice: 'man',
      place: backdrop('ancientStreet', 'night'),
      card: { 平时: '全城他睡得最晚', 良缘: '柳不眠' },
      refuses: '拿它打更，全城都得睡过头了',
      declines: { 挂墙头上的: '穿它的人，一见我就翻墙' },
      things: dinner(3),
      thanks: '我喊大家睡觉，全城都醒了',
      gifts: [
        { name: '半夜挨打的', icon: 'gong', worn: { icon: 'draw:gong', at: 'handRight', size: 110 } },
        {
          name: '哈欠袍子',
          icon: onCloth(outfit('scholar', { color: 'navy' })),
          worn: { wear: 'scholar', color: 'navy' },
        },
      ],
    },
    {
      name: '柳不眠',
      who: { role: 'woman', hair: 'braid', hairColor: 'black', wears: 'pyjamas', mood: 'joy' },
      voice: 'woman',
      place: backdrop('ancientStreet', 'night'),
      card: { 平时: '一张嘴养全家', 良缘: '沈三更' },
      refuses: '拿它说书，听的人都要退票了',
      declines: { 先尝一口的: '我这张嘴，管说不管尝' },
      thanks: '且听下回，下回也得收钱',
      gifts: [
        {
          name: '一合就收钱',
          icon: 'icon:folding-hand-fan',
          worn: { icon: 'folding-hand-fan', at: 'handRight', size: 110 },
        },
        {
          name: '口水长衫',
          icon: onCloth(outfit('scholar', { color: 'teal' })),
          worn: { wear: 'scholar', color: 'teal' },
        },
      ],
    },
    {
      name: '陆一品',
      who: { role: 'man', hair: 'topknot', wears: 'pyjamas', mood: 'smug' },
      voice: 'man',
      place: backdrop('village'),
      card: { 平时: '考完骑马游街', 良缘: '何小满' },
      refuses: '带它游街，榜眼探花都得笑我',
      things: dinner(2),
      thanks: '状元是考的，马是租的',
      gifts: [
        {
          name: '骑马才戴的',
          icon: onCloth(drawProp('silkFlower')),
          worn: redFlower,
        },
        {
          name: '墨水袍子',
          icon: onCloth(outfit('scholar', { color: 'wine' })),
          worn: { wear: 'scholar', color: 'wine' },
        },
      ],
    },
    {
      name: '何小满',
      who: { role: 'woman', hair: 'buns', hairColor: 'black', wears: 'palace', color: 'orange', mood: 'happy' },
      voice: 'woman',
      place: backdrop('village'),
      card: { 平时: '卖白白嫩嫩的', 良缘: '陆一品' },
      refuses: '拿远一点，我家豆腐一碰就碎',
      declines: { 油烟味的: '豆腐不下锅，哪来的油烟' },
      thanks: '我家豆腐嫩，看一眼都会抖',
      gifts: [
        { name: '一碰就碎的', icon: 'tofu', worn: { icon: 'draw:tofu', at: 'handLeft', size: 100 } },
        {
          name: '带豆渣的',
          icon: 'apron',
          worn: apron,
        },
      ],
    },
    {
      name: '白无忧',
      who: { role: 'man', hair: 'long', hairColor: 'white', wears: 'pyjamas', mood: 'neutral' },
      voice: 'man',
      place: backdrop('cliff', 'evening'),
      card: { 平时: '见谁都看舌头', 良缘: '燕子归' },
      refuses: '不对症，你先把舌头伸给我看',
      things: dinner(1),
      thanks: '我的药不苦，苦的是药钱',
      gifts: [
        { name: '越喝越苦的', icon: 'gourd', worn: { icon: 'draw:gourd', at: 'handRight', size: 100 } },
        {
          name: '药味袍子',
          icon: onCloth(outfit('scholar', { color: 'green' })),
          worn: { wear: 'scholar', color: 'green' },
        },
      ],
    },
    {
      name: '燕子归',
      who: { role: 'woman', hair: 'ponytail', hairColor: 'black', wears: 'scholar', color: 'black', mood: 'smug' },
      voice: 'woman',
      place: backdrop('cliff', 'evening'),
      card: { 平时: '从来不走正门', 良缘: '白无忧' },
      refuses: '带它翻墙，全城的狗都听见了',
      thanks: '蒙成这样，狗还是认得我',
      gifts: [
        {
          name: '翻墙才戴的',
          icon: onCloth(byItself({ look: 'mask', color: 'black' })),
          worn: { look: 'mask', color: 'black' },
        },
        {
          name: '挂墙头上的',
          icon: onCloth(byItself({ look: 'cape', color: 'black' })),
          worn: { look: 'cape', color: 'black' },
        },
      ],
    },
    {
      name: '李天下',
      who: { role: 'boss', wears: 'pyjamas', mood: 'happy' },
      voice: 'man',
      place: backdrop('palace'),
      card: { 平时: '谁见他都得跪', 良缘: '皇甫圆圆' },
      refuses: '朕不认得，谁把它送进宫来的',
      things: dinner(0),
      thanks: '印是真的，就是萝卜刻的',
      gifts: [
        { name: '盖上就算的', icon: 'stampSeal', worn: { icon: 'draw:stampSeal', at: 'handRight', size: 90 } },
        {
          name: '龙袍',
          icon: onCloth(outfit('emperor', { color: 'yellow' })),
          worn: { wear: 'emperor', color: 'yellow' },
        },
      ],
    },
    {
      name: '皇甫圆圆',
      who: { role: 'woman', hair: 'topknot', hairColor: 'black', wears: 'palace', color: 'sky', mood: 'hungry' },
      voice: 'woman',
      place: backdrop('palace'),
      card: { 平时: '菜先过她的嘴', 良缘: '李天下' },
      refuses: '我咬了口，没油烟味，不是我的',
      thanks: '先尝一口，再尝一口，没了',
      gifts: [
        { name: '油烟味的', icon: onCloth(byItself({ look: 'chefHat' })), worn: { look: 'chefHat' } },
        { name: '先尝一口的', icon: wokLadle, worn: { icon: wokLadle, at: 'handRight', size: 130 } },
      ],
    },
  ],
  finale: {
    set: picture(backdrop('ancientStreet', 'evening')),
    directorSk: figure(
      person('man', {
        mood: 'happy',
        slots: {
          horn: { icon: 'megaphone', at: 'handRight', size: 120 },
          rice: { icon: grains, at: 'face', size: 70, dy: 42, z: 96 },
        },
        acts: {
          animation: { motion: 'shout', mood: 'happy' },
          at_win2: { motion: 'still', mood: 'angry' },
          at_win3: { motion: 'still', mood: 'shy' },
        },
      }),
      { at: [30, -345], scale: 0.95 },
    ),
    ...Object.fromEntries(cast),
    bowl: picture('bowl', { stands: [125, -345], size: 80 }),
  },
});
