// A costume drama is about to be shot, and each of ten has to get what makes him who he is. Then all is there, except the camera.

import { dot, rect } from '../../../art/draw.ts';
import { drawing, drawProp, person, type RoleName } from '../../../art/index.ts';
import type { HeldOptions } from '../../../art/people/recipe.ts';
import { backdrop, figure, group, type Place, picture } from '../../../workshop/kit/index.ts';
import type { Items } from '../../common/scene.ts';
import { carried, lots, partInfoScene, touched } from './partInfo.scene.ts';

/**
 * Used for a person both before and after he gets his thing, so that he doesn't change size when
 * one figure takes the other's place.
 */
const SCALE = 0.46;
/**
 * The feet of the back row. The plank is placed from it, 12 lower, so the row and what it stands
 * on move together.
 */
const BACK = -95;
/**
 * The feet of the front row, which stands before the crates.
 */
const FRONT = -385;
/**
 * Shorthand for options. It is also what mark falls back on, so a mark is unseen unless it is
 * given a place of its own.
 */
const hidden = true;

/**
 * Taken from person itself, so it follows when that function's options change. NonNullable drops
 * the undefined of an argument that may be left out.
 */
type Options = NonNullable<Parameters<typeof person>[1]>;
type What = Parameters<typeof picture>[0];
/**
 * Spread it first and the colour after it; whatever comes later in the object wins.
 */
const robed = { wears: 'scholar', hair: 'topknot', hairColor: 'black' } as const;

/** Somebody without his thing, and with it. */
const actor = <const Marks extends Items = Record<never, never>>(
  who: RoleName,
  options: Options,
  at: readonly [number, number],
  [what, held]: readonly [what: string, held: HeldOptions | 'redVeil'],
  marks = {} as Marks,
  { waits = 100, kept = {} }: { readonly waits?: number; readonly kept?: Items } = {},
) => {
  // The veil is a look that is worn, the rest are icons that are held. The right hand comes before
  // the spread of held, so an entry can choose another spot, as the pipa does with chest.
  const thing = held === 'redVeil' ? { look: held } : { icon: what, at: 'handRight' as const, ...held };
  // Acts come after the options, so they replace any that an entry would bring. The mood comes
  // before them and is only a default.
  const before = person(who, { mood: 'worried', ...options, acts: { animation: 'lookAround' } });
  // The slots are merged by hand, because a second slots key replaces the first one whole. Without
  // that the bride would lose her veil and wreath settings as soon as she got her thing.
  const there = person(who, {
    mood: 'happy',
    ...options,
    slots: { ...options.slots, thing },
    acts: { at_win: 'still', at_win2: { motion: 'idle', mood: 'bored' } },
  });
  // Held things and pictures name a drawing differently: 'draw:sword' becomes 'sword', and
  // 'fishing-pole' becomes 'icon:fishing-pole'. The cast ends the type check, so a new name must
  // be one that picture knows.
  const prop = (what.startsWith('draw:') ? what.slice(5) : `icon:${what}`) as What;
  // Two ways of placing meet here. What is in kept lies inside the group and counts from the
  // person's feet, while marks count from the scene's origin. The innkeeper's purse is therefore
  // [-45, 70] in kept and [x(4) - 45, BACK + 70] in marks, and both are the same spot.
  return {
    item: carried(prop, { size: waits, reach: [140, 130] }),
    room: [140, 250, { at: [at[0], at[1] + 120] }],
    there: group({ [`${who}Sk`]: figure(there, { scale: SCALE }), ...kept }, { at }),
    before: { person: figure(before, { at, scale: SCALE }), ...marks },
  } as const;
};
/** About somebody's waist. */
const worn = drawing(
  () => rect(0, 0, 84, 18, '#7a4526', 6) + rect(31, -4, 22, 26, '#f2c94c', 5) + dot(42, 9, 5, '#7a4526'),
  () => ({ x: 0, y: -4, width: 84, height: 26 }),
);
/**
 * Five columns around the middle: x(0) is -290, x(2) is 0 and x(4) is 290.
 */
const x = (i: number) => -290 + i * 145;
/**
 * An empty object as place makes the mark visible from the start, as for raw5 and the things in
 * kept.
 */
const mark = (what: What, at: readonly [number, number], size: number, place: Place = { hidden }) =>
  picture(what, { at, size, ...place });
