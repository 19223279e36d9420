// Eight people bring their dogs to a hairdresser for dogs, and the dogs are well. It's the people who need something.
// All leave with the wrong dog. Each owner says what is wrong with the dog. Chocolate is bad for all of them.

import { dark, light, rect } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { area, backdrop, figure, onShelf, picture } from '../../../workshop/kit/index.ts';
import { propBoxScene } from './propBox.scene.ts';

/**
 * Being a const, this has the literal type true, so it can be dropped into slots and figures as a
 * shorthand property. goes() and gets() both build it in. Whoever wants such a thing in sight from
 * the start must write hidden: false after the spread, as the owner's skateboard in the view does.
 */
const hidden = true;
/**
 * The eight guests stand on this one spot, so each starts hidden; two in sight together would
 * cover each other. Touch areas have their own scene coordinates and don't follow a change made
 * here. The dog stands 105 to the side at scale 0.92, which gives 170 + 105 × 0.92 = 266.6, and
 * area_gou is centred at x 267 for that reason. The schoolgirl in the view repeats the same place
 * and scale by hand, without hidden.
 */
const HERE = { at: [170, -325], scale: 0.92, hidden } as const;
/** The dog must not eat chocolate. */
const OWNER = {
  walk: { motion: 'walk', mood: 'happy' },
  while_9: { motion: 'still', mood: 'shocked', shows: ['sick'] },
  at_lose: { motion: 'scared', mood: 'scared', shows: ['sick'] },
} as const;
/**
 * Limits dog() and goes() to these four icons, so a misspelt one fails to compile, while gets()
 * takes any string. A guest whose act shows 'there' and hides 'dog' (guests 5, 7 and 8) must get
 * the same icon for both slots, or the dog would change its breed on the way across.
 */
type Dog = 'poodle' | 'dog' | 'guide-dog' | 'service-dog';
/** On a lead beside its owner, and what it gets. */
const dog = (icon: Dog, size = 150) => ({ icon, at: 'feet', size, dx: 105, dy: -45, z: 99 }) as const;
/** The dog on the other side of its owner, where something calls it. */
const goes = (icon: Dog) => ({ ...dog(icon), dx: -115, hidden }) as const;
/**
 * The thing shares the dog's dx of 105 but has z 100 against the dog's 99, so it lies over the
 * dog. Guest 4's skateboard overrides that with 98 to go under the paws. Overrides must follow the
 * spread, or the values from here win. It starts hidden and comes out when an act lists its slot
 * in shows, such as shows: ['it'] in while_1.
 */
const gets = (icon: string, size = 80, dy = -120) => ({ icon, at: 'feet', size, dx: 105, dy, z: 100, hidden }) as const;
/** Whoever has eaten chocolate. */
const sick = { ...gets('dizzy', 60, -150), dx: 62 } as const;

/**
 * The drawer front is this colour lightened by 0.2 and its handle the same colour darkened by
 * 0.45, so one change recolours both. The front reaches from y -38 to 8, and the box of the
 * drawing from -58 to 8, which leaves 20 free above the front. Keep the box in step when the front
 * changes size.
 */
const WOOD = '#c9824c';
/** Where the pulled out one has its front. */
const shutDrawer = drawing(
  () => rect(-67, -38, 134, 46, light(WOOD, 0.2), 6) + rect(-20, -20, 40, 9, dark(WOOD, 0.45), 4),
  () => ({ x: -67, y: -58, width: 134, height: 66 }),
);

/**
 * The comb and the megaphone share the right hand: the comb's slot is a before_6 one, and the
 * megaphone stays hidden until while_8 shows it. The sausage goes in the left hand and comes out
 * with while_7. The spots for steps 7 and 8, at x -143, and the bag at x -225 are placed in the
 * scene by hand around her, so moving her or changing those two poses means moving them as well.
 */
const keeper = person('maid', {
  mood: 'happy',
  slots: {
    before_6: { icon: 'draw:comb', at: 'handRight', size: 80 },
    xiangchang: { icon: 'draw:sausage', at: 'handLeft', size: 120, dx: 30, hidden },
    laba: { icon: 'megaphone', at: 'handRight', size: 110, dy: 16, hidden },
  },
  acts: {
    animation: 'idle',
    while: { motion: 'clap', mood: 'joy' },
    while_6: { motion: 'still', mood: 'joy' }, // the sausage is in her hand by now
    while_7: { motion: 'holdUpLeft', mood: 'joy', shows: ['xiangchang'] },
    while_8: { motion: 'peer', mood: 'joy', shows: ['laba'] },
    while_9: { motion: 'scared', mood: 'shocked' },
    at_lose: { motion: 'run', mood: 'scared' },
    at_win: { motion: 'wipe', mood: 'happy' },
    at_win2: { motion: 'still', mood: 'shocked' },
  },
});

