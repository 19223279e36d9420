// It is nine, and the people of an old painting are still out in town. The
// museum's guard fetches them all back, and one shape is left that looks like him.

import { rect } from '../../../art/draw.ts';
import { drawing, person, type RoleName } from '../../../art/index.ts';
import {
  backdrop,
  component,
  figure,
  figureBox,
  fullLength,
  group,
  picture,
  words,
} from '../../../workshop/kit/index.ts';
import type { Items } from '../../common/scene.ts';
import { carried, lots, partInfoScene, shade, touched } from './partInfo.scene.ts';

/**
 * The foot of the painting. The front row at -378 stands 47 above it.
 */
const SCROLL = -425;
/**
 * Shape and person share this scale, so whoever comes back fills his outline exactly. While he
 * waits to be dragged he is a little larger, at 0.46.
 */
const SCALE = 0.4;
const hidden = true;

type Options = NonNullable<Parameters<typeof person>[1]>;
/**
 * A base to spread first. The boy puts his own wears after it, and so has a robe in place of the
 * scholar's dress.
 */
const robed = { wears: 'scholar', hair: 'topknot', hairColor: 'black' } as const;
/**
 * Gives a slots object with just the thing in it, so it can be spread beside other slots, as with
 * the straw hat of 4.
 */
const hand = (icon: string, size: number) => ({ thing: { icon, at: 'handRight', size } }) as const;

/** Somebody, and the shape that he has left in the painting. */
const gone = <const Marks extends Items = Record<never, never>>(
  who: RoleName,
  options: Options,
  [x, y]: readonly [number, number],
  marks = {} as Marks,
  company: Items = {},
) => {
  // Drawn once and used for the figure, the shape and the item, so the three can't differ in dress
  // or in what they hold.
  const one = person(who, { ...options, acts: { at_win: 'still' } });
  const shape = fullLength(one);
  // A figure is placed by its feet but the shape by its middle, so the shape goes up by half the
  // scaled height. A person 500 high would need 500 * 0.4 / 2 = 100.
  const middle = y + (figureBox(one).height * SCALE) / 2;
  // As company is inside the group, it counts from the person's feet; marks count from the scene's
  // origin. The boy's butterfly is [55, 160] in the one and [BOY[0] + 55, FRONT + 160] in the
  // other, which is the same spot.
  return {
    item: carried(shape, { scale: 0.46 }),
    room: [150, 230, { at: [x, y + 105] }],
    there: group({ [`${who}Sk`]: figure(one, { scale: SCALE }), ...company }, { at: [x, y] }),
    before: { shape: shade(shape, { at: [x, middle], scale: SCALE, opacity: 75 }), ...marks },
  } as const;
};
/**
 * The rows are 235 and 238 apart, and a room is 230 high, from 10 below the feet to 220 above.
 * Bring rows closer than that and their rooms overlap, so a drop could fall into two of them.
 */
const BACK = 95;
const MIDDLE = -140;
const FRONT = -378;
/**
 * Named because his butterfly is placed from it as well as his shape.
 */
const BOY = [-190, FRONT] as const;
/**
 * Shared by the shape, the web over it and the place to touch, which must stay on top of each
 * other.
 */
const GUARD = [190, FRONT] as const;

/**
 * The numbers are the step ids and return in names such as item1Box and area3. In 11 the web is
 * drawn as raw11, while ren11Box only feels the swipe and has no picture. In 5 it is the other way
 * round: the notice is the box itself, and new5 is an empty group that just holds the name.
 */
const { places, itemRoot } = lots(
  {
    1: gone('farmer', { ...robed, color: 'brown', slots: hand('draw:tanghulu', 150) }, [-250, BACK]),
    2: gone('scholar', { slots: hand('folding-hand-fan', 110) }, [85, MIDDLE]),
    3: gone('consort', { slots: hand('umbrella', 190) }, [-85, BACK]),
    4: gone('man', { ...robed, color: 'grey', slots: { hat: { look: 'strawHat' }, ...hand('fishing-pole', 190) } }, [
      -250,
      MIDDLE,
    ]),
    5: gone('official', {}, [85, BACK], { new5: group({}, { hidden }) }),
    6: gone('oldMan', { hair: 'none', wears: 'robe', color: 'orange', slots: hand('draw:woodenFish', 100) }, [
      250,
      MIDDLE,
    ]),
    7: gone('oldWoman', { wears: 'palace', color: 'teal', slots: hand('draw:featherDuster', 150) }, [-85, MIDDLE]),
    8: gone(
      'boy',
      { ...robed, wears: 'robe', color: 'red' },
      BOY,
      {
        new8: picture('icon:butterfly', { at: [BOY[0] + 55, FRONT + 160], size: 70, hidden }),
      },
      { butterfly: picture('icon:butterfly', { at: [55, 160], size: 70 }) },
    ),
    9: gone('athlete', { ...robed, color: 'navy', slots: hand('draw:sword', 200) }, [250, BACK]),
    10: gone('emperor', {}, [0, FRONT]),
    11: gone('policeman', {}, GUARD, {
      raw11: picture('icon:spider-web', { at: [GUARD[0], FRONT + 110], size: 150 }),
    }),
  },
  { at: [250, -535] },
);
/**
 * The frame is drawn first and the paper over it, 4 smaller on each side. The box given below
 * matches the frame, 96 by 110.
 */
