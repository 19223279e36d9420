// A master's compass always points to where the money is, he says. It points to his wife, who wears a magnet.

import { dot, oval, path, rect } from '../../../art/draw.ts';
import { drawing, moving, person } from '../../../art/index.ts';
import { area, backdrop, collage, component, figure, picture, portrait, words } from '../../../workshop/kit/index.ts';
import { clue, clueHunt, struckBy, written } from './clueHunt.scene.ts';

const masterIn = (shoes?: 'none') =>
  person('scholar', {
    ...(shoes && { shoes }),
    hair: 'topknot',
    color: 'purple',
    slots: { beard: { look: 'longBeard' } },
    acts: {
      animation: { motion: 'think', mood: 'smug' },
      dead: { motion: 'still', mood: 'asleep' },
      ouch: { motion: 'coverEars', mood: 'cry' },
    },
  });
const master = masterIn();
/** He sleeps without his shoes. */
const barefoot = masterIn('none');
const sleeper = person('scholar', {
  hair: 'topknot',
  color: 'purple',
  pose: 'lie',
  shoes: 'none',
  mood: 'asleep',
  slots: { beard: { look: 'longBeard' } },
  acts: { animation: 'still' },
});
const wife = person('servant', {
  color: 'red',
  mood: 'angry',
  acts: { animation: { motion: 'handsOnHips', mood: 'angry' } },
});
const painting = collage(
  ['scrollPainting', 0, 0, 260],
  [drawing(() => path('M0 0H150V196H0Z', '#fff6e3')), 0, 0, 196],
  [portrait(wife), 0, 0, 140],
);
const straw = drawing(
  () => path('M70 0H600L530 190H0Z', '#e3c583') + path('M98 20H566L510 170H44Z', '#d3b06a'),
  () => ({ x: 0, y: 0, width: 600, height: 190 }),
);
const copper = drawing(
  () => dot(60, 60, 60, '#b5702e') + dot(60, 60, 50, '#d99a4a') + path('M40 40H80V80H40Z', '#6b4422'),
);
const purse = drawing(
  () =>
    path('M30 34C-6 66 -2 118 50 118C102 118 106 66 70 34Z', '#e8973a') +
    path('M24 4L50 14L76 4L68 34H32Z', '#f2ad58') +
    path('M28 28H72V38H28Z', '#c23b3b') +
    dot(50, 78, 20, '#ffd95c') +
    path('M43 71H57V85H43Z', '#c07a2a'),
);
/** A cloth tied over something round. */
const bundle = drawing(
  () =>
    path('M6 70C6 30 34 22 70 22C106 22 134 30 134 70C134 104 110 112 70 112C30 112 6 104 6 70Z', '#4f7fc4') +
    path('M70 26C44 -6 26 2 30 14C34 26 54 28 70 28C86 28 106 26 110 14C114 2 96 -6 70 26Z', '#3b66a6') +
    dot(70, 28, 11, '#2f5288'),
);
/** As they look out of a robe when somebody lies on his back. */
const feet = drawing(() =>
  [18, 62]
    .map((y, foot) => {
      const inwards = foot === 0 ? 1 : -1;
      const toes = [11, -2, -8, -14, -19].map((aside, i) =>
        oval(
          60 - i * 1.6,
          y + aside * inwards,
          i ? 6 : 8.5,
          i ? 4.2 : 6.5,
          '#ffcfa8',
          'stroke="#e08e66" stroke-width="2"',
        ),
      );
      return rect(0, y - 17, 58, 34, '#ffcfa8', 15) + toes.reverse().join('');
    })
    .join(''),
);
/** Its needle points to the east. */
const eastward = collage(['icon:compass', 0, 0, 120, -135]);
const SILVER = '银子？银子在我这\n你问我要一个试试';
const POOR = '您的钱也被他算走了，是否复活';