/**
 * Names tie the parts together: a step's takes must match a key in list or things, and behind
 * names what has to be done first. So step 7 waits for 6, the bag weiqun for 7, and the megaphone
 * of step 8 for the bag. Chocolate depends on where it lands: area_gou covers about x 190 to 345
 * and y -335 to -210, a lower corner of area_role. On the dog it springs the trap of step 9, on
 * the owner it gets the 'keep' line. At the win guest8 goes to x 600, past the view's edge at 370,
 * which clears the place for after_win2.
 */
export default propBoxScene({
  id: 29278,
  component: 'VisitorLevelBase',
  name: '遛狗的都来了',
  title: '帮八位客人管好狗',
  loses: { at: 1, back: 'mistake' },
  levelType: '搞笑',
  counts: true,
  view: {
    at: [0, -80],
    width: 740,
    of: {
      shop: picture(backdrop('shop')),
      owner: figure(
        person('beauty', {
          mood: 'shocked',
          acts: { run: 'run' },
          slots: { dog: dog('poodle', 190), it: { ...gets('skateboard', 150, 20), hidden: false } },
        }),
        { at: [-120, -325], scale: 0.8 },
      ),
      pupil: figure(person('schoolgirl', { mood: 'sad', slots: { dog: dog('guide-dog', 190) } }), {
        at: [170, -325],
        scale: 0.92,
      }),
    },
  },
  bubbles: {
    talk1: { at: [150, 175], who: ['anybody', 'after_win2'], tail: 'right' },
    talk2: { at: [-215, 190], who: 'keeperSk' },
  },
  lines: {
    start: ['talk2', '宠物店开门，今天都是带狗的'],
    ask_1: ['talk1', '它天天五点叫我起床，管管它'],
    ask_2: ['talk1', '它以为自己是猫，见树就爬'],
    ask_3: ['talk1', '它把我作业吃了，老师不信'],
    ask_4: ['talk1', '它不爱走路，走三步歇五分钟'],
    ask_5: ['talk1', '家里灯坏了，拍它光看见牙'],
    ask_6: ['talk1', '我一出门它就哭，楼下都投诉了'],
    ask_7: ['talk1', '它见香肠就跟人走，昨天跟的小偷'],
    ask_8: ['talk1', '它装聋，我喊旺财，邻居都应了'],
    keep: ['talk2', '狗可不能吃这个，收起来'],
    warn_qiaokeli: ['talk2', '巧克力香是香，狗可不能吃'],
    lose: ['talk2', '都别喂，快带它去医院'],
    win: ['talk2', '都送走了，关门'],
    win2: ['talk1', '等等，旺财在我这儿'],
  },
  vain: {
    area_nv: {
      qiaokeli: 'keep',
      brought: ['talk2', '我不用，给客人的狗'],
    },
    after_4: { before_5: { old_5: ['talk2', '电脑睡着了，点一下叫不醒'] } },
    area_role: { qiaokeli: 'keep' },
    old_7: ['talk2', '别喂，我拿远点，看它跟谁'],
    brought: ['talk1', '这个它看了一眼，没兴趣'],
    else: ['talk1', '别光看着，管管它呀'],
  },
  steps: [
    { id: 1, takes: 'yanzhao', tips: '叫人起床的，拖动眼罩给狗', says: ['talk1', '天黑了？那明天见'] },
    { id: 2, takes: 'jingzi', tips: '以为自己是猫的，拖动镜子给狗', says: ['talk1', '它愣住了，它说这狗真丑'] },
    { id: 3, takes: 'jiangzhuang', tips: '吃了作业的，拖动奖状给她', says: ['talk1', '吃得最干净奖，这下老师信了'] },
    { id: 4, takes: 'huaban', tips: '不爱走路的，拖动滑板给狗', says: ['talk1', '它比我快，你等等我'] },
    {
      id: 5,
      tips: '双击电脑',
      by: 'double',
      on: [-65, -160],
      size: 120,
      was: 'computer',
      now: drawProp('computer', { on: 1 }),
      resets: true,
      says: '调亮了，原来它一直在笑',
    },
    {
      id: 6,
      tips: '下滑抽屉，|拖动平板电脑给狗',
      takes: 'pingban',
      says: '它看进去了，让我别挡着',
    },
    {
      id: 7,
      tips: '左滑店员手里的香肠',
      by: 'left',
      at: [-143, -124],
      size: 140,
      was: 'sausage',
      front: true,
      behind: 6,
      says: '它谁也不跟了，就跟香肠',
    },
    {
      id: 8,
      tips: '上滑店员的腰包，|点击喇叭',
      by: 'any',
      at: [-143, -110],
      size: 110,
      was: 'icon:megaphone',
      front: true,
      behind: 'weiqun',
      says: '它听见了，说它不叫旺财',
    },
    {
      id: 9,
      takes: 'qiaokeli',
      onto: 'area_gou',
      trap: true,
      errorTips: '您已游戏失败，不能拖动巧克力给狗',
      says: ['talk2', '糟了，它全吞了'],
    },
  ],
  openers: {
    chouti: {
      by: 'down',
      was: shutDrawer,
      now: 'drawer',
      at: [-90, -265],
      size: 130,
      says: ['talk2', '抽屉里有个旧平板'],
    },
    weiqun: {
      by: 'up',
      was: 'icon:clutch-bag',
      at: [-225, -165],
      size: 100,
      front: true,
      behind: 7,
      says: ['talk2', '包里还有个喇叭'],
    },
  },
  goes: { win: { guest8: [600, -325] } },
  things: { pingban: { what: 'tablet', at: [-90, -235], size: 100, behind: 'chouti' } },
  room: {
    shop: picture(backdrop('shop')),
    counter: picture('counter', { stands: [-130, -340], size: 330 }),
  },
  game: {
    keeperSk: figure(keeper, { at: [-225, -325], scale: 0.92 }),
    area_nv: area([190, 400], { at: [-230, -110] }),
    guest1: figure(
      person('clerk', {
        mood: 'sleepy',
        slots: { sick, dog: dog('dog'), it: { ...gets('draw:eyeMask', 62, -95), dx: 62 } },
        acts: { ...OWNER, while_1: { motion: 'happy', mood: 'joy', shows: ['it'] } },
      }),
      HERE,
    ),
    guest2: figure(
      person('oldWoman', {
        mood: 'worried',
        slots: { sick, dog: dog('poodle'), it: gets('mirror') },
        acts: { ...OWNER, while_2: { motion: 'laugh', mood: 'joy', shows: ['it'] } },
      }),
      HERE,
    ),
    guest3: figure(
      person('schoolgirl', {
        mood: 'sad',
        slots: { sick, dog: dog('guide-dog'), it: gets('draw:certificate') },
        acts: { ...OWNER, while_3: { motion: 'happy', mood: 'joy', shows: ['it'] } },
      }),
      HERE,
    ),
    guest4: figure(
      person('beauty', {
        mood: 'bored',
        slots: { sick, dog: dog('poodle'), it: { ...gets('skateboard', 130, 6), dx: 68, turn: 45, z: 98 } },
        acts: { ...OWNER, while_4: { motion: 'run', mood: 'joy', shows: ['it'] } },
      }),
      HERE,
    ),
    guest5: figure(
      person('man', {
        wears: 'hoodie',
        color: 'teal',
        mood: 'worried',
        slots: { sick, dog: dog('service-dog'), there: goes('service-dog') },
        acts: { ...OWNER, while_5: { motion: 'clap', mood: 'joy', shows: ['there'], hides: ['dog'] } },
      }),
      HERE,
    ),
    guest6: figure(
      person('woman', {
        color: 'purple',
        hair: 'bob',
        mood: 'worried',
        slots: { sick, dog: dog('dog'), it: { ...gets('draw:tablet', 90), icon: drawProp('tablet', { on: 1 }) } },
        acts: { ...OWNER, while_6: { motion: 'still', mood: 'shocked', shows: ['it'] } },
      }),
      HERE,
    ),
    guest7: figure(
      person('athlete', {
        mood: 'worried',
        slots: { sick, dog: dog('guide-dog'), there: goes('guide-dog') },
        acts: { ...OWNER, while_7: { motion: 'pull', mood: 'shocked', shows: ['there'], hides: ['dog'] } },
      }),
      HERE,
    ),
    guest8: figure(
      person('oldMan', {
        mood: 'angry',
        slots: { sick, dog: dog('service-dog'), there: goes('service-dog') },
        acts: { ...OWNER, while_8: { motion: 'coverEars', mood: 'shocked', shows: ['there'], hides: ['dog'] } },
      }),
      HERE,
    ),
    after_win2: figure(
      person('clerk', {
        mood: 'shocked',
        slots: { sick, dog: dog('poodle') },
        acts: { animation: { motion: 'run', mood: 'shocked' } },
      }),
      { at: [150, -325], scale: 0.92, hidden },
    ),
    while_5: picture('icon:dog-face', { at: [-65, -94], size: 62, hidden }),
    area_role: area([310, 430], { at: [190, -120] }),
    /** Only the dog can be harmed by chocolate. */
    area_gou: area([155, 125], { at: [267, -272] }),
    list: onShelf({
      huaban: ['icon:skateboard', '滑板'],
      yanzhao: ['eyeMask', '眼罩'],
      qiaokeli: ['icon:chocolate-bar', '巧克力'],
      jiangzhuang: ['certificate', '奖状'],
      jingzi: ['mirror', '镜子'],
    }),
  },
});
