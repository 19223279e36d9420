// Two explorers see nothing at all, in front of fourteen animals. Whoever shuts his eyes can't be seen in the snow, but what he
// holds can: cards, a suitcase, a pot of honey. And the two caves with hair in them are the ears of the last one, on whom they stand.

import { group as moved, oval, rect, toned } from '../../../art/draw.ts';
import { animal, COVERED, drawIcon, drawing, type PropName, person } from '../../../art/index.ts';
import { written } from '../../../art/lettering.ts';
import {
  type Actor,
  type Art,
  collage,
  figure,
  group,
  type Piece,
  picture,
  standee,
  touched,
} from '../../../workshop/kit/index.ts';
import { findTargets } from './findTargets.scene.ts';

/**
 * The order makes the landscape: the snow from 690 down cuts off the lower parts of the two hills,
 * so their tops remain as a horizon. The two flat ovals at 980 and 1180 must come after it, or it
 * would cover them.
 */
const ice = drawing(
  () =>
    rect(0, COVERED.y, 750, COVERED.height, '#eef5fb') +
    oval(160, 640, 420, 150, '#f6fafd') +
    oval(620, 700, 460, 170, '#f9fcfe') +
    rect(0, 690, 750, 900, '#fbfdff') +
    oval(200, 980, 300, 24, '#eff6fb') +
    oval(560, 1180, 280, 20, '#eff6fb'),
  () => COVERED,
);
/**
 * The lighter oval is smaller and shifted to the upper left, so a faint darker rim remains,
 * strongest at the lower right. Without the rim the heap couldn't be told from the snow. One
 * drawing serves the hill and both heaps, each with its own size.
 */
const mound = drawing(() => oval(0, 0, 300, 190, '#f1f7fc') + oval(-20, -16, 262, 160, '#fdfeff'));

/** What explorers find gets a number. */
const cave = (name: string) =>
  drawing(
    () =>
      rect(-42, -17, 84, 34, '#a8703f', 6) +
      rect(-38, -13, 76, 26, '#d9a066', 4) +
      written(name, -35, -11, 70, 22, '#4a3558'),
  );

/**
 * Levels from dark to light, given to toned() three times over. Only the first, 0.3, is dark; the
 * second is already 0.86. So the darkest parts stay visible and the rest fades to near white. A
 * lower second value would make the animals easier to see.
 */
const SNOW = '0.3 0.86 0.95 0.97 1 1';
/** All of it is white, but for eyes and noses. */
const snowy = (what: Art): Art => drawing(() => toned([SNOW, SNOW, SNOW], what.svg()), what.box);
/**
 * Gives a target both its pictures, to be spread into it: found in full colour, and what as the
 * same picture turned white. scale works on characters alone. A finished picture passes through
 * unscaled, and its size is set in place.
 */
const white = (who: Actor | Art, scale: number) => {
  const found = 'svg' in who ? who : standee(who, scale);
  return { what: snowy(found), found };
};

/**
 * The cards reach from y = -22 to 18 and turn around a point at y = 34, which lies 16 below their
 * lower edge. So they spread at the top and stay close at the bottom, as in a hand.
 */
const cards = drawing(() =>
  [-32, -11, 11, 32]
    .map(angle =>
      moved(
        `rotate(${angle} 0 34)`,
        rect(-12, -22, 24, 40, '#ffffff', 4, 'stroke="#b3203a" stroke-width="2"') + rect(-8, -18, 16, 32, '#e8344e', 3),
      ),
    )
    .join(''),
);
/**
 * who lies at the origin and at the bottom of the stack, so the things are seen in front of it.
 */
