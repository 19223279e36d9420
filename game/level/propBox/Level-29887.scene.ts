// The boss fires whoever has a pet at work, and a clerk's cockroach has got out. While he looks elsewhere, it walks
// home. He has a mouse himself. Whatever the boss looks at, he doesn't see the cockroach. Money makes him suspicious.

import { line, repeat } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { backdrop, figure, group, picture } from '../../../workshop/kit/index.ts';
import { propBoxScene } from './propBox.scene.ts';

/**
 * Shorthand for slots and pictures that an act or a later moment brings out.
 */
const hidden = true;
/**
 * Height of the five things that lie in the open. The dryer is not among them: it waits higher up,
 * behind the drawer.
 */
const ROW = -560;
/**
 * Leaves `hidden` out, because the steps hand its result straight to `has`, where the thing is
 * meant to be seen. The slots of the boss and the clerk spread it and add `hidden` themselves.
 */
const held = (icon: string, size = 100) => ({ icon, at: 'handRight', size }) as const;
/**
 * Has no position of its own: the group xiaoqiang around it is what moves, and the picture rides
 * along.
 */
const roach = picture('icon:cockroach', { size: 78 });
/** All that is left of it looks out of a mouth. */
const LEGS = drawing(
  () => repeat(3, i => line(`${8 + i * 14},0 ${14 + i * 16},16 ${6 + i * 18},30`, '#7a3b22', 5)),
  () => ({ x: 0, y: -3, width: 52, height: 36 }),
);
/** Where it is after each step, on its way to the clerk. */
const PATH = [300, 245, 190, 135, 80, 25, -30, -85, -140] as const;
/**
 * On the clerk himself, who stands at x -230. PATH ends on the floor beside him at -140, and this
 * last move lifts it from -440 to -300. Both endings use it: the win, where he then holds it in
 * his hand, and step 10, the trap, after which it is in his mouth.
 */
const HOME = [-215, -300] as const;

/**
 * The extra slots stay hidden until an act names them. The messy hair is a second head of hair, so
 * step 7 has to show it and hide `hair` in the same act, or he would wear both. The mouse comes
 * into his hand at win2, the moment up to which pao keeps its own mouse, so there are not two of
 * them.
 */
const boss = person('boss', {
  mood: 'angry',
  slots: {
    mouse: { icon: 'mouse', at: 'handRight', size: 90, hidden },
    messy: { hair: 'messy', color: 'black', hidden },
    money: { ...held('money-bag'), hidden },
  },
  acts: {
    animation: { motion: 'lookAround', mood: 'angry' },
    at_lose: { motion: 'still', mood: 'angry', shows: ['money'] },
    at_lose2: { motion: 'still', mood: 'disgusted', shows: ['money'] },
    at_win2: { motion: 'give', mood: 'shy', shows: ['mouse'] },
  },
});
/**
 * He has while_4 and while_7 because those two steps hand their thing to him, not to the boss; the
 * `acts` in the steps are still the boss's reaction. The loss is built up in two slots: first the
 * puffy cheeks, then the legs, which dx and dy shift from the face to where the mouth is. Change
 * the look of the cheeks and that shift needs another look too.
 */
const clerk = person('clerk', {
  mood: 'scared',
  slots: {
    mic: { ...held('microphone', 80), hidden },
    dryer: { ...held('draw:hairDryer'), hidden },
    after_lose: { look: 'puffyCheeks', hidden },
    after_lose2: { icon: LEGS, at: 'face', size: 40, dx: -8, dy: 49, hidden },
    after_win: { icon: 'cockroach', at: 'handRight', size: 80, hidden },
  },
  acts: {
    animation: { motion: 'idle', mood: 'worried' },
    while_4: { motion: 'shout', mood: 'joy', shows: ['mic'] },
    while_7: { motion: 'laugh', mood: 'evil', shows: ['dryer'] },
    at_lose: { motion: 'eat', mood: 'disgusted' },
    at_win: { motion: 'hugSelf', mood: 'love' },
    at_win3: { motion: 'still', mood: 'shocked' },
  },
});

/**
 * Steps 1 to 9 are needed to win and 10 is the trap, so PATH has nine stops. The keys in `goes`
 * are built from the index plus one: count_1 sends xiaoqiang to x 300, count_9 to -140. They go by
 * how many steps are done, whichever came first, while the plain key 9 belongs to the step with
 * the mouse and sends pao across the room. One more useful step needs one more stop, or the
 * cockroach stands still for it. Step 7 also depends on chouti, which hides the dryer until it is
 * pulled down.
 */
