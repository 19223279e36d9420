// A taxi driver finds himself on the photo in a passenger's bag. Forty years ago he left a blind date to buy soy sauce.

import { line, mirrored } from '../../../art/draw.ts';
import { drawing, drawProp, moving, person } from '../../../art/index.ts';
import { area, backdrop, collage, component, figure, photoOf, picture, words } from '../../../workshop/kit/index.ts';
import { clue, clueHunt, struckBy, written } from './clueHunt.scene.ts';

/**
 * The bottle sits in his hand from the start but hidden, so `driver1` and the preview figure do
 * not give it away. In scene 3 the level plays `give` on `driver3`, waits half a second for the
 * arm to stretch, then shows the `sauce` slot and the clue `sauce3` together. That clue is marked
 * `unseen` and placed by hand at [92, -145]. Because `driver3` is mirrored by the scale -0.95, his
 * right hand reaches towards smaller x, from 255 to about 92; moving or turning him means placing
 * the clue again.
 */
const driver = person('oldMan', {
  wears: 'casual',
  color: 'blue',
  slots: { sauce: { icon: 'draw:sauceBottle', at: 'handRight', size: 130, hidden: true } },
  acts: {
    animation: { motion: 'think', mood: 'worried' },
    give: { motion: 'give', mood: 'shy' },
  },
});
/** The driver, forty years ago. */
const young = photoOf([person('man', { mood: 'happy', wears: 'casual', color: 'blue' })], '#e6d3ae');

/**
 * The mood goes both to the face and to the `animation` act, so the two agree, while `wait` is
 * bored whatever is passed in. `lady2` is made with 'bored' and starts with `wait`, so she sits
 * out scene 2 with crossed arms. `lady3` is made with 'smug', names no starting act, and stays
 * hidden until the ending, where she speaks the line `win1`.
 */
const lady = (mood: 'bored' | 'smug') =>
  person('oldWoman', {
    hair: 'curly',
    wears: 'evening',
    color: 'red',
    mood,
    acts: { animation: { motion: 'handsOnHips', mood }, wait: { motion: 'crossArms', mood: 'bored' } },
  });
/**
 * Held by the 'shocked' finder only; the 'shy' one carries the shut handbag. The two are separate
 * figures, `girl1` and `girl2`, with the same position and scale, so tapping the area over the bag
 * swaps one for the other and the bag seems to open in her hand. Keep their coordinates equal, and
 * keep `bag_top_box` over the bag, since it is placed by hand.
 */
const openBag = drawProp('icon:handbag', { open: 1 });
/** She got in next, and sat on the bag. */
const finder = (mood: 'shy' | 'shocked') =>
  person('woman', {
    mood,
    color: 'green',
    slots: { bag: { icon: mood === 'shy' ? 'handbag' : openBag, at: 'handLeft', size: 110, grip: [0.5, 0.14] } },
    acts: { animation: { motion: mood === 'shy' ? 'idle' : 'scared', mood } },
  });
/**
 * The same drawing fills the matchmaker's left hand and serves as the picture of the `book` clue,
 * both at size 90. What the player taps in her hand is therefore what the clue shows.
 */
const introduction = drawProp('certificate', { text: '介绍信' });
/**
 * She appears only once the phone has been dragged to the incense chest. The clues `envelope` and
 * `book` are shown in the same step and are marked `unseen`, because the things to look at are
 * already in her hands: the packet on the right, the letter on the left. Their places are worked
 * out by hand from her own: she stands at x -195, the clues lie at -57 and -328, about 135 to
 * either side and both at y -112. Shift her by some amount and both clues must shift by the same.
 */
const matchmaker = person('ghost', {
  hair: 'bun',
  mood: 'happy',
  slots: {
    packet: { icon: 'red-envelope', at: 'handRight', size: 90 },
    letter: { icon: introduction, at: 'handLeft', size: 90 },
  },
  acts: { animation: { motion: 'float', mood: 'joy' } },
});
/** Clear glass, to the bottom. */
const emptyBottle = drawing(
  () =>
    mirrored(
      '0,-110,0 9,-110,0 9,-78,0.4 21,-54,0.6 21,-8,0.2 15,0,0.4 0,0,0',
      '#dff3fb',
      'stroke="#8fb9cc" stroke-width="4"',
    ) + line('-11,-48 -11,-18', '#ffffff', 6),
);
/**
 * Shared by the questions of scenes 1 and 2, so a wrong answer ends in the same words in both.
 * Scene 3 asks nothing.
 */
const OUT = '您被赶下车了，是否复活';

/** With mandarin ducks, of a kind. */
const embroidered = collage(
  [drawProp('quilt', { color: 'red' }), 0, 0],
  ['icon:chicken', -34, -14, 62],
  ['icon:chicken', 34, -14, 62],
);

