// Rain on the night when the ghosts' gate opens, and all that they own is of paper.
// Somebody asks for shelter and wants to pay with real money, which nobody takes.

import { group as moved } from '../../../art/draw.ts';
import { type Drawing, drawIcon, drawing, drawProp, person } from '../../../art/index.ts';
import { backdrop, component, figure, group, picture } from '../../../workshop/kit/index.ts';
import { DOOR, door, doorScene } from './doorCheck.scene.ts';

/**
 * Shorthand for parts that start out of sight and appear after a step or when the door opens.
 */
const hidden = true;
/**
 * The picture's name, for the umbrella shown over the lantern after step 2. `roof` is the same
 * icon as a drawing, which `under` needs in order to measure it and redraw it.
 */
const umbrella = 'icon:umbrella';
const roof = drawIcon('umbrella');
/**
 * The longer side of a drawing's box. `under` compares this side before and after the umbrella is
 * added, to keep the thing itself at the same scale.
 */
const longer = (what: Drawing) => Math.max(what.box().width, what.box().height);
/** A thing of paper, and the same under an umbrella that stands behind it. */
const under = (what: Drawing, size: number) => {
  // The box may start away from zero, so its corner is carried through all the sums below.
  const { x, y, width, height } = what.box();
  const own = roof.box();
  // Makes the umbrella exactly as wide as the thing, whatever size either was drawn at.
  const scale = width / own.width;
  // Puts 60% of the umbrella's height above the thing and leaves the other 40% overlapping it. For
  // a thing and an umbrella that are both 100 by 100 at the origin, the scale is 1 and `top` is
  // -60.
  const top = y - own.height * scale * 0.6;
  // The umbrella comes first in the markup, so the thing is painted over it. Scaling also moves
  // the umbrella's own corner, so `own.x * scale` and `own.y * scale` are taken off to land it on
  // (x, top). The box grows upwards only: in the 100 by 100 example it is 160 high and its bottom
  // edge stays at 100.
  const dry = drawing(
    () => moved(`translate(${x - own.x * scale} ${top - own.y * scale}) scale(${scale})`, roof.svg()) + what.svg(),
    () => ({ x, y: top, width, height: y + height - top }),
  );
  // The size is raised by as much as the longer side grew, or the thing would shrink when its
  // umbrella appears. At size 110 the example gives 110 * 160 / 100 = 176, in which the thing
  // still measures 110. The result is spread into a step, supplying `was`, `size` and `now`
  // together.
  return { was: what, size, now: [dry, (size * longer(dry)) / longer(what)] } as const;
};

/**
 * Her looks come in pairs that change over: wet until step 9 and then holding an umbrella, tangled
 * hair until step 12 and then curly. The dress of step 10 has no counterpart to remove. Each
 * `after_` slot starts hidden, and the steps run 9, 10, 12 through their `after` fields.
 */
const lady = person('ghost', {
  hair: 'none',
  mood: 'sad',
  slots: {
    before_12: { hair: 'tangled', color: 'black' },
    after_12: { hair: 'curly', color: 'black', hidden },
    before_9: { look: 'wet' },
    after_9: { icon: 'umbrella', at: 'handLeft', size: 150, grip: [0.5, 0.95], hidden },
    after_10: { wear: 'princess', color: 'white', hidden },
  },
  acts: {
    animation: 'float',
    at_9: { motion: 'float', mood: 'worried' },
    at_10: { motion: 'float', mood: 'happy' },
    at_12: { motion: 'float', mood: 'smug' },
    at_win: { motion: 'float', mood: 'shocked' },
    at_win2: { motion: 'no', mood: 'shy' },
    at_win3: { motion: 'float', mood: 'happy' },
    at_lose: { motion: 'float', mood: 'cry' },
  },
});
/**
 * The hat and talisman belong to no step and stay on throughout. The umbrella and lantern use
 * different hands because both are held once step 14 is done.
 */
const hopper = person('undead', {
  slots: {
    hat: { look: 'officialHat' },
    talisman: { look: 'talisman' },
    after_13: { icon: 'umbrella', at: 'handRight', size: 140, grip: [0.5, 0.95], hidden },
    after_14: { icon: 'red-paper-lantern', at: 'handLeft', size: 110, hidden },
  },
  acts: {
    at_13: { motion: 'still', mood: 'scared' },
    at_14: { motion: 'still', mood: 'happy' },
    at_lose: 'hop',
  },
});
/**
 * The banknotes are hidden until `at_win` names them in `shows`, so he comes in empty-handed. In
 * `at_lose2` he runs in side view while `goes` moves him from x 235 to 640 at the same height,
 * past the view's right edge at 355.
 */
