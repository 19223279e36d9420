// Somebody is tired of eating alone, and makes a burger that can evolve.
// The first thing she wants is another burger.

import { group as grouped, line, oval, path } from '../../../art/draw.ts';
import { drawing, drawProp, type PropName, person } from '../../../art/index.ts';
import { area, backdrop, button, figure, group, onLongShelf, picture, portrait } from '../../../workshop/kit/index.ts';
import { eventScene, touched } from '../eventScene/eventScene.scene.ts';

/**
 * Lets a place end in a bare hidden. The pictures that carry it wait for their step, or for a deed
 * of the level that shows them by name, as step 26 does with baocai.
 */
const hidden = true;

/** A vegetable with a face. */
const spirit = (icon: PropName, wide = 0.42, down = 0.06) => {
  // Both drawings are looked up once, when the spirit is made, and the two functions below share
  // them.
  const [thing, face] = [drawProp(icon), drawProp('plainFace')];
  // Takes two functions, one for the picture and one for its box. The box is that of the vegetable
  // alone, so a face reaching past the edge would not make the spirit any larger when it is sized
  // and placed.
  return drawing(
    () => {
      // Both boxes are needed with their corners and not just their sizes, since a drawing needn't
      // begin at 0,0.
      const [{ x, y, width, height }, seen] = [thing.box(), face.box()];
      // The face gets the share wide of the vegetable's width, and its height follows in
      // proportion. With a vegetable 100 wide, a face 50 wide and the usual 0.42, the scale is 42
      // / 50 = 0.84. A face without width would make this a division by zero.
      const scale = (width * wide) / seen.width;
      // Where the middle of the face goes: centred across, and down from the middle by a share of
      // the height. In SVG y grows downwards, so the mushroom's 0.26 puts it at 0.76 of the
      // height, on the stalk, and the corn's -0.12 lifts it to 0.38.
      const to = [x + width / 2, y + height * (0.5 + down)] as const;
      // The middle of the face in its own coordinates. A box that begins at 10 and is 40 wide has
      // it at 30.
      const middle = [seen.x + seen.width / 2, seen.y + seen.height / 2] as const;
      // SVG applies the last transform of the list first: the face's middle is moved to the
      // origin, scaled there, and then carried to its place. In another order the scale would also
      // stretch the distance from the origin, and the face would slip off its spot. The face comes
      // second in the string, so it is painted over the vegetable.
      return (
        thing.svg() +
        grouped(`translate(${to.join(' ')}) scale(${scale}) translate(${-middle[0]} ${-middle[1]})`, face.svg())
      );
    },
    () => thing.box(),
  );
};
/**
 * One drawing for each spirit, so that it looks the same on the shelf and where it is put down:
 * the mushroom is item3 and after_24, the cabbage item6, baocai and after_6. Cabbage and melon
 * take the usual size and height of face, while the others are set by hand to fit their shapes.
 */
const SPIRITS = {
  mushroom: spirit('icon:brown-mushroom', 0.3, 0.26),
  corn: spirit('icon:ear-of-corn', 0.3, -0.12),
  cabbage: spirit('icon:leafy-green'),
  melon: spirit('melon'),
  fountain: spirit('icon:fountain', 0.34, 0.16),
} as const;

/** What the knife takes off the mushroom. */
const cap = drawing(
  () =>
    path('M0 58 C0 18 28 0 60 0 C92 0 120 18 120 58 Q60 84 0 58 Z', '#a04f45') +
    oval(60, 60, 52, 9, '#7c3a35') +
    oval(38, 22, 14, 7, '#c07a6c', 'transform="rotate(-24 38 22)"'),
  () => ({ x: 0, y: 0, width: 120, height: 72 }),
);

/** What the scissors take off the fountain. */
const jets = drawing(
  () =>
    line('60,96 60,18', '#4fb9ee', 14) +
    line('54,60 44,26 24,22 12,50', '#7fd0f7', 11) +
    line('66,60 76,26 96,22 108,50', '#7fd0f7', 11) +
    oval(60, 98, 30, 10, '#b9ecff'),
  () => ({ x: 2, y: 8, width: 116, height: 102 }),
);