export default propBoxScene({
  id: 29887,
  name: '老板你冷静',
  title: '别让总裁看见蟑螂',
  levelType: '搞笑',
  counts: 'bar',
  view: { at: [0, -100], width: 740 },
  bubbles: {
    talk1: { at: [190, 115], who: 'mainRole', tail: 'right' },
    talk2: { at: [-200, 105], who: 'yuangong' },
  },
  lines: {
    start: ['talk1', '谁带宠物上班，当场开除'],
    start2: ['talk2', '坏了，我养的小强还在外面'],
    start3: ['talk1', '谁突然有钱了，我第一个查'],
    lose: ['talk2', '没养呀，我嘴里是瓜子'],
    lose2: ['talk1', '你这瓜子，怎么还有腿'],
    win: ['talk2', '小强，你可算回家了'],
    win2: ['talk1', '小声点，刚才那只老鼠是我的'],
    win3: ['talk2', '那咱俩，谁开除谁'],
    wish_5: ['talk2', '今天谁迟到了'],
    wish_8: ['talk2', '得让他眼前一亮'],
    wish_9: ['talk2', '总裁老摸裤兜，像丢了啥会叫的'],
    wish_1: ['talk2', '他最想知道，谁在背后骂他'],
    wish_2: ['talk2', '他逢人就说，自己有品位'],
    wish_3: ['talk2', '他一天看八回行情'],
    wish_4: ['talk2', '我年会一唱歌，保安就来了'],
    wish_6: ['talk1', '训了一上午，嗓子冒烟'],
    wish_7: ['talk2', '他那发型，一根都不许乱'],
  },
  vain: {
    xiaoqiang: ['talk2', '别动它，它自己认得路'],
    mainRole: {
      huatong: ['talk1', '我唱歌？你们得交票钱'],
      chuifeng: ['talk1', '拿远点，我头发刚定好型'],
      else: ['talk1', '我眼睛尖着呢，谁也别想藏'],
    },
    yuangong: {
      shouji: ['talk2', '群里骂人的就是我，给他看'],
      hua: ['talk2', '我没品位，给说有的那个'],
      laoshu: ['talk2', '不是我的，谁兜里丢的给谁'],
      qian: ['talk2', '我要有钱，还用上班'],
      brought: ['talk2', '别给我，快让他看别处'],
      else: ['talk2', '我脸上没字，快让总裁看别处'],
    },
    brought: ['talk2', '放这儿，他还是看得见'],
  },
  openers: {
    chouti: { by: 'down', was: 'nightstand', now: drawProp('nightstand', { open: 1 }), stands: [12, -245], size: 130 },
  },
  things: {
    shouji: { what: 'phone', at: [-310, ROW], size: 90 },
    hua: { what: 'scrollPainting', at: [-190, ROW], size: 105 },
    huatong: { what: 'icon:microphone', at: [-65, ROW], size: 90 },
    laoshu: { what: 'icon:mouse', at: [60, ROW], size: 90 },
    qian: { what: 'icon:money-bag', at: [190, ROW], size: 95 },
    chuifeng: { what: 'hairDryer', at: [12, -180], size: 80, behind: 'chouti' },
  },
  steps: [
    {
      id: 1,
      tips: '拖动手机给总裁',
      takes: 'shouji',
      says: '员工群在骂我？我看看',
      acts: ['shocked', 'carry'],
      has: held('mobile-phone', 90),
      next: '您往上翻，翻到去年',
    },
    {
      id: 2,
      tips: '拖动画给总裁',
      takes: 'hua',
      says: '这画好，山比咱们业绩高',
      acts: ['joy', 'carry'],
      has: held('draw:scrollPainting', 120),
      next: '您再数数，山上几棵树',
    },
    {
      id: 3,
      tips: '点击电视',
      by: 'tap',
      at: [-280, 146],
      size: 150,
      was: 'television',
      now: 'television',
      gets: ['icon:chart-increasing', 70],
      says: '涨了涨了，都别说话',
      acts: ['joy', 'clap'],
      next: '那是气温',
    },
    {
      id: 4,
      tips: '拖动话筒给员工',
      takes: 'huatong',
      onto: 'yuangong',
      says: '别唱了，我脑袋要裂了',
      acts: ['dizzy', 'coverEars'],
      next: '下一首，小强之歌',
    },
    {
      id: 5,
      tips: '双击打卡机',
      by: 'double',
      at: [110, 146],
      size: 90,
      was: 'icon:timer-clock',
      now: 'icon:timer-clock',
      says: '迟到一分钟扣五十，我几点来的',
      acts: ['shocked', 'push'],
      next: '您迟到了，扣您自己钱',
    },
    {
      id: 6,
      tips: '下滑茶壶',
      by: 'down',
      at: [300, 142],
      size: 90,
      was: 'icon:teapot',
      now: 'icon:teapot',
      says: '这茶有点淡，放茶叶没',
      acts: ['happy', 'drink'],
      has: held('hot-beverage'),
      next: '放了，上个月放的',
    },
    {
      id: 7,
      tips: '下滑抽屉，|拖动吹风筒给员工',
      takes: 'chuifeng',
      onto: 'yuangong',
      says: '哪来的风，我发型乱了',
      acts: { motion: 'still', mood: 'worried', shows: ['messy'], hides: ['hair'] },
      next: '您别回头，一回头更乱',
    },
    {
      id: 8,
      tips: '长按台灯',
      by: 'hold',
      on: [-108, -240],
      size: 150,
      was: 'lamp',
      now: drawProp('lamp', { on: 1 }),
      says: '太亮了，我啥也看不见',
      acts: ['dizzy', 'scared'],
      next: '看不见就对了',
    },
    {
      id: 9,
      tips: '拖动老鼠给总裁',
      takes: 'laoshu',
      says: '妈呀，它怎么跑出来了',
      acts: ['shocked', 'scared'],
      next: '这个真不是我养的',
    },
    {
      id: 10,
      takes: 'qian',
      trap: '您已游戏失败，不要拖动钱给总裁',
      says: '你哪来的钱，背着我养啥了',
      acts: ['angry', 'stomp'],
      has: held('money-bag'),
    },
  ],
  goes: {
    ...Object.fromEntries(PATH.map((x, i) => [`count_${i + 1}`, { xiaoqiang: [x, -440] }])),
    9: { pao: [-330, -420] },
    10: { xiaoqiang: HOME },
    win: { xiaoqiang: HOME },
  },
  room: { office: picture(backdrop('office')) },
  game: {
    yuangong: figure(clerk, { at: [-230, -440], scale: 1 }),
    mainRole: figure(boss, { at: [210, -440], scale: 1.04 }),
    xiaoqiang: group({ before_lose: group({ before_win: roach }) }, { at: [345, -440] }),
    pao: group(
      { after_9: group({ before_win2: picture('icon:mouse', { size: 84 }) }, { hidden }) },
      { at: [180, -420] },
    ),
  },
});