const walker = person('clerk', {
  mood: 'cold',
  slots: { shi: { look: 'wet' }, qian: { icon: 'draw:banknotes', at: 'handRight', size: 90, hidden } },
  acts: {
    at_come: { motion: 'run', mood: 'cold' },
    at_win: { motion: 'give', mood: 'happy', shows: ['qian'] },
    at_lose: { motion: 'still', mood: 'shocked' },
    at_lose2: { motion: 'run', mood: 'scared', view: 'side' },
  },
});
/** They sit round him and are afraid. */
const afraid = { mood: 'scared', acts: { animation: 'scared' } } as const;
/**
 * The ghost's finished look from steps 10 and 12, repeated because the `win3` page builds a new
 * figure that has none of the slots of `lady`.
 */
const dried = { hair: 'curly', wears: 'princess', color: 'white' } as const;
/**
 * The storyteller of `win3` is the same kind of person as `walker`, now without the wet look.
 */
const teller = person('clerk', { mood: 'evil', acts: { animation: { motion: 'talk', mood: 'evil' } } });
/**
 * Makes one patch of rain. The same four places are used in `before_4` and `after_open`, so the
 * rain that stops at step 4 returns where it was when the door opens; move a patch in both groups.
 */
const rain = (x: number, y: number) =>
  picture('rain', { at: [x, y], size: 230, opacity: 130, has: [component('NodeAnimation', { size: 16, seconds: 1 })] });

/**
 * Sixteen umbrellas serve 18 steps, as 12 takes the hair dryer and 14 the lantern. Step 2's
 * lantern and `denglong` share place, size and icon, so the change to a draggable one isn't seen;
 * its umbrella sits in `before_14` and goes when the lantern is given away. Steps 2 and 3 don't
 * use `under`, because they uncover something: the lantern and the dragon of step 4. The phone
 * likewise waits behind step 13.
 */