/** What is left of the fountain. */
const basin = drawing(
  () =>
    path('M-14 -66 H14 L20 -10 H-20 Z', '#8f919e') +
    oval(0, -9, 36, 9, '#8f919e') +
    path('M-60 -106 H60 Q52 -52 0 -52 Q-52 -52 -60 -106 Z', '#a9abb8') +
    oval(0, -106, 60, 11, '#8fd6f7'),
  () => ({ x: -60, y: -118, width: 120, height: 118 }),
);

/**
 * Used three times: as nan in the kitchen, in the picture for the view, and as the faint portrait
 * that shines from the clean pan after step 3. His hat is a slot of its own, before_maozi, because
 * it comes off when maozi is swiped up. The three winning acts are answers to what she says: love
 * at her greeting, shock when she is hungry, and a faint when he is told to wash the pan.
 */
const cook = person('man', {
  mood: 'sad',
  slots: { before_maozi: { look: 'chefHat' } },
  acts: {
    at_3: { motion: 'handsOnHips', mood: 'smug' },
    at_4: { motion: 'talk', mood: 'happy' },
    at_9: { motion: 'clap', mood: 'joy' },
    at_win: { motion: 'happy', mood: 'love' },
    at_win2: { motion: 'think', mood: 'shocked' },
    at_win3: { motion: 'faint', mood: 'dizzy' },
  },
});
/**
 * What the burger turns into. She is hidden as after_win and stands at the pan, at [-195, -440]
 * beside its [-175, -440]. The burger on her head and the melon in her hand recall what went in,
 * and her three acts go with the three winning lines, which she speaks herself.
 */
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
  acts: {
    at_win: { motion: 'wave', mood: 'joy' },
    at_win2: { motion: 'handsOnHips', mood: 'hungry' },
    at_win3: { motion: 'point', mood: 'happy' },
  },
});

/**
 * Steps 24, 26 and 28 are extra: they have no tips, and the tips of 4, 6 and 8 cover both halves
 * of the job. A group before_n around a picture after_m shows it just between the two steps. The
 * bubbles, after_1 inside before_3, appear with step 1 and go with step 3, and the mushroom,
 * after_24 inside before_4, stands on the lawn until it is cut. On the shelf, item9 to item13 are
 * listed once more at the end, being the parts that the level's deeds show one by one. Step 9
 * takes all five, in any order.
 */
