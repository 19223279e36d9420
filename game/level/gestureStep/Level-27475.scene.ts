// Somebody is tired of eating alone, and makes a burger that can evolve.
// The first thing it wants to know is whether there are burgers.

import { group as grouped } from '../../../art/draw.ts';
import { drawing, drawProp, type PropName, person } from '../../../art/index.ts';
import { area, backdrop, button, figure, group, onShelf, picture, SHELF, story } from '../../../workshop/kit/index.ts';

const hidden = true;

/** A vegetable with a face. */
const spirit = (icon: PropName, wide = 0.42, down = 0.06) => {
  const [thing, face] = [drawProp(icon), drawProp('plainFace')];
  return drawing(
    () => {
      const [{ x, y, width, height }, seen] = [thing.box(), face.box()];
      const scale = (width * wide) / seen.width;
      const to = [x + width / 2, y + height * (0.5 + down)] as const;
      const middle = [seen.x + seen.width / 2, seen.y + seen.height / 2] as const;
      return (
        thing.svg() +
        grouped(`translate(${to.join(' ')}) scale(${scale}) translate(${-middle[0]} ${-middle[1]})`, face.svg())
      );
    },
    () => thing.box(),
  );
};
const SPIRITS = {
  mushroom: spirit('icon:brown-mushroom', 0.3, 0.26),
  corn: spirit('icon:ear-of-corn', 0.3, -0.12),
  cabbage: spirit('icon:leafy-green'),
  melon: spirit('melon'),
  fountain: spirit('icon:fountain', 0.34, 0.16),
} as const;

/** What comes of them lies where they lay. */
const made = (what: Parameters<typeof picture>[0], slot: number) =>
  picture(what, { at: [(slot - 4) * 81.8, SHELF.cards + 18], size: 84, hidden });

const cook = person('man', {
  mood: 'sad',
  slots: { nanmaozi: { look: 'chefHat' } },
  acts: {
    at_4: { motion: 'talk', mood: 'happy' },
    at_9: { motion: 'clap', mood: 'joy' },
    at_win: { motion: 'happy', mood: 'love' },
    at_win3: { motion: 'think', mood: 'shocked' },
  },
});
const burgerGirl = person('woman', {
  hair: 'wavy',
  hairColor: 'blonde',
  wears: 'sundress',
  color: 'green',
  mood: 'happy',
  slots: {
    hanbao: { icon: 'hamburger', at: 'head', size: 150, dy: 24 },
    gua: { icon: 'watermelon', at: 'handRight', size: 90 },
  },
  acts: { at_win: { motion: 'wave', mood: 'joy' }, at_win3: { motion: 'handsOnHips', mood: 'hungry' } },
});