/**
 * The emperor and the sheet over him both stand here; apart, the sheet would no longer cover him.
 */
const EMPEROR = [x(4), FRONT] as const;

/**
 * The numbers are the step ids, and they return in names such as item5Box and area5. The five that
 * the level lists in needs, 5, 6, 8, 9 and 10, each have a new mark under their number. For 10 it
 * is an empty group, so the name exists though there is nothing to draw. The people go into game
 * and the things to drag into boxes, so both results have to be used below.
 */
const { places, itemRoot } = lots(
  {
    1: actor('man', { ...robed, color: 'navy' }, [x(0), BACK], ['draw:sword', { size: 230 }]),
    2: actor('consort', {}, [x(1), BACK], ['draw:pipa', { size: 200, at: 'chest' }]),
    3: actor('farmer', { ...robed, color: 'grey' }, [x(2), BACK], ['fishing-pole', { size: 210 }], {}, { waits: 80 }),
    4: actor(
      'bride',
      {
        wears: 'palace',
        color: 'red',
        hair: 'palace',
        hairColor: 'black',
        slots: { veil: { look: 'earrings' }, wreath: { look: 'earrings' } },
      },
      [x(3), BACK],
      ['draw:redVeil', 'redVeil'],
    ),
    5: actor('scholar', {}, [x(1), FRONT], ['folding-hand-fan', { size: 130 }], {
      raw5: mark('anger', [x(1) + 50, FRONT + 215], 40, {}),
      new5: mark('filledBun', [x(1) + 50, FRONT + 100], 50),
    }),
    6: actor(
      'boss',
      { ...robed, color: 'brown' },
      [x(4), BACK],
      ['draw:ingot', { size: 120 }],
      {
        new6: mark('icon:money-bag', [x(4) - 45, BACK + 70], 64),
      },
      { kept: { purse: mark('icon:money-bag', [-45, 70], 64, {}) } },
    ),
    7: actor('oldMan', { ...robed, color: 'green' }, [x(0), FRONT], ['draw:gourd', { size: 130 }], {}, { waits: 56 }),
    8: actor(
      'prisoner',
      { wears: 'robe', color: 'orange', hair: 'none' },
      [x(2), FRONT],
      ['draw:woodenFish', { size: 130 }],
      {
        new8: mark('incense', [x(2) - 50, FRONT + 45], 50),
      },
      { kept: { censer: mark('incense', [-50, 45], 50, {}) } },
    ),
    9: actor(
      'official',
      {},
      [x(3), FRONT],
      ['draw:nameTally', { size: 110 }],
      {
        new9: mark(worn, [x(3), FRONT + 105], 64),
      },
      { waits: 50, kept: { belt: mark(worn, [0, 105], 64, {}) } },
    ),
    10: actor('emperor', {}, EMPEROR, ['scroll', { size: 120 }], { new10: group({}, { hidden }) }),
  },
  { at: [62, -590] },
);
/**
 * His acts keep time with the closing lines: he shouts for the shoot at win, looks around at win2
 * when he asks for the camera, and is shy at win3, when somebody else answers him.
 */
const director = person('father', {
  hair: 'messy',
  mood: 'angry',
  slots: {
    glasses: { look: 'sunglasses' },
    horn: { icon: 'megaphone', at: 'handRight', size: 130 },
  },
  acts: {
    animation: 'argue',
    at_win: { motion: 'shout', mood: 'joy' },
    at_win2: { motion: 'lookAround', mood: 'shocked' },
    at_win3: { motion: 'think', mood: 'shy' },
  },
});

/**
 * A tip has one part between bars for each move, so step 6 has three: tap, purse, ingot. ren1Box
 * has no picture and is just a place to touch over the swordsman. bagBox lies beside him, hidden
 * until ren1Box brings it.
 */
