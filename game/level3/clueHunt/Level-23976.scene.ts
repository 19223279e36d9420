// A stranger writes that she has won a free week at the sea. The sea is a shop without a way out, and the guide once won it too.

import { rect } from '../../../art/draw.ts';
import { drawing, drawProp, drawUi, person } from '../../../art/index.ts';
import {
  area,
  backdrop,
  button,
  component,
  cover,
  figure,
  group,
  headOf,
  photoOf,
  picture,
  window,
  words,
} from '../../../workshop/kit/index.ts';
import { clue, clueHunt, struckBy } from './clueHunt.scene.ts';

/**
 * She stays in the bedroom until the second message is sent; the level then hides her as nvren1
 * and shows the traveller as nvren2. Both figures are placed at [-220, -430] with scale 0.95, so
 * the change of clothes happens on the spot. If one is moved or resized the other has to follow,
 * and so does the level's zoom, which aims at x -220.
 */
const winner = person('woman', {
  wears: 'pyjamas',
  mood: 'bored',
  acts: { animation: { motion: 'sleep', mood: 'bored' } },
});
/**
 * Built from the same 'woman' as the sleeper, so the two read as one person although they are
 * separate figures. She starts hidden and comes on after the chat has closed and the view has
 * moved in, shortly before the win check.
 */
const traveller = person('woman', {
  wears: 'sundress',
  mood: 'joy',
  slots: { hat: { look: 'strawHat' }, shades: { look: 'sunglasses' } },
  acts: { animation: { motion: 'happy', mood: 'joy' } },
});
/**
 * One definition serves the bus, the shop, the salesman of the lost game and the feet and head
 * seen from under the bed, so a change of looks shows in all of them. The keys under acts are
 * called by name: guide2 starts with 'fans' and drops to 'animation' when the fan is taken, guide3
 * plays 'beg' at the vent, guide4 starts with 'sell', and the feet go from 'walk' to 'stops'.
 * Renaming a key means changing those places too.
 */
const guide = person('clerk', {
  hair: 'curly',
  wears: 'casual',
  color: 'teal',
  mood: 'joy',
  slots: { flag: { icon: 'triangular-flag', at: 'handLeft', size: 90 } },
  acts: {
    animation: { motion: 'talk', mood: 'joy' },
    beg: { motion: 'pray', mood: 'cry' },
    sell: { motion: 'give', mood: 'joy' },
    walk: 'walk',
    stops: 'still',
    fans: { motion: 'carry', mood: 'joy' },
  },
});
/** As he was five years ago. */
const guest = person('clerk', {
  hair: 'curly',
  wears: 'casual',
  color: 'yellow',
  mood: 'joy',
  slots: { camera: { icon: 'camera', at: 'handLeft', size: 80 } },
});
/**
 * A chat bubble of 290 by 100 whose text gets 250 by 80, which leaves 40 across and 20 down for
 * the margins. Bubbles start hidden because the level reveals sjnr1 to sjnr3 one after another;
 * those that are there when the chat opens pass false and appear with their parent. In the phone
 * chat the bubbles lie 115 apart, as from 210 to 95, so a gap of 15 remains. There x is -15 for
 * the stranger's messages and 15 for her own.
 */
const message = (text: string, [x, y]: readonly [number, number], hidden = true) =>
  picture(
    drawUi('messageBox'),
    { at: [x, y], size: [290, 100], hidden },
    {
      text: words(text, { letters: 28 }, { size: [250, 80] }),
    },
  );
/**
 * A dark slab 800 wide, centred on its origin, with the same box given as its bounds. Under the
 * bed two of them leave a slit: the mattress, 900 high at y 420, reaches down to -30, and the
 * floor, 500 high at y -570, reaches up to -320. Between these the feet pass and the towel falls
 * to -262. The upside-down head waits at y 250 behind the mattress and comes down to -30, so about
 * half of it shows. New heights or positions have to keep that slit.
 */
