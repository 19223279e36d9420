// A father's soul has wandered off at the parents' meeting. Death is in a hurry, and the soul only comes back for its phone.

import { animal, drawing, drawProp, moving, PALETTES, person } from '../../../art/index.ts';
import { window } from '../../../art/places/fittings.ts';
import { backdrop, collage, component, figure, group, picture, portrait, seatIn } from '../../../workshop/kit/index.ts';
import { clue, clueHunt } from './clueHunt.scene.ts';

/**
 * The same man sits at the school desk in the first scene and lies in the hospital bed in the
 * second, where his figure starts with `asleep` instead. Both times `seatIn` is given this person
 * along with the furniture, so a change of pose here affects his place in both scenes.
 */
const man = person('clerk', {
  pose: 'desk',
  mood: 'dizzy',
  acts: { animation: { motion: 'still', mood: 'dizzy' }, asleep: { motion: 'sleep', mood: 'asleep' } },
});
/**
 * Hidden at first, he is the man on his feet again beside the bed. He has no `desk` pose, which is
 * why he is a person of his own and not another act of `man`. The bubble `talkMan` hangs on this
 * figure, so it has to be showing when `win1` is spoken.
 */
const awake = person('clerk', {
  mood: 'happy',
  acts: { animation: { motion: 'wave', mood: 'happy' }, think: { motion: 'think', mood: 'worried' } },
});
/**
 * Drawn three times in the sickroom: as two small figures at the same place and scale, and as the
 * portrait of the clue `ghost`. Only `s2_linghun` has the floating motion, and that is the one the
 * clue is tied to.
 */
const soul = person('clerk', { mood: 'joy', acts: { animation: { motion: 'kick', mood: 'joy' } } });
/**
 * Her red heels matter to the story: the last clue of the second scene is a high-heeled shoe, and
 * its text says that it is hers.
 */
const teacher = person('teacher', {
  shoes: 'heels',
  shoeColor: 'red',
  mood: 'angry',
  acts: { animation: { motion: 'point', mood: 'angry' } },
});
/**
 * The teacher after her run to the hospital, barefoot because one of her shoes lies on the
 * sickroom floor as a clue. Clothes come from the same `teacher` kind, so both versions should be
 * changed together. She speaks `win2` through `talkTeacher`.
 */
const runner = person('teacher', { shoes: 'none', mood: 'joy', acts: { animation: { motion: 'run', mood: 'joy' } } });
/** The official who fetches the souls of the dead. */
const messenger = person('official', {
  color: 'black',
  skin: 'pale',
  mood: 'sleepy',
  acts: { animation: { motion: 'fallAsleep', mood: 'sleepy' } },
});
/**
 * Stands hidden on the very spot of the teacher, [250, -430], because in the daydream the teacher
 * is seen as a sheep. Its portrait also serves the clue `flock`, which is unseen in the room and
 * tied to this figure.
 */
const sheep = animal('sheep', { mood: 'sleepy', acts: { animation: 'idle' } });
/** The window of the ward: only the light in the room goes on and off. */
const nightOutside = drawing(() => window(PALETTES.night, 80, 240, 230, 250));
/** It has slept in the bottle. */
const snorer = collage(['icon:ghost', 0, 0, 90], ['zzz', 44, 44, 56]);
/**
 * Both halves of the desk stand here, and the man's seat is worked out from the same point. He is
 * listed between back and front so that the front half covers his legs; a different order would
 * put him before or behind the whole desk.
 */
const DESK = [-40, -425] as const;
/**
 * The point from which the man's place in bed is worked out. The two halves of the bed stand 14
 * lower, at y -414 for the -400 given here, and have to keep the same offset as each other or the
 * bed comes apart.
 */
const BED = [-70, -400] as const;
/**
 * Goes to both halves of the bed and to `seatIn`, so that the sleeper still fits when the bed is
 * made larger or smaller. Changing it in one place alone would leave him beside the mattress.
 */
const BED_SCALE = 1.15;
/**
 * Where the soul hovers, shared by its two figures. The ball lies 100 to the right at the same
 * height, and the spot for `ghost` is 80 higher, at y 100; both are plain numbers and have to be
 * moved by hand.
 */
const SOUL = [-250, 20] as const;

/**
 * The first scene has seven clues: four in the real classroom, and three that belong to the
 * daydream and can be left out by choosing the hospital. The second has fourteen: six with the
 * light on, five in the dark, and three after the bell. Its question can't be refused, as the
 * answer to the wrong choice says the light goes off anyway. Bottle and bell start with `still`,
 * so that they rest until they are touched. `xindiantu` repeats the monitor's place and size,
 * [210, 20] and 150, with a beating motion added; the two must move together.
 */
