// A block of ten floors has a lift that stops at the eleventh. Who rides
// in it has been on her way down with the rubbish for eight years.

import { dot, path } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { area, backdrop, collage, cover, figure, picture, window, words } from '../../../workshop/kit/index.ts';
import { clue, clueHunt, struckBy } from './clueHunt.scene.ts';

/**
 * Serves two pictures in the first scene: the porter in the hall and the `host` in the group
 * photo's close-up. A change to his mask or mood therefore shows in both.
 */
const porter = person('worker', {
  slots: { mask: { look: 'mask' } },
  acts: { animation: { motion: 'talk', mood: 'disgusted' } },
});
/**
 * Used for `nanren` behind the lift doors and for `seller`, who comes forward after the wrong
 * answer. Both start with `come`, the wave. Level-23974.ts switches `nanren` to `animation` once
 * the `enter` line has been spoken, so the two act names have to stay as they are.
 */
const salesman = person('clerk', {
  hair: 'slick',
  mood: 'smug',
  acts: { animation: { motion: 'idle', mood: 'happy' }, come: { motion: 'wave', mood: 'joy' } },
});
/**
 * One definition serves the photo, the monitor, the eleventh floor, the ride down and the lost
 * ending; the placements differ in opacity, from 0 to full. The rubbish in her left hand starts
 * hidden because in the third scene it is still a secret behind her hair. Level-23974.ts shows the
 * slot by name on `nvguispine` and `rider`. It also plays `animation5` when the doors open on the
 * ground floor and `animation6` in the ending.
 */
const ghost = person('ghost', {
  hair: 'fringe',
  mood: 'shy',
  slots: { rubbish: { icon: 'draw:rubbishBag', at: 'handLeft', size: 110, hidden: true } },
  acts: {
    animation: { motion: 'idle', mood: 'shy' },
    animation5: { motion: 'float', mood: 'joy' },
    animation6: { motion: 'shake', mood: 'cry' },
  },
});
/**
 * Stands only in the two close-ups, the group photo and the monitor, each time next to the half
 * transparent ghost, so that the contrast tells who is not quite there.
 */
const me = person('woman', { mood: 'scared' });

/**
 * The closed bag that lies over the `cards` clue until it is swiped down. The paths are painted in
 * order: the handle ends at y 34, exactly on the top edge of the body, then come the flap and the
 * clasp, centred at x 58, half of the width of 116. The open bag below repeats the body colour and
 * that width, so the swipe looks like the same bag opening.
 */
const satchel = drawing(
  () =>
    path('M34 34C30 4 86 4 82 34', 'none', 'stroke="#2f2a3e" stroke-width="9"') +
    path('M4 34H112L116 120H0Z', '#3b3550') +
    path('M4 34H112L104 74H12Z', '#4d4668') +
    path('M50 66H66V84H50Z', '#ffc83d'),
);
/** Open, and full to the brim. */
const fullOfCards = collage(
  ['icon:credit-card', -26, 58, 76, 24],
  ['icon:credit-card', 26, 62, 76, -18],
  ['icon:credit-card', 0, 74, 76, 4],
  [drawing(() => path('M4 0H112L116 86H0Z', '#3b3550')), 0, 0, 116],
);
/**
 * Width and height of the door opening in scenes 2, 3 and 4. Half the width is 180, so the middle
 * of each half lies 90 from the centre, which is where the two leaves stand when closed. A new
 * width means new door positions here and in Level-23974.ts.
 */
const WAY_OUT = [360, 500] as const;
/**
 * Where the opening sits in the cabin. As x is 0, horizontal positions inside the window and
 * outside it agree: the bin at x 105 in the window and its notice at x 105 in the scene line up.
 * Heights differ by 13, so a thing at -231 inside appears at -244 outside.
 */
const DOORWAY = [0, -13] as const;
/**
 * One half of the sliding door, -1 for the left at x -90 and 1 for the right at x 90. The 90 has
 * to equal `DOOR` in Level-23974.ts, since closing glides the leaves back to that value; otherwise
 * they would end up somewhere other than where they began. The leaves come last in their windows,
 * after the sign and whoever waits behind them.
 */
const leaf = (side: -1 | 1) => picture('liftDoor', { at: [side * 90, 0] });
/**
 * The display above the door, which is also where the current floor is kept: the ride reads this
 * text back as a number and counts on from it, so it must hold digits only. Each scene starts
 * where the previous ride ended: 1 at first, 5 in scene 3 after the ride to the fifth, 11 in scene
 * 4.
 */
