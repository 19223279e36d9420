// A flat of a hundred yuan a month is haunted from six to ten. It is an escape room, and the ghosts clock in at the door.

import { line, oval } from '../../../art/draw.ts';
import { drawing, drawProp, moving, person } from '../../../art/index.ts';
import { written as letters } from '../../../art/lettering.ts';
import { area, backdrop, collage, cover, figure, picture, portrait, shadowless } from '../../../workshop/kit/index.ts';
import { clue, clueHunt, struckBy } from './clueHunt.scene.ts';

/**
 * Two acts, and both the scene and the level lean on the second. `tenant3` and `mankill` start on
 * 'afraid', while `tenant1` names no start and is switched to 'afraid' by the level's `kill()`, so
 * renaming that act breaks two figures here and one call there. Hair, hoodie and colour are set
 * once, which keeps him the same man at the door, in the bedroom and among the `wrong` figures.
 */
const tenant = person('man', {
  hair: 'spiky',
  hairColor: 'brown',
  wears: 'hoodie',
  color: 'orange',
  mood: 'happy',
  acts: { animation: { motion: 'happy', mood: 'happy' }, afraid: { motion: 'scared', mood: 'scared' } },
});
/**
 * He stands in three places: `agent1` at the door, `mantalk` in the living room and `manknight`
 * among the `wrong` figures. 'run' is there for `mantalk`: after his line about having to leave
 * before six, the level plays it and glides him from x 250 to x 600, to the right of everything
 * else placed in that room. `manknight` starts hidden because the level shows him in place of
 * `agent1`, so that the man isn't seen twice.
 */
const agent = person('clerk', {
  hair: 'slick',
  color: 'wine',
  mood: 'smug',
  acts: { animation: { motion: 'talk', mood: 'smug' }, run: { motion: 'run', mood: 'scared' } },
});
/**
 * The two acts make up her entrance. `girlevil` stays hidden until the light has gone out for the
 * third time, and a moment later the level switches her to 'animation2', the friendly wave that
 * fits her taking the tenant for a new colleague. What counts as the clue is a separate entry,
 * `ghost`, marked `unseen` and tied to this figure by `of: 'girlevil'`, so the level shows the two
 * together.
 */
const actress = person('ghost', {
  hair: 'messy',
  acts: { animation: { motion: 'appear', mood: 'evil' }, animation2: { motion: 'wave', mood: 'happy' } },
});
/** A wooden cover in the floor. */
const hatch = drawing(
  () =>
    oval(80, 30, 80, 30, '#7a4f33') +
    oval(80, 26, 78, 27, '#b07a4d') +
    line('28,8 28,44', '#8a5c3a', 4) +
    line('80,0 80,53', '#8a5c3a', 4) +
    line('132,8 132,44', '#8a5c3a', 4) +
    oval(106, 26, 12, 6, '#433b6b'),
);
/** What it says isn't what is in it. */
const labelled = collage(
  ['sauceBottle', 0, 0, 70],
  [drawing(() => letters('血浆', 0, 0, 44, 22, '#c2304a')), 0, -18, 15],
);
/** Just washed. */
const wetWig = collage(
  [drawProp('wig', { color: 'black' }), 0, 0, 100],
  ['icon:droplet', -36, -62, 26],
  ['icon:droplet', 38, -76, 30],
);
/**
 * The place of the box in the bedroom. `boxlidopen` is set exactly here, `boxlidclose` stands at
 * -410 + 21 = -389, and `money` takes the x of 215 but has its own height of -320. Both crates
 * have scale 0.75, so when the level hides one and shows the other, the box seems to open on the
 * spot. After a change of y here, the money has to be moved by hand.
 */
const CHEST = [215, -410] as const;
/**
 * The `revive` text of all three questions, so a wrong answer brings the same offer in whichever
 * room it is given: signed for another year, revive or not. What differs between the rooms is the
 * `answer` and the figure in `comes`, which is `mankill` in rooms 1 and 3 and `dollkill` in room
 * 2.
 */
const SIGNED = '您又签了一年，是否复活';

/**
 * The keys in these tables are also the level's vocabulary: its class is typed by this object, and
 * its handlers show, hide and look up nodes by these names. Hints are cut by `|` into steps in the
 * order they must be done. For the money these are tap the crowbar, drag it to the box, tap the
 * money, and the level's `begun` gives 1 once the crowbar is found. The crowbar is placed twice at
 * [120, -404] with size 110, `crowbar1` as the clue and `crowbar` as the tool to drag, so move
 * them together.
 */
