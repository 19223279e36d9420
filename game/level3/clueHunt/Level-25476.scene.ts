// A schoolboy's mind has wandered off in class, and doesn't come back. The bell that calls it is the one at four o'clock.

import { animal, drawProp, moving, person } from '../../../art/index.ts';
import { backdrop, component, figure, picture, portrait, seatIn } from '../../../workshop/kit/index.ts';
import { clue, clueHunt } from './clueHunt.scene.ts';

const boy = person('schoolboy', {
  mood: 'dizzy',
  acts: { animation: { motion: 'still', mood: 'dizzy' }, asleep: { motion: 'sleep', mood: 'asleep' } },
});
const awake = person('schoolboy', {
  mood: 'happy',
  acts: { animation: { motion: 'wave', mood: 'happy' }, think: { motion: 'think', mood: 'worried' } },
});
const soul = person('schoolboy', { mood: 'joy', acts: { animation: { motion: 'kick', mood: 'joy' } } });
const teacher = person('teacher', {
  mood: 'angry',
  acts: { animation: { motion: 'point', mood: 'angry' } },
});
const runner = person('teacher', { shoes: 'none', mood: 'joy', acts: { animation: { motion: 'run', mood: 'joy' } } });
/** Who fetches the souls of the dead. */
const messenger = person('official', {
  color: 'black',
  skin: 'pale',
  mood: 'sleepy',
  acts: { animation: { motion: 'fallAsleep', mood: 'sleepy' } },
});
const sheep = animal('sheep', { mood: 'sleepy', acts: { animation: 'idle' } });
const DESK = [-40, -425] as const;
const BED = [-70, -400] as const;
const BED_SCALE = 1.15;

