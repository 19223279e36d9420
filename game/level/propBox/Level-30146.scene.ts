// A pole falls from a window onto a gentleman with two servants, and he
// takes it for love. So he does with all that follows. The pole isn't hers.

import { line, rect } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { backdrop, component, figure, group, onShelf, picture } from '../../../workshop/kit/index.ts';
import { propBoxScene } from './propBox.scene.ts';

/**
 * Named like the property it fills, for the shorthand in slots and pictures.
 */
const hidden = true;
/**
 * Height at which the two servants stand. The others are placed relative to it: the master 20
 * lower, the neighbour 15 lower and the fallen pole 12 lower, which puts them slightly nearer to
 * the viewer. A change here moves the whole street scene together.
 */
const GROUND = -425;

/** Upstairs, with the window that everything falls out of. */
const upstairs = drawing(
  () =>
    rect(20, 20, 330, 330, '#f0d3ac') +
    rect(0, 0, 370, 36, '#7b8ea8', 10) +
    rect(75, 62, 220, 262, '#6a4a5c', 8) +
    rect(36, 62, 40, 262, '#b5563f', 6) +
    rect(294, 62, 40, 262, '#b5563f', 6),
  () => ({ x: 0, y: 0, width: 370, height: 350 }),
);

/**
 * A bamboo pole with four joints. The second function gives its bounds, which have to include the
 * thickness of the stroke: half of 22 sticks out at either end, so 300 becomes 322 starting at
 * -11. The joints reach from -2 to 22 and set the height of 24. Change the stroke or the joints
 * and the bounds must follow, or the picture is measured wrongly.
 */
const pole = drawing(
  () => line('0,10 300,10', '#b7bd62', 22) + [60, 130, 200, 262].map(x => rect(x, -2, 6, 24, '#8f9644', 3)).join(''),
  () => ({ x: -11, y: -2, width: 322, height: 24 }),
);

/**
 * Slots and acts work in pairs here. The stick and the handkerchief start hidden, and while_2 and
 * while_3 show them as he receives them; after_10 makes him wet once the basin has been emptied
 * over him. The fan's slot has the name of the thing shanzi, which is worn and lies over his hand,
 * so the player can pull it from him. The numbers are step ids and change with them.
 */
const gentleman = person('scholar', {
  color: 'wine',
  mood: 'love',
  slots: {
    shanzi: { icon: 'folding-hand-fan', at: 'handRight', size: 100 },
    plaster: { look: 'plaster' },
    holds_2: { icon: 'draw:stick', at: 'handLeft', size: 110, hidden },
    holds_3: { icon: 'draw:handkerchief', at: 'handLeft', size: 90, hidden },
    after_10: { look: 'wet', hidden },
  },
  acts: {
    animation: { motion: 'idle', mood: 'love' },
    while: { motion: 'nod', mood: 'love' },
    while_2: { motion: 'nod', mood: 'love', shows: ['holds_2'] },
    while_3: { motion: 'dance', mood: 'joy', shows: ['holds_3'] },
    at_lose: { motion: 'faint', mood: 'sick' },
    at_win: { motion: 'bow', mood: 'love' },
  },
});
/**
 * Drawn twice, in the view and in the game, at the same place and scale. Her hairpin is a slot
 * named like the thing fazan, which is marked as worn; dx moves it to the side of her head, and
 * the thing's own position of [150, 298] has to match where it shows. In while_3 she blows the
 * kiss that the master makes of her handkerchief.
 */
const lady = person('consort', {
  mood: 'angry',
  slots: {
    fazan: { icon: 'draw:hairpin', at: 'head', size: 90, dx: 50 },
  },
  acts: {
    animation: { motion: 'argue', mood: 'angry' },
    while: { motion: 'throw', mood: 'angry' },
    while_3: { motion: 'kiss', mood: 'disgusted' },
    at_lose: { motion: 'coverEyes', mood: 'cry' },
  },
});
/**
 * Both servants are built with the full set of acts, although each step affects one of them; the
 * function below takes away what doesn't concern the other. Walking and the scared run at the win
 * stay with both, as the win sends them to x = -700 and 700, far outside a view 740 wide.
 */