const holding = (who: Art, ...things: readonly Piece[]): Art => collage([who, 0, 0], ...things);
/** White in the snow and with closed eyes: only a shadow is left, and what it holds. */
const unseen = (who: Art, ...things: readonly Piece[]) => {
  // The animal is measured here but not drawn into what. A box with x = -40, y = -100, width 80
  // and height 100 puts the shadow at x = 0, y = -8, just above the lower edge.
  const { x, y, width, height } = who.box();
  const shadow = drawing(
    () => oval(x + width / 2, y + height - 8, width * 0.42, 9, '#cfdeea'),
    () => ({ x, y, width, height }),
  );
  // The shadow has the box of the whole animal, so the two pictures are equally large and the
  // things keep their place when the animal appears. With a box of its own size the shadow could
  // shift them.
  return { what: holding(shadow, ...things), found: holding(who, ...things) };
};

/**
 * The hare is turned white before the cards are added, so these stay red in both pictures. Unlike
 * in unseen(), the animal itself is drawn from the start, and its open eyes show.
 */
const dealt = (who: Actor) => ({
  what: holding(snowy(standee(who, 0.6)), [cards, 0, -30, 64]),
  found: holding(standee(who, 0.6), [cards, 0, -30, 64]),
});

/** Passes for something that is white anyway, but for its eyes. */
const disguised = (what: PropName, size: number) => snowy(collage([what, 0, 0, size], ['icon:eyes', 0, 0, 40]));

/**
 * The title counts the fourteen targets by hand. The bear carries a whole group: its middle is x =
 * 60, and the caves at -96 and 214 lie 156 and 154 to either side, where its ears are. The
 * explorers stand above it, and ear is an empty group that gives the bubble below an anchor. Move
 * the bear and these must follow, as must the hill that covers it. That cover has finds set, so
 * the upward swipe itself finds the bear, with no tap after it. The bubble perch hangs on the
 * owlet in the same way, over the second cave.
 */
