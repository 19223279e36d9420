// Her brother gets all that is dear, and she what nobody wants. Ten years
// later they want to marry her off to a rich old man. He works for her.

import { line, oval, rect, repeat } from '../../../art/draw.ts';
import { drawing, person } from '../../../art/index.ts';
import { backdrop, collage, figure, group, noted, picture, words } from '../../../workshop/kit/index.ts';
import { sortingScene, TAKES } from './sorting.scene.ts';

const hidden = true;

const tear = drawing(
  () => oval(0, 0, 14, 9, '#ffd3a8') + line('-12,-3 12,-3', '#ffffff', 2) + line('-12,3 12,3', '#ffffff', 2),
);
const tornJeans = collage(['icon:jeans', 0, 0, 110], [tear, -21, -14, 28], [tear, 22, -30, 26], [tear, 20, 6, 22]);

const daughter = person('girl', { hair: 'ponytail', wears: 'casual', color: 'sky', mood: 'sad' });
const sister = person('woman', {
  hair: 'ponytail',
  wears: 'casual',
  color: 'sky',
  mood: 'happy',
  idle: 'daiji',
  slots: { han: { look: 'sweat', hidden }, nv4langzi: { wear: 'suit', color: 'white', hidden } },
  acts: { ...TAKES, lei: { motion: 'carry', shows: ['han'] }, fu: { motion: 'idle', mood: 'smug' } },
});
const brother = person('man', {
  hair: 'spiky',
  hairColor: 'brown',
  wears: 'hoodie',
  color: 'orange',
  mood: 'smug',
  idle: 'daiji',
  acts: { ...TAKES, at_105: { motion: 'cry', mood: 'cry' } },
});
const boy = person('boy', {
  hair: 'spiky',
  hairColor: 'brown',
  color: 'orange',
  mood: 'hungry',
  slots: { nan1hanbao: { icon: 'hamburger', at: 'handRight', size: 130, hidden } },
  acts: { animation: 'idle', chi: { motion: 'eat', mood: 'joy', shows: ['nan1hanbao'] } },
});
const mother = person('mother', {
  mood: 'happy',
  acts: { animation: 'idle', qiu: { motion: 'pray', mood: 'worried' }, jing: { motion: 'scared', mood: 'shocked' } },
});
const father = person('father', { mood: 'sad', acts: { animation: { motion: 'idle', mood: 'worried' } } });
const boss = person('boss', {
  hair: 'balding',
  hairColor: 'grey',
  slots: { hua: { icon: 'bouquet', at: 'handLeft', size: 130 } },
  acts: { animation: { motion: 'idle', mood: 'shy' }, at_104: { motion: 'bow', mood: 'shocked' } },
});

const goldWatch = drawing(
  () =>
    rect(-17, -62, 34, 124, '#e8a920', 8) +
    repeat(4, i => rect(-17, [-54, -42, 38, 50][i]!, 34, 4, '#c98512')) +
    oval(0, 0, 36, 36, '#ffc93c') +
    oval(0, 0, 27, 27, '#fff6d8') +
    line('0,-17 0,0 12,7', '#8a5a1c', 5),
);

const tag = (text: string, x: number) =>
  words(text, { letters: 30, color: '#ffffff', rim: '#4a3558' }, { at: [x, -432], size: [200, 40] });