/**
 * Two counts in the level class depend on how many clues are in reach here. Scene 2 has eight:
 * seven lie open, and listing the seventh brings the duster, which is needed for the eighth,
 * `call`. Scene 3 also has eight: the fifth brings the phone and the soy sauce, and the phone
 * brings `envelope` and `book`. The class tests for equality, so with one open clue fewer in
 * either scene the count is never reached and the rest stays locked. Pictures that replace each
 * other, such as `shouji` and `phone_light`, share position and size.
 */
export default clueHunt({
  id: 23963,
  name: '包里的旧照片',
  levelType: '找茬',
  view: {
    of: {
      road: picture(backdrop('street', 'night')),
      finder: figure(driver, { at: [-190, -390] }),
      purse: picture('icon:handbag', { at: [150, -60], size: 210 }),
      snapshot: picture(young, { at: [80, 60], size: 190 }),
    },
    at: [0, 0],
    width: 640,
  },
  TimerNum: 300,
  teller: 'oldMan',
  bubbles: {
    talkLady: { at: [-80, 70], who: 'lady3', mood: 'angry' },
    talkDriver: { at: [235, 30], who: 'driver3', tail: 'right', mood: 'sad' },
  },
  lines: {
    win1: ['talkLady', '打瓶酱油，你打了四十年'],
    win2: ['talkDriver', '那天人多，我还排着队呢'],
  },
  vain: {
    shouji2: ['', '王姨不在服务区，香旁边信号好点'],
    call: ['', '四十年没人打来，电话都结网了'],
  },
  sounds: { brake: { sound: 'car' }, bell: { sound: 'phone' } },
  scenes: {
    1: {
      title: '看看乘客落下的包',
      opens: ['半夜拉了个穿红裙的奶奶\n她的包，让下一位姑娘坐着了', 3],
      picture: {
        street: picture(backdrop('street', 'night')),
        che: figure(moving({ car: 'taxi' }, { idle: 'still', animation: 'hop' }), {
          at: [-700, -360],
          scale: 0.95,
          loop: false,
        }),
        driver1: figure(driver, { at: [-255, -430], scale: 0.9 }),
        girl1: figure(finder('shy'), { at: [225, -420], scale: 0.95 }),
        girl2: figure(finder('shocked'), { at: [225, -420], scale: 0.95, hidden: true }),
      },
      clues: {
        fare: clue(
          drawProp('certificate', { text: '粮票', color: 'green' }),
          { at: [60, -404], size: 100 },
          '车费',
          '车费是粮票，她说上次坐车就用这个',
          '点击地上的粮票',
        ),
        seat: clue('hairpin', { at: [-60, -404], size: 84 }, '发簪', '后座落了支发簪，我好像送过谁', '点击地上的发簪'),
        photo: clue(
          young,
          { at: [112, 0], size: 96, hidden: true },
          '旧照片',
          '照片上的小伙子，怎么是我',
          '点击女孩手里的包，再|点击照片，|看完再点一下',
          {
            old: picture(young, { at: [0, 50], size: 440 }),
            oldWords: words('背面写着：他去打酱油了', { letters: 46, color: '#ffffff' }, { at: [0, -240] }),
          },
        ),
        map: clue(
          'icon:world-map',
          { at: [-160, -400], size: 96 },
          '地址',
          '她给的地址，饭店三十年前就拆了',
          '点击地上的地图',
        ),
      },
      above: { bag_top_box: area([170, 170], { at: [135, -275] }) },
      question: {
        asks: '照片上有你，现在去哪',
        right: '那家老饭店',
        wrong: '回家睡觉',
        answer: '你睡得着，人家可站着等了一宿',
        page: true,
        revive: OUT,
      },
    },
    2: {
      title: '搜查老饭店',
      opens: ['饭店又开了张\n门口写着：只接待等人的', 3],
      picture: {
        restaurant: picture(backdrop('restaurant', 'night')),
        lady2: figure(lady('bored'), { at: [250, -420], scale: 0.95, starts: 'wait' }),
        counter2: picture('table', { stands: [-90, -439], scale: 1.2 }),
        shouji: picture('phone', { stands: [-90, -222], size: 56 }),
        phone_light: picture(drawProp('phone', { on: 1 }), { stands: [-90, -222], size: 56, hidden: true }),
      },
      clues: {
        dish: clue(
          'steamedFish',
          { stands: [-215, -230], size: 155 },
          '鱼',
          '一条鱼热了四十年，还差点酱油',
          '点击桌上的鱼',
        ),
        sauce: clue(
          emptyBottle,
          { stands: [30, -224], size: 60 },
          '空瓶',
          '酱油瓶是空的，瓶底写着：快回来',
          '点击桌上的空瓶',
        ),
        chairs: clue(
          'chair',
          { stands: [-300, -396], scale: 0.8 },
          '椅子',
          '对面的椅子擦得干干净净，没人坐过',
          '点击左边的椅子',
        ),
        bill: clue('icon:receipt', { at: [60, 90], size: 84 }, '账单', '账单两块八，利息三万', '点击墙上的账单'),
        clock: clue(
          'icon:mantelpiece-clock',
          { at: [-140, 190], size: 110 },
          '钟',
          '钟停在三点，她说他马上就回来',
          '点击窗台上的钟',
        ),
        menu1: clue(
          'icon:clipboard',
          { at: [300, 60], size: 90 },
          '菜单',
          '菜单就三道菜，她点了将就鱼',
          '点击右边的菜单，|看完再点一下',
          written('将就鱼\n凑合面\n算了汤'),
        ),
        diary: clue(
          'icon:notebook',
          { at: [90, -404], size: 96 },
          '日记',
          '日记每一页都是：今天他也没回来',
          '点击地上的日记，|看完再点一下',
          written('第一万四千天\n他没回来\n鱼有点咸'),
        ),
        call: clue(
          drawProp('phone', { on: 1 }),
          { at: [-90, -175], size: 84, unseen: true },
          '手机',
          '手机里存着一个号码：介绍人王姨',
          '拖动鸡毛掸子到蜘蛛网，|点击亮着的手机',
        ),
      },
      above: {
        tape: picture('icon:spider-web', {
          at: [-90, -172],
          size: 120,
          has: [component('NodeAnimation', { motion: 'swing', size: 5, seconds: 3 })],
        }),
        blade: picture('featherDuster', { at: [-50, -392], size: 90, hidden: true }),
      },
      question: {
        asks: '她等的人是谁',
        right: '去打酱油的我',
        wrong: '送外卖的',
        answer: '外卖要是送四十年，我早给差评了',
        page: true,
        revive: OUT,
      },
    },
    3: {
      title: '问问介绍人王姨',
      opens: ['王姨走了二十年\n她的红包还没人给', 3],
      picture: {
        home3: picture(backdrop('weddingRoom', 'night')),
        guihun: figure(moving({ ring: 'ghostFire' }, { animation: 'strike' }), {
          at: [-210, -150],
          scale: 2,
          loop: false,
          hidden: true,
        }),
        laidDown: picture('phone', { at: [-50, -395], size: 74, hidden: true }),
        aunt: figure(matchmaker, { at: [-195, -390], scale: 0.92, hidden: true }),
        driver3: figure(driver, { at: [255, -430], scale: [-0.95, 0.95] }),
        scene3_dao: picture('icon:red-paper-lantern', {
          at: [140, 300],
          size: 110,
          has: [component('NodeAnimation', { motion: 'swing', size: 12, seconds: 2 })],
        }),
      },
      clues: {
        list: clue(
          'icon:scroll',
          { at: [-290, 150], size: 100 },
          '名单',
          '王姨的名单上，就剩我们一对没成',
          '点击左边墙上的名单',
        ),
        candy: clue('icon:candy', { at: [60, -404], size: 90 }, '喜糖', '喜糖存了四十年，粘牙', '点击地上的喜糖'),
        quilt: clue(
          embroidered,
          { at: [62, -90], size: 130 },
          '喜被',
          '喜被都绣好了，鸳鸯绣得像两只鸡',
          '点击床上的喜被',
        ),
        fan: clue(
          'icon:folding-hand-fan',
          { at: [290, 190], size: 96 },
          '扇子',
          '扇子背面写着：成一对，收八块',
          '点击右边墙上的扇子',
        ),
        envelope: clue(
          'icon:red-envelope',
          { at: [-57, -112], size: 90, unseen: true, hidden: true },
          '红包',
          '王姨一来就递红包，里面是空的',
          '拖动手机到香旁边，|点击红包',
        ),
        book: clue(
          introduction,
          { at: [-328, -112], size: 90, unseen: true, hidden: true },
          '介绍信',
          '介绍信写着：人老实，就是爱排队',
          '拖动手机到香旁边，|点击介绍信',
        ),
        incense: clue('incense', { stands: [-210, -286], size: 90 }, '香', '香烧得挺快，王姨性子急', '点击木盒上的香'),
        sauce3: clue(
          'sauceBottle',
          { at: [92, -145], size: 110, unseen: true, hidden: true },
          '酱油',
          '酱油一直在我后备箱，没敢送',
          '找齐五条线索，|点击我手里的酱油',
        ),
      },
      above: {
        xin_box: picture('chest', { at: [-210, -340], size: 150 }),
        shouji2: picture(drawProp('phone', { on: 1 }), { at: [-50, -395], size: 74, hidden: true }),
        lady3: figure(lady('smug'), { at: [-20, -440], scale: 0.95, hidden: true }),
      },
    },
  },
  kill: struckBy('sauceBottle'),
});
