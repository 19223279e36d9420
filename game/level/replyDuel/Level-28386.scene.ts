// It is six, and nobody dares to leave before the boss. One keeps him at the window
// while the others steal away behind his back. He has waited for them to go.
// He turns round for fun and for money, and never for a bill.

import { dot, rect } from '../../../art/draw.ts';
import { drawing, drawProp, person, type RoleName } from '../../../art/index.ts';
import {
  backdrop,
  carried,
  conversation,
  cover,
  figure,
  group,
  picture,
  touched,
} from '../../../workshop/kit/index.ts';
import { quarrelBars } from './replyDuel.scene.ts';

/**
 * Marks what the level brings out itself: `visitorComes` activates a colleague just as he starts
 * to walk, `#darken` shows `hei`, and `#weep` shows `daoshui` and hides it again.
 */
const hidden = true;
/**
 * `animation1` is the clip that the level's `acts` names for talking, so the key has to stay as it
 * is. The clerk and the woman at the desk share it. The boss has his own version with `view:
 * 'back'`, because he must go on facing the window while he speaks.
 */
const talks = { animation1: { motion: 'talk', mood: 'happy' } } as const;

/**
 * The second parameter of `person` may be left out, so its type includes undefined. Without
 * `NonNullable` the lookup of `slots` in the next type would not compile.
 */
type Options = NonNullable<Parameters<typeof person>[1]>;
/**
 * The keys matter as much as the layers. `colleague` passes `Object.keys(disguise)` to `hides` in
 * `dao` and `at_lose`, so a disguise drops off under whatever name it was given. For `g3` that
 * list is `xiang`; for `g1` and `g2` it is empty and nothing is taken off. The level plays `zou`
 * on the way in, `animation` during the question, `zou` again to the lift and `dao` inside it, so
 * these clip names must match on both sides.
 */
type Layers = NonNullable<Options['slots']>;

/** Steals along behind the boss, freezes while he asks, and waits in the lift for the others, without the `disguise`. */
const colleague = (role: RoleName, how: Options, disguise: Layers = {}, motion: 'sneak' | 'still' = 'sneak') =>
  figure(
    person(role, {
      ...how,
      slots: disguise,
      acts: {
        animation: { motion: 'still', view: 'side', mood: 'scared' },
        zou: { motion, view: 'side', mood: 'smug' },
        dao: { pose: 'stand', view: 'front', mood: 'joy', hides: Object.keys(disguise) },
        at_lose: { motion: 'scared', pose: 'stand', view: 'front', mood: 'shocked', hides: Object.keys(disguise) },
      },
    }),
    { at: [0, -492], scale: 0.64, hidden },
  );

/**
 * Drawn around the middle of its lower edge: x runs from -52 to 52 and y from -66 to 0. The origin
 * is therefore the point that rests on the desk, and the dot at -34 sits almost in the centre of
 * the lid.
 */
const laptop = drawing(() => rect(-52, -66, 104, 66, '#8f9bb5', 7) + dot(0, -34, 9, '#e3e8f2'));
/**
 * The desk, the laptop, her bubble and the tilted bottle with its drops have coordinates of their
 * own and don't follow this one. If she moves, they have to be moved as well. She is also the
 * target onto which `ping_box` is dragged.
 */
const MEI = [-290, -560] as const;
/** The boss turns round slowly. */
const turns = { motion: 'idle', view: 'left', mood: 'happy' } as const;

/**
 * Steps 1 to 7 each send one colleague to the lift. `chooseRight` moves him from `visitors` to
 * `renqun` and takes his place from the number already there, so the order `g1` to `g7` is the
 * order of leaving, and an eighth would find no place in `IN_THE_LIFT`. After the seventh
 * `visitors` is empty. Step 8 offers only wrong replies, `at_801_1` and `at_802_1`, which both
 * turn the boss round. It is solved by holding `kaiguan_box` or dragging `ping_box`, both bound to
 * id 8 in the level.
 */