export default sortingScene({
  id: 25804,
  name: '其实我是富婆',
  title: '把东西给对人',
  closes: '104',
  levelType: '真假',
  view: { at: [0, -200], width: 730 },
  sounds: { e2: { sound: 'swipe' } },
  bubbles: {
    talkMa: { at: [0, 25], who: 'kc_ma' },
    talkMa3: { at: [-220, 90], who: 'ma3', mood: 'sad' },
    talkGe: { at: [180, 0], who: 'kc_ge', tail: 'right' },
    talkLeft: { at: [-235, 95], who: 'leftSpine1', voice: 'girl' },
    talkRight: { at: [235, 95], who: 'rightSpine1', tail: 'right', mood: 'happy' },
    talkNv3: { at: [60, 40], who: 'leftSpine1', mood: 'happy' },
    talkBoss: { at: [290, 90], who: 'boss3', tail: 'right', voice: 'oldMan', mood: 'happy' },
  },
  lines: {
    '101': ['talkMa', '汉堡就剩一个，给你哥吃'],
    '1': ['talkGe', '妹妹喝汤，汤里有汉堡的味道'],
    grown: ['talkRight', '老规矩，贵的归我，便宜的归你'],
    '102': ['talkMa3', '回来得正好，明天就嫁给王老板'],
    '1022': ['talkMa3', '他才六十，嫁了咱家就不破产了'],
    '103': ['talkNv3', '我自己就是富婆，用不着你们和他'],
    '104': ['talkBoss', '董事长，您怎么也来相亲'],
    '105': ['talkRight', '给反了，成我养家了，谁来躺'],
  },
  vain: {
    kc_nv: { move0: ['talkMa', '她不饿，给她哥'] },
    kc_ma: { move0: ['talkMa', '我不吃，给你哥'] },
    before_1: { else: ['talkMa', '别浪费，给你哥吃'] },
    else: ['talkRight', '看看谁用得上'],
  },
  fails: () => '您已操作失误，请重新开始游戏',
  items: [
    {
      name: '旧书',
      what: 'icon:books',
      to: 'left',
      left: '旧的才好，重点都替我划了',
      right: '太沉了，垫桌脚吧',
      rests: { at: [-325, 250], size: 70 },
    },
    {
      name: '破洞裤',
      what: noted(tornJeans, '一个洞八百'),
      to: 'right',
      left: '一个洞八百，我买不起那么多洞',
      right: '洞越多越贵，你不懂',
    },
    {
      name: '敞篷车',
      what: 'wheelbarrow',
      to: 'left',
      left: '豆浆拉不过来，雇了个老王',
      right: '这叫敞篷车，发动机呢',
      rests: { at: [-300, -590], size: 110 },
    },
    {
      name: '破碗',
      what: noted(collage(['bowl', 0, 0, 110], ['crack', 14, -6, 56]), '宋朝的'),
      to: 'right',
      left: '宋朝的，盛豆浆会漏',
      right: '花了八十万，拿来喂猫',
      rests: { at: [325, -500], size: 76 },
    },
    {
      name: '大金表',
      what: noted(goldWatch, '买一送十'),
      to: 'left',
      left: '十一块一起响，四点准能起床',
      right: '跟十个人撞表，我过敏',
      rests: { at: [-250, 250], size: 70 },
    },
    {
      name: '矿泉水',
      what: noted('waterBottle', '坐飞机来的'),
      to: 'right',
      left: '它坐过飞机，我还没坐过',
      right: '坐头等舱来的，我拿来洗脚',
    },
    {
      name: '大豪宅',
      what: collage(['icon:hut', 0, 20, 110], ['chicken', -22, -28, 54], ['chicken', 34, -30, 46]),
      to: 'left',
      left: '住了二十只鸡，天天交蛋当房租',
      right: '谁家豪宅四点打鸣，退房',
      rests: { at: [-175, 250], size: 76 },
    },
    {
      name: '扫把',
      what: noted('icon:broom', '全球限量'),
      to: 'right',
      left: '这么贵，我都不敢让它碰地',
      right: '限量的，只许看，不许扫',
      rests: { at: [300, -580], size: 110 },
    },
    {
      name: '万亩良田',
      what: 'seeds',
      to: 'left',
      left: '种下去，明年就有一万亩',
      right: '说好的田，就给我一把瓜子',
      rests: { at: [-200, -600], size: 80 },
    },
    {
      name: '彩票',
      what: noted('icon:ticket', '论车买'),
      to: 'right',
      left: '我不买运气，我卖豆浆',
      right: '这车肯定中，上一车也这么说',
    },
  ],
  game: {
    map1: group({
      kitchen: picture(backdrop('livingRoom')),
      kc_ma: figure(mother, { at: [0, -440], scale: 0.8 }),
      kc_nv: figure(daughter, { at: [-225, -590], scale: 1.1 }),
      kc_ge: figure(boy, { at: [225, -590], scale: 1.1 }),
      table: picture('roundTable', { stands: [0, -630], size: 210 }),
      move0: picture('icon:hamburger', { at: [0, -472], size: 120 }),
    }),
    map2: group(
      {
        room: picture(backdrop('room'), { tint: '#fff0d8' }),
        board: picture('wallShelf', { at: [-250, 202], size: 240 }),
        left1: group({ leftSpine1: figure(sister, { at: [-185, -395], scale: 0.88, z: -1 }) }),
        right1: group({ rightSpine1: figure(brother, { at: [185, -395], scale: 0.88, z: -1 }) }),
        leftName: tag('妹妹', -190),
        rightName: tag('哥哥', 190),
      },
      { hidden },
    ),
    map3: group(
      {
        home: picture(backdrop('livingRoom', 'evening')),
        ma3: figure(mother, { at: [-220, -420], scale: 0.85, starts: 'qiu' }),
        ba3: figure(father, { at: [-295, -560], scale: 0.8 }),
        boss3: figure(boss, { at: [260, -420], scale: 0.85 }),
        shiningParticle: picture('confetti', { at: [0, 260], size: 640, hidden }),
      },
      { hidden },
    ),
  },
});