export default partInfoScene({
  id: 28866,
  name: '古人少了点啥',
  title: '给十个古人配齐道具',
  loses: { seconds: 180 },
  levelType: '动脑',
  view: { at: [0, 45], width: 750 },
  bubbles: {
    talk1: { at: [170, -455], who: 'directorSk', tail: 'right' },
    there: { at: [0, 0], who: 'anybody' },
  },
  sounds: { bgm: { music: 'home' } },
  lines: {
    win: ['talk1', '齐了，全体准备，开拍'],
    win2: ['talk1', '等等，摄像机呢'],
    win3: ['there', '您说太沉，没让带'],
    ready_5: ['talk1', '书生吃饱了，这会儿嫌热'],
    ready_6: ['talk1', '掌柜的钱袋回来了，里面是空的'],
    ready_8: ['talk1', '香点上了，和尚手痒想敲'],
    ready_9: ['talk1', '裤子不掉了，官老爷嫌腰上太素'],
    ready_10: ['talk1', '圣旨给谁，天底下最大的起来了'],
    wrong: ['talk1', '剧本里没这段，换个人'],
    not_10: ['talk1', '白布底下谁在打呼，按久点叫醒'],
    not_6: ['talk1', '这条街上，谁爱劫富济贫'],
  },
  vain: { directorSk: ['talk1', '别看我，我今天就带了张嘴'], brought: 'wrong' },
  steps: [
    {
      id: 1,
      tips: '拖动剑给穿蓝衣服的大侠',
      says: ['talk1', '大侠空着手，像来买菜的'],
      next: ['there', '有剑了，菜也能砍价'],
    },
    {
      id: 2,
      tips: '拖动琵琶给穿粉衣服的歌女',
      says: ['talk1', '这个归会唱的，不归要嫁的'],
      next: ['there', '先说好，我只会假弹'],
    },
    {
      id: 3,
      tips: '拖动鱼竿给戴草帽的渔翁',
      says: ['talk1', '怕晒的那位，鱼还等着你呢'],
      next: ['there', '鱼先挂好了，省得等'],
    },
    {
      id: 4,
      tips: '拖动红盖头给穿红衣服的新娘',
      says: ['talk1', '今天是她的好日子，脸先别露'],
      next: ['there', '盖上好，能偷偷睡一觉'],
    },
    {
      id: 5,
      tips: '拖动包子给生气的书生，|拖动扇子给书生',
      says: ['talk1', '书生说，肚子空着扇不动'],
      next: ['there', '吃饱了，扇起来才有学问'],
    },
    {
      id: 6,
      tips: '点击大侠，|拖动钱袋给掌柜，|拖动元宝给掌柜',
      says: ['talk1', '元宝给掌柜，可他刚让人劫了'],
      next: ['there', '塑料的呀，白高兴了'],
    },
    {
      id: 7,
      tips: '拖动葫芦给绿衣服的老郎中',
      says: ['talk1', '郎中的葫芦装了可乐'],
      next: ['there', '包治百病，嗝'],
    },
    {
      id: 8,
      tips: '拖动香炉给和尚，|拖动木鱼给和尚',
      says: ['talk1', '和尚说不点香，他不敲'],
      next: ['there', '敲一下，五毛'],
    },
    {
      id: 9,
      tips: '拖动腰带给官老爷，|拖动令牌给官老爷',
      says: ['talk1', '官老爷的令牌没处别，裤子也在掉'],
      next: ['there', '腰一紧，官威就来了'],
    },
    {
      id: 10,
      tips: '长按白布，|拖动圣旨给皇上',
      says: ['talk1', '圣旨给谁，天底下最大的还没起'],
      next: ['there', '朕的词，原来抄在这儿'],
    },
  ],
  game: {
    street: picture(backdrop('ancientStreet')),
    crates: group({
      left: picture('crate', { stands: [-260, -300], size: 190 }),
      middle: picture('crate', { stands: [0, -300], size: 190 }),
      right: picture('crate', { stands: [260, -300], size: 190 }),
      plank: picture('plank', { at: [0, BACK - 12], size: [770, 46] }),
    }),
    places,
    directorSk: figure(director, { at: [245, -655], scale: 0.42 }),
  },
  boxes: {
    ren1Box: touched([130, 240], { at: [x(0), BACK + 120] }),
    clothNode: touched(drawProp('dustSheet', { color: 'white' }), { stands: EMPEROR, size: [150, 262] }),
    bagBox: carried('icon:money-bag', { at: [x(0) + 60, BACK + 40], size: 95, hidden }),
    censerBox: carried('incense', { stands: [-315, -650], size: 90 }),
    beltBox: carried('belt', { at: [-210, -595], size: 100, reach: [110, 90] }),
    foodBox: carried('filledBun', { at: [-95, -610], size: 100, reach: [100, 90] }),
    itemRoot,
  },
});