export default clueHunt({
  id: 25476,
  name: '三声招魂铃',
  levelType: '找茬',
  view: { at: [0, -85], width: 740 },
  TimerNum: 300,
  teller: 'woman',
  bubbles: {
    talkBoy: { at: [-60, 100], voice: 'boy', mood: 'happy' },
    talkTeacher: { at: [215, 90], tail: 'right', voice: 'woman', mood: 'happy' },
  },
  lines: {
    called: ['', '叫了他三声，他嗯了一声，人没回来'],
    win1: ['talkBoy', '老师，我醒了，我们接着讲题吧'],
    win2: ['talkTeacher', '讲什么题，放学了，快跑'],
  },
  sounds: {
    tap: { sound: 'knock' },
    glass: { sound: 'glass' },
    ring: { sound: 'bell' },
    haunt: { sound: 'haunt' },
  },
  scenes: {
    1: {
      title: '查查小明的神去哪了',
      opens: ['小明上课走神了\n神一走，到现在都没回来', 3],
      picture: {
        classroom: picture(backdrop('classroom')),
        daydream: picture(backdrop('classroom', 'creepy'), { hidden: true }),
        teacher1: figure(teacher, { at: [250, -430], scale: 0.92 }),
        sheep1: figure(sheep, { at: [250, -430], scale: 0.95, hidden: true }),
        deskBack: picture(drawProp('schoolDesk', { part: 'back' }), { stands: DESK }),
        boy1: figure(boy, seatIn('schoolDesk', DESK, boy)),
        deskFront: picture(drawProp('schoolDesk', { part: 'front' }), { stands: DESK }),
      },
      clues: {
        book: clue(
          'exerciseBook',
          { at: [-90, -290], size: 84 },
          '作业本',
          '写到第三题，字就飘出去了',
          '点击桌上的作业本',
        ),
        pencil: clue('icon:pencil', { at: [-250, -404], size: 84 }, '铅笔', '铅笔还在转，手早停了', '点击地上的铅笔'),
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
          '点击三次左边的瓶子，再点击瞌睡虫',
        ),
        flock: clue(
          portrait(sheep),
          { at: [250, -130], size: 130, unseen: true, hidden: true },
          '老师',
          '在他眼里老师是只羊，还自己数自己',
          '点击变成羊的老师',
        ),
        pillow: clue(
          'pillow',
          { at: [60, 150], size: 130, hidden: true },
          '黑板',
          '黑板在他眼里是枕头',
          '点击黑板上的枕头',
        ),
        clock: clue(
          'icon:two-thirty',
          { at: [-230, 60], size: 100, hidden: true },
          '挂钟',
          '钟在他眼里倒着走，离放学越来越远',
          '点击左边墙上的钟',
        ),
      },
      above: {
        guihun1: figure(moving({ yawn: 'zzz' }, { animation: 'rise' }), {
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
        wrong: '先送医务室',
        answer: '行，先送医务室',
      },
    },
    2: {
      title: '把小明的神叫回来',
      opens: ['小明躺进了医务室\n人在床上，神在外面', 3],
      picture: {
        sickroom: picture(backdrop('hospital')),
        s2_bg_dark: picture(backdrop('hospital', 'creepy'), { hidden: true }),
        bedBack: picture(drawProp('bed', { part: 'back', kind: 'hospital' }), {
          stands: [BED[0], BED[1] - 14],
          scale: BED_SCALE,
        }),
        s2_man: figure(boy, { ...seatIn('bed', BED, boy, BED_SCALE), starts: 'asleep' }),
        bedFront: picture(drawProp('bed', { part: 'front', kind: 'hospital' }), {
          stands: [BED[0], BED[1] - 14],
          scale: BED_SCALE,
        }),
        s2_yanjing: figure(awake, { at: [-60, -435], scale: 0.95, hidden: true }),
        s2_sishen: figure(messenger, { at: [255, -435], scale: 0.95, hidden: true }),
        s2_linghun: figure(soul, {
          at: [-250, 20],
          scale: 0.42,
          hidden: true,
          has: [component('NodeAnimation', { motion: 'float' })],
        }),
        xindiantu: picture(drawProp('heartMonitor'), { at: [210, 20], size: 150, hidden: true }),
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
          '体温三十六度五，就是脑子不在服务区',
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
          'icon:backpack',
          { at: [-300, -385], size: 110 },
          '书包',
          '书包三十斤，神是被压跑的',
          '点击地上的书包',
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
          '神走之前，先把干脆面吃完了',
          '点击地上的干脆面',
        ),
        death: clue(
          portrait(messenger),
          { at: [255, -20], size: 130, unseen: true, hidden: true },
          '无常',
          '无常来收作业，一看没写完，不收',
          '点击右边的无常',
        ),
        homework: clue(
          'icon:memo',
          { at: [180, -240], size: 84, hidden: true },
          '作业',
          '无常替他写到第五题，也走神了',
          '点击无常手里的作业',
        ),
        ball: clue(
          'icon:soccer-ball',
          { at: [-150, 20], size: 76, hidden: true },
          '足球',
          '小明的神在天花板上踢球，三比零了',
          '点击小明的神在踢的球',
        ),
        candle: clue(
          'icon:candle',
          { at: [-310, -230], size: 90, hidden: true },
          '蜡烛',
          '蜡烛是无常点的，怕他近视',
          '点击左边的蜡烛',
        ),
        ghost: clue(
          portrait(soul),
          { at: [-250, 100], size: 170, unseen: true, hidden: true },
          '小明的神',
          '我喊他回来，他说再踢五分钟',
          '点击飘着的小明',
        ),
        timetable: clue(
          'icon:spiral-calendar',
          { at: [-20, 90], size: 90, hidden: true },
          '课表',
          '课表上写着：三声铃，放学',
          '点击三次铃铛，再点击课表',
        ),
        packed: clue(
          'icon:backpack',
          { at: [-300, -385], size: 110, unseen: true, hidden: true },
          '收好的书包',
          '三十斤的书包，他三秒就收好了',
          '点击地上的书包',
        ),
        shoe: clue(
          'icon:high-heeled-shoe',
          { at: [120, -404], size: 84, hidden: true },
          '高跟鞋',
          '这只鞋是老师的，她跑得比学生还快',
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
        answer: '怕黑也得关，电费是我交的',
      },
    },
  },
});
