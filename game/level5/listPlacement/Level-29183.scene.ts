// The cast of 《隔墙饭香》, a romance of old in which ten people fall in love over the smell of next
// door's dinner. Its wardrobe has been mixed up. The cards tell what they are known for, and not what they are:
// she is the general, and he sews. The last two couples live next door to each other, and stand with the wrong neighbour.

import { line, oval, shape } from '../../../art/draw.ts';
import { byItself, drawing, drawProp, outfit, person } from '../../../art/index.ts';
import { backdrop, collage, figure, fitted, fullLength, picture } from '../../../workshop/kit/index.ts';
import { onCloth, rolePagesScene } from './rolePages.scene.ts';

/**
 * Strokes are painted in the order they are joined, so the bowl covers the lower end of the grey
 * shaft, and the dark oval comes last to look like the hollow inside. The brown grip starts at x
 * 26 while the shaft runs on to x 34, and that overlap hides the joint. In here y grows downwards:
 * the grip ends at -104, high above the bowl's bottom at 44. The drawing serves both as the
 * picture of 先尝一口的 and as what is held at size 130 once it is given, so a change shows in both.
 */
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
/**
 * Five outlined ovals, each row being its centre. The outline keeps white rice visible on a light
 * ground. Rows are inferred as plain number arrays, hence the exclamation marks: each row must
 * keep exactly an x and a y. The join makes one string of markup, where an array turned into text
 * would put commas between the ovals. The same grains lie on the pot helmet, on its picture in the
 * list, and on the director's face in the finale, where they show who ate the dinner before the
 * last line tells him to wipe his mouth.
 */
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
/** Dinner was in it. */
const ricePot = collage([drawProp('pot', { open: 1 }), 0, 0, 180], [grains, 0, -16, 90]);
/**
 * The half turn puts the pot upside down, so that it sits on a head as a helmet. Three places
 * share this: the first actor of the cast, the third figure of the opening view, and what 苏八两
 * wears after getting 有饭粒的盔. Size or shift changed here moves all three together. The picture in
 * the list is a collage of its own with the pot upright, and has to be changed separately. Without
 * the const assertion the place would widen from 'head' to any string.
 */
const potHelmet = { icon: ricePot, at: 'head', size: 180, turn: 180, dy: -96 } as const;
/**
 * Worn by the third actor of the cast, by the second figure of the opening view, and by 何小满 once
 * she has 骑马才戴的. In the first two it is passed by its short name, so the constant's name is also
 * the name of the slot: renaming it renames the slot. Its picture in the list is made from the
 * same prop but laid on cloth, and does not follow the size given here.
 */
const redFlower = { icon: 'draw:silkFlower', at: 'chest', size: 150 } as const;
/**
 * Spread into the five women of the cast and the woman in the opening view. The pages do not use
 * it but write the hair colour out in each role, so another colour has to be set there too, or a
 * woman would change her hair between her page and the finale.
 */
const black = { hairColor: 'black' } as const;
/** Everybody in what he plays in. */
const cast = [
  person('woman', { ...black, hair: 'bun', wears: 'scholar', color: 'red', mood: 'happy', slots: { potHelmet } }),
  person('woman', { ...black, hair: 'braid', wears: 'scholar', color: 'navy', mood: 'joy' }),
  person('woman', { ...black, hair: 'buns', wears: 'scholar', color: 'wine', mood: 'smug', slots: { redFlower } }),
  person('woman', { ...black, hair: 'ponytail', wears: 'scholar', color: 'green', mood: 'smug' }),
  person('boss', {
    wears: 'scholar',
    color: 'brown',
    mood: 'joy',
    slots: { spoon: { icon: 'chopsticks', at: 'handRight', size: 100 } },
  }),
  person('man', { wears: 'scholar', color: 'pink', mood: 'shy' }),
  person('man', { wears: 'scholar', color: 'teal', mood: 'sleepy' }),
  person('man', { hair: 'topknot', wears: 'scholar', color: 'orange', mood: 'happy' }),
  person('man', {
    hair: 'long',
    hairColor: 'white',
    wears: 'scholar',
    color: 'black',
    slots: { mask: { look: 'mask', color: 'black' } },
  }),
  person('woman', { ...black, hair: 'topknot', wears: 'emperor', color: 'yellow', mood: 'hungry' }),
].map((who, i) => {
  // Everything here goes by the place in the cast: size, x, row and name. The first five stand at
  // the back with their feet at -235, the rest in front at -345. Since a picture is placed by its
  // centre, half the height is added: at a height of 250, actor1 gets -235 + 125 = -110 and actor5
  // gets -345 + 125 = -220. The first three men stand 14 to the right of their partners, -311
  // against -325; the last two couples stand side by side. Reordering the cast also changes who
  // actor4 is, and the taster's bubble hangs on him.
  const [width, height] = fitted(fullLength(who), i === 0 || i === 4 ? 275 : 250);
  const x = [-325, -232, -139, 182, 276, -311, -218, -125, 322, 229][i]!;
  const at = [x, (i < 5 ? -235 : -345) + height / 2] as const;
  return [`actor${i}`, picture(fullLength(who), { at, size: [width, height] })] as const;
});