const dark = (high: number) =>
  drawing(
    () => rect(-400, -high / 2, 800, high, '#1d1726'),
    () => ({ x: -400, y: -high / 2, width: 800, height: high }),
  );
/**
 * The closed bag and the open one share this spot, so hiding ldaizi1 looks like opening it. The
 * pieces around it carry numbers of their own and have to be moved by hand: bagFront sits at y
 * -397 and shifts its picture by 12, which gives -385 again, and the abacus is placed at [130,
 * -318].
 */
const BAG = { at: [130, -385], size: 130 } as const;
/**
 * Drawn twice, once behind the abacus as bag2 and once in front of it through the window bagFront.
 * The window is 106 high around y -397, so it ends at -344, while the abacus reaches down to about
 * -355. That small overlap makes the abacus stick out of the bag instead of floating before it.
 */
const openBag = drawProp('icon:backpack', { open: 1 });
/**
 * The shut wardrobe and the open one stand here at the same scale, and the level swaps them at
 * each tap on the door. The sign on the door and the suitcase inside have literal positions, so
 * they don't follow a change here. The tap area for the door covers y -125 to -5, and the sign, 84
 * in size at y -175, begins just below it at about -133; reading the sign therefore doesn't turn
 * the door.
 */
const WARDROBE = [0, -237] as const;
/**
 * The x is shared by the nightstand, its lock, the open drawer and the old phone, which keeps them
 * in one column at 120. The y is used by the nightstand alone, raised by 10 to -415. Lock, drawer
 * and phone have fixed heights, so a vertical move needs changes there as well.
 */
const STAND = [120, -425] as const;

/**
 * The level class and the playthrough address these entries by key, so a key can't be renamed here
 * alone. A bar in a clue's last text parts the steps of its hint: the old phone has three,
 * handbag, key and phone, matching the two covers the level lists for it plus the phone itself. On
 * the bus neither answer loses, since refusing leads to the ticket question and then on. In the
 * shop both answers to the first question lose, and two taps on the vent lead out; the last
 * question carries idle, and its wrong answer can be followed by the right one without a revive.
 */