export default clueHunt({
  id: 23982,
  name: '罗盘指向哪里',
  levelType: '找茬',
  view: { at: [-5, -85], width: 740 },
  TimerNum: 300,
  teller: 'man',
  bubbles: {
    talkMaster: { at: [-40, 60], who: 'man2', mood: 'sad' },
    talkWife: { at: [250, 60], who: 'wife3', tail: 'right', mood: 'angry' },
  },
  lines: {
    win1: ['talkMaster', '疼疼疼，我醒了我醒了'],
    win2: ['talkWife', '醒了就去洗碗，三天的'],
  },
  vain: { trembling: ['', '针抖得厉害，像是怕谁'], man1: ['', '他装得还挺像，得想个法子'] },
  scenes: {
    1: {
      title: '看看罗盘准不准',
      opens: ['镇上来了位算命先生\n罗盘指哪，他就说哪有财', 3],
      picture: {
        street: picture(backdrop('ancientStreet')),
        master1: figure(master, { at: [-220, -430], scale: 0.95 }),
        znz: picture(bundle, { at: [110, -300], size: 130 }),
        zhinanzhen: picture(eastward, { at: [110, -290], size: 120, hidden: true }),
      },
      clues: {
        flag: clue(
          'banner',
          { at: [-290, 150], size: 130 },
          '幌子',
          '幌子写着：不准不要钱，准也不退',
          '点击左边的幌子',
        ),
        needle: clue(
          eastward,
          { at: [110, -290], size: 120, unseen: true, hidden: true },
          '罗盘',
          '罗盘的针一直指着东边那户人家',
          '点击包裹，再|点击罗盘',
        ),
        rice: clue(
          'rice',
          { at: [240, -404], size: 100 },
          '米饭',
          '先生说他只喝露水，这碗饭堆得挺尖',
          '点击地上的米饭',
        ),
        shoes: clue(
          'clothShoes',
          { at: [36, -400], size: 152 },
          '鞋',
          '跑江湖的鞋，鞋底绣着：早点回家',
          '点击地上的鞋',
        ),
        coins: clue(copper, { at: [-90, -404], size: 84 }, '铜钱', '铜钱算了一天卦，越算越少', '点击地上的铜钱'),
        pages: clue(
          'icon:scroll',
          { at: [290, -80], size: 100 },
          '卦辞',
          '卦辞翻来覆去就两句',
          '点击右边的卦辞，|看完再点一下',
          written('你有心事\n家里有人\n等你'),
        ),
        photo1: clue(
          painting,
          { at: [290, 130], size: 110 },
          '画像',
          '他说这是财神，财神叉着腰',
          '点击右边墙上的画像，|看完再点一下',
          {
            god: figure(wife, { at: [0, -280], scale: 1.2 }),
            godWords: words('财神', { letters: 60, color: '#ffffff' }, { at: [0, 380] }),
          },
        ),
      },
      question: {
        asks: '罗盘一直指着东边，去不去',
        right: '去看看',
        wrong: '不去',
        answer: '不去也得去，先生自己先跑了',
        revive: POOR,
      },
    },
    2: {
      title: '查查东边那户人家',
      opens: ['去不去都一样，罗盘自己往东拽\n东边是个小院，针直抖', 3.5],
      picture: {
        yard: picture(backdrop('village', 'evening')),
        wife2: figure(wife, { at: [245, -430], scale: 0.92 }),
        trembling: figure(moving({ compass: eastward }, { animation: 'shake' }), {
          at: [-190, -230],
          scale: 0.9,
        }),
      },
      clues: {
        bracelet: clue(
          'bracelet',
          { at: [188, -192], size: 74 },
          '镯子',
          '她一弯腰拿锅，镯子先贴上去了',
          '点击她手上的镯子',
        ),
        pan: clue('pan', { at: [-30, -398], size: 170 }, '平底锅', '平底锅空了三天，就等一个人', '点击地上的平底锅'),
        dishes: clue(
          'dishPile',
          { stands: [-290, -430], size: 100 },
          '脏碗',
          '碗摞了三天，跟先生出门的日子一样',
          '点击左下角的脏碗',
        ),
        wall: clue(
          'ladder',
          { stands: [-302, -268], scale: 0.8 },
          '梯子',
          '梯子靠在墙外，是从里往外爬的',
          '点击左边的梯子',
        ),
        bag: clue(purse, { at: [300, -265], size: 102 }, '钱袋', '钱袋在她腰上，难怪指财', '点击她腰上的钱袋'),
        broom: clue('icon:broom', { at: [95, -280], size: 120 }, '扫帚', '扫帚立在门口，专等先生回家', '点击扫帚'),
        medicine: clue(
          'icon:adhesive-bandage',
          { at: [130, -400], size: 84 },
          '膏药',
          '一张膏药，背面写着：专治耳朵',
          '点击地上的膏药',
        ),
        calendar: clue(
          'icon:tear-off-calendar',
          { at: [-85, -200], size: 90 },
          '黄历',
          '黄历今天写着：忌回家',
          '点击篱笆上的黄历',
        ),
        note: clue(
          'icon:page-facing-up',
          { at: [10, -200], size: 90 },
          '留言',
          '留言写着：我去发财，勿念，勿追',
          '点击篱笆上的留言',
        ),
        rooster: clue(
          'icon:rooster',
          { at: [-170, -404], size: 96 },
          '公鸡',
          '公鸡嗓门真大，是跟她学的',
          '点击地上的公鸡',
        ),
      },
      question: {
        asks: '罗盘到底指着什么',
        right: '他媳妇',
        wrong: '埋着的银子',
        answer: SILVER,
        revive: SILVER,
      },
    },
    3: {
      title: '让先生醒过来',
      opens: ['先生一看见媳妇\n当场就躺下了', 3],
      picture: {
        home: picture(backdrop('room', 'evening')),
        shelf3: picture('wallShelf', { at: [20, 165], size: 460 }),
        mat: picture(straw, { at: [-70, -300], size: [600, 190] }),
        man1: figure(sleeper, { at: [-80, -440], scale: 0.85 }),
        man2: figure(barefoot, { at: [-80, -430], scale: 0.95, starts: 'ouch', hidden: true }),
        wife3: figure(wife, { at: [285, -430], scale: 0.88 }),
        yinfu2: picture('icon:page-facing-up', { at: [-40, -290], size: 90, hidden: true }),
      },
      clues: {
        will: clue(
          'icon:page-facing-up',
          { at: [-40, -290], size: 96, unseen: true, hidden: true },
          '字条',
          '他胸口写着：已晕，碗不用我洗了',
          '点击先生的身子，再|点击那张纸',
        ),
        drool: clue(
          'icon:droplet',
          { at: [-165, -404], size: 60 },
          '口水',
          '晕了还流口水，梦见鸡腿了吧',
          '点击地上的口水',
        ),
        nail: clue(
          'nailClippers',
          { at: [90, -404], size: 84 },
          '指甲刀',
          '指甲是刚剪的，晕得挺讲究',
          '点击地上的指甲刀',
        ),
        breath: clue(
          'icon:feather',
          { at: [-222, -212], size: 64, has: [component('NodeAnimation', { motion: 'swing', size: 14, seconds: 1 })] },
          '羽毛',
          '羽毛挠他耳朵，他憋着没笑',
          '点击他耳朵旁边的羽毛',
        ),
        candle: clue(
          'icon:candle',
          { at: [-320, -392], size: 84 },
          '蜡烛',
          '蜡烛是他自己点的，还嫌暗',
          '点击左边的蜡烛',
        ),
        chicken: clue('roastChicken', { at: [20, 222], size: 110 }, '烧鸡', '烧鸡一端上来，他闭着眼咽口水', '点击烧鸡'),
        toes: clue(
          feet,
          { at: [158, -292], size: 84, has: [component('NodeAnimation', { motion: 'swing', size: 6, seconds: 0.6 })] },
          '脚趾',
          '脚趾在打拍子',
          '点击先生的脚',
        ),
        clock: clue(
          'icon:hourglass-done',
          { at: [-140, 234], size: 90 },
          '沙漏',
          '他定了时，半个时辰后自己醒',
          '点击沙漏',
        ),
        wreath: clue(
          'icon:bouquet',
          { at: [165, 225], size: 100 },
          '花',
          '花是隔壁菜地里摘的，省了三文',
          '点击架子上的花',
        ),
      },
      above: {
        body_click: area([190, 130], { at: [-30, -285] }),
        er_duo_click: picture('bigEar', {
          at: [-244, -362],
          angle: 90,
          size: 64,
          hidden: true,
          has: [component('NodeAnimation', { motion: 'beat', seconds: 1 })],
        }),
      },
      question: {
        asks: '怎么把他叫醒',
        right: '喊开饭了',
        wrong: '喊着火了',
        answer: '他闭着眼说：给我留条腿',
        other: { answer: '他翻了个身，离火远了点' },
        revive: POOR,
        trap: '长按先生的耳朵',
      },
    },
  },
  kill: struckBy('pan'),
});
