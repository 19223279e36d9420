// A ghost comes back late from her holiday, and seven stand at the gate. Each of them wants to hear something nice. It is Sunday.

import { animal, drawProp, drawUi, person } from '../../../art/index.ts';
import { backdrop, conversation, figure, group, hearts, picture, words } from '../../../workshop/kit/index.ts';
import { leftTalk, rightTalk } from './replyDuel.scene.ts';

const ACTS = { talk: { motion: 'talk', mood: 'neutral' }, chi: { motion: 'eat', mood: 'joy' } } as const;
const behind = (x: number, y: number, scale = 0.56) => ({ at: [x, y], scale }) as const;

export default conversation({
  id: 30613,
  component: 'BarredWayLevel',
  name: '嘴甜过鬼门关',
  title: '嘴甜一点，混进鬼门关',
  loses: { at: 1 },
  levelType: '搞笑',
  view: {
    at: [0, -72],
    width: 750,
    of: {
      guan0: picture(backdrop('hauntedHouse', 'creepy')),
      men0: picture('palaceGate', { stands: [0, -330], size: 560 }),
      niu0: figure(animal('cow', { color: 'brown' }), { at: [-235, -455], scale: 1.4 }),
      ma0: figure(animal('horse'), { at: [235, -455], scale: [-1.35, 1.35] }),
      gui0: figure(
        person('girl', {
          skin: 'pale',
          hair: 'long',
          hairColor: 'black',
          wears: 'sundress',
          color: 'white',
          mood: 'shy',
        }),
        { at: [0, -440], scale: 1.15 },
      ),
    },
  },
  bubbles: {
    me_talk: { ...leftTalk('girl', 135), who: 'walker' },
    ta_talk: { ...rightTalk('man', 165), who: 'visitors' },
    wang_talk: { at: [150, -85], tail: 'right', voice: 'man', mood: 'happy', who: 'after_10003_2' },
  },
  asks: 'ta_talk',
  replies: 'me_talk',
  lines: {
    '10001': ['me_talk', '放假回人间，玩过头了三天'],
    '10001_2': ['me_talk', '看门的都爱听好话，我试试'],
    '10002': ['ta_talk', '开饭，关灯'],
    '10002_2': ['ta_talk', '嗝，有点咸，买单'],
    '10003': ['me_talk', '门开了，赶上打卡没有'],
    '10003_2': ['wang_talk', '今天星期天，你来干嘛'],
    '10003_3': ['me_talk', '那我再出去玩一天'],
  },
  steps: [
    {
      asks: '站住，我牛头天天举鬼，你敢迟到',
      tips: '牛头：牛哥练过',
      replies: [
        ['牛哥练过', '牛哥，你这肩膀又宽了一圈', '看出来啦，今早举了八十个'],
        ['牛排真香', '都怪人间的牛排太香了', '你再说一遍'],
        ['真牛', '牛哥，你真牛', '废话，我还能是羊吗'],
      ],
    },
    {
      asks: '还有我马面呢，看着我的脸说',
      tips: '马面：脸真小',
      replies: [
        ['脸真小', '马哥，你这脸，巴掌那么小', '头一回有人这么说，过去吧'],
        ['脸真长', '马哥，你脸好长呀', '长怎么了，长得高'],
        ['跑得最快', '马哥，听说你跑得最快', '叫你看脸，你看我腿干嘛'],
      ],
    },
    {
      asks: '这身黑袍子，我穿了八百年',
      tips: '黑无常：黑的显瘦',
      replies: [
        ['黑的显瘦', '黑的显瘦，哥你又瘦了一圈', '是吧，那我再穿八百年'],
        ['该洗了', '哥，这袍子该洗了', '洗完也是黑的，白洗'],
        ['穿白更帅', '哥，你穿白的更帅', '穿白的在后面，你夸他去吧'],
      ],
    },
    {
      asks: '大家都歇着，就我加班，累得吐舌头',
      tips: '白无常：真有精神',
      replies: [
        ['真有精神', '哥，吐着舌头都这么帅', '那我再吐一会'],
        ['快收回去', '快把舌头收回去，怪吓人的', '吓人是我的工作'],
        ['多喝热水', '那你多喝热水', '烫舌头'],
      ],
    },
    {
      asks: '哼，这门归我管，你管我叫什么',
      tips: '小鬼：叫领导',
      replies: [
        ['叫领导', '领导好，领导亲自看门呀', '嗯，这个叫法顺耳'],
        ['小朋友', '小朋友，你妈妈呢', '我八百岁了'],
        ['小不点', '小不点，让一让', '我不点头，你过不去'],
      ],
    },
    {
      asks: '怎么今天回来，先喝碗婆婆的汤',
      tips: '孟婆：舍不得喝',
      replies: [
        ['舍不得喝', '太香了，舍不得喝，我打包', '这孩子，给你多加个蛋'],
        ['干了', '好嘞，我干了', '姑娘，你叫啥，来干啥的'],
        ['有点咸', '上回那碗有点咸', '那是别人的眼泪'],
      ],
    },
    {
      asks: '本子上写着，你欠三天假',
      tips: '判官：字真好看',
      replies: [
        ['字真好看', '大人，这字能裱起来挂墙上', '真的呀，这一页撕给你了'],
        ['没有的事', '没有的事，你记错了', '本官从来不记错'],
        ['扣工资吧', '那就扣工资吧', '你哪来的工资'],
      ],
    },
  ],
  game: {
    yinjian: picture(backdrop('hauntedHouse', 'creepy')),
    men: picture('palaceGate', { stands: [0, -190], size: 560 }),
    after_10003: picture(drawProp('palaceGate', { open: 1 }), { stands: [0, -190], size: 560, hidden: true }),
    menpai: picture(
      drawUi('pill', 220, 70),
      { at: [0, 322] },
      { zi: words('鬼门关', { letters: 40, color: '#ffd23f' }, { at: [0, 2] }) },
    ),
    walker: figure(
      person('girl', {
        skin: 'pale',
        hair: 'long',
        hairColor: 'black',
        wears: 'sundress',
        color: 'white',
        slots: { bao: { icon: 'luggage', at: 'handRight', size: 130 } },
        acts: {
          animation: { motion: 'float', mood: 'worried' },
          talk: { motion: 'float', mood: 'happy' },
          at_10003_2: { motion: 'float', mood: 'shocked' },
        },
      }),
      { at: [-128, -360], scale: 0.62 },
    ),
    visitors: group({
      v1: figure(animal('cow', { color: 'brown', acts: ACTS }), behind(-215, -190, 0.84)),
      v2: figure(animal('horse', { acts: ACTS }), behind(10, -190, 0.8)),
      v3: figure(
        person('scholar', {
          color: 'black',
          skin: 'pale',
          slots: { mao: { look: 'officialHat', color: 'black' } },
          acts: ACTS,
        }),
        behind(225, -190),
      ),
      v4: figure(
        person('scholar', {
          color: 'white',
          skin: 'pale',
          slots: {
            mao: { look: 'officialHat', color: 'white' },
            she: { icon: 'tongue', at: 'head', size: 66, dy: 128 },
          },
          acts: ACTS,
        }),
        behind(290, -330),
      ),
      v5: figure(
        person('baby', { skin: 'blue', mood: 'smug', slots: { jiao: { look: 'devilHornsHat' } }, acts: ACTS }),
        behind(200, -492, 0.62),
      ),
      v6: figure(
        person('oldWoman', { slots: { tang: { icon: 'steaming-bowl', at: 'handLeft', size: 100 } }, acts: ACTS }),
        behind(-10, -500, 0.6),
      ),
      v7: figure(
        person('official', { slots: { ben: { icon: 'open-book', at: 'handLeft', size: 110 } }, acts: ACTS }),
        behind(-230, -500),
      ),
    }),
    after_10003_2: figure(
      person('emperor', { wears: 'pyjamas', color: 'red', acts: { talk: { motion: 'talk', mood: 'sleepy' } } }),
      { at: [150, -500], scale: [-0.7, 0.7], hidden: true },
    ),
    maozi: picture('icon:luggage', { size: 90, hidden: true }),
    hearts: hearts(1),
  },
});
