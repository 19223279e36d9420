// Two men have written poems to the shadow of a beauty behind a curtain. She does her gymnastics in curlers,
// and the curlers are his poems. The boy who sleeps in front of it is at home there.

import { drop, line, rect, repeat, shape } from '../../../art/draw.ts';
import { drawCharacter, drawing, drawProp, person } from '../../../art/index.ts';
import { backdrop, figure, group, picture, window } from '../../../workshop/kit/index.ts';
import { carried, sceneScoreScene, touched } from './sceneScore.scene.ts';

/**
 * Used for what appears later: the after_ pictures, the arm, the rag and the water.
 */
const hidden = true;
/**
 * Everything is drawn around x 0, so the curtain reaches from -175 to 175.
 */
const WIDTH = 350;
/**
 * Must equal the sum of PIECES, now 610; otherwise the pieces would leave a gap under the pole or
 * climb past it.
 */
const HEIGHT = 610;
/** From the hem up. Whoever wants to see the face has to do everything. */
const PIECES = [46, 46, 50, 50, 50, 50, 50, 50, 56, 162] as const;
/**
 * Height of the pole and of the curtain's upper edge. The hem follows from it: 250 - 610 = -360.
 */
const TOP = 250;
/** A piece reaches so far under the next one that no line is seen between them. */
const SEAM = 2;

/** Whom they will see: curlers, a face mask and pyjamas. */
const neighbour = person('woman', {
  wears: 'pyjamas',
  shoes: 'slippers',
  slots: {
    juan1: { icon: 'scroll', at: 'head', size: 62, dx: -52, dy: 26, turn: -24 },
    juan2: { icon: 'scroll', at: 'head', size: 62, dy: -2 },
    juan3: { icon: 'scroll', at: 'head', size: 62, dx: 52, dy: 26, turn: 24 },
    mianmo: { look: 'mask' },
  },
  acts: { animation3: { motion: 'dance', mood: 'joy' }, ma: { motion: 'handsOnHips', mood: 'angry' } },
});
/**
 * The box shared by curtain and wall, so both fill the same place. It starts 30 below the feet,
 * and for that reason the real neighbour stands at TOP - HEIGHT + 30, right behind her shadow.
 */
const whole = () => ({ x: -WIDTH / 2, y: -30, width: WIDTH, height: HEIGHT });
/**
 * One flat colour for her whole body, so that only the outline tells anything.
 */
const shadow = '#8a2f5c';

/**
 * The shadow is the neighbour's own drawing with the face left out and its hex colours replaced by
 * one. Six digits are tried before three, so a long colour is taken whole. The replacement touches
 * only her part of the string; over the whole sum it would darken the cloth and its stripes too.
 */