const servant = (color: 'teal' | 'brown') =>
  person('eunuch', {
    color,
    mood: 'bored',
    acts: {
      walk: { motion: 'walk', mood: 'bored' },
      while_1: { motion: 'bow', mood: 'sick' },
      while_7: { motion: 'coverEyes', mood: 'disgusted' },
      while_8: { motion: 'shake', mood: 'sick' },
      at_win: { motion: 'run', mood: 'scared' },
    },
  });
/**
 * Keeps a servant from acting out what happens to his fellow. Names that begin with while_ survive
 * if they are listed in deeds, and other names pass untouched. For the left servant with
 * 'while_7', the list walk, while_1, while_7, while_8, at_win shrinks to walk, while_7, at_win.
 * The figure is copied by the spread, so the one passed in keeps its animations. The cast is
 * needed because Object.fromEntries forgets the exact type.
 */
const only = (who: ReturnType<typeof servant>, ...deeds: readonly string[]) =>
  ({
    ...who,
    animations: Object.fromEntries(
      Object.entries(who.animations).filter(([name]) => !/^while_/.test(name) || deeds.includes(name)),
    ),
  }) as typeof who;
/**
 * Owner of the shoes. She is hidden in the game under the name while_5, so she belongs to step 5
 * alone, and the bubble talk3 points at that same name for her question about who took them.
 */
const neighbour = person('oldWoman', {
  wears: 'scholar',
  color: 'purple',
  mood: 'shy',
  acts: { animation: { motion: 'wave', mood: 'love' } },
});
/** His dream of a thing that falls on him. */
const dream = (what: Parameters<typeof picture>[0]) =>
  group(
    {
      cloud: picture('icon:thought-balloon', { size: 190, scale: [-1, 1] }),
      thing: picture(what, {
        at: [0, 18],
        size: 84,
        has: [component('NodeAnimation', { motion: 'swing', size: 20, seconds: 0.6 })],
      }),
      heart: picture('icon:red-heart', { at: [48, 44], size: 34 }),
    },
    { at: [-215, 75], hidden },
  );
/**
 * Built on the same old woman as the neighbour, dressed for the wedding on the page win2. That is
 * the joke of the ending: the groom stands there shocked, with the veil in his hand and the pole
 * beside her.
 */
const bride = person('oldWoman', { wears: 'palace', color: 'red', mood: 'joy' });

/**
 * Things without an onto go to the master; steps 1, 7 and 8 name a servant. The beans serve step 1
 * and the trap of step 11, so the target decides. The handkerchief, second pole and socks wait
 * behind openers, and their places have to stay close to them. The view has its own copy of
 * street, house, lady and fence: move one in the game and the view keeps the old place. The fence
 * follows the lady in both lists so that it covers her lower half. The dreams while_2, while_4,
 * while_6 and while_9 bear the ids of their steps.
 */