const notice = drawing(
  () => rect(0, 0, 96, 110, '#a9713f', 6) + rect(4, 4, 88, 102, '#fffaf0', 4),
  () => ({ x: 0, y: 0, width: 96, height: 110 }),
);
/**
 * Goes to the loose butterfly through has; the ones in the painting are plain pictures and keep
 * still.
 */
const flutters = component('NodeAnimation', { size: 12, seconds: 1.6 });

/**
 * The guard waits at the lower left as before_11, and the girl appears at almost the same spot
 * once all is won. By then he speaks from the painting: talk4 belongs to policemanSk, the name
 * that gone builds from the role. Change the role of 11 and that bubble has to change too. The
 * notice hangs at BACK + 130, over the shape of 5, and its two words sit 22 above and below its
 * middle.
 */
export default partInfoScene({
  id: 28873,
  name: '画中人归位',
  title: '让画里的人各回各位',
  loses: { seconds: 180 },
  levelType: '动脑',
  view: { at: [0, 195], width: 750 },
  bubbles: {
    talk1: { at: [180, -470], who: 'anybody', tail: 'right' },
    talk2: { at: [-190, -440], who: ['before_11', 'item11Box'] },
    talk3: { at: [-190, -480], who: 'after_win' },
    talk4: { at: [190, -140], who: 'policemanSk', tail: 'right' },
    there: { at: [0, 0], who: 'anybody' },
  },
  sounds: { bgm: { music: 'home' } },
  lines: {
    win: ['talk3', '咦，古代也有保安呀'],
    win2: ['talk4', '嘘，我入职的时候还没电呢'],
    ready_5: ['talk1', '谁撕了本官脸上的纸，有赏'],
    ready_8: ['talk1', '我的蝴蝶先回家了，等等我'],
    shape: ['talk2', '别乱站，影子对得上才行'],
    web: ['talk2', '这块蛛网，我一直没敢擦'],
  },
  vain: { ren11Box: 'web', item8Box: { butterflyBox: ['talk1', '让它先回画里，我跟着它'] }, brought: 'shape' },
  steps: [
    {
      id: 1,
      tips: '拖动卖糖葫芦的到他的影子',
      says: ['talk1', '楼下的糖葫芦，十块一串'],
      next: ['there', '还是画里好，一文钱'],
    },
    { id: 2, tips: '拖动书生到他的影子', says: ['talk1', '图书馆的空调真凉快'], next: ['there', '书没看，觉睡饱了'] },
    {
      id: 3,
      tips: '拖动打伞的小姐到她的影子',
      says: ['talk1', '外面的伞，一按就开'],
      next: ['there', '我这把，画了三天才开'],
    },
    { id: 4, tips: '拖动渔翁到他的影子', says: ['talk1', '超市的鱼不用钓，捞就行'], next: ['there', '那我站这儿图啥'] },
    {
      id: 5,
      tips: '上滑画上的告示，|拖动官老爷到他的影子',
      says: ['talk1', '谁在本官脸上贴了张纸'],
      next: ['there', '请勿触摸，说得对'],
    },
    { id: 6, tips: '拖动和尚到他的影子', says: ['talk1', '素菜馆的素鸡，真像鸡'], next: ['there', '罪过，我吃了两份'] },
    {
      id: 7,
      tips: '拖动大娘到她的影子',
      says: ['talk1', '广场舞，我教了她们一段'],
      next: ['there', '站回来了，胳膊还想扭'],
    },
    {
      id: 8,
      tips: '拖动蝴蝶到小孩的影子，|拖动小孩到影子',
      says: ['talk1', '我的蝴蝶没回来，我不进去'],
      next: ['there', '这回你可别乱飞'],
    },
    {
      id: 9,
      tips: '拖动大侠到他的影子',
      says: ['talk1', '坐地铁，剑差点没带进去'],
      next: ['there', '我说是画的，他就信了'],
    },
    {
      id: 10,
      tips: '拖动皇上到他的影子',
      says: ['talk1', '朕出门喝奶茶，还得排队'],
      next: ['there', '前面八十桌，朕就回来了'],
    },
    {
      id: 11,
      tips: '下滑蜘蛛网，|拖动保安到最后的影子',
      says: ['talk1', '怎么还空一个，戴着帽子'],
      next: ['there', '原来我每晚巡的是自己家'],
    },
  ],
  game: {
    hall: picture(backdrop('hallway')),
    scroll: picture('townScroll', { stands: [0, SCROLL] }),
    places,
    before_11: figure(person('policeman', { mood: 'worried', acts: { animation: 'lookAround' } }), {
      at: [-260, -655],
      scale: 0.4,
    }),
    after_win: figure(person('girl', { mood: 'shocked', acts: { animation: 'point' } }), {
      at: [-250, -655],
      scale: 0.42,
      hidden,
    }),
  },
  boxes: {
    ren5Box: touched(
      notice,
      { at: [85, BACK + 130], size: 110 },
      {
        above: words('请勿', { letters: 38, color: '#c8323e' }, { at: [0, 22] }),
        below: words('触摸', { letters: 38, color: '#c8323e' }, { at: [0, -22] }),
      },
    ),
    ren11Box: touched([150, 200], { at: [GUARD[0], FRONT + 110] }),
    butterflyBox: carried('icon:butterfly', { at: [-165, 285], size: 90, has: [flutters] }),
    itemRoot,
  },
});