const curtain = drawing(
  () =>
    rect(-WIDTH / 2, -30, WIDTH, HEIGHT, '#f48fb1') +
    repeat(9, i => rect(-WIDTH / 2 + 14 + i * 39, -30, 13, HEIGHT, '#ee7aa3')) +
    drawCharacter(neighbour, { hide: ['face'] }).replace(/#([0-9a-f]{6}|[0-9a-f]{3})\b/g, shadow),
  whole,
);
/** His arm grows with the way that his hand goes. */
const arm = drawing(
  () => rect(-13, 0, 26, 100, '#3b3350', 12),
  () => ({ x: -13, y: 0, width: 26, height: 100 }),
);

/**
 * Both watchers have these four names, so one name fits either man. Each spreads them first and
 * then overrides what differs for him.
 */
const acts = {
  chi: { motion: 'idle', mood: 'love' },
  yao: { motion: 'happy', mood: 'hungry' },
  kan: { motion: 'clap', mood: 'joy' },
  shang: { motion: 'cry', mood: 'cry' },
} as const;
/**
 * When sad he keeps still and only his face cries, unlike the shared shang.
 */
const poet = person('scholar', { idle: 'chi', acts: { ...acts, shang: { motion: 'idle', mood: 'cry' } } });
/** His hand hangs beside the curtain, where it can be taken. */
const fan = person('clerk', {
  idle: 'chi',
  acts: { ...acts, kan: { motion: 'idle', mood: 'joy' }, shen: { pose: 'hide', motion: 'still', mood: 'hungry' } },
});
/** He wears what his mother wears. */
const sleeper = person('boy', {
  wears: 'pyjamas',
  shoes: 'slippers',
  mood: 'asleep',
  pose: 'floor',
  acts: {
    xing: { pose: 'stand', motion: 'pull', mood: 'happy' },
    gao: { pose: 'stand', motion: 'pointLeft', mood: 'joy' },
  },
});
/** Falls from the shower onto the curtain. */
const water = drawing(
  () => repeat(6, i => line(`${i * 9},${i * 5} ${60 + i * 26},${230 - i * 12}`, i % 2 ? '#8fdcff' : '#5fb8ff', 7)),
  () => ({ x: -4, y: -4, width: 200, height: 238 }),
);
/** What the dog has torn off. */
const rag = drawing(
  () => shape('-34,-30,0 36,-36,0 30,34,0 8,20,0 -10,40,0 -30,24,0', '#f48fb1') + line('-8,-30 -12,28', '#ee7aa3', 9),
  () => ({ x: -36, y: -38, width: 74, height: 80 }),
);
/** From there the arm of the right man grows. */
const SHOULDER = [236, -150] as const;
/**
 * Where the hand can be seized at first. It lies 41 left of SHOULDER and 140 below, about 146
 * away, while the arm is drawn 100 long.
 */
const HAND = [195, -290] as const;
/**
 * Stands behind the neighbour and takes exactly the curtain's place, so a removed piece uncovers
 * her against a plain wall.
 */
const wall = drawing(() => rect(-WIDTH / 2, -30, WIDTH, HEIGHT, '#fff4e0'), whole);
/**
 * The bone is dragged here; MOUTH is measured by hand from this spot.
 */
const dog = { stands: [150, -500], size: 150 } as const;
/**
 * Where the rag hangs: 66 right of the dog's standing point and 54 above it. Move the dog and this
 * must move too.
 */
const MOUTH = [216, -446] as const;
/**
 * Seven drops, 46 apart from -138 to 138, every second one shifted by 14; the row stays inside the
 * curtain's width.
 */
const wet = drawing(
  () => repeat(7, i => drop(i * 46 - 138, (i % 2) * 14, 12, '#5fb8ff')),
  () => ({ x: -152, y: -20, width: 304, height: 52 }),
);

/**
 * Each piece is a window onto the same full curtain, shifted back so that the picture stays put at
 * -55 whatever the piece. For bu1, y is -360 + 48 / 2 = -336 and the picture sits 281 above that.
 * For bu2, y is -290, so it starts at -314 and overlaps bu1, which ends at -312. The topmost piece
 * reaches 252, where the pole covers the extra 2.
 */
const pieces = PIECES.map((height, i) => {
  const below = PIECES.slice(0, i).reduce((sum, one) => sum + one, 0);
  const y = TOP - HEIGHT + below + (height + SEAM) / 2;
  const middle = TOP - HEIGHT / 2;
  return [
    `bu${i + 1}`,
    window(
      [WIDTH, height + SEAM],
      { [`bu${i + 1}_sp`]: picture(curtain, { at: [0, middle - y], size: [WIDTH, HEIGHT] }) },
      { at: [0, y] },
    ),
  ] as const;
});

/**
 * Keys such as after_1, seen_2, wish_3 and before_10 end in a step's id, so renumbering a step
 * means renaming them. Fan, switch and shower exist twice, as a box to be used and as a hidden
 * after_ picture with the same place and size; move both together. Under vain the outer key is the
 * target and the inner one the thing brought, with else for the remaining cases. The hand has no
 * picture at rest, only the icon while it is carried.
 */
export default sceneScoreScene({
  id: 28922,
  name: '帘子后的美人',
  title: '拉开帘子看美人',
  loses: {},
  levelType: '找茬',
  bar: false,
  view: { at: [0, -120], width: 740 },
  messageAt: [0, 330],
  bubbles: {},
  teller: { 书生: 'man', 小陈: 'man', 小伙: 'boy', 美人: 'woman' },
  vain: {
    buMask: {
      shouji: ['', '书生：手机给我，我来照'],
      naicha: ['', '小陈：别泼，给我喝，我嗓子冒烟了'],
      brought: ['', '书生：这个对帘子没用'],
      else: ['', '书生：我不敢伸手，我是读书人'],
    },
    nan1: {
      naicha: ['', '书生：我喝不下，给右边那位'],
      brought: ['', '书生：我不拿，君子动口不动手'],
      else: ['', '书生：我给她写的诗，够糊一面墙'],
    },
    nan2: {
      shouji: ['', '小陈：我没空拍，给左边那位'],
      brought: ['', '小陈：我不要，别挡着我看'],
      else: ['', '小陈：她一动不动，真有气质'],
    },
    after_10: { nan3: ['', '小伙：你俩天天来，不用上班呀'] },
    gou: { mifeng: ['', '小陈：狗不吃甜的，它要磨牙'] },
    before_10: {
      nan3: {
        shouji: ['', '书生：他睡着呢，手机给我'],
        naicha: ['', '小陈：他睡着呢，奶茶给我'],
      },
    },
  },
  lines: {
    '10001': ['', '书生：帘子后面，准是位美人'],
    seen_2: ['', '书生：露出拖鞋了，美人真随和'],
    seen_4: ['', '小伙：呼，再吵我喊我妈了'],
    seen_5: ['', '小陈：穿睡衣见客，不拿咱当外人'],
    seen_8: ['', '书生：领子遮到脖子，真端庄'],
    seen_9: ['', '小陈：还蒙着脸，怕咱们看晕'],
    wish_3: ['', '小陈：狗也盯着帘子，嘴还闲着'],
    wish_5: ['', '小陈：喊了半天，嗓子冒烟了'],
    wish_6: ['', '书生：黑咕隆咚，就看见个影子'],
    wish_8: ['', '小陈：我离得最近，伸伸手的事'],
    wish_9: ['', '书生：得请一群长翅膀的来抬'],
    wish_10: ['', '小伙：呼，再吵我可自己拉了'],
    win: ['', '美人：我跳个操，谁拆我帘子'],
    win2: ['', '小伙：妈，往门缝塞诗的来了'],
    win3: ['', '书生：那我的诗，您都看了吗'],
    win4: ['', '美人：纸挺硬，卷头发正好'],
  },
  steps: [
    { id: 1, tips: '拖动风扇到帘子', says: ['', '书生：你看，风都替我着急'] },
    { id: 2, tips: '拖动剪刀到帘子', says: ['', '小陈：就修个边，跟理发一样'] },
    { id: 3, tips: '拖动骨头给狗', says: ['', '书生：狗叼走一块，它也急'] },
    { id: 4, tips: '下滑墙上的开关', says: ['', '小陈：电动的呀，我白站半天'] },
    { id: 5, tips: '拖动奶茶给右边的男人', says: ['', '小陈：喝饱了，有劲拉帘子了'], gone: true },
    { id: 6, tips: '拖动手机给左边的男人', says: ['', '书生：放大看看，头上咋鼓个包'] },
    { id: 7, tips: '下滑墙上的喷头', says: ['', '小陈：帘子缩水了，早该洗洗它'] },
    { id: 8, tips: '拖动右边男人的手到帘子', says: ['', '小陈：是帘子先拽我的'] },
    { id: 9, tips: '拖动蜂蜜到帘子', says: ['', '小陈：蜜蜂都来了，一定很香'] },
    { id: 10, tips: '长按睡着的小伙子', says: ['', '小伙：拉个帘子，磨叽半天'] },
  ],
  game: {
    room: picture(backdrop('room')),
    qiang: picture(wall, { at: [0, TOP - HEIGHT / 2], size: [WIDTH, HEIGHT] }),
    nv: figure(neighbour, { at: [0, TOP - HEIGHT + 30] }),
    buMask: group(Object.fromEntries(pieces)),
    after_9: group(
      Object.fromEntries(
        [
          [-120, 120],
          [125, 60],
          [-130, -40],
        ].map(([x, y], i) => [`bee${i}`, picture('icon:honeybee', { at: [x!, y!], size: 56 })]),
      ),
      { hidden },
    ),
    after_1: picture('fan', { stands: [-165, -500], size: 90, hidden }),
    after_4: picture(drawProp('lightSwitch', { on: 1 }), { at: [262, 205], size: 84, hidden }),
    after_7: picture('shower', { at: [-265, 205], size: 96, hidden }),
    gan: picture(
      drawing(() => rect(0, 0, 420, 18, '#b97a4a', 9)),
      { at: [0, TOP], size: [420, 18] },
    ),
    nan1: figure(poet, { at: [-272, -440], scale: 0.9 }),
    nan2: figure(fan, { at: [272, -440], scale: 0.9 }),
    nan3: figure(sleeper, { at: [0, -640], scale: 0.78 }),
    handBody: picture(arm, { at: SHOULDER, size: [26, 100], anchor: [0.5, 0], hidden }),
    gou: picture(drawProp('dog'), dog),
    lan: picture(rag, { at: MOUTH, size: 70, hidden }),
    shui: picture(water, { at: [-160, 130], hidden }),
    shuishi: picture(wet, { at: [0, 0], hidden }),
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
    hand: carried(undefined, { at: HAND, size: [90, 100], inHand: 'icon:raised-hand' }),
  },
});