export default clueHunt({
  id: 23976,
  name: '别回陌生人消息',
  levelType: '找茬',
  view: { at: [0, -88], width: 720 },
  TimerNum: 300,
  teller: 'woman',
  bubbles: { talkGuide: { at: [240, 70], who: ['guide2', 'guide3'], tail: 'right', mood: 'happy' } },
  lines: {
    getOff: ['talkGuide', '山里没有别的车，不坐就买张退团票', 3],
    early: ['', '先找找线索，万一门能开呢'],
    shut: ['talkGuide', '不买也没关系，就是出不去', 3],
    win1: ['talkGuide', '等等我，五年前我也是中奖来的'],
    win2: ['', '别挤，排队，你把旗子放下', 2.5],
  },
  vain: {
    before_2_badge: { guide2: ['talkGuide', '我可是正经导游，有工牌的'] },
    shoutidai3Rect: ['', '柜子锁着，钥匙就在这屋里'],
  },
  goes: { win2: { guide3: [-120, -430] } },
  sounds: { ring: { sound: 'phone' }, sent: { sound: 'pop' }, clang: { sound: 'boom' }, creak: { sound: 'door' } },
  scenes: {
    1: {
      title: '查查这个好消息',
      opens: ['我在家宅了五年\n今天手机响了，是个陌生人', 3],
      picture: {
        bedroom: picture(backdrop('bedroom')),
        nvren1: figure(winner, { at: [-220, -430], scale: 0.95 }),
        nvren2: figure(traveller, { at: [-220, -430], scale: 0.95, hidden: true }),
      },
      clues: {
        lottery: clue(
          'icon:ticket',
          { at: [-40, -404], size: 90 },
          '彩票',
          '彩票买了五年，中过一包纸巾',
          '点击地上的彩票',
        ),
        beach: clue(
          photoOf([person('mother', { mood: 'shocked' }), person('father', { mood: 'shocked' })]),
          { at: [-60, 110], size: 96 },
          '邻居合影',
          '邻居上个月也中了奖，去的时候没戴镯子',
          '点击墙上的合影，|看完再点一下',
          {
            couple: figure(person('mother', { mood: 'shocked' }), { at: [-130, -330] }),
            couple2: figure(person('father', { mood: 'shocked' }), { at: [130, -330] }),
            bangles: picture(drawProp('bracelet', { color: 'green' }), { at: [-205, -110], size: 90 }),
            bangles2: picture(drawProp('bracelet', { color: 'green' }), { at: [-55, -110], size: 90 }),
            bangles3: picture(drawProp('bracelet', { color: 'green' }), { at: [55, -110], size: 90 }),
            bangles4: picture(drawProp('bracelet', { color: 'green' }), { at: [205, -110], size: 90 }),
            sea: words('海边七日游，没看见海', { letters: 46, color: '#ffffff' }, { at: [0, 290] }),
          },
        ),
        ring: clue(
          'icon:ring-buoy',
          { at: [90, -395], size: 120 },
          '游泳圈',
          '游泳圈买了五年，只下过浴缸',
          '点击地上的游泳圈',
        ),
        wallet: clue(
          'wallet',
          { at: [120, -190], size: 90 },
          '钱包',
          '钱包里全是过期的券，一分钱没有',
          '点击床上的钱包',
        ),
        leave: clue(
          'icon:tear-off-calendar',
          { at: [30, 30], size: 90 },
          '年假',
          '年假一天没休，休了也是在家',
          '点击墙上的日历',
        ),
      },
      above: {
        shouji: picture(drawProp('phone', { show: 'incoming-envelope' }), { at: [230, -900], size: 110 }),
        shoujidBtn: area([150, 200], { at: [230, -320], hidden: true }),
        DaShouJi: group(
          {
            shade: cover({ opacity: 150 }),
            screen: picture(drawProp('phone', { chat: [], high: 740 }), { at: [0, -40] }),
            hello: message('恭喜您中了海边七日游，免费', [-15, 210], false),
            sjnr1: message('真免费吗', [15, 95]),
            sjnr2: message('我已经在穿鞋了', [15, -20]),
            sjnr3: message('明早六点，楼下上车', [-15, -135]),
            fasongBtn: button('发送', [220, 90], { at: [0, -290] }),
          },
          { hidden: true },
        ),
      },
    },
    2: {
      title: '看看大巴开去哪',
      opens: ['大巴开了五个小时，停在山里歇脚\n一滴海水都没见着', 3.5],
      picture: {
        wood: picture(backdrop('forest')),
        bus2: picture('bus', { stands: [-70, -293], scale: 1.1 }),
        bag2: picture(openBag, BAG),
        guide2: figure(guide, { at: [245, -430], scale: 0.95, starts: 'fans' }),
      },
      clues: {
        plan: clue(
          'icon:clipboard',
          { at: [-290, -404], size: 96 },
          '行程单',
          '行程单一共七天，六天半在购物',
          '点击左下角的行程单',
        ),
        sea: clue(
          'icon:beach-with-umbrella',
          { at: [-190, -170], size: 100 },
          '大海',
          '大海找到了，画在车上',
          '点击车上的大海',
        ),
        compass: clue(
          'icon:compass',
          { at: [-190, -404], size: 84 },
          '指南针',
          '指南针说，海在我们背后',
          '点击地上的指南针',
        ),
        group: clue(
          drawProp('phone', { chat: [-1, -1, -1] }),
          { at: [5, -400], size: 84 },
          '旅游群',
          '群里三百个人夸便宜，头像是同一个',
          '点击地上的手机，|看完再点一下',
          {
            board: picture(drawProp('phone', { chat: [], high: 860 }), { at: [0, 0] }),
            said1: message('真便宜', [35, 200], false),
            said2: message('真便宜', [35, 60], false),
            said3: message('真便宜，导游也帅', [35, -80], false),
            face1: picture('icon:grinning-face', { at: [-145, 200], size: 76 }),
            face2: picture('icon:grinning-face', { at: [-145, 60], size: 76 }),
            face3: picture('icon:grinning-face', { at: [-145, -80], size: 76 }),
          },
        ),
        abacus: clue(
          'icon:abacus',
          { at: [130, -318], size: 74, hidden: true },
          '算盘',
          '导游包里没有地图，只有一把算盘',
          '上滑导游的包，|点击算盘',
        ),
        horn: clue(
          'icon:megaphone',
          { at: [-90, -404], size: 96 },
          '喇叭',
          '喇叭只会一句：都下车，买点啥',
          '点击地上的喇叭',
        ),
        bangle: clue(
          'bracelet',
          { at: [0, -125], size: [76, 72] },
          '镯子',
          '车窗上挂着个镯子，写着：第八次中奖',
          '点击车窗里的镯子',
        ),
        badge: clue(
          'icon:identification-card',
          { at: [250, -190], size: 80, hidden: true },
          '工牌',
          '工牌写着：临时的，干了五年',
          '左滑导游胸前的扇子，|点击工牌',
        ),
      },
      above: {
        bagFront: window([140, 106], { front: picture(openBag, { at: [0, 12], size: 130 }) }, { at: [130, -397] }),
        ldaizi1: picture('icon:backpack', BAG),
        shouyao1: picture('icon:folding-hand-fan', { at: [250, -190], size: 120 }),
      },
      question: [
        {
          asks: '越开越远，这车还坐不坐',
          right: '坐',
          wrong: '不坐',
          answer: '山里没有别的车\n不坐就买张退团票',
        },
        { asks: '退团票八百一张，买不买', right: '买', wrong: '不买', answer: '不买就接着坐' },
      ],
    },
    3: {
      title: '从店里逃出去',
      opens: ['车停了，门口写着海边\n进去是家店，门在后面锁上了', 3.5],
      picture: {
        room: picture(backdrop('room')),
        yigui: picture('wardrobe', { stands: WARDROBE, scale: 0.78 }),
        guizi2: picture(drawProp('wardrobe', { open: 1, inside: [] }), { stands: WARDROBE, scale: 0.78, hidden: true }),
        bed3: picture('bed', { stands: [-215, -385] }),
        jiazi: picture('wallShelf', { at: [215, 75], size: 210 }),
        tongfengkou2: picture(drawProp('vent', { open: 1 }), { at: [-265, -145], size: 140, hidden: true }),
        stand3: picture('nightstand', { stands: [STAND[0], STAND[1] + 10], scale: 0.85 }),
        chouti: picture('drawer', { at: [STAND[0], -320], size: 130, hidden: true }),
        guide3: figure(guide, { at: [270, -430], scale: 0.92 }),
      },
      clues: {
        jade: clue(
          drawProp('bracelet', { color: 'green' }),
          { at: [165, 118], size: 76 },
          '玉镯',
          '玉镯一万八，砍到十八还送一个',
          '点击架子上的玉镯',
        ),
        pillow: clue(
          'pillow',
          { at: [260, 118], size: [100, 72] },
          '枕头',
          '枕头专治失眠，听完介绍就睡着了',
          '点击架子上的枕头',
        ),
        old: clue(
          photoOf([person('oldMan', { mood: 'sad' }), guest, person('oldWoman', { mood: 'sad' })]),
          { at: [-285, 190], size: 96 },
          '旧合影',
          '五年前的合影，导游站在游客那一排',
          '点击左边墙上的合影，|看完再点一下',
          {
            tourist1: figure(person('oldMan', { mood: 'sad' }), { at: [-220, -330], scale: 0.9 }),
            tourist2: figure(guest, { at: [0, -330], scale: 0.9 }),
            tourist3: figure(person('oldWoman', { mood: 'sad' }), { at: [220, -330], scale: 0.9 }),
            winners: words('五年前，中奖的都在这', { letters: 46, color: '#ffffff' }, { at: [0, 290] }),
          },
        ),
        clock: clue(
          'wallClock',
          { at: [-160, 190], size: 96 },
          '挂钟',
          '钟停在十点十分，怕客人赶时间',
          '点击墙上的挂钟',
        ),
        banner: clue(
          'banner',
          { at: [60, 215], size: 150 },
          '锦旗',
          '锦旗写着：宾至如归，就是不让归',
          '点击墙上的锦旗',
        ),
        phone: clue(
          'icon:mobile-phone',
          { at: [STAND[0], -318], size: 64, hidden: true },
          '旧手机',
          '旧手机五年前也收到：恭喜您中奖',
          '点击手提包，|拖动钥匙到锁，|点击手机',
        ),
        fare: clue(
          'icon:admission-tickets',
          { at: [-75, -385], size: 90, hidden: true },
          '返程票',
          '导游包里有张返程票，过期五年了',
          '点击地上的手提包，再|点击返程票',
        ),
        exit: clue(
          drawProp('certificate', { text: '出口', color: 'green' }),
          { at: [-3, -175], size: 84 },
          '出口',
          '柜门写着出口，可风是从墙角来的',
          '关上柜门，|点击柜门上的牌子',
        ),
        packed: clue(
          'suitcase',
          { stands: [0, -250], size: 84, hidden: true },
          '行李箱',
          '柜里有个收拾好的箱子，一直没走成',
          '点击柜子的把手，再|点击行李箱',
        ),
        stool: clue('stool', { stands: [20, -430], size: 76 }, '凳子', '凳子就一个，客人得站着听课', '点击地上的凳子'),
      },
      above: {
        daizi31: picture('icon:handbag', { at: [-170, -385], size: 110 }),
        daizi32: picture(drawProp('icon:handbag', { open: 1 }), { at: [-170, -385], size: 110, hidden: true }),
        baoxiangui3Btn: area([190, 120], { at: [0, -65] }),
        shoutidai3Rect: picture('icon:locked', { at: [STAND[0], -330], size: 72 }),
        yaoshiDrag3: picture('icon:key', { at: [-170, -325], size: 80, hidden: true }),
        tongfengkou3: picture('vent', {
          at: [-265, -145],
          size: 140,
          has: [component('NodeAnimation', { motion: 'swing', size: 2, seconds: 0.5 })],
        }),
        tongfengkouBtn: area([190, 140], { at: [-265, -155] }),
      },
      question: [
        {
          asks: '门锁着，导游过来问你买不买',
          right: '买',
          wrong: '躲床底下',
          answer: '买了也得听课，站好，凳子归我',
          other: { answer: '躺着呢，这床垫八千八\n给您包起来', comes: 'chuangdi' },
          revive: '您听课听睡着了，是否复活',
          trap: '点击左边的通风口两下',
        },
        {
          asks: '导游也要钻通风口，他是谁',
          right: '上一个中奖的',
          wrong: '来抓我的',
          answer: '抓你干嘛，你让让，我先钻',
          idle: true,
        },
      ],
    },
  },
  wrong: {
    guide4: figure(guide, { at: [0, -600], scale: 1.1, starts: 'sell', hidden: true }),
    /** The view from under the bed. */
    chuangdi: group(
      {
        carpet: picture(backdrop('room')),
        zouluspine: figure(guide, { at: [-520, -300], scale: 1.7, starts: 'walk' }),
        yujin: picture(drawProp('towel', { color: 'pink' }), { at: [-255, 60], size: 150, hidden: true }),
        nvguitou: picture(headOf(guide), { at: [0, 250], angle: 180, size: 330 }),
        mattress: picture(dark(900), { at: [0, 420] }),
        floor: picture(dark(500), { at: [0, -570] }),
      },
      { hidden: true },
    ),
  },
  kill: struckBy('pillow'),
});