export default conversation({
  id: 28386,
  name: '没人敢先下班',
  title: '别让老板回头',
  loses: { at: 1, back: 'step' },
  levelType: '搞笑',
  view: {
    at: [0, -25],
    width: 750,
    of: {
      office0: picture(backdrop('office')),
      wo0: figure(person('clerk', { mood: 'worried' }), { at: [-190, -380], scale: 0.93 }),
      laoban0: figure(person('boss', { view: 'back' }), { at: [20, -380], scale: 0.93 }),
      g0: figure(person('man', { pose: 'crawl', view: 'side', mood: 'scared' }), { at: [210, -205], scale: 0.72 }),
    },
  },
  bubbles: {
    wo_talk: { at: [-170, 165] },
    laoban_talk: { at: [-5, 165], tail: 'right', voice: 'oldMan' },
    mei_talk: { at: [-222, -205] },
    men_talk: { at: [262, 135], who: 'g1', tail: 'right' },
  },
  asks: 'laoban_talk',
  replies: 'wo_talk',
  sounds: { ku: { sound: 'girlCry' } },
  lines: {
    start: ['mei_talk', '六点了，你拖住老板，不行我就假哭'],
    start2: ['mei_talk', '他爱热闹爱捡钱，一说花钱就装聋'],
    lose: ['laoban_talk', '都回去坐好，今晚谁也别走'],
    kaiguan_box: ['wo_talk', '哎呀，停电了，啥也看不见了'],
    kaiguan_box_1: ['laoban_talk', '停电了，那我也能下班了'],
    not_ping_box: ['mei_talk', '先不哭，眼泪就这一瓶'],
    ping_box: ['wo_talk', '老板，她加班加哭了'],
    ping_box_1: ['laoban_talk', '别哭了，我也想下班'],
    win: ['laoban_talk', '你们不走，我哪敢先走'],
    win2: ['men_talk', '老板，满员了，您等下一趟'],
    win3: ['laoban_talk', '那我等电梯，算加班费吗'],
    win4: ['wo_talk', '风挺大，我什么都没听见'],
  },
  steps: [
    {
      asks: '后面沙沙的，什么声音',
      replies: [
        ['算加班费', '小王在算加班费呢', '风挺大，我什么都没听见'],
        ['敲键盘呢', '大家在敲键盘', '这么热闹，我看看'],
        ['给您鼓掌', '大家在给您鼓掌呢', '鼓掌，那我得回头谢谢'],
      ],
    },
    {
      asks: '嗒，嗒，嗒，这又是什么',
      replies: [
        ['水管漏了', '水管漏了，修一下两千', '挺好听的，不修'],
        ['有人跳舞', '有人在跳舞', '跳舞，我也看看'],
        ['送钱的', '是来给您送钱的', '送钱的，快请'],
      ],
    },
    {
      asks: '玻璃上，怎么有个纸箱在走',
      replies: [
        ['一箱账单', '是一箱账单，等您签字', '我眼神不好，没看见'],
        ['您的礼物', '是给您的礼物', '礼物，我来拆'],
        ['纸箱成精了', '纸箱成精了', '成精了，我得看看'],
      ],
    },
    {
      asks: '什么东西，从我背后滚过去了',
      replies: [
        ['坏椅子', '是把坏椅子，该买新的了', '能滚就没坏，让它滚'],
        ['一块硬币', '是一块钱硬币', '一块，滚哪了，别动'],
        ['是个西瓜', '是个西瓜', '上班时间，谁在吃瓜'],
      ],
    },
    {
      asks: '我那盆发财树，怎么在挪',
      replies: [
        ['盆小了', '它嫌盆小，得买个大的', '不买，让它挪着'],
        ['结金果了', '它结了个金果子', '金的，谁也别碰'],
        ['它追着您转', '树追着太阳转，您就是太阳', '真的，那我转过去给它照照'],
      ],
    },
    {
      asks: '谁的闹钟喊下班，跟我那个一样',
      replies: [
        ['该涨工资了', '它喊的是，该涨工资了', '楼上的闹钟，跟咱没关系'],
        ['您的奖状', '您得奖了，喊您领奖呢', '得奖了，我这就来'],
        ['给您唱歌', '大家在给您唱生日歌', '唱得真像闹钟，我看看'],
      ],
    },
    {
      asks: '怎么一点声音都没了',
      replies: [
        ['等发奖金', '都在等您发奖金呢', '奖金没有，我回头表扬两句'],
        ['关灯省电', '大家关灯，给您省电呢', '省了多少，我看看电表'],
        ['睡着了', '都趴着睡着了', '我去叫醒他们'],
      ],
    },
    {
      replies: [
        ['您别回头', '您千万别回头', '越不让看，我越想看'],
        ['都在加班呢', '别看了，都在加班呢', '那我得表扬表扬'],
      ],
      deed: true,
      tips: '长按墙上的开关',
    },
  ],
  game: {
    office: picture(backdrop('office')),
    ai: quarrelBars('大家爱上班', '老板爱上班'),
    wo: figure(person('clerk', { acts: talks }), { at: [-190, -350], scale: 0.93 }),
    laoban: figure(
      person('boss', {
        view: 'back',
        acts: {
          animation1: { motion: 'nod', view: 'back' },
          at_701_1: turns,
          at_801_1: turns,
          at_802_1: turns,
          at_lose: { motion: 'angry', view: 'front', mood: 'angry' },
          at_kaiguan_box_1: { motion: 'nod', view: 'front', mood: 'joy' },
          at_ping_box_1: { motion: 'cry', view: 'front', mood: 'cry' },
          at_win: { motion: 'idle', view: 'front', mood: 'shy' },
          at_win2: { motion: 'still', view: 'front', mood: 'shocked' },
          at_win3: { motion: 'talk', view: 'front', mood: 'sad' },
          at_win4: { motion: 'cry', view: 'front', mood: 'cry' },
        },
      }),
      { at: [-10, -350], scale: 0.93 },
    ),
    mei: figure(
      person('woman', {
        wears: 'blouse',
        hair: 'bob',
        pose: 'desk',
        acts: { ...talks, at_701_1: { motion: 'idle', mood: 'worried' }, ku: { motion: 'cry', mood: 'cry' } },
      }),
      { at: MEI, scale: 0.76 },
    ),
    zhuo: picture(drawProp('schoolDesk', { part: 'front' }), { stands: [-285, -505], size: 205 }),
    diannao: picture(laptop, { stands: [-300, -408], size: 96 }),
    hei: cover({ opacity: 190, hidden }),
    dianti: picture(drawProp('lift', { open: 1 }), { stands: [250, -335], size: 250 }),
    renqun: group({}),
    visitors: group({
      g1: colleague('man', { wears: 'casual', pose: 'crawl' }, {}, 'still'),
      g2: colleague('woman', { wears: 'blouseAndSkirt', color: 'pink' }),
      g3: colleague(
        'man',
        { hair: 'spiky', wears: 'hoodie', color: 'green' },
        { xiang: { icon: 'draw:carton', at: 'face', size: 250, dy: 60, z: 95 } },
      ),
      g4: colleague(
        'woman',
        { hair: 'bun', wears: 'casual', pose: 'sit' },
        { yizi: { icon: 'draw:officeChair', at: 'behind', size: 330, dy: 120 } },
        'still',
      ),
      g5: colleague(
        'man',
        { hair: 'curly', wears: 'cardigan', color: 'yellow' },
        { shu: { icon: 'potted-plant', at: 'face', size: 250, dy: 10, z: 95 } },
      ),
      g6: colleague(
        'woman',
        { hair: 'twinTails', wears: 'tshirt', color: 'blue' },
        { zhong: { icon: 'alarm-clock', at: 'handRight', size: 110 } },
      ),
      g7: colleague(
        'oldMan',
        { wears: 'suit', color: 'brown' },
        { xie: { icon: 'mans-shoe', at: 'handRight', size: 90 } },
      ),
    }),
    after_lose: picture('anger', { at: [80, 120], size: 90, hidden }),
    daoshui: group(
      {
        ping: picture('waterBottle', { at: [-225, -190], size: 100, angle: 130 }),
        shui: picture('drops', { at: [-275, -270], size: 90 }),
      },
      { hidden },
    ),
    kaiguan: picture('lightSwitch', { at: [-325, 40], size: 84 }),
    imgNode: group({
      kaiguan_box: touched('lightSwitch', { at: [-325, 40], size: 84 }),
      ping_box: carried('waterBottle', { at: [-212, -320], size: 96 }),
    }),
  },
});