export default findTargets({
  id: 24556,
  name: '白茫茫一片',
  title: '找到14只动物',
  levelType: '找茬',
  TimerNum: 60,
  view: { at: [50, 150], width: 640 },
  unseen: 'plain',
  bubbles: {
    he: { at: [30, 258], who: 'heSk', tail: 'right' },
    she: { at: [120, 258], who: 'sheSk', tail: 'right' },
    perch: { at: [214, 262], tail: 'right', voice: 'oldMan', who: 'owlet' },
    below: { at: [-76, 116], tail: 'right', voice: 'monster', who: 'ear' },
  },
  lines: {
    start: ['he', '第一天，啥也没有'],
    start_2: ['she', '俩山洞，里面有毛'],
    last: ['she', '二号洞扇了我一下'],
    win: ['he', '第三天，还是没有'],
  },
  vain: {
    heSk: ['he', '别挡我，我在看风景'],
    sheSk: ['she', '我墨镜呢，刚才自己飘走了'],
  },
  picture: { ice: picture(ice) },
  targets: {
    bear: {
      ...white(drawIcon('polar-bear'), 1),
      place: { at: [60, -20], size: 420 },
      tip: '上滑探险家脚下的雪山',
      says: ['below', '别喊了，耳朵痒'],
      cover: {
        // The hares' ears reach up to its edge.
        what: touched([380, 260], { at: [85, -25] }, { hill: picture(mound, { at: [-25, -15], size: [470, 320] }) }),
        gesture: 'up',
        finds: true,
        early: ['he', '小点声，这山一喊就抖'],
        quiet: true,
      },
    },
    owl: {
      ...white(drawIcon('owl'), 1),
      place: { at: [-256, 104], size: 100 },
      tip: '点击雪人的头',
      says: ['oldMan', '雪人的头化了，我这颗还会转圈'],
    },
    owlet: {
      ...white(drawIcon('owl'), 1),
      place: { at: [214, 222], size: 78 },
      tip: '点击右上角的猫头鹰',
      says: ['perch', '我上夜班，别吵'],
    },
    goose: {
      ...white(drawIcon('goose'), 1),
      place: { at: [-300, -110], size: 140 },
      tip: '点击左边雪堆里的大鹅',
      behind: { gooseHeap: picture(mound, { at: [-296, -146], size: [170, 110] }) },
      says: ['girl', '往南飞的，拐错弯了'],
    },
    fox: {
      ...white(animal('fox', { mood: 'smug' }), 0.6),
      place: { stands: [310, -230] },
      tip: '点击右边得意的狐狸',
      says: ['woman', '我白大衣呢，刚才还披着'],
    },
    hare1: {
      ...dealt(animal('rabbit', { mood: 'happy' })),
      place: { stands: [-200, -414] },
      tip: '点击拿牌的兔子里左边那只',
      says: ['boy', '一轮到他出牌，他就装没人'],
    },
    hare2: {
      ...dealt(animal('rabbit', { mood: 'bored' })),
      place: { stands: [-100, -382] },
      tip: '点击拿牌的兔子里右边那只',
      says: ['girl', '我都快赢了，你点我干嘛'],
    },
    hare3: {
      ...unseen(standee(animal('rabbit', { mood: 'asleep' }), 0.6), [cards, 0, -30, 64]),
      place: { stands: [0, -414] },
      tip: '点击兔子旁边飘着的牌',
      says: ['boy', '我闭着眼呢，你咋看见我的'],
    },
    sheep: {
      what: disguised('cloud', 150),
      found: standee(animal('sheep', { mood: 'smug' }), 0.6),
      place: { at: [-130, 236] },
      foundAt: { stands: [140, -380] },
      tip: '点击长眼睛的云',
      says: ['woman', '装云太累，我下来了'],
    },
    cub: {
      ...unseen(standee(animal('bear', { mood: 'asleep' }), 0.55), ['icon:honey-pot', -26, -26, 62]),
      place: { stands: [270, -470] },
      tip: '点击帐篷旁边飘着的蜂蜜罐',
      says: ['boy', '罐子自己飞来的，不是我拿的'],
    },
    seal1: {
      what: disguised('pillow', 150),
      found: drawIcon('seal'),
      place: { at: [-270, -510] },
      foundAt: { at: [-270, -510], size: 150 },
      tip: '点击左下角的枕头',
      says: ['baby', '我不是枕头，别拍'],
    },
    fox2: {
      ...white(animal('fox', { mood: 'asleep' }), 0.6),
      place: { stands: [-130, -630] },
      foundAt: { stands: [-130, -600] },
      tip: '点击雪堆上面的狐狸耳朵',
      behind: { foxHeap: picture(mound, { at: [-130, -552], size: [200, 170] }) },
      says: ['man', '我数着鸡睡的，又得从头数'],
    },
    seal2: {
      ...white(drawIcon('seal'), 1),
      place: { at: [30, -560], size: 140 },
      tip: '点击最下面的海豹',
      says: ['girl', '妈妈不让我跟探险家说话'],
    },
    penguin: {
      ...unseen(collage(['icon:penguin', 0, 0, 140]), ['icon:sunglasses', 0, 34, 66], ['suitcase', 76, -6, 80]),
      place: { at: [190, -570] },
      tip: '点击飘着的墨镜',
      says: ['boy', '我好像走错头了'],
    },
  },
  front: {
    ear: group({}, { at: [-76, 96] }),
    cave1: picture(cave('1号洞'), { at: [-96, 166] }),
    cave2: picture(cave('2号洞'), { at: [214, 166] }),
    tent: picture('tent', { stands: [330, -430], size: 170 }),
    snowman: picture('snowmanBody', { stands: [-250, -20], size: 150 }),
    heSk: figure(person('man', { wears: 'trenchCoat', slots: { hat: { look: 'beanieHat', color: 'red' } } }), {
      at: [20, 72],
      scale: 0.36,
    }),
    sheSk: figure(person('woman', { wears: 'trenchCoat', slots: { hat: { look: 'beanieHat', color: 'blue' } } }), {
      at: [110, 72],
      scale: 0.36,
    }),
  },
});