export default story({
  id: 27475,
  name: '汉堡变女友',
  title: '做一个会进化的汉堡',
  levelType: '搞笑',
  view: {
    at: [0, -60],
    width: 600,
    of: {
      meadow: picture(backdrop('meadow')),
      cook: figure(cook, { at: [-140, -390], scale: 0.85 }),
      burger: picture('icon:hamburger', { at: [140, -60], size: 230 }),
    },
  },
  sounds: { e1: { sound: 'rain' }, e2: { sound: 'chop' }, e3: { sound: 'sparkle' }, e4: { sound: 'splash' } },
  bubbles: {
    talkNan: { at: [-15, 150], voice: 'man' },
    talkLawn: { at: [225, -250], tail: 'right', voice: 'boy' },
    talkPan: { at: [-190, -250], voice: 'girl' },
    talkHer: { at: [-190, 75], voice: 'girl', mood: 'happy' },
  },
  lines: {
    start: ['talkNan', '一个人吃饭太冷清，做个汉堡陪我'],
    start2: ['talkNan', '会进化的那种，先把锅洗了'],
    no_1: ['talkNan', '油点子太硬，先泡一泡'],
    no_2: ['talkNan', '先用钢丝球搓，再擦干'],
    no_3: ['talkNan', '锅还脏着，精灵不肯进去'],
    not_10: ['talkNan', '汉堡还没做好，现在进化就是个锅'],
    win: ['talkHer', '你好呀，是你做的我吗'],
    win2: ['talkNan', '是我，以后我们一起吃饭吧'],
    win3: ['talkHer', '好，有汉堡吗，我饿了'],
  },
  vain: {
    USlide7: ['talkNan', '帽子里藏着剪刀，往上一掀就有'],
    DSlide5: ['talkPan', '往下撕，一片就好'],
    move15: ['talkNan', '刀是给蘑菇剪头发的，它还没来草地'],
    move7: ['talkNan', '剪刀留给喷泉，它头最大'],
    lawn: ['talkNan', '草地是给精灵站的'],
    pan: ['talkNan', '别直接下锅，先去草地站站'],
    brought: ['talkNan', '精灵说它不喜欢这个'],
  },
  steps: [
    { id: 1, tips: '拖动煎锅液到方形煎锅', says: ['talkNan', '泡一泡，这锅脏得比我单身还久'] },
    { id: 2, tips: '拖动钢丝球到方形煎锅', says: ['talkNan', '搓完了，钢丝球都瘦了'] },
    { id: 3, tips: '拖动厨房纸到方形煎锅', says: ['talkNan', '锅亮了，里面有个帅哥'] },
    { id: 4, tips: '拖动蘑菇精灵到草地上，拖动刀到蘑菇上，获得蘑菇帽', says: ['talkLawn', '剪短点就行，别剃光呀'] },
    { id: 5, tips: '拖动玉米精灵到压榨机获得黄油。', says: ['talkNan', '压的是玉米，出来的是黄油，赚了'] },
    {
      id: 6,
      tips: '拖动卷心菜精灵到方形煎锅，下滑卷心菜获得卷心菜叶',
      says: ['talkPan', '就给一片，剩下的我还要过冬'],
    },
    { id: 7, tips: '拖动西瓜精灵到草地上，获得西瓜', says: ['talkLawn', '瓜给你，不甜也不许退'] },
    {
      id: 8,
      tips: '拖动喷泉精灵到草地上，上滑后面男生的帽子获得剪刀，拖动剪刀给喷泉',
      says: ['talkLawn', '剪吧，洗了十年头，头都洗大了'],
    },
    {
      id: 9,
      tips: '拖动下方剩下的物品到方形煎锅',
      says: [
        ['talkNan', '先放第一层，慢慢来'],
        ['talkNan', '这层给她当腮红'],
        ['talkNan', '这层给她当裙子'],
        ['talkNan', '再加一个小包包'],
        ['talkNan', '齐了，盖上面包，别让她着凉'],
      ],
    },
    { id: 10, tips: '点击进化按钮' },
  ],
  game: {
    meadow: picture(backdrop('meadow')),
    scene: group({
      nan: figure(cook, { at: [-15, -265], scale: 0.7 }),
      USlide7: area([140, 110], { at: [-15, 120] }),
      move7: picture('icon:scissors', { at: [90, 40], size: 84, hidden }),
      press: picture('press', { stands: [-285, -250], size: 150 }),
      lawn: picture('icon:green-circle', { at: [215, -395], size: [310, 110], opacity: 110 }),
      blades: picture('grass', { stands: [340, -345], size: 70 }),
      mogu: picture(SPIRITS.mushroom, { stands: [120, -405], size: 84, hidden }),
      tu: picture('icon:egg', { stands: [120, -405], size: 56, hidden }, { lian: picture('gladFace', { size: 34 }) }),
      xigua: picture(SPIRITS.melon, { stands: [215, -415], size: 84, hidden }),
      penquan: picture(SPIRITS.fountain, { stands: [310, -405], size: 92, hidden }),
      penquan2: picture('sink', { stands: [310, -405], size: 70, hidden }),
      pan: picture('squarePan', { stands: [-175, -440], size: 330 }),
      dirt: picture('stain', { at: [-210, -392], size: 170 }),
      foam: picture('bubbles', { at: [-210, -385], size: 150, hidden }),
      DSlide5: picture(SPIRITS.cabbage, { at: [-205, -360], size: 130, hidden }),
      burger: picture('icon:hamburger', { at: [-205, -350], size: 150, hidden }),
      layers: group({}, { at: [-205, -375] }),
      click10: button('进化', [180, 84], { at: [270, -190] }),
      after_win: figure(burgerGirl, { at: [-195, -440], scale: 0.85, hidden }),
      list: onShelf({
        move11: ['detergent', '煎锅液'],
        move12: [drawProp('wool', { color: 'grey' }), '钢丝球'],
        move13: ['icon:roll-of-paper', '厨房纸'],
        move14: [SPIRITS.mushroom, '蘑菇'],
        move15: ['icon:kitchen-knife', '刀'],
        move16: [SPIRITS.corn, '玉米'],
        move17: [SPIRITS.cabbage, '卷心菜'],
        move18: [SPIRITS.melon, '西瓜'],
        move19: [SPIRITS.fountain, '喷泉'],
      }),
      move91: made('icon:mushroom', 3),
      move92: made('icon:butter', 5),
      move93: made('icon:leafy-green', 6),
      move94: made('icon:watermelon', 7),
      move95: made('icon:droplet', 8),
    }),
  },
});