export default eventScene({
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
  sounds: { once_1: { sound: 'splash' }, once_4: { sound: 'chop' }, once_10: { sound: 'sparkle' } },
  bubbles: {
    talkNan: { at: [-15, 150], who: 'nan' },
    talkMogu: { at: [120, -300], tail: 'right', who: 'mogu', voice: 'boy' },
    talkGua: { at: [215, -300], tail: 'right', who: 'after_7', voice: 'boy' },
    talkPenquan: { at: [310, -290], tail: 'right', who: 'penquan', voice: 'boy' },
    talkPan: { at: [-190, -250], who: ['baocai', 'pan'], voice: 'girl' },
    talkHer: { at: [-190, 75], who: 'after_win', voice: 'girl', mood: 'happy' },
  },
  lines: {
    wish_2: ['talkNan', '油泡软了，可还赖着不走'],
    wish_3: ['talkNan', '锅干净了，就是哭得满脸水'],
    wish_5: ['talkNan', '汉堡还缺黄油，谁肯出点油'],
    wish_7: ['talkNan', '缺点甜的，谁的肚子最圆'],
    start: ['talkNan', '一个人吃饭太冷清，做个汉堡陪我'],
    start2: ['talkNan', '会进化的那种，可这脏锅先进化了'],
    no_1: ['talkNan', '油点子比我命还硬，搓不动'],
    no_2: ['talkNan', '还粘手，一擦纸就留下不走了'],
    no_3: ['talkNan', '锅还脏着，精灵不肯进去'],
    no_4: ['talkNan', '等等，蘑菇还没剪头发'],
    no_5: ['talkNan', '等等，玉米还没去榨油'],
    no_6: ['talkNan', '等等，卷心菜还没撕叶子'],
    no_7: ['talkNan', '等等，西瓜还没去草地'],
    no_8: ['talkNan', '喷泉头还大着呢，我头上也沉'],
    not_maozi: ['talkNan', '剪子不急，别的料还没备齐'],
    not_8: ['talkNan', '剪刀留给喷泉，它还没来草地'],
    not_10: ['talkNan', '汉堡还没做好，现在进化就是个锅'],
    notMe: ['talkNan', '别给我，我又不是汉堡'],
    lawnFirst: ['talkNan', '别直接下锅，先去草地站站'],
    each_9: ['talkNan', '先放第一层，慢慢来'],
    each_9_2: ['talkNan', '再来一层，个子高一点'],
    each_9_3: ['talkNan', '又一层，腰都出来了'],
    each_9_4: ['talkNan', '还有地方，再垫一层'],
    win: ['talkHer', '你好，是你做的我吗'],
    win2: ['talkHer', '我饿了，再做个汉堡吧'],
    win3: ['talkHer', '记得先洗锅'],
  },
  vain: {
    maozi: { brought: 'notMe', else: ['talkNan', '帽子里有我的好剪子，往上掀'] },
    baocai: ['talkPan', '往下撕，一片就好'],
    before_24: { item4: ['talkNan', '刀是给蘑菇剪头发的，它还没来草地'] },
    lawn: {
      item5: ['talkNan', '玉米不剪头发，它要出油'],
      item6: ['talkNan', '卷心菜怕晒，它爱待锅里'],
      else: ['talkNan', '草地是给精灵站的'],
    },
    after_24: { before_4: { mogu: '24' } },
    after_28: { before_8: { penquan: '28' } },
    pan: {
      item5: ['talkNan', '整根下锅会爆，先榨成油'],
      item6: ['talkNan', '它不急，让别人先来'],
      item3: 'lawnFirst',
      item7: 'lawnFirst',
      item8: 'lawnFirst',
    },
    before_2: { pan: 'no_3' },
    nan: { brought: 'notMe' },
    press: { brought: ['talkNan', '这个不用榨'] },
    brought: ['talkNan', '精灵说它不喜欢这个'],
  },
  openers: { maozi: { by: 'up', was: [140, 110], at: [-15, 120], after: [1, 2, 3, 4, 5, 6, 7] } },
  things: { jiandao: { what: 'icon:scissors', at: [-15, 118], size: 84, behind: 'maozi' } },
  steps: [
    {
      id: 1,
      tips: '拖动煎锅液到方形煎锅',
      says: ['talkNan', '泡一泡，这锅脏得比我单身还久'],
      takes: 'item0',
      onto: 'pan',
    },
    {
      id: 2,
      tips: '拖动钢丝球到方形煎锅',
      says: ['talkNan', '搓完了，钢丝球都瘦了'],
      takes: 'item1',
      onto: 'pan',
      after: 1,
    },
    {
      id: 3,
      tips: '拖动厨房纸到方形煎锅',
      says: ['talkNan', '锅亮了，里面有个帅哥'],
      takes: 'item2',
      onto: 'pan',
      after: 2,
    },
    { id: 24, extra: true, says: ['talkMogu', '头上这顶太沉，脖子都没了'], takes: 'item3', onto: 'lawn' },
    {
      id: 4,
      tips: '拖动蘑菇精灵到草地上，|拖动刀到蘑菇上，获得蘑菇帽',
      says: ['talkMogu', '剪短点就行，别剃光呀'],
      takes: 'item4',
      onto: 'mogu',
      after: 24,
    },
    {
      id: 5,
      tips: '拖动玉米精灵到压榨机获得黄油。',
      says: [
        ['talkNan', '压的是玉米，出来的是黄油，赚了'],
        ['talkNan', '再来片绿的，谁衣服穿得最多'],
      ],
      takes: 'item5',
      onto: 'press',
    },
    { id: 26, extra: true, says: ['talkPan', '我穿了八层，这锅里好热'], takes: 'item6', onto: 'pan', after: [3, 4, 5] },
    {
      id: 6,
      tips: '拖动卷心菜精灵到方形煎锅，|下滑卷心菜获得卷心菜叶',
      says: ['talkPan', '就给一片，剩下的我还要过冬'],
      by: 'down',
      of: 'baocai',
      after: 26,
    },
    {
      id: 7,
      tips: '拖动西瓜精灵到草地上，获得西瓜',
      says: ['talkGua', '瓜给你，不甜也不许退'],
      takes: 'item7',
      onto: 'lawn',
    },
    {
      id: 28,
      extra: true,
      says: [
        ['talkPenquan', '我头大，普通刀剪不动'],
        ['talkNan', '我有把好剪子，从不离头'],
      ],
      takes: 'item8',
      onto: 'lawn',
    },
    {
      id: 8,
      tips: '拖动喷泉精灵到草地上，|上滑后面男生的帽子获得剪刀，|拖动剪刀给喷泉',
      says: ['talkPenquan', '剪吧，洗了十年头，头都洗大了'],
      takes: 'jiandao',
      onto: 'penquan',
      after: 28,
    },
    {
      id: 9,
      tips: '拖动下方剩下的物品到方形煎锅',
      says: ['talkNan', '齐了，盖上面包，别让她着凉'],
      takes: ['item9', 'item10', 'item11', 'item12', 'item13'],
      all: true,
      onto: 'pan',
      after: [3, 4, 5, 6, 7, 8],
    },
    { id: 10, tips: '点击进化按钮', by: 'tap', of: 'clickBtn', after: 9 },
  ],
  game: {
    meadow: picture(backdrop('meadow')),
    nan: figure(cook, { at: [-15, -265], scale: 0.7 }),
    press: picture('press', { stands: [-285, -250], size: 150 }),
    lawn: picture('icon:green-circle', { at: [215, -395], size: [310, 110], opacity: 110 }),
    blades: picture('grass', { stands: [340, -345], size: 70 }),
    before_4: group({ after_24: picture(SPIRITS.mushroom, { stands: [120, -405], size: 84, hidden }) }),
    after_4: picture(
      'icon:egg',
      { stands: [120, -405], size: 56, hidden },
      { lian: picture('gladFace', { size: 34 }) },
    ),
    mogu: area([100, 110], { at: [120, -365] }),
    after_7: picture(SPIRITS.melon, { stands: [215, -415], size: 84, hidden }),
    before_8: group({ after_28: picture(SPIRITS.fountain, { stands: [310, -405], size: 92, hidden }) }),
    after_8: picture(
      basin,
      { stands: [310, -405], size: 70, hidden },
      { lian2: picture('gladFace', { at: [0, 12], size: 30 }) },
    ),
    penquan: area([110, 120], { at: [310, -360] }),
    pan: picture('squarePan', { stands: [-175, -440], size: 330 }),
    before_2: picture('stain', { at: [-210, -392], size: 170 }),
    before_26: group({ after_3: picture(portrait(cook), { at: [-210, -392], size: 74, opacity: 150, hidden }) }),
    before_3: group({ after_1: picture('bubbles', { at: [-210, -385], size: 150, hidden }) }),
    after_10: picture('stain', { at: [-140, -390], size: 150, hidden }),
    baocai: touched(SPIRITS.cabbage, { at: [-205, -360], size: 130, hidden }),
    after_6: picture(SPIRITS.cabbage, { at: [-308, -378], size: 80, hidden }),
    before_9: group({
      after_item9: picture('icon:leafy-green', { at: [-250, -385], size: 80, hidden }),
      after_item10: picture(cap, { at: [-170, -385], size: 80, hidden }),
      after_item11: picture('icon:butter', { at: [-210, -360], size: 80, hidden }),
      after_item12: picture('icon:watermelon', { at: [-240, -345], size: 80, hidden }),
      after_item13: picture(jets, { at: [-180, -345], size: 70, hidden }),
    }),
    before_10: group({ after_9: picture('icon:hamburger', { at: [-205, -350], size: 150, hidden }) }),
    clickBtn: group({ anniu: button('进化', [180, 84]), click: group({}) }, { at: [270, -190], size: [180, 84] }),
    after_win: figure(burgerGirl, { at: [-195, -440], scale: 0.85, hidden }),
    shelves: onLongShelf(
      {
        item0: ['detergent', '煎锅液'],
        item1: [drawProp('wool', { color: 'grey' }), '钢丝球'],
        item2: ['icon:roll-of-paper', '厨房纸'],
        item3: [SPIRITS.mushroom, '蘑菇精灵'],
        item4: ['icon:kitchen-knife', '刀'],
        item5: [SPIRITS.corn, '玉米精灵'],
        item6: [SPIRITS.cabbage, '卷心菜精灵'],
        item7: [SPIRITS.melon, '西瓜精灵'],
        item8: [SPIRITS.fountain, '喷泉精灵'],
        item9: ['icon:leafy-green', '卷心菜叶'],
        item10: [cap, '蘑菇帽'],
        item11: ['icon:butter', '黄油'],
        item12: ['icon:watermelon', '西瓜'],
        item13: [jets, '喷泉头'],
      },
      ['item9', 'item10', 'item11', 'item12', 'item13'],
    ),
  },
});