export default propBoxScene({
  id: 30146,
  name: '窗下掉竹竿',
  title: '赶走窗下的主仆三人',
  levelType: '搞笑',
  counts: true,
  view: {
    at: [0, 100],
    width: 740,
    of: {
      street: picture(backdrop('ancientStreet')),
      upstairs: picture(upstairs, { at: [190, 218], size: [370, 350] }),
      lady: figure(lady, { at: [190, 62], scale: 0.45 }),
      sill: picture('fence', { at: [190, 70], size: [290, 70] }),
      man: figure(gentleman, { at: [-190, -350], scale: 0.9 }),
    },
  },
  bubbles: {
    talk1: { at: [0, -10], who: 'mainRole' },
    talk2: { at: [118, 215], tail: 'right', who: 'ladySk' },
    talk3: { at: [125, -120], who: 'while_5' },
    talk4: { at: [-235, -75], who: 'zuoSk' },
    talk6: { at: [235, -75], who: 'youSk', tail: 'right' },
    talk5: { at: [-120, 130], who: 'groom' },
  },
  lines: {
    start: ['talk1', '姑娘，你的竹竿砸中我了，缘分'],
    start2: ['talk2', '不是我的，带上你的人快走'],
    start3: ['talk1', '我要是哪儿疼，可就住下了'],
    lose: ['talk1', '肚子疼，我走不动了，得住你家'],
    lose2: ['talk2', '完了，这下得养他一辈子'],
    win: ['talk1', '人都吓跑了，就剩咱俩，我来提亲'],
    win2: ['talk5', '掀了盖头才知道，竹竿是王婆的'],
    wish_4: ['talk1', '好热，谁拿扇子给我一下'],
    wish_7: ['talk4', '老爷，楼上飘下来一股脚味，我晕'],
    wish_9: ['talk2', '气得我头疼，头上什么东西扎我'],
    wish_1: ['talk6', '老爷，我三天没上茅房了'],
    wish_2: ['talk1', '我就想要个伴，一辈子的那种'],
    wish_3: ['talk1', '一见姑娘，嘴就合不上，擦都没空擦'],
    wish_5: ['talk2', '楼下王婆晒的鞋，比船还大'],
    wish_6: ['talk1', '好事成双，竹竿哪有单着的'],
    wish_8: ['talk6', '我不怕脚臭，就怕豆子发霉'],
    wish_10: ['talk1', '我心里呀，烧着一团火'],
  },
  vain: {
    ladySk: { badou: ['talk2', '这个扔下去，他当喜糖吃'], brought: ['talk2', '别给我，往下扔'] },
    zuoSk: {
      doufu: ['talk4', '臭豆腐呀，我能吃三碗，他不行'],
      badou: ['talk4', '我早上刚去过，旁边那位没有'],
      brought: ['talk4', '我哪敢接，姑娘是扔给老爷的'],
    },
    youSk: {
      wazi: ['talk6', '脚臭算啥，我天天给老爷洗袜子'],
      badou: ['talk6', '老爷见啥都当喜糖，快收好'],
      brought: ['talk6', '我哪敢接，姑娘是扔给老爷的'],
    },
    mainRole: { wazi: ['talk1', '体香呀，给鼻子灵的也闻闻'], doufu: ['talk1', '我爱吃这个，越吃越不想走'] },
    before_7: { zuoSk: ['talk4', '我鼻子灵，楼上那双脚我都闻见了'] },
    diao: ['talk1', '这根是信物，谁也不许动'],
    brought: ['talk1', '我哪也不去，就站这等姑娘扔'],
  },
  openers: {
    chouti: { by: 'tap', was: 'chest', at: [90, 115], size: 80, says: ['talk2', '手帕在里面，谁要谁拿'] },
    gan: { by: 'tap', was: 'clothesRack', stands: [-250, 142], size: 150, says: ['talk2', '晾衣竿还有一根'] },
    qunzi: { by: 'tap', was: [160, 100], at: [232, 108], says: ['talk2', '站一天了，谁鼻子灵给谁'] },
  },
  things: {
    shoupa: { what: 'handkerchief', at: [90, 115], size: 84, behind: 'chouti' },
    zhugan: { what: pole, at: [-250, 160], size: 150, behind: 'gan' },
    wazi: { what: 'icon:socks', at: [250, 110], size: 84, behind: 'qunzi' },
    shanzi: { what: 'icon:folding-hand-fan', at: [84, -225], size: 140, worn: true },
    fazan: { what: 'hairpin', at: [150, 298], size: 84, worn: true },
  },
  steps: [
    {
      id: 1,
      tips: '拖动巴豆给右边的仆人',
      takes: 'badou',
      onto: 'youSk',
      says: ['talk6', '老爷，茅房在哪边'],
      next: ['talk1', '他急着替我们看新房'],
    },
    { id: 2, tips: '拖动木棍给老爷', takes: 'mugun', says: '木棍，一辈子的棍', next: ['talk1', '我是说，一辈子的伴'] },
    {
      id: 3,
      tips: '点击窗边的箱子，|拖动手帕给老爷',
      takes: 'shoupa',
      says: ['talk2', '擦擦嘴，恶心'],
      next: ['talk1', '她亲我了，隔着手帕'],
    },
    {
      id: 4,
      tips: '拖动老爷手里的扇子给老爷',
      takes: 'shanzi',
      area: [190, 170, { at: [0, -130] }],
      says: '用我的扇子打我，不见外',
      next: ['talk1', '这就算一家人了'],
    },
    {
      id: 5,
      tips: '拖动绣花鞋给老爷',
      takes: 'xie',
      says: '这鞋，四十三码，稳重',
      next: ['talk3', '我的鞋，谁拿我的鞋'],
    },
    {
      id: 6,
      tips: '点击晾衣架，|拖动竹竿给老爷',
      takes: 'zhugan',
      says: '又一根，好事成双',
      next: ['talk1', '再来八根，能搭个喜棚'],
    },
    {
      id: 7,
      tips: '点击女人的裙子，|拖动袜子给左边的仆人',
      takes: 'wazi',
      onto: 'zuoSk',
      says: ['talk4', '这味，我想我娘了'],
      next: ['talk1', '闻见没，那叫体香'],
    },
    {
      id: 8,
      tips: '拖动臭豆腐给右边的仆人',
      takes: 'doufu',
      onto: 'youSk',
      says: ['talk6', '老爷，这味比茅房还冲'],
      next: ['talk1', '开席了，先上的小菜'],
    },
    {
      id: 9,
      tips: '拖动女人头上的发簪给老爷',
      takes: 'fazan',
      says: '簪子都给了，这是定情',
      next: ['talk2', '那是戳你的'],
    },
    {
      id: 10,
      tips: '拖动水盆给老爷',
      takes: 'shuipen',
      says: '泼出来的水，嫁出来的姑娘',
      next: ['talk1', '聘礼我明天送来'],
    },
    { id: 11, takes: 'badou', trap: '您已游戏失败，不能拖动巴豆给老爷', says: '甜的，是喜糖' },
  ],
  goes: {
    lose: { mainRole: [0, GROUND + 45] }, // all of him lies in the picture
    win: { zuoSk: [-700, GROUND], youSk: [700, GROUND] },
  },
  pages: {
    win2: {
      hall: picture(backdrop('wedding', 'evening')),
      groom: figure(
        person('scholar', {
          color: 'red',
          mood: 'shocked',
          slots: { veil: { icon: 'draw:redVeil', at: 'handRight', size: 110 } },
        }),
        { at: [-120, -340], scale: 0.95 },
      ),
      bride: figure(bride, { at: [130, -340], scale: 0.95 }),
      pole: picture(pole, { at: [285, -180], size: 320, angle: 85 }),
    },
  },
  room: {
    street: picture(backdrop('ancientStreet')),
    upstairs: picture(upstairs, { at: [190, 218], size: [370, 350] }),
  },
  game: {
    ladySk: figure(lady, { at: [190, 62], scale: 0.45 }),
    before_qunzi: picture('stink', { at: [272, 128], size: 84, has: [component('NodeAnimation')] }),
    sill: picture('fence', { at: [190, 70], size: [290, 70] }),
    zuoSk: figure(only(servant('teal'), 'while_7'), { at: [-235, GROUND], scale: 0.78 }),
    youSk: figure(only(servant('brown'), 'while_1', 'while_8'), { at: [235, GROUND], scale: 0.78 }),
    diao: picture(pole, { at: [-120, GROUND - 12], size: 230, angle: -4 }), // what has hit him
    mainRole: figure(gentleman, {
      at: [0, GROUND - 20],
      scale: 0.9,
      has: [component('NodeAnimation', { motion: 'beat' })],
    }),
    while_2: dream('stick'),
    while_4: dream('icon:folding-hand-fan'),
    while_6: dream(pole),
    while_9: dream('hairpin'),
    while_5: figure(neighbour, { at: [125, GROUND - 15], scale: 0.72, hidden }),
    list: onShelf({
      badou: ['icon:beans', '巴豆'],
      mugun: ['stick', '木棍'],
      xie: ['clothShoes', '绣花鞋'],
      doufu: [drawProp('tofu', { over: 'stink' }), '臭豆腐'],
      shuipen: [drawProp('basin', { full: 1 }), '水盆'],
    }),
  },
});