export default clueHunt({
  id: 23969,
  name: '便宜的出租屋',
  touchedInPart: ['boxlidclose'], // only its lid can be forced
  levelType: '找茬',
  closes: '3_money',
  view: { at: [20, -100], width: 720 },
  TimerNum: 300,
  teller: 'man',
  lines: {
    '3121_26': ['', '合同签了，房子归你，六点前我得走', 3],
    '3121_13': ['', '救命，我出不去了，我买的是双人票', 2.5],
    stays: ['', '女鬼说：别开了，省点电'],
    epilogue: ['', '房东栽赃女鬼的事败露，被抓了', 3],
  },
  sounds: { click: { sound: 'pop' }, boo: { sound: 'haunt' }, planks: { sound: 'planks' } },
  scenes: {
    1: {
      title: '看看这房子哪不对',
      opens: ['三室一厅，一个月一百\n房东说就是有点热闹', 3],
      picture: {
        house: picture(backdrop('hauntedHouse', 'evening')),
        agent1: figure(agent, { at: [235, -430], scale: 0.95 }),
        tenant1: figure(tenant, { at: [-230, -430], scale: 0.92 }),
      },
      clues: {
        queue: clue(
          'icon:admission-tickets',
          { at: [40, -404], size: 96 },
          '门票',
          '门口掉了张票，印着：胆小勿入',
          '点击地上的票',
        ),
        stones: clue('gravestone', { at: [-60, -150], size: 110 }, '墓碑', '墓碑是泡沫做的，背面有条形码', '点击墓碑'),
        spider: clue('icon:spider', { at: [90, 100], size: 84 }, '蜘蛛', '蜘蛛装的是五号电池', '点击房子上的蜘蛛'),
        ad: clue(
          drawProp('poster', { text: '前任房客/都舍不得/出来' }),
          { at: [-310, 120], size: 120 },
          '广告',
          '广告写着：前任房客都舍不得出来',
          '点击左边的广告',
        ),
      },
      question: {
        asks: '房东催你快签字',
        right: '先进去看看',
        wrong: '签',
        answer: '我签了，房东说：\n爽快，您先害怕着',
        comes: 'mankill',
        revive: SIGNED,
      },
    },
    2: {
      title: '搜查新家的客厅',
      opens: ['看了一圈，没看见诡，我才签的\n电视没插电，自己在放', 3.5],
      picture: {
        living: picture(backdrop('livingRoom', 'creepy', ['sofa'])),
        tvTable: picture('drawers', { stands: [60, -250], size: [230, 110] }),
        tv2: picture('television', { stands: [60, -146], scale: 0.85 }),
        tvnoice: picture(drawProp('television', { snow: 2 }), { stands: [60, -146], scale: 0.85 }),
        doll2: picture('ragDoll', { stands: [-275, -420], size: 190 }),
        mantalk: figure(agent, { at: [250, -430], scale: 0.95 }),
        hole_open: picture('icon:hole', { at: [-60, -385], size: 150, hidden: true }),
      },
      clues: {
        timetable: clue(
          'icon:clipboard',
          { at: [-300, 160], size: 96 },
          '排班表',
          '排班表：六点女鬼，七点吸血鬼，八点盒饭',
          '点击左边墙上的排班表',
        ),
        camera: clue(
          'cctv',
          { at: [240, 265], size: 110 },
          '摄像头',
          '摄像头底下写着：请对镜头尖叫',
          '点击右上角的摄像头',
        ),
        fog: clue('smoke', { at: [-140, -60], size: 100 }, '白雾', '阴风是空调吹的，开的二十六度', '点击电视边的白雾'),
        doll: clue(
          'ragDoll',
          { at: [-275, -240], size: 130, unseen: true },
          '娃娃',
          '面具后面是个娃娃，录的是顾客的惨叫',
          '点击面具，再|点击面具后面的娃娃',
        ),
        rope: clue(
          'icon:ladder',
          { at: [-60, -380], size: 96, hidden: true },
          '梯子',
          '地洞通到售票处，还有夜宵',
          '上滑地毯，|点击地洞，再|点击梯子',
        ),
        stamp: clue(
          'icon:ticket',
          { at: [90, -404], size: 84, hidden: true },
          '票根',
          '地毯底下有张票根，一位一百二',
          '上滑地毯，|点击票根',
        ),
      },
      above: {
        showdoll: area([150, 170], { at: [-275, -240], hidden: true }),
        dollmask: picture(shadowless('demonMask'), { at: [-278, -238], size: 148 }),
        hole_close: picture(hatch, { at: [-60, -385], size: 160, hidden: true }),
        carpet_open: picture('carpet', { at: [-60, -300], size: [260, 40], hidden: true }),
        carpet_close: picture('carpet', { at: [-20, -385], size: [330, 110] }),
      },
      question: {
        asks: '六点了，门外有人排队\n他们来干嘛',
        right: '来玩的',
        wrong: '来抢房子',
        answer: '抢什么，人家一百二一位\n你才一百一个月',
        comes: 'dollkill',
        revive: SIGNED,
      },
    },
    3: {
      title: '会会这里的女鬼',
      opens: ['我躲进了卧室\n墙上的开关写着：别按三次', 3],
      picture: {
        bedroom: picture(backdrop('bedroom', 'night')),
        warning: picture(drawProp('sheet', { text: '别按/三次' }), { at: [212, 62], size: 70 }),
        tenant3: figure(tenant, { at: [-235, -430], scale: 0.92, starts: 'afraid' }),
        boxlidopen: figure(moving({ open: drawProp('crate', { open: 1 }) }, { animation: 'shake' }), {
          at: CHEST,
          scale: 0.75,
          loop: false,
          hidden: true,
        }),
      },
      clues: {
        crowbar1: clue(
          'crowbar',
          { at: [120, -404], size: 110 },
          '撬棍',
          '撬棍上刻着小字：道具，轻拿轻放',
          '点击地上的撬棍',
        ),
        blood: clue(
          labelled,
          { stands: [296, -110], size: 70 },
          '血浆',
          '瓶上写着血浆，尝了口是番茄酱',
          '点击床头柜上的瓶子',
        ),
        ghost: clue(
          portrait(person('ghost', { hair: 'messy', mood: 'happy' })),
          { at: [30, -10], size: 150, unseen: true, of: 'girlevil', hidden: true },
          '女鬼',
          '女鬼冲我招招手：你是新同事吧',
          '点击女鬼',
        ),
        card: clue(
          'icon:identification-card',
          { at: [-100, -404], size: 90 },
          '工牌',
          '工牌写着：女鬼，入职三年，优秀员工',
          '点击地上的工牌',
        ),
        wig: clue(wetWig, { at: [-125, 95], size: 130 }, '假发', '假发挂在墙上晾，还滴水', '点击墙上的假发'),
        money: clue(
          'banknotes',
          { at: [CHEST[0], -320], size: 110, hidden: true },
          '票款',
          '票款全在箱子里，房东却说是女鬼偷的',
          '点击撬棍，|拖动撬棍到箱子，|点击钱',
        ),
      },
      above: {
        boxlidclose: picture('crate', { stands: [CHEST[0], CHEST[1] + 21], scale: 0.75 }),
        blacklight: cover({ opacity: 120, hidden: true, through: true }),
        girlevil: figure(actress, { at: [30, -430], scale: 0.95, hidden: true }),
        swichoff: picture('lightSwitch', { at: [290, 60], angle: 180, size: 84, hidden: true }),
        swichon: picture('lightSwitch', { at: [290, 60], size: 84 }),
        crowbar: picture('crowbar', { at: [120, -404], size: 110 }),
      },
      question: {
        asks: '女鬼三年没拿到工资，找谁要',
        right: '找房东',
        wrong: '找顾客',
        answer: '顾客花钱来吓自己\n你还问他要钱',
        comes: 'mankill',
        revive: SIGNED,
      },
    },
  },
  wrong: {
    manknight: figure(agent, { at: [-170, -640], scale: 1.1, hidden: true }),
    mankill: figure(tenant, { at: [170, -600], scale: 1.1, starts: 'afraid', hidden: true }),
    dollkill: picture('demonMask', { at: [170, -280], size: 300, hidden: true }),
  },
  kill: struckBy('icon:scroll'),
});