export default clueHunt({
  id: 25476,
  name: '三声招魂铃',
  levelType: '找茬',
  view: { at: [0, -85], width: 740 },
  TimerNum: 300,
  teller: 'woman',
  bubbles: {
    talkMan: { at: [-60, 100], who: 's2_yanjing', mood: 'happy' },
    talkTeacher: { at: [215, 90], who: 'teacher2', tail: 'right', mood: 'happy' },
  },
  lines: {
    cracked: ['', '瓶子晃了晃，里面有东西打呼噜'],
    cracked2: ['', '里面翻了个身，就差一下'],
    called: ['', '叫了他三声，他嗯了一声，神没回来'],
    win1: ['talkMan', '我就是回来拿个手机'],
    win2: ['talkTeacher', '醒了正好，家长会还没开完呢'],
  },
  sounds: {
    tap: { sound: 'knock' },
    glass: { sound: 'glass' },
    ring: { sound: 'bell' },
    haunt: { sound: 'haunt' },
  },
  scenes: {
    1: {
      title: '查查老王的神去哪了',
      opens: ['老王开家长会走神了\n神一走，到现在都没回来', 3],
      picture: {
        classroom: picture(backdrop('classroom')),
        daydream: picture(backdrop('classroom', 'creepy'), { hidden: true }),
        teacher1: figure(teacher, { at: [250, -430], scale: 0.92 }),
        sheep1: figure(sheep, { at: [250, -430], scale: 0.95, hidden: true }),
        deskBack: picture(drawProp('schoolDesk', { part: 'back' }), { stands: DESK }),
        man1: figure(man, seatIn('schoolDesk', DESK, man)),
        deskFront: picture(drawProp('schoolDesk', { part: 'front' }), { stands: DESK }),
      },
      clues: {
        book: clue(
          'exerciseBook',
          { at: [-90, -290], size: 84 },
          '作业本',
          '老师让他签字，签着签着就飘出去了',
          '点击桌上的作业本',
        ),
        pencil: clue(
          'icon:pencil',
          { at: [-250, -404], size: 84 },
          '铅笔',
          '铅笔掉地上半节课了，他还没发现',
          '点击地上的铅笔',
        ),
        redDot: clue(
          'icon:red-circle',
          { at: [-60, 210], size: 70 },
          '红点',
          '老师的激光笔一晃，他的神就追出去了',
          '点击黑板上的红点',
        ),
        bug: clue(
          'icon:bug',
          { at: [-290, -245], size: 84, hidden: true },
          '瞌睡虫',
          '提神水里泡着瞌睡虫，难怪越喝越困',
          '点击三次左边的瓶子，再|点击瞌睡虫',
        ),
        flock: clue(
          portrait(sheep),
          { at: [250, -130], size: 130, unseen: true, of: 'sheep1', hidden: true },
          '老师',
          '在他眼里老师是只羊，还自己数自己',
          '点击变成羊的老师',
        ),
        pillow: clue(
          'pillow',
          { at: [60, 150], size: 130, hidden: true },
          '枕头',
          '他盯着黑板，盯出个枕头来',
          '点击黑板上的枕头',
        ),
        clock: clue(
          'icon:two-thirty',
          { at: [-230, 60], size: 100, hidden: true },
          '挂钟',
          '钟在他眼里倒着走，离散会越来越远',
          '点击左边墙上的钟',
        ),
      },
      above: {
        guihun1: figure(moving({ snorer }, { animation: 'rise' }), {
          at: [-290, -260],
          scale: 1,
          loop: false,
          hidden: true,
        }),
        yaoping: figure(
          moving({ flask: 'medicineBottle' }, { still: 'still', animation: 'shake', animation2: 'vanish' }),
          {
            at: [-290, -290],
            scale: 1.1,
            starts: 'still',
          },
        ),
      },
      question: {
        asks: '用照妖镜看看他眼里的教室吗',
        right: '照一照',
        wrong: '先送医院',
        answer: '行，先送医院',
      },
    },
    2: {
      title: '把老王的神叫回来',
      opens: ['老王烧到三十九度，躺进了医院\n人在床上，神在外面', 3],
      picture: {
        sickroom: group({
          lit: picture(backdrop('hospital', 'day', ['bed'])),
          dark: picture(nightOutside, { at: [-180, 297] }),
        }),
        s2_bg_dark: picture(backdrop('hospital', 'creepy'), { hidden: true }),
        bedBack: picture(drawProp('bed', { part: 'back', kind: 'hospital' }), {
          stands: [BED[0], BED[1] - 14],
          scale: BED_SCALE,
        }),
        s2_man: figure(man, { ...seatIn('bed', BED, man, BED_SCALE), starts: 'asleep' }),
        bedFront: picture(drawProp('bed', { part: 'front', kind: 'hospital' }), {
          stands: [BED[0], BED[1] - 14],
          scale: BED_SCALE,
        }),
        s2_yanjing: figure(awake, { at: [-60, -435], scale: 0.95, hidden: true }),
        s2_sishen: figure(messenger, { at: [255, -435], scale: 0.95, hidden: true }),
        s2_xiguihun: figure(soul, { at: SOUL, scale: 0.42, hidden: true }),
        s2_linghun: figure(soul, {
          at: SOUL,
          scale: 0.42,
          hidden: true,
          has: [component('NodeAnimation', { motion: 'float' })],
        }),
        xindiantu: picture(drawProp('heartMonitor'), {
          at: [210, 20],
          size: 150,
          hidden: true,
          has: [component('NodeAnimation', { motion: 'beat', size: 8 })],
        }),
        teacher2: figure(runner, { at: [245, -430], scale: 0.92, hidden: true }),
      },
      clues: {
        monitor: clue(
          'heartMonitor',
          { at: [210, 20], size: 150 },
          '心电图',
          '心电图跳得挺欢，像在踢球',
          '点击墙上的心电图',
        ),
        thermometer: clue(
          'icon:thermometer',
          { at: [-20, 90], size: 90 },
          '体温计',
          '体温三十九度，脑子不在服务区',
          '点击墙上的体温计',
        ),
        record: clue(
          'icon:clipboard',
          { at: [320, -60], size: 90 },
          '病历',
          '病历写着：上午没醒，下午没打算醒',
          '点击右边的病历',
        ),
        bag: clue(
          'icon:briefcase',
          { at: [-300, -385], size: 110 },
          '公文包',
          '公文包三十斤，神是被压跑的',
          '点击地上的公文包',
        ),
        card: clue(
          'icon:identification-card',
          { at: [90, 120], size: 90 },
          '床位卡',
          '床位卡是他的名字，包月的',
          '点击墙上的床位卡',
        ),
        snack: clue(
          'snackBag',
          { at: [180, -395], size: 84 },
          '干脆面',
          '干脆面还没拆，神就先走了',
          '点击地上的干脆面',
        ),
        death: clue(
          portrait(messenger),
          { at: [255, -20], size: 130, unseen: true, of: 's2_sishen', hidden: true },
          '无常',
          '无常等得直打瞌睡，他四点还有一家',
          '点击右边的无常',
        ),
        diary: clue(
          'icon:notebook',
          { at: [180, -240], size: 84, hidden: true },
          '日程本',
          '无常的本子排满了，就差老王这个钩',
          '点击无常手里的日程本',
        ),
        ball: clue(
          'icon:soccer-ball',
          { at: [-150, 20], size: 76, hidden: true },
          '足球',
          '老王的神飘在半空踢球，三比零了',
          '点击老王的神在踢的球',
        ),
        candle: clue(
          collage(['icon:candle', -26, 0, 90], ['icon:candle', 30, -10, 70]),
          { at: [-305, -230], size: 120, hidden: true },
          '蜡烛',
          '蜡烛是无常点的，他也怕黑',
          '点击左边的蜡烛',
        ),
        ghost: clue(
          portrait(soul),
          { at: [-250, 100], size: 170, unseen: true, of: 's2_linghun', hidden: true },
          '老王的神',
          '我喊他回来，他说再踢五分钟',
          '点击飘着的老王',
        ),
        phone: clue(
          drawProp('phone', { on: 1 }),
          { at: [50, -308], angle: 10, size: 72, hidden: true },
          '手机',
          '铃响三声，他一睁眼就找它',
          '点击三次铃铛，再|点击手机',
        ),
        packed: clue(
          'icon:briefcase',
          { at: [-185, -392], size: 110, angle: -12, hidden: true },
          '收好的公文包',
          '三十斤的公文包，他三秒就收好了',
          '点击老王脚边的公文包',
        ),
        shoe: clue(
          'icon:high-heeled-shoe',
          { at: [120, -404], size: 84, hidden: true },
          '高跟鞋',
          '这只鞋是老师的，她一路追到了医院',
          '点击地上的高跟鞋',
        ),
      },
      above: {
        lingdang: figure(moving({ bell: 'icon:bell' }, { still: 'still', animation2: 'shake' }), {
          at: [80, 60],
          scale: 1.3,
          starts: 'still',
          hidden: true,
        }),
      },
      question: {
        asks: '关了灯，找找他的神吗',
        right: '关灯',
        wrong: '不关，我怕黑',
        answer: '怕黑也得关，亮着灯他不肯露面',
      },
    },
  },
});