/**
 * Ten pages with two gifts each make twenty, and the order holds each number from 1 to 20 once.
 * Keys under declines are names of gifts from other pages, so a renamed gift must be renamed there
 * as well. A robe's colour is written three times: in its picture, in what is worn, and in the
 * cast. 战袍, for one, is red in all of them. Dinner stands on every other page, counting 4, 3, 2,
 * 1, 0, which takes the rice from 44 down to 4. The lose play passes the same 5 that stands under
 * loses.
 */
export default rolePagesScene({
  id: 29183,
  name: '戏服穿串了',
  title: '给十位演员换回戏服',
  levelType: '变美',
  quotes: 'things',
  sounds: { lifts: { sound: 'pick' }, works: { sound: 'put' } },
  loses: { at: 5, back: 'mistake' },
  order: [4, 19, 3, 5, 1, 12, 7, 13, 16, 20, 6, 9, 17, 18, 10, 15, 2, 11, 8, 14],
  inPairs: true,
  messageAt: [0, -305],
  view: {
    at: [0, 10],
    width: 740,
    of: {
      street: picture(backdrop('ancientStreet')),
      first: figure(
        person('man', {
          wears: 'emperor',
          color: 'yellow',
          mood: 'angry',
          slots: { apron: { wear: 'apron', color: 'pink' } },
        }),
        { at: [-235, -330], scale: 0.92 },
      ),
      second: figure(
        person('woman', {
          ...black,
          hair: 'bun',
          wears: 'pyjamas',
          mood: 'shy',
          slots: { mask: { look: 'mask', color: 'black' }, redFlower },
        }),
        { at: [0, -330], scale: 0.92 },
      ),
      third: figure(person('man', { wears: 'scholar', color: 'orange', mood: 'sleepy', slots: { potHelmet } }), {
        at: [235, -330],
        scale: 0.92,
      }),
    },
  },
  bubbles: {
    director: { at: [30, 160], who: 'directorSk' },
    taster: { who: 'actor4', at: [235, 110], tail: 'right', voice: 'man' },
  },
  lines: {
    start: ['', '戏服一锅洗的，全串了'],
    lose: ['here', '导演，要不今天演睡衣版'],
    win: ['director', '《隔墙饭香》，最后一场，开拍'],
    win2: ['director', '饭呢，准是尝菜的偷吃了'],
    win3: ['taster', '导演，擦擦嘴'],
  },
  pages: [
    {
      name: '顾半斤',
      who: { role: 'man', wears: 'pyjamas', mood: 'angry' },
      place: backdrop('ancientStreet'),
      card: { 良缘: '苏八两', 身份: '十指全是针眼' },
      refuses: '带着它绣花，鸳鸯全成了鸭子',
      declines: { 有饭粒的盔: '扣上它，我连针眼都找不着', 战袍: '这么凶的红，鸳鸯见了得飞' },
      things: dinner(4),
      gifts: [
        { name: '扎手的', icon: 'icon:sewing-needle', worn: { icon: 'sewing-needle', at: 'handRight', size: 90 } },
        {
          name: '拖线头的袍',
          icon: onCloth(outfit('scholar', { color: 'pink' })),
          worn: { wear: 'scholar', color: 'pink' },
        },
      ],
    },
    {
      name: '苏八两',
      who: { role: 'woman', hair: 'bun', hairColor: 'black', wears: 'pyjamas', mood: 'shy' },
      place: backdrop('ancientStreet'),
      card: { 良缘: '顾半斤', 身份: '喊杀喊到破音' },
      refuses: '带它上阵，敌人先笑倒一大片',
      declines: { 扎手的: '这么短，捅不着敌人', 拖线头的袍: '还没上阵，线头先绊我一跤' },
      gifts: [
        { name: '有饭粒的盔', icon: collage(['pot', 0, 0, 180], [grains, 0, -20, 90]), worn: potHelmet },
        { name: '战袍', icon: onCloth(outfit('scholar', { color: 'red' })), worn: { wear: 'scholar', color: 'red' } },
      ],
    },
    {
      name: '沈三更',
      who: { role: 'man', wears: 'pyjamas', mood: 'sleepy' },
      place: backdrop('ancientStreet', 'night'),
      card: { 良缘: '柳不眠', 身份: '半夜讲到天亮' },
      refuses: '带它上台，听的人都要退票了',
      declines: { 半夜挨打的: '它一响，谁还听我的', 哈欠袍子: '穿它上台，台下先睡一片' },
      things: dinner(3),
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
      name: '柳不眠',
      who: { role: 'woman', hair: 'braid', hairColor: 'black', wears: 'pyjamas', mood: 'joy' },
      place: backdrop('ancientStreet', 'night'),
      card: { 良缘: '沈三更', 身份: '全城都骂她吵' },
      refuses: '带它打更，全城都得睡过头了',
      declines: { 一合就收钱: '扇子叫人起床，一次只能扇醒一个', 挂墙头上的: '穿它的人，一见我就翻墙' },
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
      name: '陆一品',
      who: { role: 'man', hair: 'topknot', wears: 'pyjamas', mood: 'smug' },
      place: backdrop('village'),
      card: { 良缘: '何小满', 身份: '驴是他的同事' },
      refuses: '拿远一点，我家豆腐一碰就碎',
      declines: { 骑马才戴的: '这花得考，我只会数豆子', 墨水袍子: '沾上墨，白的全成臭的了' },
      things: dinner(2),
      gifts: [
        { name: '一碰就碎的', icon: 'tofu', worn: { icon: 'draw:tofu', at: 'handLeft', size: 100 } },
        {
          name: '带豆渣的',
          icon: onCloth(outfit('scholar', { color: 'orange' })),
          worn: { wear: 'scholar', color: 'orange' },
        },
      ],
    },
    {
      name: '何小满',
      who: { role: 'woman', hair: 'buns', hairColor: 'black', wears: 'pyjamas', mood: 'happy' },
      place: backdrop('village'),
      card: { 良缘: '陆一品', 身份: '考啥都是第一' },
      refuses: '带它游街，榜眼探花都得笑我',
      declines: { 一碰就碎的: '端着它骑马，到家就剩汤了', 战袍: '红是红，一股汗味，没墨味' },
      gifts: [
        { name: '骑马才戴的', icon: onCloth(drawProp('silkFlower')), worn: redFlower },
        {
          name: '墨水袍子',
          icon: onCloth(outfit('scholar', { color: 'wine' })),
          worn: { wear: 'scholar', color: 'wine' },
        },
      ],
    },
    {
      name: '白无忧',
      who: { role: 'man', hair: 'long', hairColor: 'white', wears: 'pyjamas', mood: 'neutral' },
      place: backdrop('cliff', 'evening'),
      card: { 良缘: '皇甫圆圆', 身份: '放着大门不走' },
      refuses: '带它翻墙，全城的狗都惊动了',
      declines: {
        龙袍: '这么亮，墙那边全看见了',
        先尝一口的: '锅一响，狗比我先到',
        越喝越苦的: '晃一下咣当响，狗全醒了',
        药味袍子: '狗闻着药味，能追我三条街',
      },
      things: dinner(1),
      gifts: [
        {
          name: '翻墙才戴的',
          icon: onCloth(byItself({ look: 'mask', color: 'black' })),
          worn: { look: 'mask', color: 'black' },
        },
        {
          name: '挂墙头上的',
          icon: onCloth(outfit('scholar', { color: 'black' })),
          worn: { wear: 'scholar', color: 'black' },
        },
      ],
    },
    {
      name: '燕子归',
      who: { role: 'woman', hair: 'ponytail', hairColor: 'black', wears: 'pyjamas', mood: 'smug' },
      place: backdrop('cliff', 'evening'),
      card: { 良缘: '李天下', 身份: '见人就看舌头' },
      refuses: '不对症，你先把舌头伸给我看',
      declines: {
        龙袍: '他们一跪，舌头就看不着了',
        盖上就算的: '盖个章，病可好不了',
        翻墙才戴的: '蒙着脸，谁还敢给我看舌头',
        挂墙头上的: '穿一身黑，病人以为没救了',
      },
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
      name: '李天下',
      who: { role: 'boss', wears: 'pyjamas', mood: 'happy' },
      place: backdrop('palace'),
      card: { 良缘: '燕子归', 身份: '没有他不尝的' },
      refuses: '我咬了口，没油烟味，不是我的',
      declines: { 盖上就算的: '咬了一口，萝卜，没熟', 龙袍: '穿它的人，得等我先吃' },
      things: dinner(0),
      gifts: [
        { name: '先尝一口的', icon: wokLadle, worn: { icon: wokLadle, at: 'handRight', size: 130 } },
        {
          name: '油烟味的',
          icon: onCloth(outfit('scholar', { color: 'brown' })),
          worn: { wear: 'scholar', color: 'brown' },
        },
      ],
    },
    {
      name: '皇甫圆圆',
      who: { role: 'woman', hair: 'topknot', hairColor: 'black', wears: 'pyjamas', mood: 'hungry' },
      place: backdrop('palace'),
      card: { 良缘: '白无忧', 身份: '谁见了谁腿麻' },
      refuses: '朕不认得，谁把它送进宫来的',
      declines: { 先尝一口的: '第一口从来轮不到朕', 油烟味的: '朕穿它，谁还肯跪' },
      gifts: [
        { name: '盖上就算的', icon: 'stampSeal', worn: { icon: 'draw:stampSeal', at: 'handRight', size: 90 } },
        {
          name: '龙袍',
          icon: onCloth(outfit('emperor', { color: 'yellow' })),
          worn: { wear: 'emperor', color: 'yellow' },
        },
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