export default doorScene({
  id: 28876,
  name: '雨夜鬼门开',
  title: '给纸东西打好伞再开鬼门',
  levelType: '动脑',
  view: { at: [-20, -90], width: 750 },
  bubbles: {
    talk1: { at: [-85, 25], who: 'mainSk' },
    talk2: { at: [235, 45], who: 'guest', tail: 'right' },
    talk3: { at: [75, 5], who: 'jiangshi', tail: 'right' },
    talk4: { at: [0, 60], who: 'ren' },
    talk5: { at: [-220, 40], who: 'gui' },
  },
  lines: {
    start: ['talk1', '鬼门一年开一回，偏偏下雨'],
    start2: ['talk1', '我全部家当都是纸糊的呀'],
    no_9: ['talk1', '我自己还淋着呢'],
    no_10: ['talk1', '先把裙子撑起来，再弄头发'],
    no_13: ['talk3', '先给伞，符一湿我就得蹦'],
    not_18: ['talk1', '先别开，还没收拾好呢'],
    win: ['talk2', '老板，躲个雨行吗，我付钱'],
    win2: ['talk1', '真钱呀，这花不出去，讲个故事抵吧'],
    win3: ['talk4', '从前有个人，出门没带伞'],
    win4: ['talk5', '别讲了，我怕'],
    nearly: ['talk2', '老板，就差一点，我看着都冷'],
    lose: ['talk2', '老板，你家东西泡软了'],
    lose2: ['talk2', '妈呀，老板是飘着的'],
  },
  tray: { what: 'icon:closed-umbrella', count: 16, size: 88 },
  room: {
    street: picture(backdrop('ancientStreet', 'moonless')),
    men: door('palaceGate'),
  },
  openers: {
    guimen: {
      by: 'double',
      was: 'wardrobe',
      now: drawProp('wardrobe', { open: 1 }),
      stands: [-285, -235],
      scale: 0.62,
      says: '柜门一开，里面还有个插电的',
    },
  },
  things: {
    chuifengji: { what: 'hairDryer', at: [-285, -120], size: 90, behind: 'guimen' },
    denglong: { what: 'icon:red-paper-lantern', at: [30, 290], size: 100, behind: 2 },
  },
  goes: { lose2: { guest: [640, -420] } },
  pages: {
    win3: {
      ye: picture(backdrop('room', 'creepy')),
      gui: figure(person('ghost', { ...dried, ...afraid }), { at: [-220, -380], scale: 0.8 }),
      jiang: figure(person('undead', afraid), { at: [220, -380], scale: 0.8 }),
      ren: figure(teller, { at: [0, -400], scale: 0.9 }),
      lazhu: picture(drawProp('waxCandle', { on: 1 }), { at: [0, -440], size: 60 }),
    },
  },
  scene: {
    jiangshi: figure(hopper, { at: [75, -400], scale: 0.74 }),
    mainSk: figure(lady, { at: [-85, -400], scale: 0.8 }),
    before_14: group({ after_2: picture(umbrella, { at: [30, 345], size: 84, hidden }) }),
    guest: figure(walker, { at: [235, -420], scale: 0.82, hidden }),
    before_4: group({ a: rain(-250, 270), b: rain(-40, 300), c: rain(130, 250), d: rain(-150, 90) }),
    // The dragon has rested.
    after_open: group({ e: rain(-250, 270), f: rain(-40, 300), g: rain(130, 250), h: rain(-150, 90) }, { hidden }),
  },
  steps: [
    {
      id: 1,
      tips: '拖动伞到纸马',
      says: '纸马淋湿了，越跑越稀',
      on: [-290, 26],
      ...under(drawIcon('carousel-horse'), 110),
    },
    {
      id: 2,
      tips: '拖动伞到纸灯笼',
      says: '灯笼不怕黑，就怕水',
      at: [30, 290],
      size: 100,
      was: 'icon:red-paper-lantern',
    },
    {
      id: 3,
      tips: '拖动伞到乌云',
      says: '捅开了，龙王躲在里面',
      at: [-250, 300],
      size: 150,
      was: 'icon:cloud-with-lightning-and-rain',
    },
    {
      id: 4,
      tips: '拖动伞给乌云里的龙王',
      says: '雨停了，他说就歇一会',
      at: [-250, 300],
      ...under(drawIcon('dragon-face'), 130),
      behind: 3,
    },
    {
      id: 5,
      tips: '拖动伞到纸车',
      says: '纸车不怕堵，就怕洗',
      on: [-310, -455],
      ...under(drawIcon('automobile'), 120),
    },
    {
      id: 6,
      tips: '拖动伞到纸别墅',
      says: '别墅八百平，一滴水就塌',
      on: [250, 120],
      ...under(drawIcon('house-with-garden'), 110),
    },
    {
      id: 7,
      tips: '拖动伞到纸飞机',
      says: '私人飞机，孙子折的',
      at: [-90, 310],
      ...under(drawIcon('airplane'), 100),
    },
    {
      id: 8,
      tips: '拖动伞到纸钱',
      says: '一亿一张，湿了就找不开',
      on: [-195, -455],
      ...under(drawProp('paperMoney'), 90),
    },
    { id: 9, tips: '拖动伞给女鬼', says: '总算不漏了，裙子还塌着', area: [140, 320, { at: [-85, -190] }] },
    {
      id: 10,
      tips: '再拖动一把伞给女鬼',
      says: '伞当裙撑，公主裙有了',
      area: [140, 320, { at: [-85, -200] }],
      after: 9,
    },
    {
      id: 11,
      tips: '拖动伞到纸丫鬟',
      says: '丫鬟是纸人，哭都不敢哭',
      on: [-5, -455],
      ...under(drawProp('ragDoll'), 100),
    },
    {
      id: 12,
      tips: '双击打开柜子，|拖动吹风机给女鬼',
      says: '头发一吹，气色比活着还好',
      area: [150, 260, { at: [-85, -150] }],
      takes: 'chuifengji',
      after: 10,
    },
    {
      id: 13,
      tips: '拖动伞给脑门贴符的官',
      says: ['talk3', '谢谢，我还有点怕黑'],
      area: [120, 230, { at: [75, -200] }],
    },
    {
      id: 14,
      tips: '拖动灯笼给脑门贴符的官',
      says: ['talk3', '亮了，能看见自己的符了'],
      area: [130, 240, { at: [75, -200] }],
      takes: 'denglong',
      after: 13,
    },
    {
      id: 15,
      tips: '拖动伞到官爷的纸手机',
      says: ['talk3', '手机防水，因为它没电'],
      on: [100, -455],
      ...under(drawProp('phone'), 80),
      behind: 13,
    },
    {
      id: 16,
      tips: '拖动伞到纸狗',
      says: '纸狗看门，风一吹就追出去',
      on: [200, -455],
      ...under(drawIcon('dog'), 90),
    },
    {
      id: 17,
      tips: '拖动伞到纸电视',
      says: '电视也是画的，就一个台',
      on: [320, -455],
      ...under(drawProp('television', { on: 1 }), 100),
    },
    { id: 18, tips: '最后拖动伞到鬼门', area: DOOR },
  ],
});