const number = (floor: number) => words(`${floor}`, { letters: 52, color: '#ffb347' }, { at: [22, 300] });
/**
 * A function, so that every lift scene gets a picture of its own. The ride builds the arrow's name
 * from direction and scene number, which is why scenes 2 to 4 hold both arrows although each of
 * them travels in one direction only.
 */
const up = () => picture('icon:red-triangle', { at: [-45, 300], size: 40, hidden: true });
/**
 * Shares its place left of the number with the arrow up. Both start hidden and a ride shows just
 * one of them, so they don't overlap.
 */
const down = () => picture('icon:red-triangle-pointed-down', { at: [-45, 300], size: 40, hidden: true });
/** A button of the lift as it looks when another one is pressed. */
const knob = (colour: string) => drawing(() => dot(14, 14, 14, colour));
/**
 * The floor sign on the landing, seen when the doors open. In scene 2 the signs `2c` and `5c` lie
 * on the same spot, so only one may be visible at a time; Level-23974.ts hides `5c` before the
 * first stop and swaps the two while the doors are shut.
 */
const flats = (n: string) => words(n, { letters: 60, color: '#c99d78' }, { at: [-110, 205] });

/**
 * The keys are the contract with Level-23974.ts: a clue marked `hidden` waits until that class
 * shows it by name, and lift parts end in their scene number because the class builds names such
 * as `floor3` or `left3` from it. Some parts depend on lying over others. The bright knob `10c`
 * covers the dull `tenth3`, so hiding it puts the button out. In scene 3 the visible hair covers
 * the bag, while the larger `toufaDrag` takes the swipe. `nvgui` has opacity 0 instead of being
 * hidden, because she is faded in.
 */
export default clueHunt({
  id: 23974,
  name: '电梯停在几楼',
  levelType: '找茬',
  view: { at: [-20, -30], width: 720 },
  TimerNum: 300,
  teller: 'woman',
  bubbles: {
    talkMan: { at: [30, 180], who: 'nanren', mood: 'happy' },
    talkGhost: { at: [-85, 50], who: 'nvguispine' },
  },
  lines: {
    label: ['talkGhost', '桶上贴了纸，能扔吗'],
    second: ['', '二楼没人，等不及走楼梯了', 2],
    enter: ['talkMan', '等等我呀，我就说两句话', 2],
    '2_pen_said': ['talkMan', '签这儿就行，笔都给您捂热了', 2],
    '2_cards_said': ['talkMan', '最短的才到下辈子，划算', 2],
    '2_shoutao2_said': ['talkMan', '没事，再握您一个不多', 2],
    '2_talk2_said': ['talkMan', '第一句我还没说完呢', 2],
    smell: ['', '六楼红烧肉，七楼臭豆腐，八楼香水', 3.5],
    ride1: ['talkGhost', '小姐姐，你人真好呀', 2],
    ride2: ['talkGhost', '一楼我按了八年，手一伸就穿过去了', 3],
    ride3: ['talkGhost', '我就想下楼倒个垃圾', 2],
    win1: ['talkGhost', '九点以后不收呀，那我明天再来', 3],
    win2: ['', '别走别走，放下，我替你扔', 2.5],
  },
  vain: {
    before_2_shoutao2: { nanren: ['talkMan', '来都来了，咱先握个手'] },
    before_3_comb: { toufa: ['', '头发全打结了，拨不开'] },
    nvguispine: 'label',
    bin4: 'label',
  },
  sounds: { ding: { sound: 'bell' }, doors: { sound: 'swipe' }, boo: { sound: 'haunt' }, shake: { sound: 'boom' } },
  scenes: {
    1: {
      title: '查查电梯的怪味',
      opens: ['我们楼一共十层\n昨晚电梯停在了十一层', 3.5],
      picture: {
        hall: picture(backdrop('room', 'evening')),
        liftDoor1: picture('lift', { stands: [30, -276], scale: 1.05 }),
        porter1: figure(porter, { at: [-240, -430], scale: 0.95 }),
        daizi2: picture(drawProp('suitcase', { open: 1 }), { stands: [250, -420], scale: 0.95, hidden: true }),
      },
      clues: {
        notice: clue(
          'icon:page-facing-up',
          { at: [-300, 190], size: 96 },
          '通知',
          '通知写着：谁家的味，自己心里有数',
          '点击左边墙上的通知',
        ),
        spray: clue(
          'sprayBottle',
          { stands: [110, -430], size: 64 },
          '清新剂',
          '清新剂一天八瓶，味道把它也熏晕了',
          '点击地上的清新剂',
        ),
        tenth: clue(
          'icon:keycap-10',
          { at: [230, 90], size: 90 },
          '楼层牌',
          '楼层牌到十就没了，可电梯不识数',
          '点击右边墙上的楼层牌',
        ),
        leak: clue(
          drawProp('puddle', { color: 'orange' }),
          { at: [-50, -395], size: [170, 72] },
          '水印',
          '一路滴着汤，滴了八年还没干',
          '点击地上的水印',
        ),
        piciure1: clue(
          drawProp('photo', { people: ['#3b3145', '#8a4b2c', '#c9cde6'] }),
          { at: [250, -330], size: 90, hidden: true },
          '合影',
          '业主合影多了一位，没拍上脚',
          '上滑箱子，|点击照片，|看完再点一下',
          {
            host: figure(porter, { at: [-190, -330], scale: 0.9 }),
            neighbour: figure(me, { at: [10, -330], scale: 0.9 }),
            guest: figure(ghost, { at: [215, -330], scale: 0.9, opacity: 120 }),
            year: words('八年前', { letters: 48, color: '#ffffff' }, { at: [0, 260] }),
          },
        ),
      },
      above: { daizi1: picture('suitcase', { stands: [250, -418], scale: 0.95 }) },
    },
    2: {
      title: '看看谁要进电梯',
      opens: ['我硬着头皮进了电梯\n按的是十层，它自己停了', 3],
      picture: {
        lift2: picture(backdrop('liftInside')),
        way2: window(
          WAY_OUT,
          {
            '2c': flats('2F'),
            '5c': flats('5F'),
            nanren: figure(salesman, { at: [30, -245], scale: 0.86, starts: 'come', hidden: true }),
            left2: leaf(-1),
            right2: leaf(1),
          },
          { at: DOORWAY },
        ),
        floor2: number(1),
        up2: up(),
        down2: down(),
        tv: picture('television', { at: [-287, 60], size: 150 }),
      },
      clues: {
        shoe: clue(
          'icon:mans-shoe',
          { at: [-115, -285], size: 90, tint: '#6b6480', hidden: true },
          '皮鞋',
          '备用皮鞋先进来卡住门，一看就是练过的',
          '点击门口的皮鞋',
        ),
        card: clue(
          'icon:identification-card',
          { at: [-30, -404], size: 90, hidden: true },
          '名片',
          '名片写着：年卡销冠，全楼绕着他走',
          '点击地上的名片',
        ),
        form: clue(
          'icon:page-with-curl',
          { at: [90, -404], size: 90, hidden: true },
          '合同',
          '合同早填好了，就差我的名字',
          '点击地上的合同',
        ),
        pingmu: clue(
          drawProp('television', { show: 'busts-in-silhouette' }),
          { at: [-287, 60], size: 150, unseen: true },
          '监控',
          '监控里电梯有两个人，可我就一个',
          '点击左边的屏幕两下，|看完再点一下',
          {
            cabin: picture(backdrop('liftInside', 'night')),
            seen1: figure(me, { at: [-150, -420], scale: 0.95 }),
            seen2: figure(ghost, { at: [130, -420], scale: 0.95, opacity: 110 }),
            count2: words('2人', { letters: 48, color: '#ffffff' }, { at: [0, 300] }),
          },
        ),
        pen: clue(
          'icon:fountain-pen',
          { at: [-160, -404], size: 84, hidden: true },
          '钢笔',
          '笔帽都咬秃了，等人签字等的',
          '点击地上的钢笔',
        ),
        cards: clue(
          fullOfCards,
          { at: [215, -352], size: 130, hidden: true },
          '年卡',
          '袋子里全是年卡，最短的办到下辈子',
          '下滑黑袋子，|点击年卡',
        ),
        shoutao2: clue(
          'bigHand',
          { at: [112, -108], angle: 200, size: 84, hidden: true },
          '手',
          '手都肿了，一天握了三百个人',
          '下滑他的手套，|点击他的手',
        ),
        talk2: clue(
          'icon:speech-balloon',
          { at: [-115, 95], size: 96, hidden: true },
          '两句话',
          '他说就两句话，上一位听了三天',
          '点击他说的话',
        ),
      },
      above: {
        daiziDrag2: picture(satchel, { at: [215, -360], size: 124, hidden: true }),
        shoutaoDrag: picture('icon:gloves', { at: [112, -95], size: 90, hidden: true }),
      },
      question: {
        asks: '他说就两句话，让他进来吗',
        right: '关门',
        wrong: '请进',
        answer: '第一句，年卡还是终身卡',
        comes: 'seller',
        revive: '您办了九十九张卡，是否复活',
      },
    },
    3: {
      title: '看看十一楼有谁',
      opens: ['门关上了\n电梯过了十层，还在往上', 3],
      picture: {
        lift3: picture(backdrop('liftInside', 'night')),
        way3: window(WAY_OUT, { left3: leaf(-1), right3: leaf(1) }, { at: DOORWAY }),
        tenth3: picture(knob('#525a9b'), { at: [301, 115] }),
        '10c': picture(knob('#FFD96B'), { at: [301, 115] }),
        floor3: number(5),
        up3: up(),
        down3: down(),
        nvgui: figure(ghost, { at: [-20, -415], opacity: 0 }),
      },
      clues: {
        lamp: clue(
          'icon:light-bulb',
          { at: [150, 285], size: 84, hidden: true },
          '灯',
          '灯一闪一闪，是她想关灯，手穿过去了',
          '点击门上面的灯',
        ),
        first: clue(
          'icon:keycap-1',
          { at: [279, -61], size: 74, hidden: true },
          '一楼',
          '一楼的按钮磨得最亮，就是没亮过',
          '点击右边一楼的按钮',
        ),
        slippers: clue(
          'slippers',
          { at: [150, -404], size: 96, hidden: true },
          '拖鞋',
          '她穿拖鞋出的门，没打算走远',
          '点击地上的拖鞋',
        ),
        comb: clue(
          'comb',
          { at: [72, 58], size: 100, hidden: true },
          '梳子',
          '头发八年没梳，后面好像藏着东西',
          '点击她头上的梳子',
        ),
        flies: clue(
          'flies',
          { at: [250, -250], size: 110, hidden: true },
          '苍蝇',
          '跟着她的苍蝇，都当上爷爷了',
          '点击右边的苍蝇',
        ),
        marks: clue(
          drawProp('scratches', { color: 'grey' }),
          { at: [-290, 90], size: 110, hidden: true },
          '划痕',
          '墙上划了一道又一道，她站了八年',
          '点击左边墙上的划痕',
        ),
        soup: clue(
          drawProp('puddle', { color: 'orange' }),
          { at: [-270, -390], size: [160, 72], hidden: true },
          '汤',
          '脚边一滩汤，八年前的番茄鸡蛋',
          '点击左下角的汤',
        ),
        bag: clue(
          'rubbishBag',
          { at: [-98, -245], size: 110, hidden: true },
          '袋子',
          '头发后面是一袋垃圾，她一直没撒手',
          '点击梳子，|左滑她的头发，|点击袋子',
        ),
      },
      above: {
        toufa: picture(drawProp('ribbon', { color: 'black' }), { at: [-82, -185], size: [140, 370], hidden: true }),
        toufaDrag: area([150, 400], { at: [-100, -200], hidden: true }),
        anguang: cover({ opacity: 90, hidden: true, through: true }),
      },
      question: {
        asks: '她八年没出电梯，她想去哪',
        right: '一楼',
        wrong: '我家',
        answer: '你家呀，行，那这袋先放你家',
        comes: 'rider',
        revive: '您家现在归苍蝇了，是否复活',
      },
    },
    4: {
      title: '送她到一楼',
      opens: ['我替她按了一楼\n她感动得直掉汤', 3],
      picture: {
        lift4: picture(backdrop('liftInside', 'night')),
        way4: window(
          WAY_OUT,
          {
            '1c': flats('1F'),
            bin4: picture('bin', { stands: [105, -231], scale: 0.95 }),
            left4: leaf(-1),
            right4: leaf(1),
          },
          { at: DOORWAY },
        ),
        tenth4: picture(knob('#525a9b'), { at: [301, 115] }),
        first4: picture(knob('#FFD96B'), { at: [257, -61] }),
        floor4: number(11),
        up4: up(),
        down4: down(),
        marks4: picture(drawProp('scratches', { color: 'grey' }), { at: [-290, 90], size: 110 }),
        soup4: picture(drawProp('puddle', { color: 'orange' }), { at: [-270, -390], size: [160, 72] }),
        flies4: picture('flies', { at: [250, -250], size: 110 }),
        slippers4: picture('slippers', { at: [150, -404], size: 96 }),
        nvguispine: figure(ghost, { at: [-160, -420], scale: 0.88 }),
      },
      clues: {
        rule: clue(
          'icon:spiral-notepad',
          { at: [105, -120], size: 90, hidden: true },
          '告示',
          '垃圾桶上写着：晚上九点以后不收',
          '点击垃圾桶上的告示',
        ),
      },
    },
  },
  wrong: {
    seller: figure(salesman, { at: [0, -600], scale: 1.1, starts: 'come', hidden: true }),
    rider: figure(ghost, { at: [0, -600], scale: 1.1, hidden: true }),
  },
  kill: struckBy('icon:credit-card'),
});
